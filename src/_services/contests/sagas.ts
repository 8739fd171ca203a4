function* getContestsSaga() {}

function* wsContestsSaga() {}

export const contestsSaga = [getContestsSaga, wsContestsSaga];

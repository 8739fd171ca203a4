export function* getContestsSaga() {}

export function* wsContestsSaga() {}

export const contestsSagas = [getContestsSaga, wsContestsSaga];

function* getTournamentsSaga() {}

function* wsTournamentsSaga() {}

export const tournamentsSaga = [getTournamentsSaga, wsTournamentsSaga];

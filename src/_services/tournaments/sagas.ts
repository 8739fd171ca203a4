export function* getTournamentsSaga() {}

export function* wsTournamentsSaga() {}

export const tournamentsSagas = [getTournamentsSaga, wsTournamentsSaga];

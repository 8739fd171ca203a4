export function* jackpotsSaga() {}

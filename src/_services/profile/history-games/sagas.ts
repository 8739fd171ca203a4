export function* getHistoryGamesSaga() {}

export function* promoBonusHistorySaga() {}

export function* bonusCodeSaga() {}

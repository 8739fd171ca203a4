export function* shopSaga() {}

export function* sportSaga() {}

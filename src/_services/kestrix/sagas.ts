export function* kestrixSaga() {}

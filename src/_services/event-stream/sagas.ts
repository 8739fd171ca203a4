export function* eventStreamSaga() {}

export function* securitySaga() {}

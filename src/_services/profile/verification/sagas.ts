export function* getVerificationSaga() {}

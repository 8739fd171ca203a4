export function* userTwoFactorAuthSaga() {}

/**
 * These generators finish at once, so a caller simply carries on after them.
 */
export function* userAuthenticationLoginSaga() {}

export function* userAuthenticationCryptoLoginSaga() {}

export function* userAuthenticationLogoutCustomSaga() {}

export function* userAuthenticationLoginCustomSaga() {}

export function* userBiometricsLoginCustomSaga() {}

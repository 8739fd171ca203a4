export function* gameNativeSaga() {}

export function* rebateSaga() {}

export function* cmsSaga() {}

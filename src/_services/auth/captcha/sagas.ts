export function* captchaSaga() {}

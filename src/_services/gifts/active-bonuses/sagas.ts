export function* promoActiveBonusesSaga() {}

export function* friendBonusSaga() {}

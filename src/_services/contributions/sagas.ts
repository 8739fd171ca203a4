export function* contributionSaga() {}

export function* seoSaga() {}

export function* fileUploadSaga() {}

export function* setRequiredFieldsSaga() {}

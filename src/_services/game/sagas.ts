export function* gameSaga() {}

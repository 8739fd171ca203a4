export function* freeMoneySaga() {}

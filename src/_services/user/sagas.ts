/**
 * A saga that ends at once without yielding any effect.
 */
export function* userSaga() {}

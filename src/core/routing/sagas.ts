/**
 * Finishes at once without yielding an effect, so running it changes nothing.
 */
export function* routerSaga() {}

/**
 * Finishes as soon as it is run, since the generator's body yields nothing and returns undefined.
 */
export function* userSystemSetLangCustomSaga() {}

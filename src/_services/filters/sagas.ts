/**
 * Ends as soon as it runs, since it has no steps.
 */
export function* filtersSaga() {}

/** Waits for the footer's own screens. */
export function* footerSaga() {}

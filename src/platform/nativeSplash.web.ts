/** A page has no launch splash. */
export function keepNativeSplash() {}

export function hideNativeSplash() {}

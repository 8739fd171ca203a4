/** Do nothing: a web page has no native splash screen. */
export function keepNativeSplash() {}

export function hideNativeSplash() {}

/** Phones have all scripts locally. */
export function prefetchApp() {}

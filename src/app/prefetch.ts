/** On the phone all scripts are there. */
export function prefetchApp() {}

/** Undefined: a web page can't open the browser's settings. */
export const openAppSettings = undefined;

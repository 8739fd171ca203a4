/** Does nothing: only web pages have a language attribute. */
export function setPageLanguage(_: string) {}

/** Unused: only web pages are translated by the browser. */
export const textElement = '';

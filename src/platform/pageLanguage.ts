/** Does nothing: only web pages have a language attribute. */
export function setPageLanguage(_: string) {}

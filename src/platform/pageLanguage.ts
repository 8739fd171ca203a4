/** Only a browser's page has a language of its own. */
export function setPageLanguage(_: string) {}

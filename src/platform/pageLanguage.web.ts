/** Sets the page's language, by which screen readers choose a voice and the browser its hyphenation. */
export function setPageLanguage(language: string) {
  document.documentElement.lang = language;
}

/** Sets the page's language, by which screen readers choose a voice and the browser its hyphenation. */
export function setPageLanguage(language: string) {
  document.documentElement.lang = language;
}

/** Element for each text of a `Trans`, which the browser may translate: see `isolateTexts` of `ui/typography`. */
export const textElement = 'span';

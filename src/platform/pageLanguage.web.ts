/** By it a screen reader chooses its voice, and the browser its hyphens and quotes. */
export function setPageLanguage(language: string) {
  document.documentElement.lang = language;
}

/** Closes the window. Browsers allow that only for windows opened by a script, so others show an empty page. */
export function endApp() {
  window.close();
  location.replace('about:blank');
}

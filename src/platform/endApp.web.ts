/** A page can only close the window that it opened itself, so it leaves an empty one. */
export function endApp() {
  window.close();
  location.replace('about:blank');
}

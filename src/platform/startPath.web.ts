/** The address with which the page was opened. */
export const startLink = location.href;

const address = new URL(startLink);
// Whoever reads the session in the address bar or in the browser's history could play with it.
if (address.searchParams.has('sid')) {
  address.searchParams.delete('sid');
  window.history.replaceState(window.history.state, '', address);
}

/** A link can open a screen: the app starts at the path and query of the page's address. */
export const startPath = address.pathname + address.search;

import { previousPaths } from './backButton.web';

/** The URL with which the page was opened. */
export const startLink = location.href;

const address = new URL(startLink);
// Removes the session ID from the address bar and the history, where others could read it and play with it.
if (address.searchParams.has('sid')) {
  address.searchParams.delete('sid');
  window.history.replaceState(window.history.state, '', address);
}

/** The paths and queries with which the app starts: a link can open any screen, and after a reload "back" still works. */
export const startPaths = [...previousPaths, address.pathname + address.search];

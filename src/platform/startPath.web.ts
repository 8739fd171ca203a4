import { reloadedPages, showPages } from './backButton.web';

/** The URL with which the page was opened. */
export const startLink = location.href;

const address = new URL(startLink);
// Others could read the session ID in the address bar and the history, and play with it.
if (address.searchParams.has('sid')) address.searchParams.delete('sid');

// Advertisements write "/Casino". What follows, such as a game's name, may need its capitals.
const path = address.pathname.replace(/^(\/[a-z]{2}(-[a-z]{2,3})?)?(\/page)?\/[^/]+/i, (start) => start.toLowerCase());

/** The pages with which the app starts: a link can open any screen, and after a reload "back" still works. */
export const startPages = reloadedPages ?? [{ path: path + address.search }];
// Removes what the address bar shouldn't show.
showPages(startPages);

/** A link can open a screen: the app starts at the path and query of the page's address. */
export const startPath = location.pathname + location.search;

/** The local server is the one that served this page. */
export const localServer = location.origin;

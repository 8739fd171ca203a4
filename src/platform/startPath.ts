/** The paths and queries with which the app starts, the current one last. */
export const startPaths = ['/'];

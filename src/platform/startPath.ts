/** The in-app path and query at which the app starts. */
export const startPath = '/';

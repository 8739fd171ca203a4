/** The path and query with which the app starts. */
export const startPath = '/';

/** The paths and queries with which the app starts, the current one last. */
export const startPaths = ['/'];
/** The state of the current one's location. */
export const startState: unknown = undefined;

/** Whether an embedded page names a place in the app: a path, which begins with one slash. */
export const isPath = (route: unknown): route is string => typeof route === 'string' && /^\/(?![/\\])/.test(route);

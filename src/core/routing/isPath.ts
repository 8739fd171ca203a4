/** Whether a value from an embedded page is a path in the app: it starts with exactly one slash. */
export const isPath = (route: unknown): route is string => typeof route === 'string' && /^\/(?![/\\])/.test(route);

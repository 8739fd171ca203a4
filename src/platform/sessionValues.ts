/** Values kept in memory until the app ends. */
export const sessionValues = new Map<string, string | number>();

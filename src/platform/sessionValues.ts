/** Texts that last until the app ends. */
export const sessionValues = new Map<string, string>();

/** Undefined: phones scroll to the focused element by themselves. */
export const scrollToFocused = undefined;

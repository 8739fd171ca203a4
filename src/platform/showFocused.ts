/** A phone scrolls by itself to what gets the focus. */
export const showFocused = undefined;

/** A browser shows the focused field by itself. */
export const useKeyboardHeight = () => 0;

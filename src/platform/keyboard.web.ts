/** Always 0: the browser scrolls to the focused field. */
export const useKeyboardHeight = () => 0;

/** Submitting closes the keyboard of a touch screen. With a real keyboard, the focus stays in the form. */
export const blurOnSubmit = matchMedia('(pointer: coarse)').matches ? undefined : false;

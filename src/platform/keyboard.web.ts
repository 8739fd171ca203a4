/** Always 0: the browser scrolls to the focused field. */
export const useKeyboardHeight = () => 0;

/**
 * Blurs only on touch devices, to close the keyboard on the screen. With a real keyboard the focus stays in the form.
 */
export const blurOnSubmit = matchMedia('(pointer: coarse)').matches ? undefined : false;

/** A browser shows the focused field by itself. */
export const useKeyboardHeight = () => 0;

/** Only a keyboard on the screen has to go away: who types on another one keeps their place in the form. */
export const blurOnSubmit = matchMedia('(pointer: coarse)').matches ? undefined : false;

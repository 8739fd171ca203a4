/** Always false: on phones, the app also observes presses in embedded pages. */
export const isFocusInEmbeddedPage = () => false;

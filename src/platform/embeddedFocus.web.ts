/** Whether the last press was in an embedded page, such as the cashier. Browsers don't report these presses. */
export const isFocusInEmbeddedPage = () => document.activeElement instanceof HTMLIFrameElement;

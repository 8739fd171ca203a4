/** Does nothing: phones have no keyboard focus. */
export const useKeepFocusWhenDisabled = (_disabled: boolean | null | undefined) => {};

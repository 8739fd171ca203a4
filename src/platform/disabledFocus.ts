/** Does nothing: phones have no keyboard focus. */
export const useDisabledFocus = (_disabled: boolean | null | undefined) => {};

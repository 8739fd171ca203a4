/** A phone has no keyboard focus to lose. */
export const useDisabledFocus = (_disabled: boolean | null | undefined) => {};

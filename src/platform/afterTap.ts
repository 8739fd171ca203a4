/** A phone takes the focus from a field only once the tap has reached what it was meant for. */
export const afterTap = (act: () => void) => act();

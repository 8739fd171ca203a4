/** Runs the callback at once: a phone blurs a field only after the tap has reached its target. */
export const afterTap = (act: () => void) => act();

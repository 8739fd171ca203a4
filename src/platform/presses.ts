/** Does nothing: presses need no adjustment on a phone. */
export function normalizePresses() {}

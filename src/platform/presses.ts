/** Controls of a phone take presses by themselves. */
export function pressAsOnPhone() {}

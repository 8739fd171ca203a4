/** A phone's keyboard presses every control by itself. */
export function pressWithSpace() {}

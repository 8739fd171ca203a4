/** Nothing raises a hint yet. */
export function* OnboardingSaga() {}

/** Compares ids that may be numbers in one response and texts in another. */
export const isSameId = (one: unknown, other: unknown) => String(one) === String(other);

/** Some servers write an id as a number in one place, and as a text in another. */
export const isSameId = (one: unknown, other: unknown) => String(one) === String(other);

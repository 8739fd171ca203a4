/** Formats a part of a date or time with at least two digits. */
export const twoDigits = (value: number) => String(value).padStart(2, '0');

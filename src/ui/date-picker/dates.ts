import dayjs from 'dayjs';

/** Months run from 0. */
export const getUTCDate = (year: number, month: number, day = 1, hours = 0, minutes = 0, seconds = 0, ms = 0) =>
  new Date(Date.UTC(year, month, day, hours, minutes, seconds, ms));

/**
 * A moment of a day that is this day both here and in UTC, in every time zone: halfway between the two noons. Some of
 * those who get it read it in local time, and others in UTC.
 */
export function getDayMoment(year: number, month: number, day: number) {
  const noon = getUTCDate(year, month, day, 12);
  const offset = new Date(year, month, day, 12).getTimezoneOffset();
  return new Date(noon.getTime() + (offset * 60_000) / 2);
}

/** The moment that a text names; false-like when it names none. */
export const isValidDate = (text: string) => Date.parse(text);

/** The day in local time, such as 05.01.1990; empty without one. */
export function formatDate(date?: Date | null) {
  const day = dayjs(date);
  return date && day.isValid() ? day.format('DD.MM.YYYY') : '';
}

/** A range in the order of its days; either end may be missing. */
export function formatInputValue(start?: Date | null, end?: Date | null) {
  const isReversed = start && end && start > end;
  const [first, last] = (isReversed ? [end, start] : [start, end]).map(formatDate);
  return last ? `${first} - ${last}`.trim() : (first ?? '');
}

/** The day in UTC, such as 1990-01-05. */
export const getDateOnlyString = (date: Date) => date.toISOString().slice(0, 10);

export function hexToRGB(hex: string, alpha: number) {
  const [, digits] = /^#([\da-f]{3}|[\da-f]{6})$/i.exec(hex) ?? [];
  if (!digits) throw new Error('Bad Hex');
  const parts = digits.length === 3 ? [...digits].map((digit) => digit + digit) : digits.match(/../g);
  return `rgba(${parts?.map((part) => Number.parseInt(part, 16))},${alpha})`;
}

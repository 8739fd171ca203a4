import dayjs from 'dayjs';

/** Months are 0 to 11. */
export const getUTCDate = (year: number, month: number, day = 1, hours = 0, minutes = 0, seconds = 0, ms = 0) =>
  new Date(Date.UTC(year, month, day, hours, minutes, seconds, ms));

/** Returns a time that is on the given day both in local time and in UTC, since callers read either date. */
export function getDayMoment(year: number, month: number, day: number) {
  const utcNoon = getUTCDate(year, month, day, 12).getTime();
  const localNoon = new Date(year, month, day, 12).getTime();
  return new Date((utcNoon + localNoon) / 2);
}

/** Returns the parsed time in ms, or NaN for an invalid date. */
export const isValidDate = (text: string) => Date.parse(text);

/** Formats a date in local time, such as 05.01.1990. */
export function formatDate(date?: Date | null) {
  const day = dayjs(date);
  return date && day.isValid() ? day.format('DD.MM.YYYY') : '';
}

/** Formats a range of dates in ascending order, such as "05.01.1990 - 07.01.1990". */
export function formatInputValue(start?: Date | null, end?: Date | null) {
  const isReversed = start && end && start > end;
  const [first, last] = (isReversed ? [end, start] : [start, end]).map(formatDate);
  return last ? `${first} - ${last}`.trim() : (first ?? '');
}

/** Formats a date in UTC, such as 1990-01-05. */
export const getDateOnlyString = (date: Date) => date.toISOString().slice(0, 10);

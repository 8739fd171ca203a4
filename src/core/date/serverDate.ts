import dayjs from 'dayjs';
import utc from 'dayjs/plugin/utc';

dayjs.extend(utc);

/** Parses a UTC date, such as "2024-03-05 13:05:00", or a timestamp in ms. */
export function parseServerDate(date?: string | number) {
  // dayjs would read a timestamp that is a text as year, month and day.
  if (/^\d{13}$/.test(String(date))) return dayjs.utc(Number(date));
  // `dayjs.utc(undefined)` is the current time, but `dayjs.utc('')` is an invalid date.
  return dayjs.utc(date ?? '');
}

/** `offset` is the difference from UTC, in hours (-16 to 16) or minutes. */
export const inTimezone = (time: string | number, offset: number) => dayjs.utc(time).utcOffset(offset);

/** Returns the day without converting the time zone, such as "2024.03.05". */
export const getDayOfServerDate = (date?: string) => date?.split(/[ T]/)[0]?.replaceAll('-', '.');

const FORMAT = { year: 'numeric', month: '2-digit', day: '2-digit', hour: '2-digit', minute: '2-digit' } as const;

/** Formats a date in the phone's locale and time zone. */
export function formatServerDate(date = '') {
  const parsed = parseServerDate(date);
  return parsed.isValid() ? parsed.toDate().toLocaleString(undefined, FORMAT) : date;
}

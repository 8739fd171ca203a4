import dayjs from 'dayjs';
import utc from 'dayjs/plugin/utc';

dayjs.extend(utc);

/** Reads a date of the server, such as "2024-03-05 13:05:00": it is UTC, which engines make different things of. */
export function parseServerDate(date?: string | number) {
  // Without one it would read the present moment.
  return dayjs.utc(date ?? '');
}

/** A moment, or a date of the server, at an offset from UTC: up to 16 are hours, more are minutes. */
export const inTimezone = (moment: string | number, offset: number) => dayjs.utc(moment).utcOffset(offset);

/** The day of a date as it stands there, such as "2024.03.05". */
export const dayOfServerDate = (date?: string) => date?.split(/[ T]/)[0]?.replaceAll('-', '.');

const FORMAT = { year: 'numeric', month: '2-digit', day: '2-digit', hour: '2-digit', minute: '2-digit' } as const;

/** In the phone's way and time zone; a text that is no date stays as it is. */
export function formatServerDate(date = '') {
  const moment = parseServerDate(date);
  return moment.isValid() ? moment.toDate().toLocaleString(undefined, FORMAT) : date;
}

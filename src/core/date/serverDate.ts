import dayjs from 'dayjs';
import utc from 'dayjs/plugin/utc';

dayjs.extend(utc);

/** Reads a date of the server, such as "2024-03-05 13:05:00": it is UTC, which engines make different things of. */
export function parseServerDate(date: string) {
  return dayjs.utc(date);
}

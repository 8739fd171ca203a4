import type { Data } from '../../feature';
import { DAY, HOUR } from '../../time';

/** Maximum time by which the device's time zone is behind the server's. */
const MAX_OFFSET = 12 * HOUR;

/** Extends a range that may end today in the device's time zone, so that it includes the newest entries. */
export const extendToNow = (end: number) => (end + MAX_OFFSET > Date.now() ? Infinity : end);

/** Returns a page of a history, the newest entries first. The range includes both days. */
export function paginate<Entry extends { at: number }>(
  all: Entry[],
  { date_from, date_to, page_num, page_size }: Data,
): { rows: Entry[]; page_count: number } {
  // In the device's time zone, tomorrow may have begun.
  const from = Math.min(Date.parse(`${date_from}T00:00`), new Date().setHours(0, 0, 0, 0));
  const to = extendToNow(Date.parse(`${date_to}T00:00`) + DAY);
  const matches = all.filter(({ at }) => at >= from && at < to).sort((one, other) => other.at - one.at);
  return {
    rows: matches.slice((page_num - 1) * page_size, page_num * page_size),
    page_count: Math.ceil(matches.length / page_size),
  };
}

import type { Data } from '../../feature';
import { DAY, HOUR } from '../../time';

/** Maximum time by which the device's time zone is behind the server's. */
const MAX_OFFSET = 12 * HOUR;

/** Extends a range that may end today in the device's time zone, so that it includes the newest entries. */
export const extendToNow = (end: number) => (end + MAX_OFFSET > Date.now() ? Infinity : end);

/** Returns the times of a requested range of days, which includes both days. The end is exclusive. */
export function parseRange({ date_from, date_to }: Data) {
  const startOfDay = (text: unknown) => Date.parse(`${String(text).slice(0, 10)}T00:00`);
  // In the device's time zone, tomorrow may have begun.
  const from = Math.min(startOfDay(date_from), new Date().setHours(0, 0, 0, 0));
  return { from, to: extendToNow(startOfDay(date_to) + DAY) };
}

/** Returns a page of a history, the newest entries first. */
export function paginate<Entry extends { at: number }>(
  all: Entry[],
  { page_num, page_size, ...range }: Data,
): { rows: Entry[]; page_count: number } {
  const { from, to } = parseRange(range);
  const matches = all.filter(({ at }) => at >= from && at < to).sort((one, other) => other.at - one.at);
  return {
    rows: matches.slice((page_num - 1) * page_size, page_num * page_size),
    page_count: Math.ceil(matches.length / page_size),
  };
}

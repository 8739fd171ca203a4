import type { Data } from '../../feature';
import { DAY, HOUR } from '../../time';

/** Maximum time by which the device's time zone is behind the server's. */
export const MAX_OFFSET = 12 * HOUR;

/**
 * Returns a page of a history, the newest entries first. The range includes both days. It ends later than the last day
 * here, because dates are in the device's time zone.
 */
export function paginate<Entry extends { at: number }>(
  all: Entry[],
  { date_from, date_to, page_num, page_size }: Data,
): { rows: Entry[]; page_count: number } {
  const from = Date.parse(`${date_from}T00:00`);
  const to = Date.parse(`${date_to}T00:00`) + DAY + MAX_OFFSET;
  const matches = all.filter(({ at }) => at >= from && at < to).sort((one, other) => other.at - one.at);
  return {
    rows: matches.slice((page_num - 1) * page_size, page_num * page_size),
    page_count: Math.ceil(matches.length / page_size),
  };
}

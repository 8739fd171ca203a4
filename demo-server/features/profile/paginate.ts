import type { Data } from '../../feature';
import { DAY, HOUR } from '../../time';

/** How far behind ours a phone's clock can be. */
const WEST = 12 * HOUR;

/**
 * What a history page asks for, newest first: all from one day to another. A single day comes as a range to the next, so
 * it brings that, too. The days are the phone's: west of here the last one ends later.
 */
export function paginate<Entry extends { at: number }>(
  all: Entry[],
  { date_from, date_to, page_num, page_size }: Data,
): { rows: Entry[]; page_count: number } {
  const from = Date.parse(`${date_from}T00:00`);
  const to = Date.parse(`${date_to}T00:00`) + DAY + WEST;
  const asked = all.filter(({ at }) => at >= from && at < to).sort((one, other) => other.at - one.at);
  return {
    rows: asked.slice((page_num - 1) * page_size, page_num * page_size),
    page_count: Math.ceil(asked.length / page_size),
  };
}

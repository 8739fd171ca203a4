import type { Data } from '../../feature';
import { DAY } from '../../time';

/**
 * What a history page asks for: some days by the player's calendar, which here is the server's, newest first. A single
 * day comes as a range to the next.
 */
export function pageOf<Entry extends { at: number }>(
  all: Entry[],
  { date_from, date_to, page_num, page_size }: Data,
): { rows: Entry[]; page_count: number } {
  const from = Date.parse(`${date_from}T00:00`);
  const last = Date.parse(`${date_to}T00:00`);
  const to = last - from > DAY ? last + DAY : from + DAY;
  const asked = all.filter(({ at }) => at >= from && at < to).sort((one, other) => other.at - one.at);
  return {
    rows: asked.slice((page_num - 1) * page_size, page_num * page_size),
    page_count: Math.ceil(asked.length / page_size),
  };
}

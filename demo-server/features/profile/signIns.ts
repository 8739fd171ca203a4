/*
 * Builds a sample sign-in history for a player and keeps it in one memoized array, which
 * recordSignIn extends in place, so later reads of signInsOf include the new entry.
 */
import type { Data, Player } from '../../feature';
import { memoize } from '../../memoize';
import { MINUTE, utcText } from '../../time';

const PAST = 34;

/**
 * The first entry is the usual one. Samples at indexes 0, 4 and 8 use entries 0, 1 and 2, and
 * those between use entry 0.
 */
const clients = [
  { platform: 'android_react_app', browser: 'Velmora for Android' },
  { platform: 'download_client', browser: 'Chrome 142' },
  { platform: 'tablet', browser: 'Safari 26' },
];
const places = [
  { country: 'Germany', ip: '203.0.113.24' },
  { country: 'Germany', ip: '198.51.100.7' },
  { country: 'Spain', ip: '192.0.2.161' },
];

/** Each player's sign-ins, the newest first, including sample data. */
export const signInsOf = memoize(({ record }: Player): Data[] =>
  Array.from({ length: PAST }, (_, index) => ({
    _id: `sign-in-${PAST - index}`,
    date: utcText(Date.now() - (index + 1) * 3217 * MINUTE),
    ...clients[index % 4 ? 0 : (index / 4) % 3],
    ...places[index % 7 ? 0 : (index / 7) % 3],
  })).filter(({ date }) => date > record.reg_date),
);

export function recordSignIn(player: Player) {
  // Builds the history first if needed, so the new entry lands on top of it.
  const signIns = signInsOf(player);
  signIns.unshift({ _id: `sign-in-${signIns.length + 1}`, date: utcText(Date.now()), ...clients[0], ...places[0] });
}

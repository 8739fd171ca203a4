/*
 * Checks that server dates are read as UTC, and that unreadable ones are passed through.
 */
import { formatServerDate, getDayOfServerDate, parseServerDate } from './serverDate';

it.each([
  ['2024-03-05 13:05:00', '2024-03-05T13:05:00.000Z'],
  ['2024-03-05T13:05:00Z', '2024-03-05T13:05:00.000Z'],
  ['2024-03-05T13:05:00+02:00', '2024-03-05T11:05:00.000Z'],
  ['2024-02-29', '2024-02-29T00:00:00.000Z'],
  ['1709643900000', '2024-03-05T13:05:00.000Z'],
])('parses "%s" the same in every time zone', (date, expected) => {
  // Compares in UTC, so the phone's zone has no influence: 13:05 at +02:00 becomes 11:05.
  expect(parseServerDate(date).toISOString()).toBe(expected);
});

it.each([undefined, '', 'just now'])('returns %s unchanged, and not the current time', (date) => {
  // A missing date becomes an empty text, not undefined.
  expect(formatServerDate(date)).toBe(date ?? '');
});

it('returns the day of both date formats', () => {
  expect(['2024-03-05 23:59:59', '2024-03-05T23:59:59Z'].map(getDayOfServerDate)).toEqual(['2024.03.05', '2024.03.05']);
});

/*
 * Checks the event time prefix with the clock fixed at 22:00 UTC.
 */
import { timeRemainBeforeEvent } from './eventTime';

beforeAll(() => jest.useFakeTimers({ now: Date.UTC(2024, 2, 5, 22, 0) }));
afterAll(() => jest.useRealTimers());

// The event starts in 3,600,000 ms, at 23:00 UTC. An offset of 3 hours or 180 minutes gives 02:00
// the next day, and -120 minutes gives 21:00.
it.each`
  timezone | lastGeo                | expected
  ${3}     | ${{ tz_offset: 60 }}   | ${'06-03-2024 02:00 '}
  ${180}   | ${null}                | ${'06-03-2024 02:00 '}
  ${0}     | ${{ tz_offset: -120 }} | ${'05-03-2024 21:00 '}
  ${0}     | ${null}                | ${'05-03-2024 23:00 '}
`('at the offset $timezone, or else that of $lastGeo', ({ timezone, lastGeo, expected }) => {
  expect(timeRemainBeforeEvent(timezone, { event_unixtime: 3_600_000 }, lastGeo)).toBe(expected);
  expect(timeRemainBeforeEvent(timezone, {}, lastGeo)).toBe('');
});

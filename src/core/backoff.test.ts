/*
 * Checks the range of the random delays, since their exact values vary.
 */
import { createBackoff } from './backoff';

it('returns growing delays in whole ms, which phones demand for the timeout of a request', () => {
  globalThis.isSpreadOff = false;
  const nextDelay = createBackoff(1_001, 4_000);
  const delays = [nextDelay(), nextDelay(), nextDelay(), nextDelay()];
  globalThis.isSpreadOff = true;

  expect(delays.filter(Number.isInteger)).toEqual(delays);
  // The upper bounds double up to the limit: 1,001, then 2,002, then 4,004 cut to 4,000.
  for (const [index, longest] of [1_001, 2_002, 4_000, 4_000].entries()) {
    expect(delays[index]).toBeGreaterThanOrEqual(Math.floor(longest / 2));
    expect(delays[index]).toBeLessThanOrEqual(longest);
  }
});

/*
 * Checks the retry loop of `loadPart` on fake timers: a failing import is called again after each
 * delay, and the first success settles the promise.
 */
import { loadPart } from './lazyPart';

// The network counts as up at once, so only the backoff delays decide when the next import starts.
jest.mock('@/platform/reachability', () => ({ waitForNetworkState: async () => true }));

it('retries an import until it succeeds, with growing delays', async () => {
  jest.useFakeTimers();
  jest.spyOn(console, 'error').mockImplementation();
  const load = jest.fn().mockRejectedValue(new Error('no such file'));
  const part = loadPart(load);
  // One millisecond before a delay ends there is no new call yet: at 999 ms the count is still 1,
  // and the next millisecond starts the second import.
  for (const [retry, delay] of [1_000, 2_000, 4_000, 8_000, 16_000, 30_000, 30_000].entries()) {
    await jest.advanceTimersByTimeAsync(delay - 1);
    expect(load).toHaveBeenCalledTimes(retry + 1);
    await jest.advanceTimersByTimeAsync(1);
  }
  // Eight imports have failed by now and the next 30 s wait is already running, so the ninth call
  // is the one that succeeds.
  load.mockResolvedValue('the part');
  await jest.advanceTimersByTimeAsync(30_000);
  expect(await part).toBe('the part');
  jest.useRealTimers();
});

/*
 * Tests how the displayed amount grows between responses, with a fake clock that moves both
 * `Date.now()` and the timers. Each test renders the hook, advances the time and compares the
 * amount with a figure worked out from the time of the response. Ordinary jackpots may drop with a
 * new response, whereas prize funds keep their higher amount.
 */
import { act, renderHook } from '@testing-library/react-native';
import { useJackpotInterval } from './useJackpotInterval';

/**
 * A whole second, so that the hook's ticks, which are aligned to full seconds, fall exactly on the
 * waits.
 */
const START = 1_000_000;
beforeEach(() => jest.useFakeTimers({ now: START }));
afterEach(() => jest.useRealTimers());

type Options = Parameters<typeof useJackpotInterval>[0];

const renderInterval = (options: Omit<Options, 'receivedAt'> & { receivedAt?: number }) => {
  // Only the first render gets this default. `rerender` replaces all props, so the tests pass
  // `receivedAt` again there.
  const initialProps: Options = { receivedAt: START, ...options };
  return renderHook((props: Options) => useJackpotInterval(props), { initialProps });
};
const wait = (seconds: number) => act(() => jest.advanceTimersByTime(seconds * 1000));

// The figures are the amounts after 0, 1, 2 and 3 seconds. With a period of 100 ms, a difference
// of 5 becomes 5 × 1000 / 100 = 50 per second, hence 100, 100, 150, 200.
it.each<[string, Omit<Options, 'receivedAt'>, number[]]>([
  ['grows from the second period on', { amount: 100, difference: 5 }, [100, 100, 105, 110]],
  ['parses strings', { amount: '100.9', difference: '5' }, [100, 100, 105, 110]],
  ['treats invalid amounts as 0', { amount: '—', difference: 5 }, [0, 0, 5, 10]],
  ['does not grow without a difference', { amount: 100 }, [100, 100, 100, 100]],
  ['does not grow if it is fixed', { amount: 100, difference: 5, isFixedValue: true }, [100, 100, 100, 100]],
  ['does not grow without a period', { amount: 100, difference: 5, updatePeriod: 0 }, [100, 100, 100, 100]],
  [
    'updates once a second, however fast it grows',
    { amount: 100, difference: 5, updatePeriod: 100 },
    [100, 100, 150, 200],
  ],
  [
    'grows from the first period on with notComeBackToSmallerValue',
    { amount: 100, difference: 5, notComeBackToSmallerValue: 'spring' },
    [100, 105, 110, 115],
  ],
])('%s', (_, options, figures) => {
  const { result } = renderInterval(options);
  // The first figure is read right after the initial render, before any time has passed.
  const values = figures.map((_figure, index) => {
    if (index) wait(1);
    return result.current;
  });
  expect(values).toEqual(figures);
});

it('calculates the amount from the time of the response, not of the render', () => {
  const pot = { amount: 100, difference: 5 };
  const first = renderInterval(pot);
  wait(10.3);
  const later = renderInterval({ ...pot, difference: 0.5, updatePeriod: 100 });
  // After 10 full seconds the first has 100 + 9 × 5 = 145, because the first period adds nothing.
  // The later one scales 0.5 per 100 ms to 5 per second and rounds its start at 10.3 seconds down
  // to the same second.
  expect([first.result.current, later.result.current]).toEqual([145, 145]);
  wait(1);
  expect([first.result.current, later.result.current]).toEqual([150, 150]);
});

it('drops after a jackpot is won', () => {
  const { result, rerender } = renderInterval({ amount: 100, difference: 5 });
  wait(10);
  // The new response restarts the growth at its own time, so no period has passed yet and the
  // amount is exactly 50.
  rerender({ amount: 50, difference: 5, receivedAt: START + 10_000 });
  expect(result.current).toBe(50);
});

// The hook itself remembers no earlier amount, so that has to be kept under the fund's id. The
// tests use different ids to stay independent.
it('never decreases a prize fund, also on cards with an older response', () => {
  const fund = { difference: 100, updatePeriod: 5000, notComeBackToSmallerValue: 'summer', currency: 'EUR' };
  const { result, rerender } = renderInterval({ ...fund, amount: 1000 });
  wait(15);
  // Three periods of 5 seconds have passed, and a prize fund grows from the first one: 1000 + 3 ×
  // 100.
  expect(result.current).toBe(1300);

  rerender({ ...fund, amount: 900, receivedAt: START + 15_000 });
  const copy = renderInterval({ ...fund, amount: 1000 });
  // The response of 900 is below the 1300 already shown and doesn't lower it. The copy reaches
  // 1300 from the older response. Five seconds later both grow by one more period.
  expect([result.current, copy.result.current]).toEqual([1300, 1300]);
  wait(5);
  expect([result.current, copy.result.current]).toEqual([1400, 1400]);

  rerender({ ...fund, amount: 2000, receivedAt: START + 20_000 });
  expect(result.current).toBe(2000);
  // A smaller amount in another currency is accepted.
  rerender({ ...fund, amount: 1700, receivedAt: START + 21_000, currency: 'GBP' });
  expect(result.current).toBe(1700);
});

it('accepts a smaller prize fund after a long time without a response', () => {
  const fund = { difference: 100, notComeBackToSmallerValue: 'night', currency: 'EUR' };
  const { result, rerender } = renderInterval({ ...fund, amount: 1000 });
  wait(3600);
  // Plain growth would have reached 1000 + 3600 × 100 = 361,000 by now, yet the response of 2000
  // must win.
  rerender({ ...fund, amount: 2000, receivedAt: START + 3_600_000 });
  expect(result.current).toBe(2000);
});

it('continues growing while it is not visible, and clears its timer on unmount', () => {
  let isVisible = false;
  const { result, unmount } = renderInterval({ amount: 100, difference: 5, isVisible: () => isVisible });
  wait(3);
  expect(result.current).toBe(100);
  isVisible = true;
  wait(1);
  // Four seconds have passed and three periods count: 100 + 3 × 5. The amount is calculated from
  // the time, so the skipped renders lose nothing.
  expect(result.current).toBe(115);
  unmount();
  expect(jest.getTimerCount()).toBe(0);
});

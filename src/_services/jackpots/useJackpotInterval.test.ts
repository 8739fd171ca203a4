import { act, renderHook } from '@testing-library/react-native';
import { useJackpotInterval } from './useJackpotInterval';

const START = 1_000_000;
beforeEach(() => jest.useFakeTimers({ now: START }));
afterEach(() => jest.useRealTimers());

type Options = Parameters<typeof useJackpotInterval>[0];

const show = (options: Omit<Options, 'since'> & { since?: number }) => {
  const initialProps: Options = { since: START, ...options };
  return renderHook((given: Options) => useJackpotInterval(given), { initialProps });
};
const wait = (seconds: number) => act(() => jest.advanceTimersByTime(seconds * 1000));

it.each<[string, Omit<Options, 'since'>, number[]]>([
  ['grows from the second period on', { amount: 100, difference: 5 }, [100, 100, 105, 110]],
  ['reads texts', { amount: '100.9', difference: '5' }, [100, 100, 105, 110]],
  ['takes what it can’t read for 0', { amount: '—', difference: 5 }, [0, 0, 5, 10]],
  ['stands still without a difference', { amount: 100 }, [100, 100, 100, 100]],
  ['stands still when it is fixed', { amount: 100, difference: 5, isFixedValue: true }, [100, 100, 100, 100]],
  ['stands still without a period', { amount: 100, difference: 5, updatePeriod: 0 }, [100, 100, 100, 100]],
  [
    'is drawn once a second, however fast it grows',
    { amount: 100, difference: 5, updatePeriod: 100 },
    [100, 100, 150, 200],
  ],
  [
    'grows at once when it never falls',
    { amount: 100, difference: 5, notComeBackToSmallerValue: 'spring' },
    [100, 105, 110, 115],
  ],
])('%s', (_, options, figures) => {
  const { result } = show(options);
  const seen = figures.map((_figure, index) => {
    if (index) wait(1);
    return result.current;
  });
  expect(seen).toEqual(figures);
});

it('counts from when the amount arrived, wherever and whenever it is drawn', () => {
  const pot = { amount: 100, difference: 5 };
  const first = show(pot);
  wait(10.3);
  const later = show({ ...pot, difference: 0.5, updatePeriod: 100 });
  expect([first.result.current, later.result.current]).toEqual([145, 145]);
  wait(1);
  expect([first.result.current, later.result.current]).toEqual([150, 150]);
});

it('follows a jackpot that was won', () => {
  const { result, rerender } = show({ amount: 100, difference: 5 });
  wait(10);
  rerender({ amount: 50, difference: 5, since: START + 10_000 });
  expect(result.current).toBe(50);
});

it('never lets a prize fund fall, also on a card that is drawn later or has older news', () => {
  const fund = { difference: 100, updatePeriod: 5000, notComeBackToSmallerValue: 'summer', currency: 'EUR' };
  const { result, rerender } = show({ ...fund, amount: 1000 });
  wait(15);
  expect(result.current).toBe(1300);

  rerender({ ...fund, amount: 900, since: START + 15_000 });
  const copy = show({ ...fund, amount: 1000 });
  expect([result.current, copy.result.current]).toEqual([1300, 1300]);
  wait(5);
  expect([result.current, copy.result.current]).toEqual([1400, 1400]);

  rerender({ ...fund, amount: 2000, since: START + 20_000 });
  expect(result.current).toBe(2000);
  // Another currency is no fall.
  rerender({ ...fund, amount: 1700, since: START + 21_000, currency: 'GBP' });
  expect(result.current).toBe(1700);
});

it('goes on growing while nobody sees it, and leaves no timer behind', () => {
  let isSeen = false;
  const { result, unmount } = show({ amount: 100, difference: 5, isSeen: () => isSeen });
  wait(3);
  expect(result.current).toBe(100);
  isSeen = true;
  wait(1);
  expect(result.current).toBe(115);
  unmount();
  expect(jest.getTimerCount()).toBe(0);
});

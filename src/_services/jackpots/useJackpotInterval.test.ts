import { act, renderHook } from '@testing-library/react-native';
import { useJackpotInterval } from './useJackpotInterval';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

type Options = Parameters<typeof useJackpotInterval>[0];

/** The figure at first and after each tick. */
function follow(options: Options) {
  const { result, rerender } = renderHook((given: Options) => useJackpotInterval(given), { initialProps: options });
  const tick = (times = 1) => {
    act(() => jest.advanceTimersByTime((options.updatePeriod ?? 1000) * times));
    return result.current;
  };
  return { result, rerender, tick };
}

it.each<[string, Options, number[]]>([
  ['grows from the second tick on', { amount: 100, difference: 5 }, [100, 100, 105, 110]],
  ['reads texts', { amount: '100.9', difference: '5' }, [100, 100, 105, 110]],
  ['takes what it can’t read for 0', { amount: '—', difference: 5 }, [0, 0, 5, 10]],
  ['stands still without a difference', { amount: 100 }, [100, 100, 100, 100]],
  ['stands still when it is fixed', { amount: 100, difference: 5, isFixedValue: true }, [100, 100, 100, 100]],
  [
    'grows at once when it never falls',
    { amount: 100, difference: 5, notComeBackToSmallerValue: true },
    [100, 105, 110, 115],
  ],
])('%s', (_, options, figures) => {
  const { result, tick } = follow(options);
  expect([result.current, tick(), tick(), tick()]).toEqual(figures);
});

it('never ticks without a period', () => {
  const { result } = follow({ amount: 100, difference: 5, updatePeriod: 0 });
  act(() => jest.advanceTimersByTime(10_000));
  expect(result.current).toBe(100);
  expect(jest.getTimerCount()).toBe(0);
});

it.each([
  ['falls to a smaller amount', false, 50],
  ['goes on from where it stands', true, 115],
])('%s', (_, notComeBackToSmallerValue, next) => {
  const options = { amount: 100, difference: 5, notComeBackToSmallerValue };
  const { rerender, tick } = follow(options);
  const before = tick(notComeBackToSmallerValue ? 2 : 3);
  expect(before).toBe(110);
  rerender({ ...options, amount: 50 });
  expect(tick()).toBe(next);
});

it('goes on growing while nobody sees it', () => {
  let isSeen = false;
  const { result, tick } = follow({ amount: 100, difference: 5, isSeen: () => isSeen });
  expect([result.current, tick(3)]).toEqual([100, 100]);
  isSeen = true;
  expect(tick()).toBe(115);
});

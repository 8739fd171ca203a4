/*
 * Runs the countdown hook on a fake clock, and checks the splitting of seconds that it relies on.
 * Time moves only through `pass` or by setting the system time, which lets the tests tell elapsed
 * timers from a changed clock.
 */
import { act, renderHook } from '@testing-library/react-native';
import { AppState, type AppStateStatus } from 'react-native';
import { parseTimeDifference } from './parseTimeDifference';
import { useCountdown } from './useCountdown';

// The fake timers also replace `Date`, so `Date.now()` advances together with the timeouts.
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const onComplete = jest.fn();
beforeEach(() => onComplete.mockClear());

/**
 * `act` applies the state updates and effects that the timers cause before the next expectation.
 */
const pass = (ms: number) => act(() => jest.advanceTimersByTime(ms));
const inSeconds = (seconds: number) => Date.now() + seconds * 1000;

// 8_639_999 is one second less than 100 days. A negative input gives single zeros, without
// padding.
it.each([
  [59, '00:00:00:59'],
  [86_400, '01:00:00:00'],
  [8_639_999, '99:23:59:59'],
  [-1, '0:0:0:0'],
])('splits %i seconds', (seconds, text) => {
  expect(Object.values(parseTimeDifference(seconds)).join(':')).toBe(text);
});

it('counts down, and calls onComplete once', () => {
  const { result } = renderHook(() => useCountdown(inSeconds(0), 0, false, 0, onComplete));
  // No time is left at mounting, so the first effect already completes the countdown. The callback
  // itself waits for a timeout of 0 ms, which `pass` runs.
  expect(result.current.completed).toBe(true);
  pass(5000);
  expect(onComplete).toHaveBeenCalledTimes(1);
});

it('corrects the time when the app returns to the foreground', () => {
  // Keeps the hook's listener, so that the test can report a return to the foreground itself.
  let wake: (state: AppStateStatus) => void = () => {};
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
    wake = listener;
    return { remove: () => {} };
  });
  const end = inSeconds(600);
  const { result } = renderHook(() => useCountdown(end, 300_000));
  pass(1000);
  expect(result.current.parseTime).toMatchObject({ minutes: '09', seconds: '59' });

  // Moves the clock without running timers, as if the app had been suspended. The 90 seconds left
  // are also below the threshold of 300.
  jest.setSystemTime(end - 90_000);
  act(() => wake('active'));
  expect(result.current.parseTime).toMatchObject({ minutes: '01', seconds: '30' });
  expect(result.current.isCountdownExpired).toBe(true);
});

it('restarts with a later end and calls onComplete for each one', () => {
  const { result, rerender } = renderHook(({ end }: { end: number }) => useCountdown(end, 0, false, 0, onComplete), {
    initialProps: { end: inSeconds(2) },
  });
  // Each second needs its own `pass`, since the next timeout is set by an effect that runs when
  // `act` ends. The last one, of 0 ms, runs the callback's timeout.
  pass(1000);
  pass(1000);
  pass(0);
  expect(onComplete).toHaveBeenCalledTimes(1);
  rerender({ end: inSeconds(1) });
  expect(result.current.parseTime.seconds).toBe('01');
  pass(1000);
  pass(0);
  expect(onComplete).toHaveBeenCalledTimes(2);
});

it('stays at `ttl` if frozen', () => {
  // The end has passed, but the 24 hours of `ttl` are shown instead, as one day.
  const { result } = renderHook(() => useCountdown(inSeconds(-5), 0, true, 24, onComplete));
  pass(5000);
  expect(result.current.parseTime).toEqual({ days: '01', hours: '00', minutes: '00', seconds: '00' });
  expect(onComplete).not.toHaveBeenCalled();
});

it('calls onComplete a minute late with `debounce`, even after unmounting', () => {
  const end = inSeconds(0);
  const { unmount } = renderHook(() => useCountdown(end, 0, false, 0, onComplete, true));
  unmount();
  // The callback is expected after exactly 60_000 ms, which holds only if `spread` adds nothing
  // here.
  pass(59_999);
  expect(onComplete).not.toHaveBeenCalled();
  pass(1);
  expect(onComplete).toHaveBeenCalledTimes(1);
});

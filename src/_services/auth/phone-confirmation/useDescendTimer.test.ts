/*
 * Runs the countdown on fake timers, which also drive the `Date.now` that the hook measures with.
 */
import { act, renderHook } from '@testing-library/react-native';
import { useDescendTimer } from './useDescendTimer';

/**
 * Each second needs its own `act`: the hook sets its next timeout only after rendering the
 * previous second.
 */
const advance = (seconds: number) => {
  for (let second = 0; second < seconds; second++) act(() => jest.advanceTimersByTime(1000));
};

it('counts down to zero, and restarts from another delay', () => {
  jest.useFakeTimers();
  const { result, rerender } = renderHook(useDescendTimer, { initialProps: 61 });
  const shown = () => result.current.timerStringValue;

  expect(shown()).toBe('01:01');
  advance(2);
  expect(shown()).toBe('00:59');
  advance(59);
  expect(shown()).toBe('00:00');
  advance(5);
  expect(shown()).toBe('');

  rerender(30);
  expect(shown()).toBe('');
  act(() => result.current.resetDescendTimer());
  expect(shown()).toBe('00:30');

  // The player has left the app for 20 seconds, which pauses its timers.
  jest.setSystemTime(Date.now() + 20_000);
  // 21 seconds have passed since the timeout was set: 30 - 21 = 9.
  advance(1);
  expect(shown()).toBe('00:09');
});

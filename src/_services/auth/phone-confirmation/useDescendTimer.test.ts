import { act, renderHook } from '@testing-library/react-native';
import { useDescendTimer } from './useDescendTimer';

const pass = (seconds: number) => {
  for (let second = 0; second < seconds; second++) act(() => jest.advanceTimersByTime(1000));
};

it('counts down to nothing, and anew from another delay', () => {
  jest.useFakeTimers();
  const { result, rerender } = renderHook(useDescendTimer, { initialProps: 61 });
  const shown = () => result.current.timerStringValue;

  expect(shown()).toBe('01:01');
  pass(2);
  expect(shown()).toBe('00:59');
  pass(59);
  expect(shown()).toBe('00:00');
  pass(5);
  expect(shown()).toBe('');

  rerender(30);
  expect(shown()).toBe('');
  act(() => result.current.resetDescendTimer());
  expect(shown()).toBe('00:30');
});

/*
 * Runs `sleep` on fake timers, and checks that it ends neither a millisecond early nor late.
 */
import { runSaga, stdChannel } from 'redux-saga';
import { sleep } from './sleep';

const DAY = 24 * 60 * 60 * 1000;

const run = (milliseconds: number) => runSaga({ channel: stdChannel() }, sleep, milliseconds);

// 60 days are 5,184,000,000 ms, which `sleep` splits into two delays of 2,147,483,647 ms and a
// last one of 889,032,706 ms.
test.each([
  ['an ordinary wait', 500],
  ['a wait longer than a timer can count', 60 * DAY],
])('%s ends on time', async (_, milliseconds) => {
  jest.useFakeTimers();
  const task = run(milliseconds);
  await jest.advanceTimersByTimeAsync(milliseconds - 1);
  expect(task.isRunning()).toBe(true);
  await jest.advanceTimersByTimeAsync(1);
  expect(task.isRunning()).toBe(false);
  jest.useRealTimers();
});

test('an infinite wait lasts until it is cancelled', async () => {
  jest.useFakeTimers();
  const task = run(Number.POSITIVE_INFINITY);
  // Time for 16 full delays: the 17th is pending when the task is cancelled.
  await jest.advanceTimersByTimeAsync(400 * DAY);
  expect(task.isRunning()).toBe(true);
  task.cancel();
  expect(jest.getTimerCount()).toBe(0);
  jest.useRealTimers();
});

/**
 * Tests the web variant of afterTap, with an EventTarget in place of the browser's window and fake
 * timers in place of real waits.
 */
const browser = new EventTarget();
Object.assign(globalThis, {
  addEventListener: browser.addEventListener.bind(browser),
  removeEventListener: browser.removeEventListener.bind(browser),
});
const { afterTap } = require('./afterTap.web') as typeof import('./afterTap.web');

it('waits for the tap that takes the focus, but not when the keyboard does', async () => {
  jest.useFakeTimers();
  const act = jest.fn();
  browser.dispatchEvent(new Event('pointerdown'));
  afterTap(act);
  // Stays below the limit of 300 ms, so the timer can't have run the callback yet.
  jest.advanceTimersByTime(100);
  expect(act).not.toHaveBeenCalled();
  browser.dispatchEvent(new Event('click'));
  // The click only schedules the callback with a timer of its own, so the timers have to run
  // before the check.
  jest.runAllTimers();
  expect(act).toHaveBeenCalledTimes(1);

  afterTap(act);
  expect(act).toHaveBeenCalledTimes(2);
});

/*
 * Feeds runs of equal progress values to the overscroll detector and counts the calls of its two
 * callbacks.
 */
import { callFuncOnSwiperOverscroll } from './callFuncOnSwiperOverscroll';

it('detects overscroll at the start and at the end', () => {
  const [forward, back] = [jest.fn(), jest.fn()];
  const { onProgressChange } = callFuncOnSwiperOverscroll(forward, back);
  const report = (progress: number, times: number) => {
    for (let time = 0; time < times; time += 1) onProgressChange(progress);
  };

  report(-200, 9);
  expect(forward).not.toHaveBeenCalled();
  report(-200, 1);
  expect(forward).toHaveBeenCalledTimes(1);
  // Nine values suffice this time: the last value is still remembered after a call, so the first
  // of them already counts as a repeat.
  report(-200, 9);
  expect(forward).toHaveBeenCalledTimes(2);

  report(-200, 8);
  report(-199, 1);
  report(-200, 9);
  expect(forward).toHaveBeenCalledTimes(2);

  report(0, 10);
  expect(back).toHaveBeenCalledTimes(1);
  // Zero and negative zero are equal under `===`, so another value in between is needed to start a
  // new run.
  report(1, 1);
  report(-0, 10);
  expect(forward).toHaveBeenCalledTimes(3);
});

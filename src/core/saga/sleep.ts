import { delay } from 'typed-redux-saga';

/** The longest that the engine's timers can count; a longer one would fire at once. */
const LONGEST = 2 ** 31 - 1;

/** Waits, also very long or, with `Infinity`, until the workflow is cancelled. */
export function* sleep(milliseconds: number) {
  for (let left = milliseconds; left > 0; left -= LONGEST) {
    yield* delay(Math.min(left, LONGEST));
  }
}

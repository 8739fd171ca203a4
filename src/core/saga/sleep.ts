import { delay } from 'typed-redux-saga';

/** Maximum delay of a JavaScript timer, in ms. Longer ones fire immediately. */
const MAX_DELAY = 2 ** 31 - 1;

/** Like `delay`, but for any length. `Infinity` waits until the saga is cancelled. */
export function* sleep(milliseconds: number) {
  for (let left = milliseconds; left > 0; left -= MAX_DELAY) {
    yield* delay(Math.min(left, MAX_DELAY));
  }
}

import { spread } from './spread';

/**
 * Returns a function that gives the delay before each retry, in ms.
 *
 *     const nextDelay = createBackoff(1_000);
 *     while (!(await isDone())) await wait(nextDelay());
 */
export function createBackoff(first: number, longest = 60_000) {
  let next = first;
  return () => {
    // Random, so that phones which failed together don't retry together. Rounded, because phones accept only whole
    // numbers as the timeout of a request.
    const delay = Math.round(next - spread(next / 2));
    next = Math.min(next * 2, longest);
    return delay;
  };
}

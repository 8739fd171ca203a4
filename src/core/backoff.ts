/**
 * Returns a function that gives the delay before each retry, in ms. It starts with `first` and doubles up to `longest`.
 *
 *     const nextDelay = createBackoff(1_000);
 *     while (!(await isDone())) await wait(nextDelay());
 */
export function createBackoff(first: number, longest = 60_000) {
  let next = first;
  return () => {
    const delay = next;
    next = Math.min(next * 2, longest);
    return delay;
  };
}

import { AsyncLocalStorage } from 'node:async_hooks';

/** An answer that is read goes on by promises and timers of no length: some turns of the event loop. */
const TURNS = 10;
const turn = () => new Promise((resolve) => setTimeout(() => setImmediate(resolve)));

/** Follows the app's requests, so that a test waits for the end of its work and not for a time. */
export function followRequests() {
  const causes = new AsyncLocalStorage<Set<string>>();
  let running = 0;
  let count = 0;

  const { fetch } = globalThis;
  globalThis.fetch = async (address, init) => {
    causes.getStore()?.add(new URL(String(address)).pathname);
    running += 1;
    count += 1;
    try {
      const answer = await fetch(address, init);
      // Its body comes in parts.
      await answer
        .clone()
        .arrayBuffer()
        .catch(() => {});
      return answer;
    } finally {
      running -= 1;
    }
  };

  return {
    /** Does some work. The paths that it asks for fill the list, however late, and nobody else's. */
    by<Result>(work: () => Result) {
      const asked = new Set<string>();
      return { asked, result: causes.run(asked, work) };
    },

    /** Waits until nothing is on its way, and nothing follows from what has come. */
    async settled() {
      for (let turns = 0, known = count; turns < TURNS; turns += 1) {
        await turn();
        if (running || known !== count) turns = 0;
        known = count;
      }
    },
  };
}

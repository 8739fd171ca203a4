import { AsyncLocalStorage } from 'node:async_hooks';

/** Number of event loop turns in which the app processes a response. */
const TURNS = 10;
const turn = () => new Promise((resolve) => setTimeout(() => setImmediate(resolve)));

/** Tracks the app's requests, so that tests can wait for them instead of a fixed time. */
export function followRequests() {
  const currentPaths = new AsyncLocalStorage<Set<string>>();
  let running = 0;
  let count = 0;

  const { fetch } = globalThis;
  globalThis.fetch = async (address, init) => {
    currentPaths.getStore()?.add(new URL(String(address)).pathname);
    running += 1;
    count += 1;
    try {
      const response = await fetch(address, init);
      // Wait for the whole body.
      await response
        .clone()
        .arrayBuffer()
        .catch(() => {});
      return response;
    } finally {
      running -= 1;
    }
  };

  return {
    /** Runs `work` and collects the paths of all requests that it causes, also later ones. */
    track<Result>(work: () => Result) {
      const paths = new Set<string>();
      return { paths, result: currentPaths.run(paths, work) };
    },

    /** Waits until no request is running, and no response has caused another. */
    async finished() {
      for (let turns = 0, known = count; turns < TURNS; turns += 1) {
        await turn();
        if (running || known !== count) turns = 0;
        known = count;
      }
    },
  };
}

/**
 * Longest random delay before data on the screen is refetched, in ms. Slightly more than 5 s, so that no second gets more
 * than a fifth of the requests.
 */
export const SCREEN_SPREAD = 5_500;
/** The same for data that isn't on the screen. */
export const HIDDEN_SPREAD = 30_000;
/** Delay before a failed check of the network is repeated, in ms. */
export const NETWORK_CHECK_INTERVAL = 2_000;
/** Longest delay between attempts to open the realtime connection, in ms. */
export const RECONNECT_INTERVAL = 5_000;

declare global {
  /** Set by tests, so that they don't wait for random delays. */
  var isSpreadOff: boolean | undefined;
}

/**
 * Returns a random delay up to `time`. It keeps phones from overloading the server with the same request at the same
 * moment.
 */
export const spread = (time: number) => (globalThis.isSpreadOff ? 0 : Math.random() * time);

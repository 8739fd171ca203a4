/** Time within which data on the screen is refetched after something that happens on all phones at once, in ms. */
export const SCREEN_SPREAD = 5_000;
/** The same for data that isn't on the screen. */
export const HIDDEN_SPREAD = 30_000;
/** Delay before a failed check of the network is repeated, in ms. Each phone adds its own random part of the same length. */
export const NETWORK_CHECK_INTERVAL = 2_000;
/** Longest delay between attempts to open the realtime connection, in ms. Each phone adds a random part as well. */
export const RECONNECT_INTERVAL = 5_000;

declare global {
  /** Set by tests, so that they don't wait for random delays. */
  var isSpreadOff: boolean | undefined;
}

/**
 * Returns a random part of the time. Added to a delay, it keeps phones from sending the same request at the same
 * moment, which would overload the server.
 */
export const spread = (time: number) => (globalThis.isSpreadOff ? 0 : Math.random() * time);

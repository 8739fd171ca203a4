import NetInfo from '@react-native-community/netinfo';
import { useLayoutEffect, useState } from 'react';
import { settings } from '@/core/settings';

/** The app makes way for the offline screen, so one lost answer is not enough. */
const DOUBT = 6_000;
const NEXT_CHECK = 2_000;
/** So long after an answer the network counts as up: on a slow page the check waits behind all other requests. */
const PROOF = 10_000;

let lastAnswer = Number.NEGATIVE_INFINITY;

const provenFor = () => lastAnswer + PROOF - Date.now();

/** Whoever gets an answer of the server tells so here. */
export function noteAnswer() {
  lastAnswer = Date.now();
}

let asked: string | undefined;

/** Asks this server from now on, unless the build names an address. To be called before anyone waits for an answer. */
export function checkNetworkBy(server = '') {
  const address = settings.pingAddress || `${server}/ping`;
  // The library would forget what it knows.
  if (address === asked) return;
  asked = address;
  NetInfo.configure({
    reachabilityUrl: address,
    // Whatever is answered has come over a network.
    reachabilityTest: async () => true,
    reachabilityShortTimeout: NEXT_CHECK,
    useNativeReachability: false,
  });
}

checkNetworkBy(settings.mirrors[0]);

/** `undefined` until it is known whether the network is up. */
export type Connection = boolean | undefined;

/** Tells `undefined` while a check goes on. */
function onReport(handler: (isUp: Connection) => void) {
  return NetInfo.addEventListener(({ isConnected, isInternetReachable }) =>
    handler(isConnected === false ? false : (isInternetReachable ?? undefined)),
  );
}

/** Tells that the network is back, also after a loss too short for the offline screen. */
export function onNetworkBack(handler: () => void) {
  let wasLost = false;
  return onReport((isUp) => {
    if (isUp === undefined) return;
    if (isUp && wasLost) handler();
    wasLost = !isUp;
  });
}

/** Tells whether the network is up, at every change. */
export function onReachability(handler: (isConnected: Connection) => void) {
  let known: Connection;
  let doubt: ReturnType<typeof setTimeout> | undefined;

  const tell = (isConnected: boolean) => {
    clearTimeout(doubt);
    doubt = undefined;
    if (isConnected === known) return;
    known = isConnected;
    handler(isConnected);
  };

  const giveUp = () => {
    if (provenFor() > 0) doubt = setTimeout(giveUp, provenFor());
    else tell(false);
  };

  const stop = onReport((report) => {
    // A new check says nothing until it ends, but an answer may have come already.
    const isUp = report ?? (provenFor() > 0 || undefined);
    if (isUp === undefined) return;
    if (isUp || !known) tell(isUp);
    else doubt ??= setTimeout(giveUp, DOUBT);
  });
  return () => {
    clearTimeout(doubt);
    stop();
  };
}

export function useIsConnected() {
  const [isConnected, setIsConnected] = useState<Connection>();
  // What is known already is told before the first frame, so that nobody waits for that.
  useLayoutEffect(() => onReachability(setIsConnected), []);
  return isConnected;
}

/** Waits until the network is up; without `up`, until it is known whether it is. */
export function waitForReachability({ up = false } = {}) {
  return new Promise<boolean>((resolve) => {
    const stop = onReachability((isConnected) => {
      if (isConnected === undefined || (up && !isConnected)) return;
      resolve(isConnected);
      // The first report can come before there is something to stop.
      queueMicrotask(() => stop());
    });
  });
}

import NetInfo from '@react-native-community/netinfo';
import { useEffect, useState } from 'react';
import { settings } from '@/core/settings';

NetInfo.configure({
  reachabilityUrl: settings.pingAddress,
  reachabilityTest: async ({ ok }) => ok,
  useNativeReachability: false,
});

/** `undefined` until it is known whether the network is up. */
export type Connection = boolean | undefined;

/** Tells whether the network is up, at every change. */
export function onReachability(handler: (isConnected: Connection) => void) {
  let known: Connection;
  return NetInfo.addEventListener(({ isConnected, isInternetReachable }) => {
    // A new check of a known network says nothing until it ends.
    const next = isConnected === false ? false : (isInternetReachable ?? known);
    if (next === known) return;
    known = next;
    handler(next);
  });
}

export function useIsConnected() {
  const [isConnected, setIsConnected] = useState<Connection>();
  useEffect(() => onReachability(setIsConnected), []);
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

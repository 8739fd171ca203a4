import NetInfo, { type NetInfoState } from '@react-native-community/netinfo';
import { useEffect, useState } from 'react';
import { settings } from '@/core/settings';

NetInfo.configure({
  reachabilityUrl: settings.pingAddress,
  reachabilityTest: async ({ ok }) => ok,
  reachabilityShouldRun: () => true,
});

/** Told at once and at every change whether the network is up; `undefined` while that is not known. */
export function onReachability(handler: (isConnected: boolean | undefined) => void) {
  let last: boolean | undefined | null = null;
  return NetInfo.addEventListener((state) => {
    const next = readConnection(state);
    if (next !== last) handler(next);
    last = next;
  });
}

export function useIsConnected() {
  const [isConnected, setIsConnected] = useState<boolean>();
  useEffect(() => onReachability(setIsConnected), []);
  return isConnected;
}

function readConnection({ isConnected, isInternetReachable }: NetInfoState) {
  return isConnected === false ? false : (isInternetReachable ?? undefined);
}

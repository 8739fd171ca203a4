import NetInfo from '@react-native-community/netinfo';
import { useLayoutEffect, useState, useSyncExternalStore } from 'react';
import { Platform } from 'react-native';
import { settings } from '@/core/settings';
import { NETWORK_CHECK_INTERVAL, spread } from '@/core/spread';
import { onAppState } from './appState';
import { createListeners } from './listeners';

/** Time between a failed check and the moment when the network counts as down, in ms. */
const OFFLINE_DELAY = 6_000;
/** Longest delay that `setTimeout` supports, in ms. */
const NEVER = 2 ** 31 - 1;
/** Time after a response during which the network counts as up, in ms. */
const RESPONSE_VALIDITY = 10_000;
/** Time without a response after which `ping` fails, in ms. */
const PING_TIMEOUT = 10_000;

let lastResponseTime: number | undefined;

const getRemainingValidity = () =>
  lastResponseTime === undefined ? 0 : lastResponseTime + RESPONSE_VALIDITY - performance.now();

/** Call for every response of a server. */
export function noteResponse() {
  lastResponseTime = performance.now();
}

// In browsers, pictures can keep all connections of a slow line busy, so that requests and checks have to wait. A picture
// that arrives also proves that the network is up.
if (Platform.OS === 'web') {
  const noteArrivals = (list: PerformanceObserverEntryList) => {
    if (list.getEntries().some((entry) => (entry as PerformanceResourceTiming).transferSize > 0)) noteResponse();
  };
  new PerformanceObserver(noteArrivals).observe({ type: 'resource' });
}

/** Set until the check that `noteFailure` has started gets a response. */
let isCheckPending = false;
let isUnreachable = false;

/** Call when a server hasn't responded. */
export function noteFailure() {
  // `NetInfo` repeats a failed check by itself, and each `refresh` would cancel the running check.
  if (isUnreachable || isCheckPending) return;
  isCheckPending = true;
  NetInfo.refresh();
}

let configuredAddress: string | undefined;

/** Call this before anything listens to `NetInfo`, because a new configuration removes all listeners. */
export function setPingServer(server = '') {
  // Browsers don't let a page read the responses of another site.
  const address = (Platform.OS !== 'web' && settings.pingAddress) || `${server}/ping`;
  if (address === configuredAddress) return;
  configuredAddress = address;
  NetInfo.configure({
    reachabilityUrl: address,
    // Any response proves that the network is up.
    reachabilityTest: async () => {
      isCheckPending = false;
      return true;
    },
    // Each phone has its own interval, so that they don't all return in the same moment.
    reachabilityShortTimeout: NETWORK_CHECK_INTERVAL + spread(NETWORK_CHECK_INTERVAL),
    // While the network is up, only `noteFailure` starts checks.
    reachabilityLongTimeout: NEVER,
    useNativeReachability: false,
  });
}

setPingServer(settings.mirrors[0]);

/** Returns whether the server responds. */
export const ping = () =>
  fetch(configuredAddress ?? '', { cache: 'no-store', signal: AbortSignal.timeout(PING_TIMEOUT) }).then(
    () => {
      noteResponse();
      return true;
    },
    () => false,
  );

/** Checks the network at once. */
export async function checkNetwork() {
  // `NetInfo` decides. It's called only after a response, because each `refresh` starts another series of checks.
  if (await ping()) await NetInfo.refresh();
}

/** `isUp` is undefined while a check is running. `hasNoSignal` is false if only the server doesn't answer. */
function onReport(handler: (isUp: boolean | undefined, hasNoSignal: boolean) => void) {
  return NetInfo.addEventListener(({ isConnected, isInternetReachable }) => {
    const hasNoSignal = isConnected === false;
    isUnreachable = isInternetReachable === false;
    handler(hasNoSignal ? false : (isInternetReachable ?? undefined), hasNoSignal);
  });
}

/** Calls the handler when the network is back, even after an outage too short for the offline screen. */
export function onNetworkBack(handler: (hadNoSignal: boolean) => void) {
  let wasLost = false;
  let hadNoSignal = false;
  return onReport((isUp, hasNoSignal) => {
    if (hasNoSignal) hadNoSignal = true;
    if (isUp === undefined) return;
    if (isUp && wasLost) handler(hadNoSignal);
    wasLost = !isUp;
    if (isUp) hadNoSignal = false;
  });
}

export function onReachability(handler: (isUp: boolean) => void) {
  let lastState: boolean | undefined;
  let timer: ReturnType<typeof setTimeout> | undefined;

  const update = (isUp: boolean) => {
    clearTimeout(timer);
    timer = undefined;
    if (isUp === lastState) return;
    lastState = isUp;
    handler(isUp);
  };

  const confirmLoss = () => {
    if (getRemainingValidity() > 0) timer = setTimeout(confirmLoss, getRemainingValidity());
    else update(false);
  };

  // When the player returns to the app, Android runs overdue timers at once, but the network needs some time to come
  // back.
  const stopAppState = onAppState((state) => {
    if (state !== 'active' || !timer) return;
    clearTimeout(timer);
    timer = setTimeout(confirmLoss, OFFLINE_DELAY);
  });

  const stop = onReport((report) => {
    const isChecking = report === undefined;
    // While a check is running, only a recent response proves that the network is up.
    if (isChecking && getRemainingValidity() <= 0) return;
    const isUp = isChecking || report;
    // A loss in the first report counts at once.
    const isLoss = lastState && !isUp;
    if (!isLoss) update(isUp);
    else timer ??= setTimeout(confirmLoss, OFFLINE_DELAY);
  });
  return () => {
    clearTimeout(timer);
    stopAppState();
    stop();
  };
}

let isOffline = false;
const offlineListeners = createListeners();

/** Whether the offline screen covers the app, which stays mounted. */
export const isOfflineScreenShown = () => isOffline;
export const useIsOfflineScreenShown = () => useSyncExternalStore(offlineListeners.add, isOfflineScreenShown);

export function useIsConnected() {
  const [isConnected, setIsConnected] = useState<boolean>();
  // A layout effect, so that a known state is set before the first frame.
  useLayoutEffect(
    () =>
      onReachability((isUp) => {
        isOffline = !isUp;
        setIsConnected(isUp);
        offlineListeners.notify();
      }),
    [],
  );
  return isConnected;
}

/** Waits until the state of the network is known, or with `up` until the network is up. */
export function waitForNetworkState({ up = false } = {}) {
  return new Promise<boolean>((resolve) => {
    const stop = onReachability((isUp) => {
      if (up && !isUp) return;
      resolve(isUp);
      // The handler may run before `stop` is assigned.
      queueMicrotask(() => stop());
    });
  });
}

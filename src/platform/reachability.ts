import NetInfo from '@react-native-community/netinfo';
import { useEffect, useEffectEvent, useLayoutEffect, useState } from 'react';
import { Platform } from 'react-native';
import { settings } from '@/core/settings';
import { NETWORK_CHECK_INTERVAL, spread } from '@/core/spread';
import { onAppState } from './appState';

/** Time between a failed check and the moment when the network counts as down, in ms. Meanwhile the checks go on. */
const OFFLINE_DELAY = 6_000;
/** Longest delay that `setTimeout` supports, in ms. */
const NEVER = 2 ** 31 - 1;
/**
 * Time after a response during which the network counts as up, in ms. Needed because a check can be late: it queues
 * behind the other requests of a slow page.
 */
const RESPONSE_VALIDITY = 10_000;

/** Undefined before the first response. */
let lastResponseTime: number | undefined;

const getRemainingValidity = () =>
  lastResponseTime === undefined ? 0 : lastResponseTime + RESPONSE_VALIDITY - performance.now();

/** Call for every response of a server: it proves that the network is up. */
export function noteResponse() {
  lastResponseTime = performance.now();
}

let lastCheckTime = Number.NEGATIVE_INFINITY;
/** Whether the last check has failed. `NetInfo` then repeats it by itself. */
let isUnreachable = false;

/** Call when a server hasn't responded: checks whether the network is down. */
export function noteFailure() {
  // Requests often fail together, but each `refresh` starts a series of checks. One per `OFFLINE_DELAY` is enough.
  if (isUnreachable || performance.now() - lastCheckTime < OFFLINE_DELAY) return;
  lastCheckTime = performance.now();
  NetInfo.refresh();
}

let configuredAddress: string | undefined;

/**
 * Sets the server for the network checks, unless the build sets `pingAddress`. Call it before anything listens to
 * `NetInfo`, because a new configuration removes all listeners.
 */
export function setPingServer(server = '') {
  // Browsers don't let a page read the responses of another site, unless that site allows it.
  const address = (Platform.OS !== 'web' && settings.pingAddress) || `${server}/ping`;
  if (address === configuredAddress) return;
  configuredAddress = address;
  NetInfo.configure({
    reachabilityUrl: address,
    // Any response proves that the network is up.
    reachabilityTest: async () => true,
    // Each phone has its own interval, so that they don't all return in the same moment.
    reachabilityShortTimeout: NETWORK_CHECK_INTERVAL + spread(NETWORK_CHECK_INTERVAL),
    // While the network is up, there are no regular checks. `noteFailure` starts one when a request isn't answered.
    reachabilityLongTimeout: NEVER,
    useNativeReachability: false,
  });
}

setPingServer(settings.mirrors[0]);

/**
 * Calls the handler with every report of `NetInfo`. `isUp` is undefined while a check is running. `hasNoSignal` is true
 * if the phone itself has no connection, and false if only the server doesn't answer.
 */
function onReport(handler: (isUp: boolean | undefined, hasNoSignal: boolean) => void) {
  return NetInfo.addEventListener(({ isConnected, isInternetReachable }) => {
    const hasNoSignal = isConnected === false;
    isUnreachable = isInternetReachable === false;
    handler(hasNoSignal ? false : (isInternetReachable ?? undefined), hasNoSignal);
  });
}

/**
 * Calls the handler when the network is back, even after an outage too short for the offline screen. `hadNoSignal`
 * tells whether the outage was this phone's own, and not the server's.
 */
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

/** Calls the handler whenever the network goes up or down. */
export function onReachability(handler: (isUp: boolean) => void) {
  /** The state that the handler was called with last. */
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

  // When the player returns to the app, Android runs overdue timers at once. The network needs some time to come back,
  // so the delay starts again.
  const stopAppState = onAppState((state) => {
    if (state !== 'active' || !timer) return;
    clearTimeout(timer);
    timer = setTimeout(confirmLoss, OFFLINE_DELAY);
  });

  const stop = onReport((report) => {
    const isChecking = report === undefined;
    // A running check says nothing yet. Meanwhile, the network counts as up after a recent response; otherwise nothing
    // changes.
    if (isChecking && getRemainingValidity() <= 0) return;
    const isUp = isChecking || report;
    // The first report counts at once. Later, a loss has to be confirmed.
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
let isReturning = false;

/** Whether the offline screen replaces the app. */
export const isOfflineScreenShown = () => isOffline;

/** Whether a component mounts because the offline screen has closed, and not because the player has opened its page. */
export const isReturningFromOffline = () => isReturning;

/**
 * Returns whether the network is up; undefined while unknown. While it is down, the offline screen replaces the app.
 */
export function useIsConnected() {
  const [isConnected, setIsConnected] = useState<boolean>();
  // A layout effect, so that a known state is set before the first frame.
  useLayoutEffect(
    () =>
      onReachability((isUp) => {
        isReturning = isOffline && isUp;
        isOffline = !isUp;
        setIsConnected(isUp);
      }),
    [],
  );
  // Runs after the effects of the page, which read `isReturning`.
  useEffect(() => {
    if (isConnected) isReturning = false;
  }, [isConnected]);
  return isConnected;
}

/**
 * Runs a callback when the component unmounts or one of the given values changes, except when the offline screen
 * replaces the app: then the player is still on the page, which returns with the network.
 */
export function useOnLeave(callback: () => unknown, ...values: unknown[]) {
  const onLeave = useEffectEvent(callback);
  useEffect(
    () => () => {
      if (!isOfflineScreenShown()) onLeave();
    },
    [...values],
  );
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

import { eventChannel } from 'redux-saga';
import { call, delay, fork, put, race, take, takeLatest } from 'typed-redux-saga';
import { waitForReturn } from '@/core/saga/waitForEvent';
import { SCREEN_SPREAD, spread } from '@/core/spread';
import { isInBackground, onAppState } from '@/platform/appState';
import { onNetworkBack } from '@/platform/reachability';
import { eventsMissed } from './actions';
import { onConnection } from './newConnections';
import { getSocket } from './socket';

/** If network, app and connection come back within this time, in ms, `eventsMissed` is dispatched only once. */
const SAME_GAP = 5_000;
/** Interval of `eventsMissed` while there is no realtime connection, in ms. */
const POLLING_INTERVAL = 30_000;

interface GapEnd {
  /** Whether only this phone had the gap: it had no signal, or the app was in the background. */
  isOwn: boolean;
}

/**
 * Dispatches `eventsMissed` once after each gap in the realtime connection, and after the first connection. While
 * there is no connection, dispatches it at regular intervals, because some networks never allow a connection.
 * `eventsMissed` refetches the data on the screen: at once, or at random moments if other phones may do the same.
 */
export function* gapsSaga() {
  let notifiedAt = Number.NEGATIVE_INFINITY;

  /** Whether other phones may have had the same gap. False once a `GapEnd` since the last dispatch was `isOwn`. */
  let isShared = true;

  yield* takeLatest(eventChannel<GapEnd>(subscribe), function* ({ isOwn }) {
    if (isOwn) isShared = false;
    // Without a connection, waits in case it returns soon. Otherwise leaves at least `SAME_GAP` between two dispatches.
    const remainingTime = getSocket().connected ? SAME_GAP - (Date.now() - notifiedAt) : SAME_GAP;
    // `Math.min`, because `remainingTime` is too long if the phone's clock was set back.
    if (remainingTime > 0) yield* delay(Math.min(remainingTime, SAME_GAP));
    if (isInBackground()) yield* call(waitForReturn);
    notifiedAt = Date.now();
    yield* put(eventsMissed(isShared));
    isShared = true;
  });

  yield* fork(function* () {
    while (true) {
      const interval = POLLING_INTERVAL + spread(SCREEN_SPREAD);
      const { isDue } = yield* race({ isDue: delay(interval), isDispatched: take(eventsMissed) });
      // `true`: other phones may have no connection either.
      if (isDue && !getSocket().connected && !isInBackground()) yield* put(eventsMissed(true));
    }
  });
}

/** Notifies of each possible end of a gap: a new connection, or the return of the network or the app. */
function subscribe(notify: (end: GapEnd) => void) {
  let connectedAt = Number.NEGATIVE_INFINITY;
  const onReturn = (isOwn: boolean) => {
    // For a new connection, `onConnection` has already called `notify`. An older connection may be dead without the app
    // knowing.
    const isNewConnection = getSocket().connected && Date.now() - connectedAt <= SAME_GAP;
    if (!isNewConnection) notify({ isOwn });
  };
  const unsubscribers = [
    onConnection(() => {
      connectedAt = Date.now();
      notify({ isOwn: false });
    }),
    // Passes whether only this phone had no signal.
    onNetworkBack(onReturn),
    onAppState((state) => state === 'active' && onReturn(true)),
  ];
  return () => {
    for (const unsubscribe of unsubscribers) unsubscribe();
  };
}

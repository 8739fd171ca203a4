import type { Action } from '@reduxjs/toolkit';
import { eventChannel } from 'redux-saga';
import { delay, fork, put, race, take, takeLatest } from 'typed-redux-saga';
import { isBackground } from '@/core/queries/backgroundFetch';
import { actionFailed } from '@/core/saga/failures';
import { isInBackground, onAppState } from '@/platform/appState';
import { onNetworkBack } from '@/platform/reachability';
import { eventsMissed } from './actions';
import { onConnection } from './newConnections';
import { getSocket } from './socket';

/** If network, app and connection come back within this time, in ms, `eventsMissed` is dispatched only once. */
const SAME_GAP = 5_000;
/** Delay before failed background fetches are repeated, in ms. */
const FIRST_RETRY_DELAY = 10_000;
/** Interval of `eventsMissed` while there is no realtime connection, in ms. */
const POLLING_INTERVAL = 30_000;

/**
 * Dispatches `eventsMissed` once after each gap in the realtime connection, and after the first connection. While
 * there is no connection, dispatches it at regular intervals, because some networks never allow a connection.
 * `eventsMissed` refetches the data on the screen.
 */
export function* gapsSaga() {
  let notifiedAt = Number.NEGATIVE_INFINITY;
  let retryDelay = FIRST_RETRY_DELAY;

  yield* takeLatest(eventChannel<true>(subscribe), function* () {
    // Without a connection, waits in case it returns soon. Otherwise leaves at least `SAME_GAP` between two dispatches.
    const remainingTime = getSocket().connected ? SAME_GAP - (Date.now() - notifiedAt) : SAME_GAP;
    // `Math.min`, because `remainingTime` is too long if the phone's clock was set back.
    if (remainingTime > 0) yield* delay(Math.min(remainingTime, SAME_GAP));
    notifiedAt = Date.now();
    retryDelay = FIRST_RETRY_DELAY;
    yield* put(eventsMissed());
  });

  // After a restart the server may accept connections before it answers requests. So failed background fetches are
  // retried, with growing delays.
  yield* takeLatest(isBackgroundFailure, function* () {
    yield* delay(retryDelay);
    retryDelay *= 3;
    yield* put(eventsMissed());
  });

  yield* fork(function* () {
    while (true) {
      const { isDue } = yield* race({ isDue: delay(POLLING_INTERVAL), isDispatched: take(eventsMissed) });
      if (isDue && !getSocket().connected && !isInBackground()) yield* put(eventsMissed());
    }
  });
}

const isBackgroundFailure = (action: Action) => actionFailed.match(action) && isBackground(action.failed);

/** Notifies of each possible end of a gap: a new connection, or the return of the network or the app. */
function subscribe(notify: (value: true) => void) {
  let connectedAt = Number.NEGATIVE_INFINITY;
  const onReturn = () => {
    // A connection that was established a moment ago has already notified. An older one may be dead without the app
    // knowing.
    const isNewConnection = getSocket().connected && Date.now() - connectedAt <= SAME_GAP;
    if (!isNewConnection) notify(true);
  };
  const unsubscribers = [
    onConnection(() => {
      connectedAt = Date.now();
      notify(true);
    }),
    onNetworkBack(onReturn),
    onAppState((state) => state === 'active' && onReturn()),
  ];
  return () => {
    for (const unsubscribe of unsubscribers) unsubscribe();
  };
}

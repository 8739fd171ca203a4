import type { Action } from '@reduxjs/toolkit';
import { eventChannel } from 'redux-saga';
import { delay, put, takeLatest } from 'typed-redux-saga';
import { isBackground } from '@/core/queries/backgroundFetch';
import { actionFailed } from '@/core/saga/failures';
import { onAppState } from '@/platform/appState';
import { onNetworkBack } from '@/platform/reachability';
import { eventsMissed } from './actions';
import { onConnection } from './newConnections';
import { getSocket } from './socket';

/** Network, app and connection return one after another. Within this time, in ms, they count as one gap. */
const SAME_GAP = 5_000;
const FIRST_PAUSE = 10_000;

/** Dispatches `eventsMissed` once after each gap in the realtime connection, and after the first connection. */
export function* gapsSaga() {
  let notifiedAt = Number.NEGATIVE_INFINITY;
  let pause = FIRST_PAUSE;

  yield* takeLatest(eventChannel<true>(listen), function* () {
    // While disconnected, wait for the connection. With unstable connections, wait as well: refetching for each would
    // cancel the requests before they are answered.
    const wait = getSocket().connected ? SAME_GAP - (Date.now() - notifiedAt) : SAME_GAP;
    if (wait > 0) yield* delay(Math.min(wait, SAME_GAP));
    notifiedAt = Date.now();
    pause = FIRST_PAUSE;
    yield* put(eventsMissed());
  });

  // After a restart the server may accept connections before it answers requests. So failed background fetches are
  // retried, with growing delays.
  yield* takeLatest(isBackgroundFailure, function* () {
    yield* delay(pause);
    pause *= 3;
    yield* put(eventsMissed());
  });
}

const isBackgroundFailure = (action: Action) => actionFailed.match(action) && isBackground(action.failed);

function listen(notify: (value: true) => void) {
  let connectedAt = Number.NEGATIVE_INFINITY;
  /** Right after a new connection there is no further gap. An older connection may be dead without the app knowing. */
  const comeBack = () => {
    if (!getSocket().connected || Date.now() - connectedAt > SAME_GAP) notify(true);
  };
  const stops = [
    onConnection(() => {
      connectedAt = Date.now();
      notify(true);
    }),
    onNetworkBack(comeBack),
    onAppState((state) => state === 'active' && comeBack()),
  ];
  return () => {
    for (const stop of stops) stop();
  };
}

import type { Action } from '@reduxjs/toolkit';
import { eventChannel } from 'redux-saga';
import { delay, put, takeLatest } from 'typed-redux-saga';
import { isBackground } from '@/core/queries/backgroundFetch';
import { workFailed } from '@/core/saga/failures';
import { onAppState } from '@/platform/appState';
import { onNetworkBack } from '@/platform/reachability';
import { eventsMissed } from './actions';
import { onConnection } from './newConnections';
import { getSocket } from './socket';

/** The network, the app and the connection come back one after another. */
const SAME_GAP = 5_000;
const FIRST_PAUSE = 10_000;

/** Says after each gap, once, that events were missed. The time before the first connection is one, too. */
export function* gapsSaga() {
  let toldAt = Number.NEGATIVE_INFINITY;
  let pause = FIRST_PAUSE;

  yield* takeLatest(eventChannel<true>(listen), function* () {
    // More may get lost until there is a connection, which then tells of all of it. And where connections open and
    // break all the time, whoever asked anew for each would never get an answer.
    const wait = getSocket().connected ? SAME_GAP - (Date.now() - toldAt) : SAME_GAP;
    if (wait > 0) yield* delay(Math.min(wait, SAME_GAP));
    toldAt = Date.now();
    pause = FIRST_PAUSE;
    yield* put(eventsMissed());
  });

  // A server that comes back may hear events before it answers. What never will is asked for ever more rarely.
  yield* takeLatest(isUnseenFailure, function* () {
    yield* delay(pause);
    pause *= 3;
    yield* put(eventsMissed());
  });
}

const isUnseenFailure = (action: Action) => workFailed.match(action) && isBackground(action.work);

function listen(tell: (sign: true) => void) {
  let connectedAt = Number.NEGATIVE_INFINITY;
  /** Says nothing new right after a connection. Else that may have slept with the app, or be dead without knowing. */
  const comeBack = () => {
    if (!getSocket().connected || Date.now() - connectedAt > SAME_GAP) tell(true);
  };
  const stops = [
    onConnection(() => {
      connectedAt = Date.now();
      tell(true);
    }),
    onNetworkBack(comeBack),
    onAppState((state) => state === 'active' && comeBack()),
  ];
  return () => {
    for (const stop of stops) stop();
  };
}

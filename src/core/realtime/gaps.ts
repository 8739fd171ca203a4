import { eventChannel } from 'redux-saga';
import { delay, put, takeLatest } from 'typed-redux-saga';
import { onAppState } from '@/platform/appState';
import { onNetworkBack } from '@/platform/reachability';
import { eventsMissed } from './actions';
import { onConnection } from './newConnections';
import { getSocket } from './socket';

/** The network, the app and the connection come back one after another. */
const SAME_GAP = 5_000;

/** Says after each gap, once, that events were missed. The time before the first connection is one, too. */
export function* gapsSaga() {
  let toldAt = Number.NEGATIVE_INFINITY;

  yield* takeLatest(eventChannel<'connection' | 'return'>(listen), function* (sign) {
    // More may get lost until there is a connection, which then tells of all of it.
    if (!getSocket().connected) yield* delay(SAME_GAP);
    else if (sign === 'return' && Date.now() - toldAt < SAME_GAP) return;
    toldAt = Date.now();
    yield* put(eventsMissed());
  });
}

function listen(tell: (sign: 'connection' | 'return') => void) {
  const stops = [
    onConnection(() => tell('connection')),
    // The connection may have slept with the app, or be dead without knowing.
    onNetworkBack(() => tell('return')),
    onAppState((state) => state === 'active' && tell('return')),
  ];
  return () => {
    for (const stop of stops) stop();
  };
}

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
  /** Whether only this phone had the gap. */
  isOwn: boolean;
}

/** Dispatches `eventsMissed` after each gap in the realtime connection. */
export function* gapsSaga() {
  let notifiedAt = Number.NEGATIVE_INFINITY;

  /** False after an own gap, until `eventsMissed` is dispatched. */
  let isShared = true;

  yield* takeLatest(eventChannel<GapEnd>(subscribe), function* ({ isOwn }) {
    if (isOwn) isShared = false;
    // Without a connection, waits in case it returns soon.
    const remainingTime = getSocket().connected ? SAME_GAP - (Date.now() - notifiedAt) : SAME_GAP;
    // `remainingTime` is too long if the phone's clock was set back.
    if (remainingTime > 0) yield* delay(Math.min(remainingTime, SAME_GAP));
    if (isInBackground()) yield* call(waitForReturn);
    notifiedAt = Date.now();
    yield* put(eventsMissed(isShared));
    isShared = true;
  });

  // Some networks never allow a realtime connection.
  yield* fork(function* () {
    while (true) {
      const interval = POLLING_INTERVAL + spread(SCREEN_SPREAD);
      const { isDue } = yield* race({ isDue: delay(interval), isDispatched: take(eventsMissed) });
      // `true`: other phones may have no connection either.
      if (isDue && !getSocket().connected && !isInBackground()) yield* put(eventsMissed(true));
    }
  });
}

function subscribe(notify: (end: GapEnd) => void) {
  let connectedAt = Number.NEGATIVE_INFINITY;
  const onReturn = (isOwn: boolean) => {
    // `onConnection` notifies of new connections. Older ones may be dead.
    const isNewConnection = getSocket().connected && Date.now() - connectedAt <= SAME_GAP;
    if (!isNewConnection) notify({ isOwn });
  };
  const unsubscribers = [
    onConnection(() => {
      connectedAt = Date.now();
      notify({ isOwn: false });
    }),
    onNetworkBack(onReturn),
    onAppState((state) => state === 'active' && onReturn(true)),
  ];
  return () => {
    for (const unsubscribe of unsubscribers) unsubscribe();
  };
}

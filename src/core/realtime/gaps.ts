import { eventChannel } from 'redux-saga';
import { put, takeEvery } from 'typed-redux-saga';
import { onAppState } from '@/platform/appState';
import { onNetworkBack } from '@/platform/reachability';
import { eventsMissed } from './actions';
import { getSocket, onSocket } from './socket';

/** A lost network comes back with a new connection, and one of the two is noticed first. */
const SAME_GAP = 5_000;

/** Says after each gap, once, that events were missed. */
export function* gapsSaga() {
  yield* takeEvery(eventChannel<true>(listen), function* () {
    yield* put(eventsMissed());
  });
}

function listen(emit: (isOver: true) => void) {
  let toldAt = Number.NEGATIVE_INFINITY;
  const tell = () => {
    toldAt = Date.now();
    emit(true);
  };

  /** The connection may have slept with the app, or be dead without knowing. Where there is none, the next one tells. */
  const doubt = () => {
    if (getSocket().connected && Date.now() - toldAt > SAME_GAP) tell();
  };

  const stops = [
    onNetworkBack(doubt),
    onAppState((state) => state === 'active' && doubt()),
    onSocket((socket) => {
      let wasCut = false;
      // Whoever signs in or out renews the connection, and asks for everything anyway.
      const end = (reason: string) => {
        wasCut = reason !== 'io client disconnect';
      };
      const fail = () => {
        wasCut = true;
      };
      const begin = () => {
        if (wasCut) tell();
        wasCut = false;
      };
      socket.on('disconnect', end).on('connect_error', fail).on('connect', begin);
      return () => socket.off('disconnect', end).off('connect_error', fail).off('connect', begin);
    }),
  ];
  return () => {
    for (const stop of stops) stop();
  };
}

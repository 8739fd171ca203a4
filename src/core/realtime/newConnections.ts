import { eventChannel } from 'redux-saga';
import { onSocket } from './socket';

/** Calls the listener for each new connection, also after the socket has been replaced. */
export const onConnection = (listener: () => void) =>
  onSocket((socket) => {
    socket.on('connect', listener);
    return () => socket.off('connect', listener);
  });

/** A saga channel with each new connection. Subscriptions have to be sent again then. */
export const createConnectionChannel = () => eventChannel<true>((emit) => onConnection(() => emit(true)));

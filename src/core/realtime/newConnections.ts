import { eventChannel } from 'redux-saga';
import { onSocket } from './socket';

/** Tells of every connection that opens, whichever socket the app has at the time. */
export const onConnection = (listener: () => void) =>
  onSocket((socket) => {
    socket.on('connect', listener);
    return () => socket.off('connect', listener);
  });

/** Tells workflows of every connection that opens. The server has forgotten what it was asked on the last one. */
export const newConnections = () => eventChannel<true>((tell) => onConnection(() => tell(true)));

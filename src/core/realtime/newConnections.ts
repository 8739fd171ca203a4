import { eventChannel } from 'redux-saga';
import { onSocket } from './socket';

/** Tells workflows of every connection that opens. The server has forgotten what it was asked on the last one. */
export const newConnections = () =>
  eventChannel<true>((tell) =>
    onSocket((socket) => {
      const listener = () => tell(true);
      socket.on('connect', listener);
      return () => socket.off('connect', listener);
    }),
  );

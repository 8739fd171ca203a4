import { useEffect, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { getSocketIOConfigSelector } from '@/core/init-data/selectors';
import { websocketJoinRoom, websocketLeaveRoom } from './rooms';
import { getSocket, onSocket } from './socket';

/** Keeps the player in a room while the element is shown. The server forgets rooms when a connection ends. */
export function useWebSocketRoom(room: string, leaveOnChange = true) {
  const config = useSelector(getSocketIOConfigSelector);
  const dispatch = useDispatch();

  // Without a name the player stays where they are.
  const [currentRoom, setCurrentRoom] = useState(room);
  if (room && room !== currentRoom) setCurrentRoom(room);

  useEffect(() => {
    getSocket(config);
  }, [config]);

  useEffect(() => {
    if (!currentRoom) return;

    const join = () => dispatch(websocketJoinRoom(currentRoom));
    const stop = onSocket((socket) => {
      if (socket.connected) join();
      socket.on('connect', join);
      return () => socket.off('connect', join);
    });
    return () => {
      stop();
      if (leaveOnChange) dispatch(websocketLeaveRoom(currentRoom));
    };
  }, [currentRoom, leaveOnChange, dispatch]);
}

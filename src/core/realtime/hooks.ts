import type { Store } from '@reduxjs/toolkit';
import { useEffect, useState } from 'react';
import { useSelector, useStore } from 'react-redux';
import { getSocketIOConfigSelector } from '@/core/init-data/selectors';
import * as rooms from './rooms';
import { getSocket, onSocket } from './socket';

export function websocketJoinRoom(roomName: string, store: Pick<Store, 'dispatch'>) {
  store.dispatch(rooms.websocketJoinRoom(roomName));
}

export function websocketLeaveRoom(roomName: string, store: Pick<Store, 'dispatch'>) {
  store.dispatch(rooms.websocketLeaveRoom(roomName));
}

/** Joins a room when the component mounts, and again after each new connection. */
export function useWebSocketRoom(room: string, leaveOnChange = true) {
  const config = useSelector(getSocketIOConfigSelector);
  const store = useStore();

  // An empty name keeps the current room.
  const [currentRoom, setCurrentRoom] = useState(room);
  if (room && room !== currentRoom) setCurrentRoom(room);

  // Connects as soon as init data contains the URL.
  useEffect(() => {
    getSocket(config);
  }, [config]);

  useEffect(() => {
    if (!currentRoom) return;

    const join = () => websocketJoinRoom(currentRoom, store);
    const stopJoining = onSocket((socket) => {
      if (socket.connected) join();
      socket.on('connect', join);
      return () => socket.off('connect', join);
    });
    return () => {
      stopJoining();
      if (leaveOnChange) websocketLeaveRoom(currentRoom, store);
    };
  }, [currentRoom, leaveOnChange, store]);
}

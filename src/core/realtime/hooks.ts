import { useEffect, useRef } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { getSocketIOConfigSelector } from '@/core/init-data/selectors';
import { websocketJoinRoom, websocketLeaveRoom } from './rooms';
import { getSocket, onSocket } from './socket';

/** Keeps the player in a room while the element is shown, also across new connections. */
export function useWebSocketRoom(room: string, leaveOnChange = true) {
  const config = useSelector(getSocketIOConfigSelector);
  const dispatch = useDispatch();
}

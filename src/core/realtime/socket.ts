import { io, type Socket } from 'socket.io-client';
import { logInfo } from '@/core/log';

/** Where init data finds the realtime channel. */
export interface SocketConfig {
  url?: string;
  path?: string;
}

/** What the app uses of a connection. */
export type AppSocket = Pick<Socket, 'connected' | 'on' | 'off' | 'send'>;

const RECONNECT_DELAY = 100;

let address = '';
let path = '/stream';
let current: Socket | undefined;
const listeners = new Set<(socket: AppSocket) => void>();

/** The one connection of the app. It opens with the first call for which an address is known. */
export function getSocket(config?: SocketConfig): AppSocket {
  if (current && (!config?.url || config.url === address)) return current;

  address = config?.url || address;
  path = config?.path || path;
  if (!address) return createIdleSocket();

  current?.disconnect();
  current = connect();
  for (const listener of listeners) listener(current);
  return current;
}

/** Closes the connection and opens it again, so that the server sees who is signed in now. */
export function disconnectSocket() {
  if (current) {
    current.disconnect().connect();
  } else {
    logInfo('Cannot disconnect socket.io. It not connected yet.');
  }
}

/** Tells the listener of the connection, now if there is one, and of each that takes its place. */
export function onSocket(listener: (socket: AppSocket) => void) {
  listeners.add(listener);
  if (current) listener(current);
  return () => {
    listeners.delete(listener);
  };
}

function connect() {
  const socket = io(address, {
    path,
    transports: ['websocket', 'polling'],
    autoConnect: true,
    reconnection: true,
    reconnectionDelay: 1000,
  });
  socket.on('disconnect', (reason) => {
    logInfo(`socket.io disconnect reason: ${reason}`);
    if (reason === 'transport close' || reason === 'io client disconnect') {
      setTimeout(() => current?.connect(), RECONNECT_DELAY);
    }
  });
  return socket;
}

/** Stands in while no address is known: it hears nothing and says nothing. */
function createIdleSocket() {
  const idle = { connected: false, on: () => idle, off: () => idle, send: () => idle } as unknown as AppSocket;
  return idle;
}

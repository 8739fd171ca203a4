import type { io, Socket } from 'socket.io-client';
import { createBackoff } from '@/core/backoff';
import { logInfo } from '@/core/log';
import { pendingSignOut } from '@/core/session/pendingSignOut';
import { RECONNECT_INTERVAL, spread } from '@/core/spread';

export interface SocketConfig {
  url?: string;
  path?: string;
}

export interface AppSocket {
  readonly connected: boolean;
  // biome-ignore lint/suspicious/noExplicitAny: each event has its own arguments
  on(event: string, listener: (...data: any[]) => void): unknown;
  // biome-ignore lint/suspicious/noExplicitAny: as above
  off(event: string, listener?: (...data: any[]) => void): unknown;
  /** Does nothing while disconnected. */
  send(command: { cmd: string; data?: object }): unknown;
}

type SocketListener = (socket: Socket) => (() => void) | undefined;

// In ms.
const RECONNECT_DELAY = 100;
const SIGN_OUT_CHECK_INTERVAL = 1000;
/** After a connection of this length, the server has accepted the app. */
const ACCEPTED_TIME = 60_000;

/** Undefined until socket.io has loaded. */
let createSocket: typeof io | undefined;
let address = '';
let path = '/stream';
let current: Socket | undefined;
/** Each listener's cleanup function for the current socket. */
const listeners = new Map<SocketListener, ReturnType<SocketListener>>();

export async function startRealtime() {
  ({ io: createSocket } = await import('socket.io-client'));
  getSocket();
}

/** Returns the app's only socket, and connects it if the URL is new. */
export function getSocket(config?: SocketConfig): AppSocket {
  if (current && (!config?.url || config.url === address)) return current;

  address = config?.url || address;
  path = config?.path || path;
  if (!createSocket || !address) return { connected: false, on() {}, off() {}, send() {} };

  current?.disconnect();
  current = configureSocket(createSocket);
  connectAfterSignOut(current);
  for (const [listener, cleanUp] of listeners) {
    cleanUp?.();
    listeners.set(listener, listener(current));
  }
  return current;
}

/** Disconnects and connects again, so that the server notices a change of player. */
export function disconnectSocket() {
  if (current) connectAfterSignOut(current.disconnect());
  else logInfo('Cannot disconnect socket.io. It not connected yet.');
}

/** Calls the listener with the current socket and with each that replaces it. */
export function onSocket(listener: SocketListener) {
  listeners.set(listener, current && listener(current));
  return () => {
    listeners.get(listener)?.();
    listeners.delete(listener);
  };
}

function configureSocket(createSocket: typeof io) {
  const socket = createSocket(address, {
    path,
    transports: ['websocket', 'polling'],
    // On phones, long polling would send no cookies otherwise. WebSocket always does.
    withCredentials: true,
    autoConnect: false,
    reconnection: true,
    reconnectionDelay: 1000,
    // Each phone has its own interval, so that they don't return together after a restart of the server.
    reconnectionDelayMax: RECONNECT_INTERVAL + spread(RECONNECT_INTERVAL),
  });
  // socket.io would queue messages while disconnected, and send them later, when another player may be signed in.
  const send = socket.send.bind(socket);
  socket.send = (...command) => (socket.connected ? send(...command) : socket);
  let nextDelay = createBackoff(RECONNECT_DELAY, 30_000);
  let connectedAt = 0;
  socket.on('connect', () => {
    connectedAt = performance.now();
  });
  // Some proxies block WebSocket, and socket.io would try only the first transport for ever.
  socket.on('connect_error', () => {
    socket.io.opts.transports?.reverse();
  });
  socket.on('disconnect', (reason) => {
    logInfo(`socket.io disconnect reason: ${reason}`);
    if (performance.now() - connectedAt > ACCEPTED_TIME) nextDelay = createBackoff(RECONNECT_DELAY, 30_000);
    // socket.io reconnects by itself if the connection was lost, but not if the server has closed it.
    if (reason === 'io server disconnect') setTimeout(() => connectAfterSignOut(socket), nextDelay());
  });
  return socket;
}

async function connectAfterSignOut(socket: Socket) {
  // Until a sign-out reaches the server, the cookies would still bring the previous player's events.
  while (await pendingSignOut.isPending()) await new Promise((resolve) => setTimeout(resolve, SIGN_OUT_CHECK_INTERVAL));
  // `connect` on a connecting socket would send the handshake twice.
  if (socket === current && !socket.active) socket.connect();
}

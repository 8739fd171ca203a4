import type { io, Socket } from 'socket.io-client';
import { logInfo } from '@/core/log';
import { pendingSignOut } from '@/core/session/pendingSignOut';

/** The URL of the realtime connection, from init data. */
export interface SocketConfig {
  url?: string;
  path?: string;
}

/** The part of the socket that screens and workflows use. */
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

const RECONNECT_DELAY = 100;
const SIGN_OUT_PAUSE = 1000;

/** Creates a socket. Undefined until socket.io has loaded. */
let open: typeof io | undefined;
let address = '';
let path = '/stream';
let current: Socket | undefined;
/** Socket listeners, each with its cleanup function for the current socket. */
const listeners = new Map<SocketListener, ReturnType<SocketListener>>();

/** Loads socket.io, and connects if `getSocket` was called before. */
export async function startRealtime() {
  ({ io: open } = await import('socket.io-client'));
  getSocket();
}

/** Returns the app's only socket. Connects on the first call with a URL, or when socket.io has loaded. */
export function getSocket(config?: SocketConfig): AppSocket {
  if (current && (!config?.url || config.url === address)) return current;

  address = config?.url || address;
  path = config?.path || path;
  // A placeholder until there is a socket.
  if (!open || !address) return { connected: false, on() {}, off() {}, send() {} };

  current?.disconnect();
  current = connect(open);
  for (const [listener, end] of listeners) {
    end?.();
    listeners.set(listener, listener(current));
  }
  return current;
}

/** Reconnects, so that the server notices a change of player. */
export function disconnectSocket() {
  if (current) {
    join(current.disconnect());
  } else {
    logInfo('Cannot disconnect socket.io. It not connected yet.');
  }
}

/**
 * Calls the listener with the current socket and with each that replaces it. The listener may return a cleanup
 * function.
 */
export function onSocket(listener: SocketListener) {
  listeners.set(listener, current && listener(current));
  return () => {
    listeners.get(listener)?.();
    listeners.delete(listener);
  };
}

function connect(open: typeof io) {
  const socket = open(address, {
    path,
    transports: ['websocket', 'polling'],
    autoConnect: false,
    reconnection: true,
    reconnectionDelay: 1000,
  });
  // socket.io would queue messages while disconnected, and send them later, when another player may be signed in.
  const send = socket.send.bind(socket);
  socket.send = (...command) => (socket.connected ? send(...command) : socket);
  socket.on('disconnect', (reason) => {
    logInfo(`socket.io disconnect reason: ${reason}`);
    if (reason === 'transport close' || reason === 'io client disconnect') {
      setTimeout(() => join(socket), RECONNECT_DELAY);
    }
  });
  join(socket);
  return socket;
}

/**
 * Connects after a pending sign-out has reached the server. Connections always send cookies, so until then the events
 * of the previous player would arrive.
 */
async function join(socket: Socket) {
  while (await pendingSignOut.isPending()) await new Promise((resolve) => setTimeout(resolve, SIGN_OUT_PAUSE));
  // `connect` on a connecting socket would send the handshake twice.
  if (socket === current && !socket.active) socket.connect();
}

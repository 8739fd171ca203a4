import type { io, Socket } from 'socket.io-client';
import { logInfo } from '@/core/log';
import { unheardSignOut } from '@/core/session/unheardSignOut';

/** Where init data finds the realtime channel. */
export interface SocketConfig {
  url?: string;
  path?: string;
}

/** The connection as screens and workflows use it. */
export interface AppSocket {
  readonly connected: boolean;
  // biome-ignore lint/suspicious/noExplicitAny: each event has its own arguments
  on(event: string, listener: (...data: any[]) => void): unknown;
  // biome-ignore lint/suspicious/noExplicitAny: as above
  off(event: string, listener?: (...data: any[]) => void): unknown;
  /** Without a connection nothing is said. */
  send(command: { cmd: string; data?: object }): unknown;
}

type SocketListener = (socket: Socket) => (() => void) | undefined;

const RECONNECT_DELAY = 100;
const SIGN_OUT_PAUSE = 1000;

/** Opens connections, once its library has loaded. */
let open: typeof io | undefined;
let address = '';
let path = '/stream';
let current: Socket | undefined;
/** Each listener with the function that ends what it began on the current socket. */
const listeners = new Map<SocketListener, ReturnType<SocketListener>>();

/** Loads what connections need, and opens the one that was asked for meanwhile. */
export async function startRealtime() {
  ({ io: open } = await import('socket.io-client'));
  getSocket();
}

/** The one connection of the app. It opens with the first call that brings an address, or with `startRealtime`. */
export function getSocket(config?: SocketConfig): AppSocket {
  if (current && (!config?.url || config.url === address)) return current;

  address = config?.url || address;
  path = config?.path || path;
  // Nothing hears what is said before there is a connection.
  if (!open || !address) return { connected: false, on() {}, off() {}, send() {} };

  current?.disconnect();
  current = connect(open);
  for (const [listener, end] of listeners) {
    end?.();
    listeners.set(listener, listener(current));
  }
  return current;
}

/** Closes the connection and opens it again, so that the server sees who is signed in now. */
export function disconnectSocket() {
  if (current) {
    join(current.disconnect());
  } else {
    logInfo('Cannot disconnect socket.io. It not connected yet.');
  }
}

/**
 * Announces the current socket, if there is one, and every socket that takes its place.
 * What the listener returns is called when its socket is replaced, and at the end.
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
  // The library would keep what is said without a connection, and say it on the next one: perhaps for another player.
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
 * A connection always takes the cookies along. Until the server has heard of a sign-out they name who has left, and
 * what it tells them would reach whoever is here now.
 */
async function join(socket: Socket) {
  while (await unheardSignOut.stands()) await new Promise((resolve) => setTimeout(resolve, SIGN_OUT_PAUSE));
  // A socket that is on its way already would introduce itself to the server twice.
  if (socket === current && !socket.active) socket.connect();
}

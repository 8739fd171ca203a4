/*
 * Runs the socket module, the room hook and the sagas against a real socket.io server on
 * 127.0.0.1. The client socket lives in module variables, so the tests share it and each one
 * points it to its own server by passing a new URL. For that reason the order counts: the first
 * test needs a module that has neither an address nor a socket. What a test starts goes into
 * `stops` and is ended after it, while the shared client is shut down once at the end.
 */
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { configureStore, Tuple, type UnknownAction } from '@reduxjs/toolkit';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import createSagaMiddleware from 'redux-saga';
import { Server, type ServerOptions } from 'socket.io';
import type { Socket } from 'socket.io-client';
import { eventActionMap } from '@/app/features';
import { createRealtimeSagas } from '@/app/realtime/sagas';
import { pendingSignOut } from '@/core/session/pendingSignOut';
import { useWebSocketRoom } from './hooks';
import { disconnectSocket, getSocket, startRealtime } from './socket';

const stops: (() => unknown)[] = [];
// `splice(0)` empties the list while handing it over, so no cleanup runs again after the next
// test.
afterEach(async () => {
  for (const stop of stops.splice(0)) await stop();
});
afterAll(() => {
  const socket = getSocket() as Socket;
  // Without this, the client could go on trying to reach a closed server and keep the test process
  // busy.
  socket.io.reconnection(false);
  socket.off().disconnect();
});

/**
 * Port 0 lets the system choose a free port. Passing the port of a closed server restarts it under
 * the same URL.
 */
async function startServer(port = 0, options: Partial<ServerOptions> = {}) {
  const http = createServer();
  const io = new Server(http, { path: '/stream', ...options });
  const commands: string[] = [];
  io.on('connection', (socket) => {
    // The client's `send` arrives as a `message` event. `{ cmd: 'join_room', data: { room: 'first'
    // } }` is recorded as `join_room first`.
    socket.on('message', ({ cmd, data }) => commands.push(`${cmd} ${data.room}`));
  });
  await new Promise<void>((resolve) => http.listen(port, '127.0.0.1', resolve));
  const { port: ownPort } = http.address() as AddressInfo;
  const close = () => io.close();
  stops.push(close);
  return { io, commands, close, port: ownPort, url: `http://127.0.0.1:${ownPort}` };
}

/** The sagas and the hook, with a store that records its actions. */
function startApp() {
  const actions: UnknownAction[] = [];
  const saga = createSagaMiddleware({ context: { ws: getSocket } });
  const store = configureStore({
    // `init` only replaces the init data. Other actions are recorded, including those that ask for
    // a room, so tests empty `actions` before they look for events.
    reducer: (state: object = { initData: {} }, action: UnknownAction & { socketIO?: object }) => {
      if (action.type === 'init') return { initData: { socketIO: action.socketIO } };
      if (!action.type.startsWith('@@redux')) actions.push(action);
      return state;
    },
    middleware: () => new Tuple(saga),
  });
  for (const watcher of createRealtimeSagas(Promise.resolve({ eventActionMap }))) {
    const task = saga.run(watcher);
    stops.push(() => task.cancel());
  }

  return {
    actions,
    /** The URL is known before socket.io has loaded. */
    connect: async (url: string) => {
      // A mounted `useWebSocketRoom` passes the URL to `getSocket`, which only stores it until
      // socket.io is there. `startRealtime` then connects to the stored address.
      act(() => store.dispatch({ type: 'init', socketIO: { url, path: '/stream' } }));
      await startRealtime();
    },
    wrapper: ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>,
  };
}

it('does not connect before init data provides a URL', () => {
  const info = jest.spyOn(console, 'info').mockImplementation();
  disconnectSocket();
  getSocket().send({ cmd: 'join_room' });

  expect(getSocket().connected).toBe(false);
  expect(info.mock.calls).toEqual([['Cannot disconnect socket.io. It not connected yet.']]);
});

it('joins each room once per connection, and receives each event once', async () => {
  const { actions, connect, wrapper } = startApp();
  renderHook(() => useWebSocketRoom('exchange_rates', false), { wrapper });

  let server = await startServer();
  await connect(server.url);
  await expectOneJoin();

  // Here the connection is lost, so socket.io reconnects by itself. The same port keeps the URL,
  // and the new server starts with an empty `commands`.
  await server.close();
  server = await startServer(server.port);
  await expectOneJoin();

  // Neither way is covered by socket.io's own reconnection: `disconnectSocket` connects again
  // itself, and after a close by the server the `disconnect` handler does. The server stays the
  // same, so its commands are emptied first.
  for (const disconnect of [disconnectSocket, () => server.io.disconnectSockets()]) {
    server.commands.length = 0;
    disconnect();
    await expectOneJoin();
  }

  // A new URL replaces the socket object, so the listeners have to move to the new one.
  server = await startServer();
  await connect(server.url);
  await expectOneJoin();

  async function expectOneJoin() {
    await waitFor(() => expect(server.commands).toEqual(['join_room exchange_rates']));

    actions.length = 0;
    server.io.emit('balance', { currency: 'EUR', balance: 100 });
    await waitFor(() => expect(actions).not.toEqual([]));
    // Leaves time for a second join or a duplicate event to arrive, which the exact comparisons
    // below would then show.
    await new Promise((resolve) => setTimeout(resolve, 200));
    expect(actions).toEqual([{ type: '@user/WS_USER_BALANCE', data: { currency: 'EUR', balance: 100 } }]);
    expect(server.commands).toHaveLength(1);
  }
});

it('reconnects soon whenever the server closes a long connection, however often it has done so', async () => {
  const server = await startServer();
  await startRealtime();
  getSocket({ url: server.url });
  const times: number[] = [];
  const clock = jest.spyOn(performance, 'now');
  stops.push(() => clock.mockRestore());
  // Each round moves `performance.now` on by two minutes, so every connection seems longer than
  // `ACCEPTED_TIME` (60,000 ms) and the backoff starts afresh at its short delay. The rounds are
  // timed with `Date.now`, which isn't mocked.
  for (let minutes = 2; minutes < 16; minutes += 2) {
    const start = Date.now();
    await waitFor(() => expect(getSocket().connected).toBe(true), { timeout: 10_000 });
    times.push(Date.now() - start);
    clock.mockReturnValue(minutes * 60_000);
    server.io.disconnectSockets();
    // Until the client has noticed the close, the next round would take the old connection for a
    // new one and record almost no time.
    await waitFor(() => expect(getSocket().connected).toBe(false));
  }
  expect(Math.max(...times)).toBeLessThan(1_500);
});

// The client tries WebSocket first and fails. `connect_error` then reverses the transports, so
// that the next attempt, about a second later, uses polling.
it('connects by long polling where WebSocket is blocked, and sends the cookies', async () => {
  const server = await startServer(0, { transports: ['polling'], cookie: true });
  const cookies: unknown[] = [];
  // The first request can't have the cookie yet, because the server sets it in its answer. One
  // later request that returns it is enough.
  server.io.engine.on('headers', (_, { headers }) => cookies.push(headers.cookie));
  await startRealtime();
  getSocket({ url: server.url });
  await waitFor(() => expect(getSocket().connected).toBe(true), { timeout: 10_000 });
  await waitFor(() => expect(cookies).toContainEqual(expect.stringContaining('io=')));
});

it('does not connect while a sign-out is pending', async () => {
  const server = await startServer();
  const opened = jest.fn();
  server.io.on('connection', opened);
  await startApp().connect(server.url);
  // No hook is mounted here to pass on the URL from init data.
  getSocket({ url: server.url });
  await waitFor(() => expect(opened).toHaveBeenCalledTimes(1));

  await pendingSignOut.save('');
  disconnectSocket();
  // Without a pending sign-out, `disconnectSocket` would connect again at once, so half a second
  // is enough to see that it doesn't.
  await new Promise((resolve) => setTimeout(resolve, 500));
  expect(opened).toHaveBeenCalledTimes(1);
  await pendingSignOut.clear();
  // The sign-out is checked once per second. After the 500 ms above, the next check is due in
  // about another 500 ms.
  await waitFor(() => expect(opened).toHaveBeenCalledTimes(2));
});

it('drops messages while disconnected: later they could belong to another player', async () => {
  const server = await startServer();
  await startRealtime();
  getSocket({ url: server.url });
  await waitFor(() => expect(getSocket().connected).toBe(true));
  disconnectSocket();
  // `disconnectSocket` has already cleared `connected`, so `send` drops this. If it were queued,
  // it would reach the server before the second message.
  getSocket().send({ cmd: 'chat_push', data: { room: 'of the last player' } });
  await waitFor(() => expect(getSocket().connected).toBe(true));
  getSocket().send({ cmd: 'chat_push', data: { room: 'of this one' } });
  await waitFor(() => expect(server.commands).toEqual(['chat_push of this one']));
});

it('changes rooms, and leaves the last one on unmount', async () => {
  const server = await startServer();
  const { connect, wrapper } = startApp();
  await connect(server.url);
  // On mount, the effect that passes the URL runs before the one that joins, so the room is joined
  // on the new server.
  const { rerender, unmount } = renderHook(({ room }: { room: string }) => useWebSocketRoom(room), {
    wrapper,
    initialProps: { room: 'first' },
  });
  await waitFor(() => expect(server.commands).toEqual(['join_room first']));

  rerender({ room: 'second' });
  // An empty name keeps `second`, so no command is sent until the unmount.
  rerender({ room: '' });
  unmount();
  await waitFor(() =>
    expect(server.commands).toEqual(['join_room first', 'leave_room first', 'join_room second', 'leave_room second']),
  );
});

it('continues after unknown events and events without data', async () => {
  const error = jest.spyOn(console, 'error').mockImplementation();
  const server = await startServer();
  const { actions, connect, wrapper } = startApp();
  await connect(server.url);
  renderHook(() => useWebSocketRoom('any', false), { wrapper });
  // The join proves that the client is connected. Events emitted earlier would reach nobody.
  await waitFor(() => expect(server.commands).toHaveLength(1));
  actions.length = 0;

  server.io.emit('balance');
  server.io.emit('balance', null);
  server.io.emit('tournament_update_progress_bar');
  server.io.emit('logout_from_sessions', {});
  server.io.emit('logout_from_sessions', { sid: null });
  // Plain objects inherit a `toString`, so a lookup by event name must not take it for an entry of
  // the map.
  server.io.emit('toString', {});
  server.io.emit('user_frozen', { reason: 'any' });
  server.io.emit('logout_from_sessions', { sid: 'a', more: 1 });

  // Events arrive in the order in which they were sent. Once the last one has its action, the
  // earlier ones have been handled too, and those with missing data have added nothing.
  await waitFor(() =>
    expect(actions).toEqual([
      { type: '@ws_user/WS_USER_FROZEN' },
      { type: '@ws_user/WS_USER_LOGOUT_FROM_SESSIONS', sid: 'a' },
    ]),
  );
  error.mockRestore();
});

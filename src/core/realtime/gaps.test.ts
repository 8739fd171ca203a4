import { waitFor } from '@testing-library/react-native';
import { AppState } from 'react-native';
import type { Socket } from 'socket.io-client';
import { getLoggedUser } from '@/_services/user/selectors';
import { type OpenedApp, openApp } from '@/testing/openApp';
import { getSocket } from './socket';

let app: OpenedApp;
let requests: string[];

beforeAll(async () => {
  for (const method of ['info', 'error'] as const) jest.spyOn(console, method).mockImplementation();
  app = await openApp({
    extra: [
      ({ http }) => void http.addHook('onRequest', async ({ url }) => void requests?.push(url.split('?')[0] ?? '')),
    ],
  });
  const { socketIO } = app.store.getState().initData;
  getSocket(socketIO);
  await untilConnected();
});

afterAll(async () => {
  (getSocket() as Socket).off().disconnect();
  await app.server.close();
});

const untilConnected = () => waitFor(() => expect(getSocket().connected).toBe(true));
const balance = () => (getLoggedUser(app.store.getState()) || undefined)?.balance;
const asked = (path: string) => requests.filter((url) => url === path).length;

it('asks once after a gap for what was missed, and not after a sign-in', async () => {
  requests = [];
  const renewed = new Promise((resolve) => (getSocket() as Socket).once('connect', () => resolve(true)));
  await app.signIn('emma');
  await renewed;
  await app.requests.settled();
  expect(asked('/jsapi/user/info')).toBe(0);

  const emma = app.server.players.find(({ login }) => login.startsWith('emma'));
  const takeUnheard = (amount: number) => {
    if (emma) emma.record.balance = emma.record.currencies[emma.record.currency].balance = amount;
  };

  takeUnheard(8_080);
  (getSocket() as Socket).io.engine.close();
  await waitFor(() => expect(getSocket().connected).toBe(false));
  await untilConnected();
  await waitFor(() => expect(balance()).toBe(8_080));
  expect(asked('/jsapi/user/info')).toBe(1);

  takeUnheard(7_070);
  const now = Date.now();
  jest.spyOn(Date, 'now').mockImplementation(() => now + 60_000);
  for (const [, tell] of jest.mocked(AppState.addEventListener).mock.calls) tell('active');
  await waitFor(() => expect(balance()).toBe(7_070));
});

/*
 * Runs the real store against a test server, to check the state before any response and the
 * replacing of saga context values.
 */
import { waitFor } from '@testing-library/react-native';
import { getInitDataAction } from '@/core/init-data/actions';
import { websocketJoinRoom } from '@/core/realtime/rooms';
import type { AppSocket } from '@/core/realtime/socket';
import { type StartedApp, startApp } from '@/testing/startApp';
import { updateSagaContext } from './sagaContext';

/**
 * One app serves all tests, so their order matters: the first needs a store without a response,
 * and the second leaves its fake `ws` in place.
 */
let app: StartedApp;

beforeAll(async () => {
  app = await startApp();
});

afterAll(() => app.server.close());

it('has an initial state before the server’s first response', () => {
  const { mediaUrl, rootLang, lang, meta } = app.store.getState().initData;
  expect({ mediaUrl, rootLang, lang, meta }).toEqual({
    mediaUrl: app.server.address,
    rootLang: 'en',
    lang: undefined,
    meta: { notAllowed: false },
  });
});

it('replaces a value of the context for all sagas, and keeps the others', async () => {
  const send = jest.fn();
  app.store.dispatch(updateSagaContext({ ws: () => ({ send }) as Partial<AppSocket> as AppSocket }));

  app.store.dispatch(websocketJoinRoom('jackpots'));
  // No waiting is needed, because the dispatch runs the room saga synchronously up to `send`.
  expect(send).toHaveBeenCalledWith({ cmd: expect.any(String), data: { room: 'jackpots' } });

  // Loading still has to work after the change, which named only `ws`.
  app.store.dispatch(getInitDataAction());
  await waitFor(() => expect(app.store.getState().initData.lang).toBe('en'));
});

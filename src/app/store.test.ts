import { waitFor } from '@testing-library/react-native';
import { getInitDataAction } from '@/core/init-data/actions';
import { websocketJoinRoom } from '@/core/realtime/rooms';
import { type StartedApp, startApp } from '@/testing/startApp';
import { updateSagaContext } from './sagaContext';

let app: StartedApp;

beforeAll(async () => {
  app = await startApp();
});

afterAll(() => app.server.close());

it('starts with what the app knows before the server’s first answer', () => {
  const { mediaUrl, rootLang, lang, meta } = app.store.getState().initData;
  expect({ mediaUrl, rootLang, lang, meta }).toEqual({
    mediaUrl: app.server.address,
    rootLang: 'en',
    lang: undefined,
    meta: { notAllowed: false },
  });
});

it('merges a change into what the workflows share', async () => {
  const send = jest.fn();
  const { store } = app;
  store.dispatch(updateSagaContext({ ws: () => ({ send }) as never }));

  store.dispatch(websocketJoinRoom('jackpots'));
  expect(send).toHaveBeenCalledWith({ cmd: expect.any(String), data: { room: 'jackpots' } });

  store.dispatch(getInitDataAction());
  await waitFor(() => expect(store.getState().initData.lang).toBe('en'));
});

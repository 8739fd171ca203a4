import { type StartedApp, startApp } from '@/testing/startApp';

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

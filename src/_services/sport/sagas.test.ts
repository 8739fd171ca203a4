import { waitFor } from '@testing-library/react-native';
import { getUserIsLogged } from '@/_services/user/selectors';
import { userAuthLogout } from '@/core/session/actions';
import { type OpenedApp, openApp } from '@/testing/openApp';
import { betSlipStorage } from './betSlipStorage';

let app: OpenedApp;
beforeAll(async () => {
  for (const method of ['log', 'info', 'error', 'group'] as const) console[method] = () => {};
  app = await openApp();
});
afterAll(() => app.server.close());

it.each([
  ['keeps the selected bets after a lost session', '/login', '"bets"'],
  ['clears the selected bets after a sign-out', '/', null],
])('%s', async (_, goToUrl, expected) => {
  await app.signIn('emma');
  await betSlipStorage.write('bets', 'player-emma');
  app.store.dispatch(userAuthLogout({ goToUrl }));
  await waitFor(() => expect(getUserIsLogged(app.store.getState())).toBe(false));
  await new Promise(setImmediate);
  expect(await betSlipStorage.read('player-emma')).toBe(expected);
});

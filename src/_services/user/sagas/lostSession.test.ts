import type { Player } from '@demo/feature';
import { waitFor } from '@testing-library/react-native';
import { postAuthLogin } from '@/_services/auth/authentication/actions';
import { EAuthModalNames } from '@/_services/auth/modals';
import { refreshGiftsAction } from '@/_services/gifts/actions';
import { getActiveBonusesAction } from '@/_services/gifts/active-bonuses/actions';
import { getVerification } from '@/_services/profile/verification/actions';
import { getInitDataAction } from '@/core/init-data/actions';
import { updateSystemLang } from '@/core/language/actions';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { getNextPath } from '@/core/routing/getNextPath';
import { history } from '@/core/routing/history';
import { restartApp } from '@/platform/scriptUpdate';
import { getModals } from '@/system/modals/selectors';
import { removeAllNotification } from '@/system/notifications/actions';
import { getNotifications } from '@/system/notifications/selectors';
import { ESystemNotificationNames, errorNotice } from '@/system/notifications/system';
import { type OpenedApp, openApp } from '@/testing/openApp';
import { getUserInfo, getUserInfoPartialAction, getUserStatusesAction, wsUserBalance } from '../actions';
import { getUserField, getUserStatusesStatusSelector } from '../selectors';

jest.mock('@/platform/scriptUpdate', () => ({ restartApp: jest.fn() }));

let app: OpenedApp;
const player = () => getUserField('email')(app.store.getState());
const notices = () => getNotifications(app.store.getState()).map(({ id }) => id);

/** Ends the session on the server, like a timeout. */
const endSession = () =>
  fetch(`${app.server.address}/jsapi/user/logout`, { headers: { 'X-Sid': app.API.User.service.sid } });

beforeAll(async () => {
  for (const method of ['log', 'info', 'error', 'group'] as const) console[method] = () => {};
  app = await openApp();
});

beforeEach(async () => {
  await app.signIn('emma');
  history.push('/shop');
});

afterEach(async () => {
  app.server.faults.list = [];
  await app.signOut();
  app.store.dispatch(removeAllNotification());
});

afterAll(() => app.server.close());

it.each([
  ['user info is fetched', getUserInfo()],
  ['fields of user info are fetched', getUserInfoPartialAction(['current_bonus_amount'])],
  ['the VIP status is fetched', getUserStatusesAction()],
  ['the language changes', updateSystemLang({ lang: 'de' })],
  ['a request fails', errorNotice()],
  ['a page fails to load', getVerification()],
  ['the server returns a visitor’s gifts', refreshGiftsAction()],
])('redirects to the sign-in with a notice when %s after the session has expired', async (_, action) => {
  await endSession();
  app.store.dispatch(action);
  await waitFor(() => expect(notices()).toContain(ESystemNotificationNames.sessionEnded));
  expect(player()).toBeUndefined();
  await waitFor(() => expect(history.location.pathname).toMatch(/\/login$/));

  await app.signIn('noah');
  expect(notices()).not.toContain(ESystemNotificationNames.sessionEnded);
});

it.each([
  ['emma', '/game-iframe/neon-ronin?demo=1'],
  // A game shouldn't start for a player who hasn't opened it.
  ['noah', '/'],
])('after a session has expired in emma’s game, the sign-in leads %s to %s', async (name, path) => {
  history.push('/game-iframe/neon-ronin?demo=1');
  await endSession();
  app.store.dispatch(getUserInfo());
  await waitFor(() => expect(notices()).toContain(ESystemNotificationNames.sessionEnded));

  const login = { login: `${name}@velmora.example`, password: 'Velmora1' };
  app.store.dispatch(postAuthLogin(login, undefined, getNextPath()));
  await waitFor(() => expect(history.location.pathname + history.location.search).toBe(path));
});

it('recognises an expired session by the status 401, too', async () => {
  app.server.faults.add({ path: '/jsapi/user/info', status: 401 });
  app.store.dispatch(errorNotice());
  await waitFor(() => expect(notices()).toContain(ESystemNotificationNames.sessionEnded));
});

it('shows no empty VIP status before the notice about the expired session', async () => {
  await endSession();
  const seen = new Set<ERequestStatus>();
  const stop = app.store.subscribe(() => seen.add(getUserStatusesStatusSelector(app.store.getState())));
  app.store.dispatch(getUserStatusesAction());
  await waitFor(() => expect(notices()).toContain(ESystemNotificationNames.sessionEnded));
  stop();
  expect([...seen]).not.toContain(ERequestStatus.FULFILLED);
});

let elapsed = 0;
const waitAMinute = () => {
  elapsed += 61_000;
  const now = performance.now() + elapsed;
  jest.spyOn(performance, 'now').mockImplementation(() => now);
};
const navigateLater = () => {
  waitAMinute();
  history.push('/account/gifts/all');
};

it.each<[string, (currency: string) => void]>([
  ['a navigation', navigateLater],
  [
    'a bet in it',
    (currency) => {
      waitAMinute();
      app.store.dispatch(wsUserBalance({ currency, balance: 100 }));
    },
  ],
  ['the active bonuses were fetched', () => app.store.dispatch(getActiveBonusesAction())],
])('applies a currency that was selected on another device after %s', async (_, act) => {
  const currency = () => getUserField('currency')(app.store.getState());
  const chosen = currency() === 'BTC' ? 'EUR' : 'BTC';
  await app.API.User.setUserActiveCurrency({ currency: chosen });
  act(chosen);
  await waitFor(() => expect(currency()).toBe(chosen));
  jest.restoreAllMocks();
});

it('loads changes of the account from another device after a navigation', async () => {
  const { record } = app.server.players.find(({ login }) => login.startsWith('emma')) as Player;
  const read = () => [
    getUserField('last_name')(app.store.getState()),
    getUserField('is_two_factor_verification_enabled')(app.store.getState()),
  ];
  Object.assign(record, { last_name: 'Berg', is_two_factor_verification_enabled: true });
  navigateLater();
  await waitFor(() => expect(read()).toEqual(['Berg', true]));
  jest.restoreAllMocks();

  // The server omits disabled settings.
  record.is_two_factor_verification_enabled = undefined;
  navigateLater();
  await waitFor(() => expect(read()).toEqual(['Berg', undefined]));
  jest.restoreAllMocks();
});

it('detects an expired session after a navigation', async () => {
  await endSession();
  navigateLater();
  await waitFor(() => expect(notices()).toContain(ESystemNotificationNames.sessionEnded));
  jest.restoreAllMocks();

  // A failed sign-in doesn't show the notice again.
  app.store.dispatch(postAuthLogin({ login: 'emma@velmora.example', password: 'wrong' }));
  await app.requests.finished();
  expect([player(), notices()]).toEqual([undefined, []]);
});

/** Another player signs in with the app's session, as on another browser tab. */
async function signInOutsideApp(name: string) {
  const post = (path: string, body: object) =>
    fetch(app.server.address + path, {
      method: 'POST',
      headers: { 'Content-Type': 'application/json', 'X-Sid': app.API.User.service.sid },
      body: JSON.stringify(body),
    });
  await post('/console/session', { player: '' });
  await post('/jsapi/user/login', { login: `${name}@velmora.example`, password: 'Velmora1' });
}

it('asks for the code if the server requires a confirmation', async () => {
  const emma = app.server.players.find(({ login }) => login.startsWith('emma')) as Player;
  emma.unconfirmed = 'emailCode';
  await signInOutsideApp('emma');
  app.store.dispatch(errorNotice());
  await waitFor(() =>
    expect(getModals(app.store.getState()).map(({ id }) => id)).toEqual([EAuthModalNames.confirmEmailByCodeModal]),
  );
  emma.unconfirmed = undefined;
});

it.each([
  ['user info is fetched', getUserInfo()],
  ['init data is fetched', getInitDataAction()],
])('restarts the app when %s after another player has signed in outside it', async (_, action) => {
  jest.mocked(restartApp).mockClear();
  await signInOutsideApp('noah');
  app.store.dispatch(action);
  await waitFor(() => expect(restartApp).toHaveBeenCalledTimes(1));
  expect(player()).toBe('emma@velmora.example');
});

it('keeps the player signed in if the session is valid or the server fails', async () => {
  app.store.dispatch(updateSystemLang({ lang: 'en' }));
  for (const status of [500, 200, 0]) {
    const removeFault = app.server.faults.add({ path: '/jsapi/user/info', status });
    app.store.dispatch(getUserInfo());
    await app.requests.finished();
    removeFault();
  }
  await app.requests.finished();
  expect(player()).toBe('emma@velmora.example');
  expect(notices()).not.toContain(ESystemNotificationNames.sessionEnded);
});

import type { Player } from '@demo/feature';
import { waitFor } from '@testing-library/react-native';
import { postAuthLogin } from '@/_services/auth/authentication/actions';
import { EAuthModalNames } from '@/_services/auth/modals';
import { refreshGiftsAction } from '@/_services/gifts/actions';
import { getVerification } from '@/_services/profile/verification/actions';
import { getInitDataAction } from '@/core/init-data/actions';
import { updateSystemLang } from '@/core/language/actions';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { history } from '@/core/routing/history';
import { restartApp } from '@/platform/scriptUpdate';
import { getModals } from '@/system/modals/selectors';
import { removeAllNotification } from '@/system/notifications/actions';
import { getNotifications } from '@/system/notifications/selectors';
import { ESystemNotificationNames, errorNotice } from '@/system/notifications/system';
import { type OpenedApp, openApp } from '@/testing/openApp';
import { getUserInfo, getUserInfoPartialAction, getUserStatusesAction } from '../actions';
import { getUserField, getUserStatusesStatusSelector } from '../selectors';

jest.mock('@/platform/scriptUpdate', () => ({ restartApp: jest.fn() }));

let app: OpenedApp;
const player = () => getUserField('email')(app.store.getState());
const notices = () => getNotifications(app.store.getState()).map(({ id }) => id);

/** As when nothing has been heard of the player for long. */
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
  ['the player is asked for', getUserInfo()],
  ['a part of the player is asked for', getUserInfoPartialAction(['current_bonus_amount'])],
  ['the VIP status is asked for', getUserStatusesAction()],
  ['the language changes', updateSystemLang({ lang: 'de' })],
  ['something fails', errorNotice()],
  ['a page fails to load', getVerification()],
  ['the gifts are a stranger’s', refreshGiftsAction()],
])('leads to the sign-in, and says why, when %s after the server has ended the session', async (_, action) => {
  await endSession();
  app.store.dispatch(action);
  await waitFor(() => expect(notices()).toContain(ESystemNotificationNames.sessionEnded));
  expect(player()).toBeUndefined();
  await waitFor(() => expect(history.location.pathname).toMatch(/\/login$/));

  await app.signIn('noah');
  expect(notices()).not.toContain(ESystemNotificationNames.sessionEnded);
});

it('shows no empty VIP status before it says that the session has ended', async () => {
  await endSession();
  const seen = new Set<ERequestStatus>();
  const stop = app.store.subscribe(() => seen.add(getUserStatusesStatusSelector(app.store.getState())));
  app.store.dispatch(getUserStatusesAction());
  await waitFor(() => expect(notices()).toContain(ESystemNotificationNames.sessionEnded));
  stop();
  expect([...seen]).not.toContain(ERequestStatus.FULFILLED);
});

let passed = 0;
/** As when the player has stayed on a page for a while. */
const moveOn = () => {
  passed += 61_000;
  const now = Date.now() + passed;
  jest.spyOn(Date, 'now').mockImplementation(() => now);
  history.push('/account/gifts/all');
};

it('counts in the currency that the player has chosen on another phone, once they move on', async () => {
  const currency = () => getUserField('currency')(app.store.getState());
  const chosen = currency() === 'BTC' ? 'EUR' : 'BTC';
  await app.API.User.setUserActiveCurrency({ currency: chosen });
  moveOn();
  await waitFor(() => expect(currency()).toBe(chosen));
  jest.restoreAllMocks();
});

it('learns what the player has changed on another phone, once they move on', async () => {
  const { record } = app.server.players.find(({ login }) => login.startsWith('emma')) as Player;
  const read = () => [
    getUserField('last_name')(app.store.getState()),
    getUserField('is_two_factor_verification_enabled')(app.store.getState()),
  ];
  Object.assign(record, { last_name: 'Berg', is_two_factor_verification_enabled: true });
  moveOn();
  await waitFor(() => expect(read()).toEqual(['Berg', true]));
  jest.restoreAllMocks();

  // The server leaves out what is off.
  record.is_two_factor_verification_enabled = undefined;
  moveOn();
  await waitFor(() => expect(read()).toEqual(['Berg', undefined]));
  jest.restoreAllMocks();
});

it('notices it when the player moves on after a while', async () => {
  await endSession();
  moveOn();
  await waitFor(() => expect(notices()).toContain(ESystemNotificationNames.sessionEnded));
  jest.restoreAllMocks();

  // Why the next sign-in fails would be shown only after that.
  app.store.dispatch(postAuthLogin({ login: 'emma@velmora.example', password: 'wrong' }));
  await app.requests.finished();
  expect([player(), notices()]).toEqual([undefined, []]);
});

const signInElsewhere = (name: string) =>
  fetch(`${app.server.address}/jsapi/user/login`, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json', 'X-Sid': app.API.User.service.sid },
    body: JSON.stringify({ login: `${name}@velmora.example`, password: 'Velmora1' }),
  });

it('asks for the code without which the server says no more of the player', async () => {
  const emma = app.server.players.find(({ login }) => login.startsWith('emma')) as Player;
  emma.unconfirmed = 'emailCode';
  await endSession();
  await signInElsewhere('emma');
  app.store.dispatch(errorNotice());
  await waitFor(() =>
    expect(getModals(app.store.getState()).map(({ id }) => id)).toEqual([EAuthModalNames.confirmEmailByCodeModal]),
  );
  emma.unconfirmed = undefined;
});

it.each([
  ['the player is asked for', getUserInfo()],
  ['the app is in touch again', getInitDataAction()],
])('starts anew when %s and someone else has been signed in outside the app', async (_, action) => {
  jest.mocked(restartApp).mockClear();
  await endSession();
  await signInElsewhere('noah');
  app.store.dispatch(action);
  await waitFor(() => expect(restartApp).toHaveBeenCalledTimes(1));
  expect(player()).toBe('emma@velmora.example');
});

it('keeps a player whom the server still knows, or about whom it says nothing', async () => {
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

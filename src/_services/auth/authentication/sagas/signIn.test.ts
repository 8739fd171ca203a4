/*
 * Drives the sign-in flows through the real store against a test server, where the player's name
 * decides the answer: mia needs a two-factor code, tom has to confirm an address, otto is blocked.
 * The tests share one app, one server and one keychain, and changes to players on the server last.
 * Some tests therefore build on earlier ones, such as the password that vera gets, and their order
 * matters. Console output and secret texts are collected all along, and the last test compares
 * them.
 */
import { generateKeyPairSync, sign } from 'node:crypto';
import type { Feature } from '@demo/feature';
import { waitFor } from '@testing-library/react-native';
import { getGamesLanguage } from '@/_services/games/selectors';
import { acceptTerms, getUserInfo } from '@/_services/user/actions';
import { getUserEmailResend } from '@/_services/user/emailConfirmation';
import { getUserField } from '@/_services/user/selectors';
import { getInitDataAction } from '@/core/init-data/actions';
import { setSystemLang } from '@/core/language/actions';
import { eventsMissed } from '@/core/realtime/actions';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { history } from '@/core/routing/history';
import { ELocalStorageKeys } from '@/core/storage/keys';
import { localStorageManager } from '@/core/storage/localStorageManager';
import { getBiometry } from '@/platform/biometrics';
import { GeoPositionManager } from '@/platform/geolocation';
import { keychain } from '@/platform/keychain';
import { getModals } from '@/system/modals/selectors';
import { removeAllNotification } from '@/system/notifications/actions';
import { getNotifications } from '@/system/notifications/selectors';
import { ESystemNotificationNames } from '@/system/notifications/system';
import { type OpenedApp, openApp } from '@/testing/openApp';
import { setGoogleRecaptchaAction } from '../../captcha/actions';
import { getUserEmailCode } from '../../email-confirmation/actions';
import { UserAlreadyLoggedException } from '../../exceptions';
import { EAuthModalNames, sagaAuthModalClose } from '../../modals';
import { EAuthNotificationNames } from '../../notifications';
import { getVerificationSmsCode } from '../../phone-confirmation/actions';
import { setRequiredFields } from '../../required-fields/actions';
import {
  authCryptoWalletAction,
  getCryptoWalletSignAction,
  giveUpSignIn,
  postAuthLogin,
  postBiometricsLogin,
  postBiometricsRegister,
  resetAuthErrors,
  setAuthWithSid,
  setNewPasswordAction,
} from '../actions';
import { KeyChainManager } from '../keyChainManager';
import { allowSignInLink, takeSignInLink } from '../signInLink';
import type { LoginData } from '../types';

jest.mock('@/platform/biometrics');
jest.mock('@/platform/geolocation', () => ({
  requestLocationPermission: async () => {},
  GeoPositionManager: { getPosition: jest.fn() },
}));
// Jest moves this call above the imports, so the map has to be created inside the factory. It
// lives as long as the file runs: a key stored in one test is still there in the next.
jest.mock('@/platform/keychain', () => {
  const entries = new Map<string, string>();
  return {
    keychain: {
      // Gives undefined for a missing entry. Among these methods just `set` is a jest mock,
      // because tests make it fail or check that it wasn't called.
      get: async (name: string) => entries.get(name),
      set: jest.fn(async (name: string, value: string) => void entries.set(name, value)),
      remove: async (name: string) => void entries.delete(name),
    },
  };
});

const password = 'Velmora1';
let app: OpenedApp;
/** Everything that was logged to the console. */
const written: unknown[] = [];
/** Texts that must never be logged. */
const secrets = new Set([password]);

/**
 * Functions rather than values, because `app` is assigned in `beforeAll` and each change replaces
 * the state object.
 */
const state = () => app.store.getState();
const auth = () => state().userAuthentication;
/**
 * The e-mail address serves as the sign of a signed-in player. It is undefined for a visitor.
 */
const player = () => getUserField('email')(state());
const path = () => history.location.pathname;
const notices = () => getNotifications(state()).map(({ id }) => id);
const modals = () => getModals(state()).map(({ id }) => id);

/**
 * Starts a sign-in and waits for its outcome, whether fulfilled or rejected. The reducer sets
 * PENDING during the dispatch, so the wait can't end on the status of an earlier attempt.
 * Redirects, notices and the player record may come later, which is why tests wait for them
 * separately.
 */
async function signIn(name: string, more: Partial<LoginData> = {}, nextPathName?: string) {
  const login = { login: `${name}@velmora.example`, password, captcha_type: 'internal', captcha: '', ...more };
  app.store.dispatch(postAuthLogin(login, undefined, nextPathName));
  await waitFor(() => expect(auth().request).not.toBe(ERequestStatus.PENDING));
}

beforeAll(async () => {
  // Collects the output instead of printing it. This comes before the app is opened, so that
  // messages from its start are included.
  for (const method of ['log', 'info', 'warn', 'error', 'group'] as const) {
    console[method] = (...parts) => void written.push(...parts);
  }
  // Puts players whose login starts with "noah" under Ontario's rules. Other players and visitors
  // get an empty change.
  const ontario: Feature = ({ initData }) =>
    initData(({ player }) => (player?.login.startsWith('noah') ? { regulation: 'ontario' } : {}));
  app = await openApp({ extra: [ontario] });
});

afterEach(async () => {
  // Read before the sign-out, so that the last test looks for the session id with which this test
  // ended.
  secrets.add(app.API.UserAuthentication.service.sid);
  await app.signOut();
  // The slice is kept on sign-out, so without this reset the next test would start with the errors
  // of this one.
  app.store.dispatch(resetAuthErrors());
});

afterAll(() => app.server.close());

it('signs a player in, and redirects to the requested page', async () => {
  await signIn('emma', {}, '/de/casino/slots?page=2');
  // The language prefix is dropped and the query is kept: '/de/casino/slots?page=2' becomes the
  // path '/casino/slots' and the search '?page=2'.
  await waitFor(() => expect(path()).toBe('/casino/slots'));
  expect(history.location.search).toBe('?page=2');
  expect(player()).toBe('emma@velmora.example');
  expect(auth().request).toBe(ERequestStatus.FULFILLED);
});

// Each row holds a title, a player, the fields that differ from a correct sign-in, a reader and
// the value it should give. The reader is a function because it has to run after the sign-in.
test.each<[string, string, Partial<LoginData>, () => unknown, unknown]>([
  [
    'a wrong password',
    'emma',
    { password: 'x' },
    () => auth().error,
    [{ field: 'login', error: 'Wrong login or password' }],
  ],
  [
    'a wrong captcha',
    'emma',
    { captcha: 'x' },
    () => auth().error,
    [{ field: 'captcha', error: 'The characters are wrong' }],
  ],
  ['too many attempts', 'max', {}, () => auth().error?.[0]?.field, 'email'],
  ['an address to confirm by link', 'tom', {}, () => auth().shouldConfirmEmail, 'tom@velmora.example'],
  [
    'an address to confirm by code',
    'ida',
    {},
    () => [state().userEmailConfirmation.shouldConfirmEmailWithCode?.userEmail, path()],
    ['ida@velmora.example', '/email-confirmation'],
  ],
  [
    'a phone to confirm',
    'pia',
    {},
    () => state().registration.shouldConfirmPhone,
    { phone: '+4915112345614', userId: 'player-pia' },
  ],
  [
    'a forgotten password',
    'eva',
    {},
    () => [path(), ...notices()],
    ['/recovery-password', EAuthNotificationNames.loginWrongMultipleAttempts],
  ],
])('rejects a sign-in with %s, and shows why', async (_, name, more, read, expected) => {
  await signIn(name, more);
  // An open step counts as a rejection too: for tom, ida and pia the password is right, but they
  // are not signed in until they have confirmed their address or phone.
  expect(auth().request).toBe(ERequestStatus.REJECTED);
  await waitFor(() => expect(read()).toEqual(expected));
  expect(player()).toBeUndefined();
});

it('rejects a blocked player, with a notice that stays until the next attempt', async () => {
  await signIn('otto');
  await waitFor(() => expect(notices()).toEqual([ESystemNotificationNames.userBlocked]));
  expect(player()).toBeUndefined();

  await signIn('emma', { password: 'x' });
  // This attempt fails as well, yet it adds no notice of its own: a wrong password is shown at the
  // field. An empty list therefore proves that the old notice is gone.
  expect(notices()).toEqual([]);
});

it.each([
  ['init data', getInitDataAction()],
  ['user info', getUserInfo()],
])('doesn’t sign in a blocked player from %s, and ends their session on the server', async (_, action) => {
  const { service } = app.API.UserAuthentication;
  // Asks the server whose session this is. The store can't tell, because it may hold no player
  // while the session on the server is still signed in.
  const fetchUser = async () => JSON.stringify(await service.getData('/jsapi/user/info'));
  await signIn('kurt');
  await waitFor(() => expect(notices()).toEqual([ESystemNotificationNames.userBlocked]));
  expect(await fetchUser()).not.toContain('kurt');

  app.store.dispatch(removeAllNotification());
  // Signs kurt in on the server under the app's own session id. The app doesn't notice until the
  // dispatched action loads data.
  await fetch(`${app.server.address}/console/session`, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json', 'X-Sid': service.sid },
    body: JSON.stringify({ player: 'kurt@velmora.example' }),
  });
  expect(await fetchUser()).toContain('kurt');
  const players = new Set<unknown>();
  // Looks at the player after each change of the store, because one who was signed in just for a
  // moment would escape a check at the end.
  const stop = app.store.subscribe(() => players.add(player()));
  app.store.dispatch(action);
  await waitFor(() => expect(notices()).toEqual([ESystemNotificationNames.userBlocked]));
  stop();
  // The set keeps each value once, so a single undefined means that no state in between had a
  // player.
  expect([...players]).toEqual([undefined]);
  expect(await fetchUser()).not.toContain('kurt');
});

it('keeps the notice about required documents on the next page', async () => {
  await signIn('karl', {}, '/account/profile/info');
  await waitFor(() => expect(path()).toBe('/account/profile/info'));
  expect(notices()).toContain(ESystemNotificationNames.documentsRequiredAlert);
});

it('requires a location inside Ontario under its rules', async () => {
  // Fails for one call only, so that the second sign-in below can get a position.
  jest.mocked(GeoPositionManager.getPosition).mockRejectedValueOnce(new Error('no position'));
  await signIn('noah');
  expect(auth().request).toBe(ERequestStatus.REJECTED);
  // The failed check signs the player out, which redirects to the start page.
  await waitFor(() => expect(path()).toBe('/'));
  expect(player()).toBeUndefined();

  jest.mocked(GeoPositionManager.getPosition).mockResolvedValue({ coords: { longitude: -79, latitude: 43 } });
  // The texts change to the player's language.
  app.store.dispatch(setSystemLang('de'));
  await signIn('noah', {}, '/shop');
  await waitFor(() => expect(player()).toBe('noah@velmora.example'));
  // Neither the requested '/shop' nor the language 'de' lasts for this player: the path ends at
  // '/' and the games use 'en'.
  await waitFor(() => expect([path(), getGamesLanguage(state())]).toEqual(['/', 'en']));

  history.push('/fill-required-fields');
  app.store.dispatch(setRequiredFields({ first_name: 'Noah' }));
  await waitFor(() => expect(path()).toBe('/'));
});

it('ignores responses after the player has left the form', async () => {
  // Holds the answers back for 300 ms, so that the form has been left before one arrives.
  const removeFault = app.server.faults.add({ path: '/jsapi/user/login', delay: 300 });
  app.store.dispatch(postAuthLogin({ login: 'mia@velmora.example', password }));
  app.store.dispatch(postAuthLogin({ login: 'ida@velmora.example', password }));
  app.store.dispatch(giveUpSignIn());
  await app.requests.finished();
  removeFault();
  // Had mia's answer been applied, `twoFactorAuthorization` would be true, as in the test of the
  // two-factor code.
  expect(auth()).toMatchObject({ twoFactorAuthorization: false, request: ERequestStatus.INIT });
  expect(modals()).toEqual([]);
});

describe('when the session is already signed in because a response was lost', () => {
  // Signs emma in on the server only, under the app's session id. The app is then in the same
  // position as after a lost response: it takes itself for a visitor.
  beforeEach(async () => {
    await fetch(`${app.server.address}/console/session`, {
      method: 'POST',
      headers: { 'Content-Type': 'application/json', 'X-Sid': app.API.UserAuthentication.service.sid },
      body: JSON.stringify({ player: 'emma@velmora.example' }),
    });
  });

  it('signs in the player', async () => {
    await signIn('emma');
    await waitFor(() => expect(player()).toBe('emma@velmora.example'));
  });

  it('retries once, then shows an error', async () => {
    // Rejects each call, not just the first, so the retry fails too and the error has to be shown.
    const login = jest.spyOn(app.API.UserAuthentication, 'login').mockRejectedValue(new UserAlreadyLoggedException());
    await signIn('emma');
    await waitFor(() => expect(notices()).toEqual([EAuthNotificationNames.loginAlertError]));
    // The first attempt and one retry. A third call would mean that the app keeps repeating a
    // sign-in that can't succeed.
    expect(login).toHaveBeenCalledTimes(2);
    login.mockRestore();
  });

  // The session belongs to emma, so the cases are another player and the same one. In neither may
  // the existing session make up for the wrong password.
  it.each(['noah', 'emma'])('rejects a wrong password: %s', async (name) => {
    app.store.dispatch(postAuthLogin({ login: `${name}@velmora.example`, password: 'x' }));
    await waitFor(() => expect(auth().error).toEqual([{ field: 'login', error: 'Wrong login or password' }]));
    expect(player()).toBeUndefined();
    // The session on the server has to be signed out as well. Otherwise the next load of the user
    // info would sign emma in without her password.
    const { data } = await app.API.UserAuthentication.service.getData<{ data: { user?: object } }>('/jsapi/user/info');
    expect(data?.user).toBeUndefined();
  });
});

it('accepts no sign-in link from the browser after a sign-in', async () => {
  // Acts as if a sign-in had continued in the browser. The completed sign-in then has to remove
  // the stored permission, which happens asynchronously, hence the last `waitFor`.
  await allowSignInLink();
  await signIn('emma');
  await waitFor(() => expect(player()).toBe('emma@velmora.example'));
  await waitFor(async () => expect(await localStorageManager.getValue(ELocalStorageKeys.BROWSER_SIGN_IN)).toBeFalsy());
});

it.each([
  ['metamask', 'metamask'],
  ['any other', 'wallet_connect'],
])(
  'opens the browser with the message signed by a crypto wallet, and accepts the returned link: %s',
  async (wallet, provider) => {
    const address = '0x1';
    // Catches the call that would open the browser, so that its address can be examined below.
    const open = jest.spyOn(app.API.UserAuthentication.service, 'redirectToUrl').mockResolvedValueOnce();
    app.store.dispatch(
      getCryptoWalletSignAction({ wallet, wallet_public_address: address, all_wallets_public_addresses: [] }),
    );
    await waitFor(() => expect(modals()).toEqual(['signMessageByCryptoWalletModal']));
    const [{ settings } = {}] = getModals(state());
    expect(settings).toMatchObject({ message: 'Sign in to Velmora with 0x1', address, wallet });

    const { token } = settings as { token: string };
    app.store.dispatch(authCryptoWalletAction({ token, signedMessage: 'signed', wallets: [address, '0x2'], wallet }));
    await waitFor(() => expect(open).toHaveBeenCalledTimes(1));
    // The server's address is the base here, so a relative address can be parsed too.
    const { pathname, searchParams } = new URL(open.mock.lastCall?.[0] ?? '', app.server.address);
    expect([pathname, Object.fromEntries(searchParams)]).toEqual([
      `/login/${provider}/callback`,
      { token, signature: 'signed', wallets: '0x1,0x2' },
    ]);
    // `checkSignedMessageSaga` has called `allowSignInLink` before opening the browser, so the
    // link is accepted and gives its session id 's1'.
    expect(await takeSignInLink('velmora://app/?sid=s1')).toBe('s1');
    open.mockRestore();
  },
);

it('asks for the two-factor code until it is correct', async () => {
  await signIn('mia');
  // The first answer merely asks for the code and is no error. Only a wrong code, as in the next
  // attempt, puts one at the field.
  expect(auth()).toMatchObject({ twoFactorAuthorization: true, error: undefined });

  await signIn('mia', { two_fv_code: 'x' });
  expect(auth()).toMatchObject({ twoFactorAuthorization: true, error: [{ field: 'two_fv_code' }] });

  const code = app.server.mailbox.codeOf('mia@velmora.example') ?? '';
  secrets.add(code);
  await signIn('mia', { two_fv_code: code });
  await waitFor(() => expect(player()).toBe('mia@velmora.example'));
});

it('shows a notice about an invalid sign-in link', async () => {
  app.store.dispatch(setAuthWithSid('of-nobody'));
  await waitFor(() => expect(notices()).toEqual([EAuthNotificationNames.loginAlertError]));
});

it('retries once with a reCAPTCHA token if the server requires it', async () => {
  const login = jest.spyOn(app.API.UserAuthentication, 'login');
  // Not awaited, because the request stays pending until a token arrives, and this test has yet to
  // supply it.
  const firstSignIn = signIn('leo');
  await waitFor(() =>
    expect(state().systemCaptcha.activeCaptcha).toEqual(['google', { googleCaptchaKey: 'site-key-of-velmora' }]),
  );
  expect(auth().request).toBe(ERequestStatus.PENDING);

  // An empty token is invalid, so the server requires another one. Then there is no further automatic retry.
  const answering = setInterval(() => app.store.dispatch(setGoogleRecaptchaAction('')), 20);
  await firstSignIn;
  await waitFor(() => expect(notices()).toEqual([EAuthNotificationNames.recaptchaErrorAlert]));
  clearInterval(answering);
  expect(login).toHaveBeenCalledTimes(2);
  // `signIn` had set the type to 'internal'. The retry leaves it out, as it carries a reCAPTCHA
  // token instead.
  expect(login.mock.lastCall?.[0]).not.toHaveProperty('captcha_type');

  secrets.add('recaptcha-token');
  const secondSignIn = signIn('leo');
  // Needs no `waitFor`: `signIn` dispatches before its first `await`, and the dispatch already
  // removes the old notice.
  expect(notices()).toEqual([]);
  // Tokens are ignored until one is requested.
  await waitFor(() => {
    app.store.dispatch(setGoogleRecaptchaAction('recaptcha-token'));
    // The spy still counts both calls of the first sign-in, so the third one belongs to this
    // attempt.
    expect(login).toHaveBeenCalledTimes(3);
  });
  await secondSignIn;
  await waitFor(() => expect(player()).toBe('leo@velmora.example'));
  expect(state().systemCaptcha.activeCaptcha).toEqual(['internal']);
});

it('asks for a new password, and stays on the page until the server accepts it', async () => {
  await signIn('vera');
  await waitFor(() => expect(path()).toBe('/create-password'));

  app.store.dispatch(setNewPasswordAction('New-Secret-1', 'New-Secret-2'));
  await waitFor(() => expect(notices()).toEqual([EAuthNotificationNames.showPasswordChangeError]));
  expect(path()).toBe('/create-password');

  // The common start of both new passwords, so this one entry finds either of them in the log.
  secrets.add('New-Secret');
  app.store.dispatch(setNewPasswordAction('New-Secret-1', 'New-Secret-1'));
  await waitFor(() => expect(notices()).toContain(EAuthNotificationNames.showPasswordChangeSuccess));
  expect(path()).toBe('/');
  expect(getUserField('need_fill_password')(state())).toBe(false);
});

it('leaves a game open that was started before the server has accepted the new password', async () => {
  const vera = app.server.players.find(({ login }) => login.startsWith('vera'));
  // The previous test ended with an accepted password, so the server has to be told to require a
  // new one again. This is also why vera signs in with 'New-Secret-1'.
  Object.assign(vera?.record ?? {}, { need_fill_password: true });
  await signIn('vera', { password: 'New-Secret-1' });
  await waitFor(() => expect(path()).toBe('/create-password'));
  app.store.dispatch(setNewPasswordAction('New-Secret-1', 'New-Secret-1'));
  // Follows the dispatch at once, before the server can answer, so the success arrives while the
  // game is open and must not lead away from it.
  history.push('/game-iframe/neon-ronin');
  await waitFor(() => expect(notices()).toContain(EAuthNotificationNames.showPasswordChangeSuccess));
  expect(path()).toBe('/game-iframe/neon-ronin');
});

it('stops asking for a new password if it was set on another device', async () => {
  const hugo = app.server.players.find(({ login }) => login.startsWith('hugo'));
  const requirePassword = (need_fill_password: boolean) => Object.assign(hugo?.record ?? {}, { need_fill_password });
  requirePassword(true);
  await signIn('hugo');
  await waitFor(() => expect(getUserField('need_fill_password')(state())).toBe(true));

  // Changes the server's record only. The app still believes that a password is required, and
  // sends one.
  requirePassword(false);
  app.store.dispatch(setNewPasswordAction('New-Secret-2', 'New-Secret-2'));
  await waitFor(() => expect(getUserField('need_fill_password')(state())).toBe(false));
  expect(notices()).toContain(EAuthNotificationNames.showPasswordChangeError);
  // The server has refused the change: hugo keeps the old password, and only the app's outdated
  // record is corrected.
  expect(hugo?.password).toBe('Velmora1');
});

describe('a player can complete', () => {
  // The tests take the last of these letters with `at(-1)`, because a player may have received
  // others before.
  const lettersTo = (name: string) => app.server.mailbox.letters.filter(({ to }) => to === `${name}@velmora.example`);

  test('the confirmation of an e-mail address by code', async () => {
    const email = 'ida@velmora.example';
    await signIn('ida');
    app.store.dispatch(getUserEmailCode('x', email));
    await waitFor(() => expect(state().userEmailConfirmation.error).toMatchObject([{ field: 'code' }]));

    const code = app.server.mailbox.codeOf(email) ?? '';
    secrets.add(code);
    app.store.dispatch(getUserEmailCode(code, email));
    await waitFor(() => expect(player()).toBe(email));
    expect(state().userEmailConfirmation.shouldConfirmEmailWithCode).toBeUndefined();
  });

  test('the confirmation by code, and stay in a game that was opened before the response', async () => {
    const email = 'paul@velmora.example';
    await signIn('paul');
    app.store.dispatch(getUserEmailResend(email, true));
    await waitFor(() => expect(modals()).toEqual([EAuthModalNames.confirmEmailByCodeModal]));
    const code = app.server.mailbox.codeOf(email) ?? '';
    secrets.add(code);
    app.store.dispatch(getUserEmailCode(code, email));
    history.push('/game-iframe/neon-ronin');
    // Each navigation gives the location a new key. Waiting for a different one shows that the app
    // has navigated after the confirmation, and the path then shows that it stayed in the game.
    // The path alone would also match before the navigation.
    const { key } = history.location;
    await waitFor(() => expect(notices()).toContain(ESystemNotificationNames.locationQueryEmailConfirmAlert));
    await waitFor(() => expect(history.location.key).not.toBe(key));
    expect(path()).toBe('/game-iframe/neon-ronin');
  });

  test('the confirmation of an e-mail address by link', async () => {
    await signIn('tom');
    await fetch(lettersTo('tom').at(-1)?.link ?? '');
    // The link was opened outside the app, so tom has to sign in once more, this time without a
    // request to confirm.
    await signIn('tom');
    await waitFor(() => expect(player()).toBe('tom@velmora.example'));
    expect(auth().shouldConfirmEmail).toBe(false);
  });

  test('the confirmation by link in another tab, while a modal asks for the code', async () => {
    // The confirmation should turn this field to false, so it has to start as true for the check
    // below to mean something.
    Object.assign(app.server.players.find(({ login }) => login.startsWith('emma'))?.record ?? {}, {
      can_change_email: true,
    });
    await signIn('emma');
    await waitFor(() => expect(player()).toBe('emma@velmora.example'));
    app.store.dispatch(getUserEmailResend('emma@velmora.example', true));
    await waitFor(() => expect(modals()).toEqual([EAuthModalNames.confirmEmailByCodeModal]));

    await fetch(lettersTo('emma').at(-1)?.link ?? '');
    // The app can't see that the link was opened. This action makes `refetchPlayer` load the
    // record again, which reveals the confirmation.
    app.store.dispatch(eventsMissed());
    await waitFor(() => expect(state().userEmailConfirmation.requestStatusCode).toBe(ERequestStatus.FULFILLED));
    expect(getUserField('can_change_email')(state())).toBe(false);
    await waitFor(() => expect(notices()).toContain(ESystemNotificationNames.locationQueryEmailConfirmAlert));
  });

  test('the confirmation by link in another browser, while a page asks for the code', async () => {
    const pending = () => state().userEmailConfirmation.shouldConfirmEmailWithCode;
    // An earlier test has confirmed ida's address, so the server has to treat it as unconfirmed
    // again.
    Object.assign(app.server.players.find(({ login }) => login.startsWith('ida')) ?? {}, { unconfirmed: 'emailCode' });
    await signIn('ida');
    await waitFor(() => expect(pending()).toBeTruthy());
    await fetch(lettersTo('ida').at(-1)?.link ?? '');
    // No player is signed in here, so `refetchPlayer` takes its second branch, which depends on
    // the pending confirmation.
    app.store.dispatch(eventsMissed());
    await waitFor(() => expect(pending()).toBeUndefined());
  });

  test('the confirmation of a phone number by code', async () => {
    await signIn('pia');
    const code = app.server.mailbox.codeOf('+4915112345614') ?? '';
    secrets.add(code);
    app.store.dispatch(getVerificationSmsCode(code, 'player-pia'));
    await waitFor(() => expect(player()).toBe('pia@velmora.example'));
    await waitFor(() => expect(state().registration.shouldConfirmPhone).toBeNull());
  });

  test('missing fields', async () => {
    const missing = () => getUserField('fill_required_fields')(state());
    await signIn('lena');
    await waitFor(() => expect(missing()).toEqual(['t_nick', 'currency']));

    app.store.dispatch(setRequiredFields({ t_nick: 'Lena' }));
    // The currency was left out, so the error names it. The next attempt sends both fields.
    await waitFor(() => expect(state().fillRequiredFields.error).toMatchObject([{ field: 'currency' }]));
    app.store.dispatch(setRequiredFields({ t_nick: 'Lena', currency: 'EUR' }));
    // Stays on a page that was opened before the response.
    history.push('/support');
    // Compared below, as in the test with the game: a new key with the same path means that the
    // app has navigated without leaving the page.
    const { key } = history.location;
    await waitFor(() => expect(missing()).toEqual([]));
    await waitFor(() => expect(history.location.key).not.toBe(key));
    expect(path()).toBe('/support');
  });

  test('the acceptance of terms', async () => {
    const accepted = () => getUserField('terms_accepted')(state());
    await signIn('hugo');
    await waitFor(() => expect(accepted()).toBe(false));
    app.store.dispatch(acceptTerms({ terms_accepted: true, data_protection_policy_accepted: true }));
    await waitFor(() => expect(accepted()).toBe(true));
  });
});

describe('by fingerprint', () => {
  // A real RSA pair, because the test signs the token itself and the server checks the signature
  // against the registered public key.
  const { publicKey, privateKey } = generateKeyPairSync('rsa', {
    modulusLength: 2048,
    publicKeyEncoding: { type: 'spki', format: 'pem' },
    privateKeyEncoding: { type: 'pkcs1', format: 'pem' },
  });
  const choice = () => localStorageManager.getValue(ELocalStorageKeys.BIOMETRIC_AUTH_TYPE);

  beforeEach(async () => {
    // A choice left by an earlier test, 'true' or 'skip', would keep the app from offering the
    // setup, and the wait for the modal below would fail.
    await localStorageManager.clearValue(ELocalStorageKeys.BIOMETRIC_AUTH_TYPE);
    jest.mocked(getBiometry).mockResolvedValue('fingerprint');
    await signIn('emma');
    await waitFor(() => expect(modals()).toEqual([EAuthModalNames.biometricRegistrationPromptModal]));
  });

  it('signs in with the key stored on the phone', async () => {
    app.store.dispatch(postBiometricsRegister({ publicKey, privateKey }));
    await waitFor(() => expect(modals()).toEqual([]));
    expect(await choice()).toBe('true');

    await app.signOut();
    const secret = await KeyChainManager.getSecretData();
    if (!secret) throw new Error('Nothing in the keychain');
    // In the logged JSON, line breaks of the key appear as escapes, so the whole key would never
    // match. The slice lies within one line: the header and its break fill positions 0 to 31, and
    // the first 64 characters of the key follow at 32 to 95.
    secrets.add(secret.username).add(privateKey.slice(40, 80));

    // The rejection clears the stored choice but keeps the key, so the second attempt can use the
    // same token.
    app.store.dispatch(postBiometricsLogin({ token: secret.username, signature: 'forged' }));
    await waitFor(() => expect(notices()).toEqual([ESystemNotificationNames.serverMessage500]));
    expect(player()).toBeUndefined();

    // `username` is the server's token and `password` the private key, so this signs the token
    // that is sent along with it.
    const signature = sign('sha512', Buffer.from(secret.username), secret.password).toString('base64');
    app.store.dispatch(postBiometricsLogin({ token: secret.username, signature }));
    await waitFor(() => expect(player()).toBe('emma@velmora.example'));
    // Doesn't offer to set it up again: the key still works, although the server has rejected the first attempt.
    await app.requests.finished();
    expect(modals()).toEqual([]);
  });

  it('stores nothing if the player presses "Skip" before the response', async () => {
    // Earlier tests have stored keys through the same mock, and their calls would make the check
    // below fail.
    jest.mocked(keychain.set).mockClear();
    // Delays the answer, so that closing the prompt wins the race in
    // `userBiometricsRegistrationSaga`.
    const removeFault = app.server.faults.add({ path: '/login/biometric', delay: 300 });
    app.store.dispatch(postBiometricsRegister({ publicKey, privateKey }));
    app.store.dispatch(sagaAuthModalClose(EAuthModalNames.biometricRegistrationPromptModal));
    await app.requests.finished();
    removeFault();
    expect(keychain.set).not.toHaveBeenCalled();
    expect(await choice()).toBeFalsy();
  });

  it.each([
    ['the keychain fails', () => void jest.mocked(keychain.set).mockRejectedValueOnce(new Error('locked'))],
    [
      'the server rejects the key',
      () => void app.server.faults.add({ path: '/login/biometric', status: 403, times: 1 }),
    ],
  ])('shows an error if %s', async (_, fail) => {
    // Either fault strikes once and needs no removal. A keychain error makes `setSecretData`
    // return false, while the 403 ends in the saga's `catch`. Both lead to the same notice and to
    // the choice 'skip'.
    fail();
    app.store.dispatch(postBiometricsRegister({ publicKey, privateKey }));
    await waitFor(() => expect(notices()).toEqual([ESystemNotificationNames.serverMessage500]));
    expect(modals()).toEqual([]);
    expect(await choice()).toBe('skip');
  });
});

it('signs in even if the check for fingerprint support fails', async () => {
  jest.mocked(getBiometry).mockRejectedValueOnce(new Error('no answer'));
  // The previous tests end with the choice 'skip', with which the app might not check for support
  // at all. The failure would then go untested.
  await localStorageManager.clearValue(ELocalStorageKeys.BIOMETRIC_AUTH_TYPE);
  await signIn('emma');
  await waitFor(() => expect(player()).toBe('emma@velmora.example'));
});

it('logs no passwords, codes, tokens or session ids', () => {
  // Without any output the comparison below would pass without proving anything, for example if
  // the console were no longer captured.
  expect(written.length).toBeGreaterThan(0);
  // `JSON.stringify` turns an `Error` into '{}', so its stack is used, which includes the message.
  const log = written.map((part) => (part instanceof Error ? `${part.stack}` : JSON.stringify(part))).join('\n');
  // The result lists the secrets that were found, so a failure shows which one was logged.
  expect([...secrets].filter((secret) => secret && log.includes(secret))).toEqual([]);
});

/*
 * Runs the app against a test server and checks how sign-ins end when they are slow, cancelled,
 * concurrent, blocked or refused for lack of a location. The tests share one app with its store
 * and server, so each of them has to leave both signed out and without faults. A table describes
 * the ways to sign in, each with a preparation that returns the actual start, so the same test can
 * run for all of them. Many tests compare the player in the store with the one in the server's
 * session, since ignoring a response in the app doesn't undo what the server did.
 */
import type { Feature, Player } from '@demo/feature';
import { waitFor } from '@testing-library/react-native';
import { setCashierIframeInitStatusAction } from '@/_services/cashier/actions';
import { getCashierIframeInitStatus } from '@/_services/cashier/selectors';
import type { UserRecord } from '@/_services/user/records';
import { getUserField } from '@/_services/user/selectors';
import type { InitDataChange } from '@/core/init-data/records';
import { getSupportEmailSelector } from '@/core/init-data/selectors';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { GeoPositionManager } from '@/platform/geolocation';
import { createKeyPair, sign } from '@/platform/rsaKeys';
import { getModals } from '@/system/modals/selectors';
import { getNotifications } from '@/system/notifications/selectors';
import { type OpenedApp, openApp } from '@/testing/openApp';
import {
  giveUpSignIn,
  postAuthLogin,
  postBiometricsLogin,
  resetAuthErrors,
  setAuthWithSid,
} from './authentication/actions';
import { getUserEmailCode } from './email-confirmation/actions';
import { getUserEmailConfirmationStatus } from './email-confirmation/selectors';
import { getVerificationSmsCode } from './phone-confirmation/actions';
import { getVerificationSmsCodeErrors } from './phone-confirmation/selectors';
import { startRegistrationAction, startRegistrationShortAction } from './registration/actions';

// Jest hoists this call above the imports, so the `GeoPositionManager` imported above is already
// the mock. Its `getPosition` returns undefined until a test gives it a result.
jest.mock('@/platform/geolocation', () => ({
  requestLocationPermission: async () => {},
  GeoPositionManager: { getPosition: jest.fn() },
}));

/** Delay of slow responses, in ms. */
const DELAY = 400;
let app: OpenedApp;
/**
 * Read by the callback in `beforeAll` each time it runs, so a test can change the regulation
 * without opening another app.
 */
let isOntario = false;

const player = () => getUserField('email')(app.store.getState());
const status = () => app.store.getState().userAuthentication.request;
const wait = (time: number) => new Promise((resolve) => setTimeout(resolve, time));
/**
 * Only starts the sign-in and returns nothing to wait for, which lets tests cancel or overlap it.
 * They wait for changes in the store instead.
 */
const signIn = (name: string, password = 'Velmora1') =>
  void app.store.dispatch(postAuthLogin({ login: `${name}@velmora.example`, password }));

/** Returns the e-mail address of the player in the server's session. */
async function fetchSignedInPlayer() {
  // Goes through the app's own API service, so the answer is about the app's session and not one
  // opened by `postElsewhere`.
  const answer = await app.API.User.service.getData<{ data?: { user?: { email: string } } }>('/jsapi/user/info');
  return answer.data?.user?.email;
}

/** Sends a request in another session. */
async function postElsewhere(path: string, body: object, sid = '') {
  // A plain `fetch` bypasses the app's API service. The session is chosen by the `X-Sid` header,
  // and the answer names it in `meta.sid`.
  const answer = await fetch(app.server.address + path, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json', 'X-Sid': sid },
    body: JSON.stringify(body),
  });
  return (await answer.json()) as { data: { token?: string }; meta: { sid: string } };
}

async function signInElsewhere(name: string) {
  const { meta } = await postElsewhere('/jsapi/user/login', { login: `${name}@velmora.example`, password: 'Velmora1' });
  return meta.sid;
}

beforeAll(async () => {
  for (const method of ['log', 'info', 'warn', 'error', 'group'] as const) console[method] = () => {};
  const rules: Feature = ({ initData }) => initData(() => (isOntario ? { regulation: 'ontario' } : {}));
  app = await openApp({ extra: [rules] });

  const { service } = app.API.User;
  const { situations } = await service.getData<{ situations: { title: string }[] }>('/console/state');
  // The server expects the position in its list, so the situation is looked up by title. If the
  // title changes, the index becomes -1.
  const index = situations.findIndex(({ title }) => title === 'New addresses need no confirmation');
  await service.postData('/console/situation', { index });
});

afterEach(async () => {
  isOntario = false;
  // Removed before signing out, so a leftover delay can't affect the requests of the sign-out or
  // of the next test.
  app.server.faults.list = [];
  await app.signOut();
  app.store.dispatch(resetAuthErrors());
});

afterAll(() => app.server.close());

/** Signs in a player who has to confirm a code first. */
async function signInUnconfirmed(name: string, unconfirmed: Player['unconfirmed']) {
  const login = `${name}@velmora.example`;
  Object.assign(app.server.players.find((one) => one.login === login) ?? {}, { unconfirmed });
  signIn(name);
  // The rejection shows that the server has answered, so callers can go on to the code in the
  // mailbox.
  await waitFor(() => expect(status()).toBe(ERequestStatus.REJECTED));
}

/**
 * Numbers the addresses (new-1, new-2 and so on), because the server is shared and a second
 * registration must not reuse an address.
 */
let registered = 0;
function register(start: typeof startRegistrationAction | typeof startRegistrationShortAction) {
  registered += 1;
  const email = `new-${registered}@velmora.example`;
  const birthday = { day: '5', month: '3', year: '1990' };
  app.store.dispatch(start({ auth_type: 'email', email, password: 'Sunflower8', ...birthday }));
}

/** All ways to sign in: name, path of the request, and a function that prepares the sign-in and returns its start. */
const methods: [string, string, () => Promise<() => void>][] = [
  ['by password', '/jsapi/user/login', async () => () => signIn('emma')],
  [
    'by a link from the browser',
    '/jsapi/user/setup_session_with_sid',
    async () => {
      // The app itself stays signed out here and only receives the session's ID.
      const sid = await signInElsewhere('emma');
      return () => void app.store.dispatch(setAuthWithSid(sid));
    },
  ],
  [
    'by fingerprint',
    '/login/biometric/callback',
    async () => {
      // The public key is registered from a separate session, which returns a token. The app then
      // signs in by sending this token with a signature made with the private key.
      const { publicKey, privateKey } = await createKeyPair();
      const { data } = await postElsewhere('/login/biometric', { key: publicKey }, await signInElsewhere('emma'));
      const token = data.token ?? '';
      return () => void app.store.dispatch(postBiometricsLogin({ signature: sign(privateKey, token), token }));
    },
  ],
  ['as a new player', '/jsapi/user/create', async () => () => register(startRegistrationAction)],
  [
    'as a new player by the short form',
    '/jsapi/user/simple/create',
    async () => () => register(startRegistrationShortAction),
  ],
  [
    'by an e-mailed code',
    '/jsapi/user/confirm_reg_digit_code',
    async () => {
      // The rejected password sign-in belongs to the preparation, so the delay and the
      // cancellation only concern the request with the code.
      await signInUnconfirmed('ida', 'emailCode');
      const email = 'ida@velmora.example';
      return () => void app.store.dispatch(getUserEmailCode(app.server.mailbox.codeOf(email) ?? '', email));
    },
  ],
  [
    'by an SMS code',
    '/jsapi/user/account/code/verify',
    async () => {
      await signInUnconfirmed('pia', 'phoneCode');
      const code = app.server.mailbox.codeOf('+4915112345614') ?? '';
      return () => void app.store.dispatch(getVerificationSmsCode(code, 'player-pia'));
    },
  ],
];

describe.each(methods)('A slow sign-in %s', (_, path, prepare) => {
  it('is ignored after it was cancelled and another one has started', async () => {
    const enter = await prepare();
    // The response is held back for 400 ms and the sign-in is cancelled after about 100 ms, while
    // it's still pending. With `times: 1`, the second sign-in isn't delayed, even where it uses
    // the same path.
    app.server.faults.add({ path, delay: DELAY, times: 1 });
    enter();
    await wait(DELAY / 4);
    app.store.dispatch(giveUpSignIn());
    // A wrong password makes the result clear: nobody may be signed in at the end, so any player
    // found there comes from the cancelled sign-in.
    signIn('noah', 'wrong');
    await waitFor(() => expect(app.store.getState().userAuthentication.error).toMatchObject([{ field: 'login' }]));
    // Without waiting for the delayed response, the checks would pass before it could do any harm.
    await app.requests.finished();
    expect([player(), await fetchSignedInPlayer()]).toEqual([undefined, undefined]);
    const notices = getNotifications(app.store.getState()).map(({ settings }) => settings);
    // The server may have created the account.
    const isRegistration = path.endsWith('/create');
    // Both "/jsapi/user/create" and "/jsapi/user/simple/create" count as registrations. The other
    // ways must not leave a notice.
    expect(notices).toEqual(isRegistration ? [{ error: 'Your account is there. Please sign in' }] : []);
  });
});

it('shows an error for a code whose phone number the server no longer knows', async () => {
  app.store.dispatch(getVerificationSmsCode('1234', 'player-pia'));
  await waitFor(() => expect(getVerificationSmsCodeErrors(app.store.getState())).toMatchObject([{ field: 'code' }]));
});

it.each([
  ['keeps the data of signed-in players who confirm their own address by code', 'emma', ERequestStatus.FULFILLED],
  ['resets it if the code belongs to another player', 'noah', ERequestStatus.INIT],
])('%s', async (_, name, expected) => {
  const email = `${name}@velmora.example`;
  await app.signIn('emma');
  // Stands for the player's data in the store: it stays FULFILLED if the data is kept and returns
  // to INIT if it's reset.
  app.store.dispatch(setCashierIframeInitStatusAction(ERequestStatus.FULFILLED));
  const confirmed = app.server.players.find(({ login }) => login === email);
  Object.assign(confirmed?.record ?? {}, { can_change_email: true });
  app.server.mailbox.sendCode(email, 'Your confirmation code', 6);

  app.store.dispatch(getUserEmailCode(app.server.mailbox.codeOf(email) ?? '', email));
  await waitFor(() => expect(getUserEmailConfirmationStatus(app.store.getState())).toBe(ERequestStatus.FULFILLED));
  // In the second case the player also changes, from emma to noah.
  expect([player(), getCashierIframeInitStatus(app.store.getState())]).toEqual([email, expected]);
});

it('signs in the latest player of two concurrent sign-ins', async () => {
  // Only the first request is delayed, so noah's response arrives before emma's.
  app.server.faults.add({ path: '/jsapi/user/login', delay: DELAY, times: 1 });
  signIn('emma');
  await wait(DELAY / 4);
  signIn('noah');
  // Checked right after the dispatch: replacing emma's sign-in must not end the pending status
  // that now belongs to noah's.
  expect(status()).toBe(ERequestStatus.PENDING);
  await waitFor(() => expect(player()).toBe('noah@velmora.example'));
  // Emma's response is late and must change neither the store nor the server's session.
  await app.requests.finished();
  expect([player(), await fetchSignedInPlayer()]).toEqual(['noah@velmora.example', 'noah@velmora.example']);
});

it('applies the init data of a new account, but not that of a blocked player', async () => {
  // Both mocked responses contain a blocked player and differ only in the support address, which
  // shows whether their init data was applied.
  const answer = (support_email: string) => ({
    user: { _id: 'blocked', blocked: true } as UserRecord,
    init_data_change: { support_email } as InitDataChange,
  });
  const email = () => getSupportEmailSelector(app.store.getState());
  const before = email();
  const { Registration, UserAuthentication } = app.API;
  jest.spyOn(UserAuthentication, 'login').mockResolvedValueOnce(answer('players@velmora.example'));
  signIn('otto');
  // The notice proves that the response was handled; only then does an unchanged address mean
  // something.
  await waitFor(() => expect(getNotifications(app.store.getState()).map(({ id }) => id)).toEqual(['userBlocked']));
  expect(email()).toBe(before);

  jest.spyOn(Registration, 'registerUser').mockResolvedValueOnce(answer('new@velmora.example'));
  // It's only visible for a moment: ending the blocked session reloads the init data of a visitor.
  const seen = new Set<string | undefined>();
  // Subscribed before the registration starts and called on each dispatch, since `waitFor` checks
  // at intervals and could miss a short-lived address.
  const stop = app.store.subscribe(() => seen.add(email()));
  register(startRegistrationAction);
  await waitFor(() => expect([...seen]).toContain('new@velmora.example'));
  stop();
  // The new account is blocked as well, so applying its init data must not leave it signed in.
  expect(player()).toBeUndefined();
});

describe('In Ontario', () => {
  it.each(methods)('a sign-in %s requires the location', async (_, __, prepare) => {
    isOntario = true;
    // `mockClear` only forgets earlier calls; the rejection then applies to each request for a
    // position.
    jest.mocked(GeoPositionManager.getPosition).mockClear().mockRejectedValue(new Error('no position'));
    (await prepare())();
    await waitFor(() => expect(getModals(app.store.getState()).map(({ id }) => id)).toEqual(['geoPositionDenied']));
    // It isn't enough that the app shows no player: the server's session must not have one either.
    expect([player(), await fetchSignedInPlayer()]).toEqual([undefined, undefined]);
  });
});

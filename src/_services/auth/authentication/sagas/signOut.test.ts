/*
 * Runs sign-ins and sign-outs through the store of one started app and checks what they leave
 * behind in the state, the route, the cookies and the sessions of its test server. Tests dispatch
 * actions and then wait for their effects, because the sagas behind them work asynchronously. The
 * app is started once, so player, session and route carry over from one test to the next, while
 * server faults and mocks are reset after each. A fault has to be added before the action whose
 * request it should delay or fail.
 */
import type { Feature } from '@demo/feature';
import CookieManager from '@preeternal/react-native-cookie-manager';
import { waitFor } from '@testing-library/react-native';
import {
  getNotificationsList,
  getTermsData,
  getUserInfo,
  getUserInfoStatusAction,
  getUserStatusesAction,
  setUserActiveCurrencyAction,
} from '@/_services/user/actions';
import { getUserEmailResend } from '@/_services/user/emailConfirmation';
import { getUserField } from '@/_services/user/selectors';
import { getInitDataAction } from '@/core/init-data/actions';
import { go, history } from '@/core/routing/history';
import { checkAndSetLocation, getRawLocationHistoryUrl } from '@/core/routing/lastLocation';
import { type LogoutOptions, userAuthLogout } from '@/core/session/actions';
import { settings } from '@/core/settings';
import { cookies } from '@/platform/cookies';
import { getModals } from '@/system/modals/selectors';
import { type StartedApp, startApp } from '@/testing/startApp';
import { EAuthModalNames } from '../../modals';
import { postAuthLogin } from '../actions';

let app: StartedApp;

const state = () => app.store.getState();
const player = () => getUserField('email')(state());
const path = () => history.location.pathname;

async function start() {
  app.store.dispatch(getInitDataAction());
  await waitFor(() => expect(app.API.InitData.service.sid).not.toBe(''));
}

/**
 * Waits for the path as well as the player, because the player is stored before the next page
 * opens. The explicit '/casino' takes precedence over the last visited location. Requests that
 * follow a sign-in may still be running when this returns.
 */
async function signIn(name: string) {
  const login = `${name}@velmora.example`;
  app.store.dispatch(postAuthLogin({ login, password: 'Velmora1' }, undefined, '/casino'));
  await waitFor(() => expect([player(), path()]).toEqual([login, '/casino']));
}

/**
 * The callback comes after the spread, so options can't replace it and the promise settles when
 * the sign-out calls it.
 */
const signOut = (options?: LogoutOptions) =>
  new Promise<void>((callback) => app.store.dispatch(userAuthLogout({ ...options, callback })));

/** Rejects POST requests without the CSRF token of their session. */
const checkCsrfToken: Feature = ({ http, sessions }) => {
  // The body is parsed only after the earlier hooks, so the token can't be read before
  // `preHandler`.
  http.addHook('preHandler', async (request, reply) => {
    if (request.method !== 'POST' || !request.url.startsWith('/jsapi')) return;
    const { _xsrf } = request.body as { _xsrf?: string };
    // Sending the reply here ends the request before its route runs. A request with the right
    // token returns nothing and goes on.
    if (_xsrf !== sessions.of(request, reply).xsrf) return reply.code(403).send({});
  });
};

beforeAll(async () => {
  app = await startApp({ extra: [checkCsrfToken] });
  await start();
});

// A fault without `times` would otherwise go on affecting the following tests.
afterEach(() => {
  app.server.faults.list = [];
  jest.restoreAllMocks();
});

afterAll(() => app.server.close());

it('delays other requests until the player is signed out', async () => {
  await signIn('emma');
  app.server.faults.add({ path: '/jsapi/user/logout', delay: 500 });
  const { service } = app.API.UserAuthentication;

  const order: string[] = [];
  const done = signOut().then(() => order.push('signed out'));
  // Lets the sign-out send its request first. About 450 of the 500 ms then remain, in which an
  // undelayed response would overtake it and reverse the order below.
  await new Promise((resolve) => setTimeout(resolve, 50));
  const { data } = await service.getData<{ data: { init_data: { user?: object } } }>('/jsapi/init_data');
  order.push('other response');
  await done;

  expect(data.init_data.user).toBeUndefined();
  expect(order).toEqual(['signed out', 'other response']);
});

it('shows a modal while it is pending, and sends one request for several presses', async () => {
  await signIn('emma');
  app.server.faults.add({ path: '/jsapi/user/logout', delay: 300 });
  const logout = jest.spyOn(app.API.UserAuthentication, 'logout');
  const presses = [signOut(), signOut(), signOut()];
  await waitFor(() => expect(getModals(state()).map(({ id }) => id)).toEqual([EAuthModalNames.signOutModal]));
  // Every press has to get its callback, even those that send no request, or this would never
  // resolve.
  await Promise.all(presses);
  expect(logout).toHaveBeenCalledTimes(1);
  expect([player(), getModals(state())]).toEqual([undefined, []]);
});

it('leaves the player’s page before that can redirect to the sign-in page', async () => {
  await signIn('emma');
  go('/account/profile/info');
  // Collects paths only while there is no player, so the first entry is the page that was open
  // right after the player was removed.
  const paths: string[] = [];
  // React renders in a microtask, too.
  const unsubscribe = app.store.subscribe(() => player() || queueMicrotask(() => paths.push(path())));
  await signOut();
  unsubscribe();
  expect(paths[0]).toBe('/');
});

test.each([
  ['fails', { status: 500 }],
  ['is unreachable', { status: 0 }],
])('signs out permanently even if the server %s', async (_, fault) => {
  const { service } = app.API.UserAuthentication;
  await signIn('emma');
  const ended = service.sid;
  const later = new Date(Date.now() + 1000);
  await cookies.set(app.server.address, 'session', ended, later);
  // Has nothing to do with the session, so it shows that the sign-out doesn't simply clear every
  // cookie.
  await cookies.set(app.server.address, 'tutor_passed', 'true', later);

  app.server.faults.add({ path: '/jsapi/user/logout', ...fault });
  await signOut();
  expect(player()).toBeUndefined();
  expect(service.sid).not.toBe(ended);
  expect(await cookies.names(app.server.address)).toEqual(['tutor_passed']);
  await waitFor(() => expect(path()).toBe('/'));

  // Loads init data again, which would bring the player back if the old session were still in use.
  await start();
  expect(player()).toBeUndefined();
});

it.each(['current', 'older'])(
  'ends the sessions that other mirrors have stored, on phones with a(n) %s web view',
  async (age) => {
    if (age === 'older') jest.spyOn(CookieManager, 'clearByName').mockRejectedValue(new Error('Not supported'));
    await signIn('emma');
    const otherMirror = 'https://mirror.example';
    // `restoreAllMocks` also puts back replaced properties, so the mirrors don't leak into other
    // tests.
    jest.replaceProperty(settings, 'mirrors', [app.server.address, otherMirror]);
    await cookies.set(otherMirror, 'session', 'old', new Date(Date.now() + 1000));
    await signOut();
    expect(await cookies.names(otherMirror)).toEqual([]);
  },
);

it.each([
  ['init data', getInitDataAction()],
  ['user info', getUserInfo()],
])(
  'doesn’t sign a player back in from %s after a failed sign-out request, and repeats the request',
  async (_, action) => {
    const { service } = app.API.UserAuthentication;
    await signIn('emma');
    const ended = service.sid;
    app.server.faults.add({ path: '/jsapi', status: 0 });
    await signOut({ disableNavigate: true });

    // Simulates a session cookie that scripts can't delete.
    service.sid = ended;
    app.server.faults.list = [];
    // Records the player after every store change, since a check at the end would miss one who is
    // signed in only briefly.
    const players = new Set<unknown>();
    const stop = app.store.subscribe(() => players.add(player()));
    app.store.dispatch(action);
    await waitFor(() => expect(['', ended]).not.toContain(service.sid));
    stop();
    expect([...players]).toEqual([undefined]);
    // Bypasses the API service to ask the server itself whether the old session still belongs to
    // the player.
    const answer = await fetch(`${app.server.address}/jsapi/init_data`, { headers: { 'X-Sid': ended } });
    expect(await answer.text()).not.toContain('emma@');

    // Blocking the ended session must not affect a new one, even after init data is loaded again.
    await signIn('noah');
    await start();
    expect(player()).toBe('noah@velmora.example');
    await signOut();
  },
);

it('sends a visitor’s requests after a failed sign-out request', async () => {
  await signIn('emma');
  app.server.faults.add({ path: '/jsapi/user/logout', status: 0 });
  await signOut();
  const isFree = (value: string) => app.API.User.checkFieldValidation({ field: 'email', value });
  const emails = ['nobody@velmora.example', 'emma@velmora.example'];
  // The second address has an account, so the differing results show that the server really
  // answered both requests.
  expect(await Promise.all(emails.map(isFree))).toEqual([true, false]);

  await signIn('noah');
  await signOut();
});

it('removes all data of one player before the next signs in', async () => {
  // Waits for all requests that follow a sign-in.
  const { finished } = app.requests;

  await signIn('noah');
  await finished();
  // The state after a sign-in with no player before it in this test, compared at the end with the
  // same player's state after someone else's session.
  const alone = state();
  await signOut();
  await finished();

  await signIn('emma');
  for (const createAction of [getNotificationsList, getUserStatusesAction, getUserInfoStatusAction, getTermsData]) {
    app.store.dispatch(createAction());
  }
  app.store.dispatch(getUserEmailResend('emma@velmora.example', true));
  app.store.dispatch(setUserActiveCurrencyAction('USDT'));
  checkAndSetLocation('/account/cashier/payouts', undefined, undefined);
  await finished();
  await signOut();
  await finished();
  expect(JSON.stringify(state())).not.toMatch(/emma|lindqvist/i);
  // The next sign-in would redirect there.
  expect(await getRawLocationHistoryUrl()).toBe('');

  await signIn('noah');
  await finished();
  // Compares slice by slice, so a failure names the slice that kept data.
  for (const [name, slice] of Object.entries(state())) {
    expect({ [name]: slice }).toEqual({ [name]: alone[name as keyof typeof alone] });
  }
});

it('verifies a sign-in whose response was lost without the previous player’s cookies', async () => {
  await signIn('emma');
  app.server.faults.add({ path: '/jsapi/user/logout', status: 500 });
  await signOut({ disableNavigate: true });
  app.server.faults.add({ path: '/jsapi/user/login', status: 500, times: 1 });
  const request = jest.spyOn(globalThis, 'fetch');
  app.store.dispatch(postAuthLogin({ login: 'noah@velmora.example', password: 'Velmora1' }));
  // Skips requests that ask for `_id` first: 'user/info' matches, 'user/info?fields=_id' doesn't.
  const isUserInfo = (address: unknown) => /user\/info(?!.*fields=_id)/.test(String(address));
  const findUserInfoRequest = () => request.mock.calls.find(([address]) => isUserInfo(address));
  // With 'omit', fetch sends no cookies, so a leftover session cookie can't make the server answer
  // for the previous player. Until the request is made, the value is undefined and the wait goes
  // on.
  await waitFor(() => expect(findUserInfoRequest()?.[1]?.credentials).toBe('omit'));
  request.mockRestore();
});

import AsyncStorage from '@react-native-async-storage/async-storage';
import { waitFor } from '@testing-library/react-native';
import { postAuthLogin } from '@/_services/auth/authentication/actions';
import { setUserLogged } from '@/_services/user/actions';
import { getLoggedUser } from '@/_services/user/selectors';
import { setInitDataAction } from '@/core/init-data/actions';
import type { ActionCreator } from '@/core/redux/defineAction';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { setUserLogout, userLoginSuccess } from '@/core/session/actions';
import { pendingSignOut } from '@/core/session/pendingSignOut';
import { removeAllNotification } from '@/system/notifications/actions';
import { getNotifications } from '@/system/notifications/selectors';
import { ESystemNotificationNames as names } from '@/system/notifications/system';
import { anyArguments } from '@/testing/anyArguments';
import { type StartedApp, startApp } from '@/testing/startApp';

// Tests all API methods and workflows automatically, also those of new features. If it lists a path that was never
// requested, the action that requests it needs better arguments: add them to `samples`.

type Creator = ActionCreator<string, unknown[], object>;
type Operation = (...args: unknown[]) => unknown;

const login = { login: 'emma@velmora.example', password: 'Velmora1' };
const samples: Record<string, unknown[]> = {
  '@authentication/POST_AUTH_LOGIN': [login],
  '@filters/GET_FILTERS_MENU_ITEMS': [{ section: 'casino', category: 'slots' }],
  '@games/GET_GAMES_BY_SECTION': [{ section: 'casino', category: 'slots' }],
  '@games/GET_GAMES_BY_SEARCH': [{ section: 'casino', value: 'neon' }, 'search'],
  '@saga/ACTION_FAILED': [{ type: 'work' }],
  '@lang/UPDATE_SYSTEM_LANG': [{ lang: 'de', sendRequest: true }],
};

/** Actions that store responses. */
const results: string[] = [setInitDataAction.type, setUserLogged.type, setUserLogout.type, userLoginSuccess.type];

/** Realtime events have their own notices, and cause no other requests than the actions below. */
const isNews = /@ws_|WS_/;

/** Pages that go on with what they have, and the check of long play, which asks the player all the same. */
const goesOn = [
  '@all_promo/GET_TOURNAMENTS_LIST',
  '@all_promo/GET_FREE_MONEY_WIDGETS',
  '@registration/GET_REGISTER_CONSTRUCTOR',
  '@limits/START_REALITY_CHECK_TIMER',
  '@limits/STOP_REALITY_CHECK_TIMER',
  '@SEO/GET_GAME_SEO_DATA',
];

/** Requests that succeed without data. */
const needNoData = [
  '/jsapi/init_data',
  '/jsapi/user/logout',
  '/jsapi/demo_game/x/',
  '/jsapi/cash/opened',
  '/jsapi/check_cashier/result/',
  '/jsapi/check_cashier/speed/',
  '/jsapi/cash/crypto_wallet',
  '/jsapi/document/save',
  '/jsapi/wealth_declaration',
  ...['stop', 'resume', 'exit'].map((answer) => `/jsapi/game/reality_check/${answer}/`),
  '/jsapi/user/promo/gifts/accept',
  '/jsapi/user/promo/gifts/cancel',
  '/jsapi/user/promo/get_extra_cashback_bonus',
  '/jsapi/cash/deposit_gift/x',
];
const needNoAnswer = [
  // The mirror check: nobody waits for its result.
  '/api/mirrors/get/',
  '/api/mirrors/result/',
  '/jsapi/user/notifications/set_viewed',
];

const untried = [
  // Not used yet.
  '/jsapi/native/get_init_data/',
  '/jsapi/phone/iso',
  // Requires a list of mirrors.
  '/api/mirrors/result/',
  // Works like the other wallets.
  '/login/metamask',
  // Requires the phone's location.
  '/jsapi/geo/on_ca_tracking',
];

const mockAwaited = new Map<string, Creator>();
jest.mock('@/core/saga/watchers', () => {
  const watchers = jest.requireActual<Record<string, Operation>>('@/core/saga/watchers');
  const noting =
    (watch: Operation): Operation =>
    (creators, ...rest) => {
      for (const creator of [creators].flat() as Creator[]) mockAwaited.set(creator.type, creator);
      return watch(creators, ...rest);
    };
  return Object.fromEntries(Object.entries(watchers).map(([name, watch]) => [name, noting(watch)]));
});

let app: StartedApp;
/** The paths that the workflows have requested. */
const reached = new Set<string>();
const logged: string[] = [];

beforeAll(async () => {
  for (const method of ['log', 'info', 'warn', 'error', 'group'] as const) {
    console[method] = (...parts) => {
      for (const part of parts) if (part instanceof Error && part.message) logged.push(part.message);
    };
  }
  app = await startApp();
});
afterAll(() => app.server.close());

const countDone = () => JSON.stringify(app.store.getState()).split(`:"${ERequestStatus.FULFILLED}"`).length;

describe.each([
  ['has an internal error', 500],
  ['responds without data', 200],
])('If the server %s', (_, status) => {
  let removeFault: () => void;

  beforeAll(async () => {
    await AsyncStorage.clear();
    app.store.dispatch(postAuthLogin({ ...login, captcha: '', captcha_type: '' }));
    await waitFor(() => expect(getLoggedUser(app.store.getState())).toBeTruthy());
    await app.requests.finished();
    removeFault = app.server.faults.add({ path: '/', status });
  });
  afterAll(() => removeFault());

  it('shows no success and no messages of JavaScript errors', async () => {
    const { store } = app;
    const player = getLoggedUser(store.getState());
    const claims: unknown[] = [];

    for (const [type, create] of mockAwaited) {
      if (results.includes(type) || isNews.test(type) || !create.match) continue;
      if (player && !getLoggedUser(store.getState())) store.dispatch(setUserLogged(player));
      store.dispatch(removeAllNotification());
      await pendingSignOut.clear();
      const done = countDone();
      const { asked } = app.requests.by(() => store.dispatch(create(...(samples[type] ?? anyArguments))));
      await app.requests.finished();
      for (const path of asked) reached.add(path);
      if (status === 200 && needNoData.some((path) => asked.has(path))) continue;

      const notices = getNotifications(store.getState());
      const isWrong = notices.some(
        (notice) =>
          ![notice.status, notice.id].some((kind) => kind === 'error' || kind === names.outcomeUnknown) ||
          logged.some((text) => JSON.stringify(notice).includes(text)),
      );
      if (asked.size && !goesOn.includes(type) && (isWrong || countDone() > done)) claims.push([type, ...notices]);
    }
    expect(claims).toEqual([]);
  });

  it('rejects every API method, and the workflows have called all of them', async () => {
    const successes: string[] = [];
    const known = new Set<string>();
    for (const area of Object.values(app.API)) {
      const methods = Object.getOwnPropertyNames(Object.getPrototypeOf(area)).slice(1);
      for (const name of [...methods, ...Object.keys(area)]) {
        // A failed sign-out would be repeated first.
        await pendingSignOut.clear();
        const { asked, result } = app.requests.by(async () =>
          (area as unknown as Record<string, Operation>)[name]?.(...anyArguments),
        );
        const isDone = await result.then(
          () => true,
          () => false,
        );
        if (isDone) successes.push(...asked);
        for (const path of asked) known.add(path);
      }
    }
    expect(successes.sort()).toEqual((status === 200 ? [...needNoData, ...needNoAnswer] : needNoAnswer).sort());
    expect([...known].filter((path) => !reached.has(path)).sort()).toEqual(untried.sort());
  });
});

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

// Tests all API methods and sagas automatically, also those of new features. If it lists a path that was never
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
const resultActions: string[] = [setInitDataAction.type, setUserLogged.type, setUserLogout.type, userLoginSuccess.type];

/** Realtime events have their own notices, and cause no other requests than the actions below. */
const isEvent = /@ws_|WS_/;

/** Actions that succeed without the server: some pages show what is loaded, and reality checks are shown anyway. */
const succeedAnyway = [
  '@all_promo/GET_TOURNAMENTS_LIST',
  '@all_promo/GET_FREE_MONEY_WIDGETS',
  '@registration/GET_REGISTER_CONSTRUCTOR',
  '@limits/START_REALITY_CHECK_TIMER',
  '@limits/STOP_REALITY_CHECK_TIMER',
  '@SEO/GET_GAME_SEO_DATA',
];

/** Requests that succeed without data. */
const succeedWithoutData = [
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
/** Requests whose errors are ignored. */
const succeedWithoutResponse = [
  // The mirror check, whose result isn't needed.
  '/api/mirrors/get/',
  '/api/mirrors/result/',
  '/jsapi/user/notifications/set_viewed',
];

/** Requests of API methods that no saga calls in this test. */
const notRequested = [
  // Not used yet.
  '/jsapi/native/get_init_data/',
  '/jsapi/phone/iso',
  // Requires a list of mirrors.
  '/api/mirrors/result/',
  // Works like the other wallets.
  '/login/metamask',
  // Requires the phone's location.
  '/jsapi/geo/on_ca_tracking',
  // Requires the current limits, which this server doesn't send.
  '/jsapi/user/profile/update_casino_limits',
];

/** Actions that sagas handle, by type. */
const mockHandled = new Map<string, Creator>();
jest.mock('@/core/saga/watchers', () => {
  const watchers = jest.requireActual<Record<string, Operation>>('@/core/saga/watchers');
  const recordCreators =
    (watch: Operation): Operation =>
    (creators, ...rest) => {
      for (const creator of [creators].flat() as Creator[]) mockHandled.set(creator.type, creator);
      return watch(creators, ...rest);
    };
  return Object.fromEntries(Object.entries(watchers).map(([name, watch]) => [name, recordCreators(watch)]));
});

let app: StartedApp;
/** Paths that the sagas have requested. */
const requested = new Set<string>();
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

const countFulfilled = () => JSON.stringify(app.store.getState()).split(`:"${ERequestStatus.FULFILLED}"`).length;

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
    const wrongSuccesses: unknown[] = [];

    for (const [type, create] of mockHandled) {
      if (resultActions.includes(type) || isEvent.test(type) || !create.match) continue;
      if (player && !getLoggedUser(store.getState())) store.dispatch(setUserLogged(player));
      store.dispatch(removeAllNotification());
      await pendingSignOut.clear();
      const fulfilled = countFulfilled();
      const { paths } = app.requests.track(() => store.dispatch(create(...(samples[type] ?? anyArguments))));
      await app.requests.finished();
      for (const path of paths) requested.add(path);
      if (status === 200 && succeedWithoutData.some((path) => paths.has(path))) continue;

      const notices = getNotifications(store.getState());
      const isWrong = notices.some(
        (notice) =>
          ![notice.status, notice.id].some((kind) => kind === 'error' || kind === names.requestOutcomeUnknown) ||
          logged.some((text) => JSON.stringify(notice).includes(text)),
      );
      if (paths.size && !succeedAnyway.includes(type) && (isWrong || countFulfilled() > fulfilled)) {
        wrongSuccesses.push([type, ...notices]);
      }
    }
    expect(wrongSuccesses).toEqual([]);
  });

  it('rejects every API method, and the sagas have called all of them', async () => {
    const successes: string[] = [];
    const known = new Set<string>();
    for (const area of Object.values(app.API)) {
      const methods = Object.getOwnPropertyNames(Object.getPrototypeOf(area)).slice(1);
      for (const name of [...methods, ...Object.keys(area)]) {
        // A pending sign-out would be sent first.
        await pendingSignOut.clear();
        const { paths, result } = app.requests.track(async () =>
          (area as unknown as Record<string, Operation>)[name]?.(...anyArguments),
        );
        const isDone = await result.then(
          () => true,
          () => false,
        );
        if (isDone) successes.push(...paths);
        for (const path of paths) known.add(path);
      }
    }
    expect(successes.sort()).toEqual(
      (status === 200 ? [...succeedWithoutData, ...succeedWithoutResponse] : succeedWithoutResponse).sort(),
    );
    expect([...known].filter((path) => !requested.has(path)).sort()).toEqual(notRequested.sort());
  });
});

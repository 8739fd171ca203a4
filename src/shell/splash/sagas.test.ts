/*
 * Runs the init data sagas in a started app with a test server, and checks what arrives in the
 * store and in the session header. A test first sets how the server's response is changed, then
 * dispatches the request with `load`, and waits until the responses are handled. The app is
 * started once, so the store's state carries over from test to test. Only the response change, the
 * list of location checks and the recorded requests are reset before each one.
 */
import { checkGeoPosition } from '@/_services/auth/geo-position/actions';
import { getUserId } from '@/_services/user/selectors';
import type { RootState } from '@/app/state';
import { getInitDataAction, setInitDataAction } from '@/core/init-data/actions';
import type { InitDataMeta, ServerInitData } from '@/core/init-data/records';
import { takeEach } from '@/core/saga/watchers';
import { setUserLogout } from '@/core/session/actions';
import { ELayoutVersion } from '@/core/system-layout/types';
import { type StartedApp, startApp } from '@/testing/startApp';

interface InitDataResponse {
  meta?: InitDataMeta;
  data: { init_data?: ServerInitData };
}

// The arrow function delays the access to mockGeoPositionSaga: jest moves this call above the
// constant, which has no value yet when the mock is declared.
jest.mock('@/_services/auth/geo-position/sagas', () => ({ geoPositionSagas: [() => mockGeoPositionSaga()] }));
/**
 * Looks up the player at the moment of the check, so the recorded text shows whether the check or
 * the sign-in came first.
 */
const mockGeoPositionSaga = () =>
  takeEach(checkGeoPosition, () => geoChecks.push(playerId() ? 'after the sign-in' : 'before the sign-in'));

let app: StartedApp;
let geoChecks: string[];
/** Changes the server's response for a test. */
let changeResponse: (answer: InitDataResponse, url: string) => void;

/**
 * Changes the record in place. The server hook returns the same object afterwards, so the result
 * of changeResponse isn't used.
 */
const changeRecord = (change: Partial<ServerInitData>) => {
  changeResponse = ({ data }) => Object.assign(data.init_data as object, change);
};

const load = (partner?: string) => {
  app.store.dispatch(getInitDataAction({ partner }));
};

/** Waits until all requests have finished, and the sagas have handled the responses. */
const waitForResponses = async () => {
  // The spy's results are the promises of the requests made so far. allSettled also waits for the
  // others when one of them fails.
  await Promise.allSettled(jest.mocked(app.API.InitData.getInitDataResponse).mock.results.map(({ value }) => value));
  // The sagas continue in microtasks after a promise settles, and these run before setImmediate
  // fires.
  await new Promise(setImmediate);
};

const playerId = () => getUserId(app.store.getState());
const session = () => app.API.InitData.service.headers.get('X-Sid');

beforeAll(async () => {
  app = await startApp({
    extra: [
      ({ http }) => {
        // At this stage the response is still an object, not JSON text, so a test can change its
        // fields.
        http.addHook('preSerialization', async ({ url }, _, answer) => {
          if (url.startsWith('/jsapi/init_data')) changeResponse(answer as InitDataResponse, url);
          return answer;
        });
      },
    ],
  });
  // Calls still go through to the server, except where a test queues a return value.
  jest.spyOn(app.API.InitData, 'getInitDataResponse');
});

afterAll(() => app.server.close());

beforeEach(() => {
  changeResponse = () => {};
  geoChecks = [];
  // Forgets the earlier calls but keeps the spy, so waitForResponses deals only with the requests
  // of the current test.
  jest.mocked(app.API.InitData.getInitDataResponse).mockClear();
});

it('sets the language last, because the screens render as soon as it is set', async () => {
  const menu = (title: string) => [{ url: ['/'], config: [{ title }] }];
  changeRecord({
    cash_data: { cash_url: '/cashier' },
    page_config: { casino: [] },
    EXCHANGE_RATES: { base: 'GBP' },
    tabbar_menu: menu('Tab bar'),
    desktop_menu: menu('Side menu'),
    layout: ELayoutVersion.B2C1,
    sid: 'a-session-of-its-own',
  });

  // Subscribes before the request, and keeps the first state that has a language: resolving again
  // has no effect. Whatever the sagas stored after the language would be missing from this state.
  // It needs a store without a language, since otherwise the first change of any kind would
  // resolve it.
  const seen = new Promise<RootState>((resolve) => {
    const { getState, subscribe } = app.store;
    subscribe(() => getState().initData.lang && resolve(getState()));
  });
  load();

  const { cashier, systemExchangeRates, systemLayout } = await seen;
  expect(cashier.cashierIframeUrl.cash_url).toBe('/cashier');
  expect(systemExchangeRates.base).toBe('GBP');
  expect(systemLayout).toMatchObject({
    layout: { casino: [] },
    tabbar: { urls: { '/': 0 }, configs: [[{ title: 'Tab bar' }]] },
    sideMenu: { urls: { '/': 0 }, configs: [[{ title: 'Side menu' }]] },
    version: 'b2c_1',
  });
  expect(session()).toBe('a-session-of-its-own');
});

it('uses the default language if the response names no current one', async () => {
  changeRecord({ LANG: undefined, DEFAULT_LANG: 'de' });
  load();
  await waitForResponses();
  expect(app.store.getState().initData.lang).toBe('de');
});

it('stores only the flag for a blocked visitor', async () => {
  const before = app.store.getState();
  changeResponse = (answer) => Object.assign(answer, { meta: { not_allowed: 1 } });
  load();
  await waitForResponses();
  // The response still contains its init data, but apart from `meta` the state equals the one
  // before. The number 1 has become `true`.
  expect(app.store.getState()).toEqual({ ...before, initData: { ...before.initData, meta: { notAllowed: true } } });
});

it('ignores a response without init data, and logs an error', async () => {
  const log = jest.spyOn(console, 'error').mockImplementation();
  const before = app.store.getState();
  changeResponse = (answer) => Object.assign(answer, { data: {} });
  load();
  await waitForResponses();
  // Compares the reference, so this also fails if a reducer creates an equal copy.
  expect(app.store.getState()).toBe(before);
  expect(log).toHaveBeenCalledWith('serverMessage500', expect.any(Error));
  log.mockRestore();
});

it('ignores the response to an older request', async () => {
  // Returns the partner from the request's URL as the alias name, so the store tells which
  // response was used: a URL ending in `partner=newer` gives "newer".
  changeResponse = ({ data }, url) => Object.assign(data.init_data as object, { alias_name: url.split('partner=')[1] });
  // Holds back one response by 200 ms, so the older request is answered after the newer one.
  app.server.faults.add({ path: '/jsapi/init_data', delay: 200, times: 1 });
  load('older');
  load('newer');
  await waitForResponses();
  expect(app.store.getState().initData.aliasName).toBe('newer');
});

it('repeats a request without a response after 10 s, and later with growing pauses', async () => {
  jest.useFakeTimers();
  const initData = { ...(app.store.getState().initData as object), alias_name: 'late' } as unknown as ServerInitData;
  const request = jest.mocked(app.API.InitData.getInitDataResponse).mockClear();
  // The first five requests never settle, and the sixth succeeds. The five pauses below lead to
  // exactly these repeats, the last one after 40 s.
  for (let count = 0; count < 5; count++) request.mockReturnValueOnce(new Promise(() => {}));
  request.mockResolvedValueOnce({ initData, meta: undefined });
  load();
  for (const pause of [10_000, 10_000, 10_000, 20_000, 40_000]) {
    const count = request.mock.calls.length;
    // Stops 1 ms early to show that the request isn't repeated too soon; the next step completes
    // the pause.
    await jest.advanceTimersByTimeAsync(pause - 1);
    expect(request).toHaveBeenCalledTimes(count);
    await jest.advanceTimersByTimeAsync(1);
    expect(request).toHaveBeenCalledTimes(count + 1);
  }
  jest.useRealTimers();
  expect(app.store.getState().initData.aliasName).toBe('late');
});

describe('A player with a valid session', () => {
  const player = { _id: 'known' };

  beforeEach(() => {
    // The store is shared, so a player signed in by an earlier case would otherwise still be
    // there.
    app.store.dispatch(setUserLogout());
  });

  it.each([
    ['mga', []],
    ['ontario', ['before the sign-in']],
  ])('is signed in, with these location checks under the regulation "%s": %j', async (regulation, expected) => {
    changeRecord({ user: player, regulation } as ServerInitData);
    load();
    await waitForResponses();
    expect(playerId()).toBe('known');
    expect(geoChecks).toEqual(expected);
  });

  it.each([
    ['signed out', setUserLogout()],
    ['changed the language', setInitDataAction({ LANG: 'de' })],
  ])('isn’t signed in by the response to a request from before they %s, which is repeated', async (_, change) => {
    const old = { user: player, sid: 'an-old-session', alias_name: 'old' } as ServerInitData;
    // Only the first request gets the old data. The repeated one goes to the server, and receives
    // the record changed below.
    jest.mocked(app.API.InitData.getInitDataResponse).mockResolvedValueOnce({ initData: old, meta: undefined });
    changeRecord({ sid: 'a-new-session', alias_name: 'new' });
    load();
    // Follows `load` without an await, so the response can't be handled before this change.
    app.store.dispatch(change);
    await waitForResponses();
    expect(playerId()).toBeFalsy();
    expect(session()).toBe('a-new-session');
    expect(app.store.getState().initData.aliasName).toBe('new');
  });
});

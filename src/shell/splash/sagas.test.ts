import { checkGeoPosition } from '@/_services/auth/geo-position/actions';
import { getUserId } from '@/_services/user/selectors';
import type { RootState } from '@/app/state';
import { getInitDataAction, setInitDataAction } from '@/core/init-data/actions';
import type { InitDataMeta, ServerInitData } from '@/core/init-data/records';
import { takeEach } from '@/core/saga/watchers';
import { setUserLogout } from '@/core/session/actions';
import { ELayoutVersion } from '@/core/system-layout/types';
import { type StartedApp, startApp } from '@/testing/startApp';

interface Answer {
  meta?: InitDataMeta;
  data: { init_data?: ServerInitData };
}

jest.mock('@/_services/auth/geo-position/sagas', () => ({ geoPositionSagas: [() => mockGeoPositionSaga()] }));
const mockGeoPositionSaga = () =>
  takeEach(checkGeoPosition, () => geoChecks.push(playerId() ? 'after the sign-in' : 'before the sign-in'));

let app: StartedApp;
let geoChecks: string[];
/** Changes the server's response for a test. */
let changeAnswer: (answer: Answer, url: string) => void;

const changeRecord = (change: Partial<ServerInitData>) => {
  changeAnswer = ({ data }) => Object.assign(data.init_data as object, change);
};

const ask = (partner?: string) => {
  app.store.dispatch(getInitDataAction({ partner }));
};

/** Until every request has its answer, and the workflows have had their turn. */
const allAnswered = async () => {
  await Promise.allSettled(jest.mocked(app.API.InitData.getInitDataResponse).mock.results.map(({ value }) => value));
  await new Promise(setImmediate);
};

const playerId = () => getUserId(app.store.getState());
const session = () => app.API.InitData.service.headers.get('X-Sid');

beforeAll(async () => {
  app = await startApp({
    extra: [
      ({ http }) => {
        http.addHook('preSerialization', async ({ url }, _, answer) => {
          if (url.startsWith('/jsapi/init_data')) changeAnswer(answer as Answer, url);
          return answer;
        });
      },
    ],
  });
  jest.spyOn(app.API.InitData, 'getInitDataResponse');
});

afterAll(() => app.server.close());

beforeEach(() => {
  changeAnswer = () => {};
  geoChecks = [];
  jest.mocked(app.API.InitData.getInitDataResponse).mockClear();
});

it('has everything else in place when the language appears, for which the screens wait', async () => {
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

  const seen = new Promise<RootState>((resolve) => {
    const { getState, subscribe } = app.store;
    subscribe(() => getState().initData.lang && resolve(getState()));
  });
  ask();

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

it('stores of a refused visitor only that', async () => {
  const before = app.store.getState();
  changeAnswer = (answer) => Object.assign(answer, { meta: { not_allowed: 1 } });
  ask();
  await allAnswered();
  expect(app.store.getState()).toEqual({ ...before, initData: { ...before.initData, meta: { notAllowed: true } } });
});

it('stores nothing of an answer without init data, and logs the failure', async () => {
  const log = jest.spyOn(console, 'error').mockImplementation();
  const before = app.store.getState();
  changeAnswer = (answer) => Object.assign(answer, { data: {} });
  ask();
  await allAnswered();
  expect(app.store.getState()).toBe(before);
  expect(log).toHaveBeenCalledWith('serverMessage500', expect.any(Error));
  log.mockRestore();
});

it('ignores the answer to an older request', async () => {
  changeAnswer = ({ data }, url) => Object.assign(data.init_data as object, { alias_name: url.split('partner=')[1] });
  app.server.faults.add({ path: '/jsapi/init_data', delay: 200, times: 1 });
  ask('older');
  ask('newer');
  await allAnswered();
  expect(app.store.getState().initData.aliasName).toBe('newer');
});

it('asks again when an answer seems lost', async () => {
  jest.useFakeTimers();
  const initData = { ...(app.store.getState().initData as object), alias_name: 'second' } as unknown as ServerInitData;
  jest
    .mocked(app.API.InitData.getInitDataResponse)
    .mockReturnValueOnce(new Promise(() => {}))
    .mockResolvedValueOnce({ initData, meta: undefined });
  ask();
  await jest.advanceTimersByTimeAsync(10_000);
  jest.useRealTimers();
  expect(app.store.getState().initData.aliasName).toBe('second');
});

describe('A player whom the server knows', () => {
  const player = { _id: 'known' };

  beforeEach(() => {
    app.store.dispatch(setUserLogout());
  });

  it.each([
    ['mga', []],
    ['ontario', ['before the sign-in']],
  ])('is signed in; under the regulation "%s" the position is checked: %j', async (regulation, expected) => {
    changeRecord({ user: player, regulation } as ServerInitData);
    ask();
    await allAnswered();
    expect(playerId()).toBe('known');
    expect(geoChecks).toEqual(expected);
  });

  it.each([
    ['signed out', setUserLogout()],
    ['changed the language', setInitDataAction({ LANG: 'de' })],
  ])('is not brought back by an answer that was asked for before they %s: it is asked for anew', async (_, change) => {
    const old = { user: player, sid: 'an-old-session', alias_name: 'old' } as ServerInitData;
    jest.mocked(app.API.InitData.getInitDataResponse).mockResolvedValueOnce({ initData: old, meta: undefined });
    changeRecord({ sid: 'a-new-session', alias_name: 'new' });
    ask();
    app.store.dispatch(change);
    await allAnswered();
    expect(playerId()).toBeFalsy();
    expect(session()).toBe('a-new-session');
    expect(app.store.getState().initData.aliasName).toBe('new');
  });
});

import type { Feature } from '@demo/feature';
import type { Invoice } from '@demo/features/cashier/payments';
import type { Round } from '@demo/features/play/rounds';
import type { Action } from '@reduxjs/toolkit';
import { getPayoutsListAction, setCancelingCashierPayoutById } from '@/_services/cashier/actions';
import { getUserInfo, setUserUpdateData } from '@/_services/user/actions';
import type { UserRecord } from '@/_services/user/records';
import { type ActionCreator, patches } from '@/core/redux/defineAction';
import { preserved } from '@/core/redux/preserve';
import { anyArguments } from '@/testing/anyArguments';
import { findExports } from '@/testing/findExports';
import { type OpenedApp, openApp } from '@/testing/openApp';
import type { RootState } from './state';

// Tests all loads and all patches (`definePatch`) automatically, also those of new features. If it lists a patch, that
// has no example in its feature's `samples.ts`, or one that changes none of the local server's records. Only loads
// whose type contains "GET_" are called. If one needs certain arguments to find its record, add it to `loads` in
// `samples.ts`.

type Creator = ActionCreator<string, unknown[], object>;
type Watch = (creators: Creator | Creator[], ...rest: unknown[]) => unknown;

const mockLoads = new Map<string, Creator>();
jest.mock('@/core/saga/watchers', () => {
  const watchers = jest.requireActual<Record<'takeEach' | 'takeNewest' | 'takeInTurn', Watch>>('@/core/saga/watchers');
  const noting =
    (watch: Watch): Watch =>
    (creators, ...rest) => {
      for (const creator of [creators].flat()) mockLoads.set(creator.type, creator);
      return watch(creators, ...rest);
    };
  return { ...watchers, takeNewest: noting(watchers.takeNewest), takeInTurn: noting(watchers.takeInTurn) };
});

/** This player takes part in a tournament, and has a pending payout. */
const letEmmaPlay: Feature = ({ players, rounds, payments }) => {
  const player = players.find(({ login }) => login.startsWith('emma'));
  if (!player) return;
  const [at, currency, bet] = [Date.now(), 'EUR', 100];
  const [session, euros] = [{ address: '' }, { bet, paid: bet, win: 0 }];
  rounds.notify({ player, session, slug: 'neon-ronin', bet, win: 0, currency, euros, at } as Round);
  const payout = {
    _id: 'payout',
    kind: 'withdrawal',
    at,
    amount: 100,
    currency,
    purse: '',
    method: 'cardiva',
    state: 0,
  };
  payments.of(player).push(payout as Invoice);
};

/** No real amount has this value. */
const TRACE = 7_777_777;
let isTraced = false;

/** Replaces all amounts in the first currency by a value that can be found again. */
const traceEuros: Feature = ({ http }) => {
  const trace = (_: string, value: unknown) => (typeof value === 'number' && value >= 10 ? TRACE : value);
  http.addHook('preSerialization', async (_request, _reply, answer) =>
    isTraced ? JSON.parse(JSON.stringify(answer), trace) : answer,
  );
};

let app: OpenedApp;
/** Responses wait for this promise. */
let meanwhile: Promise<void> | undefined;
beforeAll(async () => {
  app = await openApp({ extra: [letEmmaPlay, traceEuros], isStill: true });
  await app.signIn('emma');

  const { fetch } = globalThis;
  globalThis.fetch = async (...request) => {
    const answer = await fetch(...request);
    await meanwhile;
    return answer;
  };
});
afterAll(() => app.server.close());

const state = () => app.store.getState();

/** Loads that need certain arguments to find their record. */
const loads = findExports<Action[]>('samples.ts', /^loads$/).flat();

/** Each does something to a record that is there. A feature's samples get what those before them have left. */
function* samples() {
  for (const create of findExports<(state: RootState) => Action[]>('samples.ts', /^changes$/)) yield* create(state());
}

/** The removal of a bonus begins with a question, too, and ends with a newer list. */
const isLoad = /GET_(?!.*REMOVE)|REFRESH/;

async function loadAll(happens = () => {}) {
  let goOn = () => {};
  meanwhile = new Promise((resolve) => {
    goOn = resolve;
  });
  for (const [type, create] of mockLoads) {
    if (isLoad.test(type)) app.store.dispatch(loads.find((load) => load.type === type) ?? create(...anyArguments));
  }
  await app.requests.finished();
  happens();
  goOn();
  await app.requests.finished();
}

/** The numbers that the app gives to what it lists, and a time that counts from the answer on. */
const passing = /\/(customId|event_unixtime)$/;

/** Every value of the state by its path, but for what is another each time. */
function valuesOf(record: unknown, path = ''): [path: string, value: unknown][] {
  if (!record || typeof record !== 'object') return passing.test(path) ? [] : [[path, record]];
  return Object.entries(record).flatMap(([key, value]) => valuesOf(value, `${path}/${key}`));
}
const read = () => new Map(valuesOf(state()));

it('keeps every patch when the response to an older request arrives', async () => {
  await loadAll();
  const news: Action[] = [];
  const touched = new Set<string>();
  const idle = new Set(patches);
  for (const change of samples()) {
    news.push(change);
    const before = read();
    app.store.dispatch(change);
    const after = read();
    for (const path of new Set([...before.keys(), ...after.keys()])) {
      if (before.get(path) === after.get(path)) continue;
      touched.add(path);
      idle.delete(change.type);
    }
  }
  expect({ changesWithoutSample: [...idle] }).toEqual({ changesWithoutSample: [] });

  const expected = read();
  let removeFault = () => {};
  await loadAll(() => {
    for (const change of news) app.store.dispatch(change);
    // The server doesn't know these changes, so newer responses would undo them.
    removeFault = app.server.faults.add({ path: '/jsapi/user/info', status: 500 });
  });
  removeFault();
  const now = read();
  expect([...touched].filter((path) => now.get(path) !== expected.get(path))).toEqual([]);
});

it('lets the response to a newer request replace a patch, even if that to an older one arrives in between', async () => {
  const { dispatch } = app.store;
  for (const [path, delay] of [
    ['/jsapi/user/info', 100],
    ['/jsapi/cash/pending_payouts', 400],
  ] as const) {
    app.server.faults.add({ path, delay, times: 1 });
  }
  dispatch(getUserInfo());
  dispatch(setCancelingCashierPayoutById('payout'));
  dispatch(getPayoutsListAction());
  await app.requests.finished();
  expect(state().cashier.cashierPayout).toHaveLength(1);
});

describe('After a change of currency', () => {
  /** The slices with an amount that came before, but for what may preserve it. */
  function findTraces(mayStay: typeof preserved = new Map()) {
    return Object.entries(state()).flatMap(([name, slice]) => {
      const stays = mayStay.get(name)?.onCurrencyChange;
      if (stays === true) return [];
      const others = Object.entries(slice).filter(([field]) => !stays?.includes(field));
      return JSON.stringify(others).includes(String(TRACE)) ? name : [];
    });
  }

  it.each([
    ['comes late', undefined],
    ['fails', 500],
  ])('no slice contains an amount in the old one, even if all later requests %s', async (_, status) => {
    isTraced = true;
    await loadAll();
    expect(findTraces().length).toBeGreaterThan(10);

    await loadAll(() => {
      isTraced = false;
      if (status) app.server.faults.add({ path: '/', status });
      const { currency } = state().user.user as UserRecord;
      app.store.dispatch(setUserUpdateData({ currency: currency === 'USDT' ? 'BTC' : 'USDT' }));
    });
    expect(findTraces(preserved)).toEqual([]);
  });
});

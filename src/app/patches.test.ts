import type { Feature } from '@demo/feature';
import type { Invoice } from '@demo/features/cashier/payments';
import type { Round } from '@demo/features/play/rounds';
import type { Action } from '@reduxjs/toolkit';
import { getPayoutsListAction, setCancelingCashierPayoutById } from '@/_services/cashier/actions';
import { getUserInfo, setUserUpdateData } from '@/_services/user/actions';
import type { UserRecord } from '@/_services/user/records';
import { type ActionCreator, patchTypes } from '@/core/redux/defineAction';
import { keptFields } from '@/core/redux/reset';
import { anyArguments } from '@/testing/anyArguments';
import { findExports } from '@/testing/findExports';
import { type OpenedApp, openApp } from '@/testing/openApp';
import type { RootState } from './state';

// Tests all loads and all patches (actions with `reapplyAfterOlderResponses`) automatically, also those of new
// features. If it lists a patch, that has no example in its feature's `samples.ts`, or one that changes none of the
// local server's records. Only loads whose type contains "GET_" are called. If one needs certain arguments to find its
// record, add it to `loadActions` in `samples.ts`.

type Creator = ActionCreator<string, unknown[], object>;
type Watch = (creators: Creator | Creator[], ...rest: unknown[]) => unknown;

const mockLoads = new Map<string, Creator>();
jest.mock('@/core/saga/watchers', () => {
  const watchers = jest.requireActual<Record<'takeEach' | 'takeNewest' | 'takeInTurn', Watch>>('@/core/saga/watchers');
  const recordCreators =
    (watch: Watch): Watch =>
    (creators, ...rest) => {
      for (const creator of [creators].flat()) mockLoads.set(creator.type, creator);
      return watch(creators, ...rest);
    };
  return {
    ...watchers,
    takeNewest: recordCreators(watchers.takeNewest),
    takeInTurn: recordCreators(watchers.takeInTurn),
  };
});

/** Gives the player "emma" a place in a tournament and a pending payout. */
const prepareEmma: Feature = ({ players, rounds, payments }) => {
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

/** A value that no real amount has. It marks amounts in the old currency. */
const MARKER = 7_777_777;
let isMarking = false;

/** Replaces all amounts in responses by the marker. */
const markAmounts: Feature = ({ http }) => {
  const mark = (_: string, value: unknown) => (typeof value === 'number' && value >= 10 ? MARKER : value);
  http.addHook('preSerialization', async (_request, _reply, answer) =>
    isMarking ? JSON.parse(JSON.stringify(answer), mark) : answer,
  );
};

let app: OpenedApp;
/** Delays responses until it resolves. */
let responsesReleased: Promise<void> | undefined;
beforeAll(async () => {
  app = await openApp({ extra: [prepareEmma, markAmounts], isStill: true });
  await app.signIn('emma');

  const { fetch } = globalThis;
  globalThis.fetch = async (...request) => {
    const response = await fetch(...request);
    await responsesReleased;
    return response;
  };
});
afterAll(() => app.server.close());

const state = () => app.store.getState();

/** Loads that need certain arguments to find their record. */
const loadActions = findExports<Action[]>('samples.ts', /^loadActions$/).flat();

/**
 * Yields an example of each patch. Features create them from the current state, which earlier examples have changed.
 */
function* createPatches() {
  for (const create of findExports<(state: RootState) => Action[]>('samples.ts', /^patches$/)) yield* create(state());
}

/** Excludes the removal of a bonus, which also starts with a `GET_` action. */
const isLoad = /GET_(?!.*REMOVE)|REFRESH/;

/** Dispatches all loads. `beforeResponses` runs between the requests and their responses. */
async function loadAll(beforeResponses = () => {}) {
  let release = () => {};
  responsesReleased = new Promise((resolve) => {
    release = resolve;
  });
  for (const [type, create] of mockLoads) {
    if (isLoad.test(type))
      app.store.dispatch(loadActions.find((load) => load.type === type) ?? create(...anyArguments));
  }
  await app.requests.finished();
  beforeResponses();
  release();
  await app.requests.finished();
}

/** Values that differ after every load: generated ids, and times relative to the response. */
const volatileFields = /\/(customId|event_unixtime)$/;

/** Lists all values of the state with their paths, except volatile ones. */
function valuesOf(record: unknown, path = ''): [path: string, value: unknown][] {
  if (!record || typeof record !== 'object') return volatileFields.test(path) ? [] : [[path, record]];
  return Object.entries(record).flatMap(([key, value]) => valuesOf(value, `${path}/${key}`));
}
const readState = () => new Map(valuesOf(state()));

it('keeps every patch when the response to an older request arrives', async () => {
  await loadAll();
  const patches: Action[] = [];
  const changedPaths = new Set<string>();
  const untested = new Set(patchTypes);
  for (const patch of createPatches()) {
    patches.push(patch);
    const before = readState();
    app.store.dispatch(patch);
    const after = readState();
    for (const path of new Set([...before.keys(), ...after.keys()])) {
      if (before.get(path) === after.get(path)) continue;
      changedPaths.add(path);
      untested.delete(patch.type);
    }
  }
  expect({ changesWithoutSample: [...untested] }).toEqual({ changesWithoutSample: [] });

  const expected = readState();
  let removeFault = () => {};
  await loadAll(() => {
    for (const patch of patches) app.store.dispatch(patch);
    // The server doesn't know these patches, so newer responses would undo them.
    removeFault = app.server.faults.add({ path: '/jsapi/user/info', status: 500 });
  });
  removeFault();
  const actual = readState();
  expect([...changedPaths].filter((path) => actual.get(path) !== expected.get(path))).toEqual([]);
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
  /** Lists the slices that contain a marked amount, without the fields that `keepState` names. */
  function findMarkers(exceptions: typeof keptFields = new Map()) {
    return Object.entries(state()).flatMap(([name, slice]) => {
      const preservedFields = exceptions.get(name)?.onCurrencyOrLanguageChange;
      if (preservedFields === true) return [];
      const fields = Object.entries(slice).filter(([field]) => !preservedFields?.includes(field));
      return JSON.stringify(fields).includes(String(MARKER)) ? name : [];
    });
  }

  it.each([
    ['are slow', undefined],
    ['fail', 500],
  ])('no slice contains an amount in the old one, even if all later requests %s', async (_, status) => {
    isMarking = true;
    await loadAll();
    expect(findMarkers().length).toBeGreaterThan(10);

    await loadAll(() => {
      isMarking = false;
      if (status) app.server.faults.add({ path: '/', status });
      const { currency } = state().user.user as UserRecord;
      app.store.dispatch(setUserUpdateData({ currency: currency === 'USDT' ? 'BTC' : 'USDT' }));
    });
    expect(findMarkers(keptFields)).toEqual([]);
  });
});

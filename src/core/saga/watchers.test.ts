/*
 * Runs the three watchers in a real store and checks which loads get through, in what order, and
 * what their senders and the screen are told. A handler asks for an id and waits; the test then
 * settles that request by its id, in the order it wants. What gets through is added to the state
 * as an id, so the state reads as a log of finished loads. Statuses and notices are collected in
 * arrays by further watchers. A cancelled load leaves no trace in the state even when its request
 * is answered later.
 */
import { type Action, configureStore, Tuple } from '@reduxjs/toolkit';
import createSagaMiddleware, { type Saga } from 'redux-saga';
import { call, cancel, put } from 'typed-redux-saga';
import { languageChanged } from '@/core/language/actions';
import { queriesSaga, trackQuery } from '@/core/queries/activeQueries';
import { inBackground } from '@/core/queries/backgroundFetch';
import { defineAction } from '@/core/redux/defineAction';
import type { ERequestStatus } from '@/core/redux/requestStatus';
import { currencyChanged, setUserLogout, userLoginSuccess } from '@/core/session/actions';
import { countSessions, enterNextSession } from '@/core/session/playerSession';
import { closeErrorNotice } from './failures';
import type { TrackedAction } from './useDispatchAndWait';
import { takeEach, takeInTurn, takeNewest } from './watchers';
import { withStatus } from './withStatus';

const load = defineAction('test/LOAD', (id: string, key?: string) => ({ id, key }));
const loaded = defineAction('test/LOADED', (id: string) => ({ id }));
const signIn = userLoginSuccess({ _id: 'player' });

/** Responses that the test resolves. */
let answers: Record<string, () => void>;
let rejections: Record<string, (error: Error) => void>;
/**
 * Parks the promise under its id. A second request with the same id replaces the functions of the
 * first, which can then no longer be settled.
 */
const request = (id: string) =>
  new Promise<void>((resolve, reject) => {
    answers[id] = resolve;
    rejections[id] = reject;
  });

function* loadIt({ id }: ReturnType<typeof load>) {
  yield* call(request, id);
  yield* put(loaded(id));
}

/** A store whose state lists the loaded data, with the given sagas. */
function start(...sagas: Saga[]) {
  // The notice for an error is a `loaded` action with the error's message, so a notice shows up in
  // the state like loaded data.
  const middleware = createSagaMiddleware({ context: { errorNotice: ({ message }: Error) => loaded(message) } });
  const store = configureStore({
    reducer: (ids: string[] = [], action) => (loaded.match(action) ? [...ids, action.id] : ids),
    // `countSessions` comes first, so it receives a sign-in or sign-out before the saga
    // middleware, the reducer and the store's listeners do.
    middleware: () => new Tuple(countSessions, middleware),
  });
  for (const watcher of sagas) middleware.run(watcher);
  return store;
}

async function answer(...ids: string[]) {
  // `setImmediate` lets the pending promise callbacks run, so the sagas have reached their next
  // request. Without ids, `answer` does only this.
  await new Promise(setImmediate);
  for (const id of ids) {
    // An id that was never requested is skipped, so a test can also name loads that it expects not
    // to start.
    answers[id]?.();
    await new Promise(setImmediate);
  }
}

beforeEach(() => {
  answers = {};
  rejections = {};
});

it('logs an error in a handler, and handles the next action', async () => {
  const log = jest.spyOn(console, 'error').mockImplementation();
  const error = new Error('Broken answer');
  const store = start(function* () {
    // `take` is a watcher here, not the effect. Both watchers fork their loops and return at once,
    // so they listen side by side and each handles both actions.
    for (const take of [takeEach, takeNewest]) {
      yield* take(load, function* ({ id }) {
        if (id === 'bad') throw error;
        yield* put(loaded(id));
      });
    }
  });

  store.dispatch(load('bad'));
  store.dispatch(load('good'));

  // Needs no await, since this handler has no asynchronous step. One `good` comes from each
  // watcher, which shows that the error of `bad` ended neither loop.
  expect(store.getState()).toEqual(['good', 'good']);
  expect(log.mock.calls).toEqual(Array(2).fill(['serverMessage500', error]));
});

it('shows the general notice for errors of `useDispatchAndWait` actions, unless `onError` returns another', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  const onError = (_: unknown, { id }: ReturnType<typeof load>) => loaded(`no ${id}`);
  // Each row has the watcher's options, what is added to the action, and the resulting state. With
  // `onEnd` alone the context's `errorNotice` is used, with neither the error is only logged, and
  // `onError` takes precedence over the context.
  for (const [options, more, expected] of [
    [{}, { meta: { onEnd() {} } }, ['usual']],
    [{}, {}, []],
    [{ onError }, { meta: { onEnd() {} } }, ['no it']],
  ] as const) {
    const store = start(() => takeEach(load, loadIt, options));
    store.dispatch({ ...load('it'), ...more });
    rejections.it?.(new Error('usual'));
    await answer();
    expect(store.getState()).toEqual(expected);
  }
});

it.each([
  ['succeeds', () => answer('it')],
  ['fails', () => rejections.it?.(new Error('Rejected'))],
  ['is cancelled by a sign-out', (store: ReturnType<typeof start>) => store.dispatch(setUserLogout())],
])('resolves the promise of `useDispatchAndWait` when the saga %s', async (_, end) => {
  jest.spyOn(console, 'error').mockImplementation();
  const store = start(() => takeEach(load, loadIt));
  const onEnd = jest.fn();
  store.dispatch({ ...load('it'), meta: { onEnd } });
  await answer();
  // The request is still open here, so the promise must not be settled yet.
  expect(onEnd).not.toHaveBeenCalled();
  end(store);
  await answer();
  // The call sits in the `finally` of `runInSession`, which success, failure and the end of the
  // session all pass through once.
  expect(onEnd).toHaveBeenCalledTimes(1);
});

describe('takeNewest', () => {
  it('never lets an older response replace a newer one', async () => {
    const store = start(() => takeNewest(load, loadIt));
    store.dispatch(load('old'));
    store.dispatch(load('new'));
    // The newer load is answered first. The late answer to `old` then resolves a promise that no
    // saga waits for.
    await answer('new', 'old');
    expect(store.getState()).toEqual(['new']);
  });

  it('loads different keys in parallel', async () => {
    const store = start(() => takeNewest(load, loadIt, { key: ({ key }) => key }));
    store.dispatch(load('casino, old', 'casino'));
    store.dispatch(load('live', 'live'));
    // Cancels `casino, old` only, as `live` has another key.
    store.dispatch(load('casino, new', 'casino'));
    await answer('casino, old', 'casino, new', 'live');
    expect(store.getState()).toEqual(['casino, new', 'live']);
  });

  it('cancels a load when its slice is cleared', async () => {
    const clear = defineAction('test/CLEAR');
    const store = start(() => takeNewest(load, loadIt, { until: [clear], key: ({ key }) => key }));
    store.dispatch(load('before', 'a'));
    store.dispatch(clear());
    // Has a key of its own, so it can't be what cancels `before`: that has to be the clearing.
    store.dispatch(load('after', 'b'));
    await answer('before', 'after');
    expect(store.getState()).toEqual(['after']);
  });
});

describe('A sign-in or sign-out', () => {
  const byKey = { key: ({ key }: ReturnType<typeof load>) => key };

  it.each([
    ['takeEach', signIn, takeEach],
    ['takeNewest', setUserLogout(), takeNewest],
  ])('cancels earlier sagas (%s), but not those that start right after it', async (_, change, take) => {
    const store = start(() => take(load, loadIt, byKey));
    store.dispatch(load('before', 'a'));
    // A second key is needed for `takeNewest`: `after` would cancel `before` in any case, since
    // they share key `a`, but only the sign-out can cancel this one.
    store.dispatch(load('before too', 'b'));
    store.dispatch(change);
    store.dispatch(load('after', 'a'));
    await answer('before', 'before too', 'after');
    expect(store.getState()).toEqual(['after']);
  });

  it('does not cancel sagas if the player was already signed in', async () => {
    const store = start(() => takeEach(load, loadIt));
    store.dispatch(load('before'));
    const keepsSession = true;
    // With `keepsSession` the same action counts as no change of player, so the running saga goes
    // on.
    store.dispatch(userLoginSuccess({ _id: 'player' }, undefined, keepsSession));
    await answer('before');
    expect(store.getState()).toEqual(['before']);
  });

  it('does not cancel sagas that a saga or store listener starts because of it', async () => {
    const store = start(
      () => takeEach(setUserLogout, () => put(load('by saga', 'a'))),
      () => takeNewest(load, loadIt, byKey),
    );
    // Redux tells its listeners before the saga middleware passes the action on to the sagas. This
    // load therefore starts before the sagas see the sign-out, and must still count as a later
    // one.
    const stop = store.subscribe(() => {
      // Unsubscribes first, or the dispatch below would call this listener again without end.
      stop();
      store.dispatch(load('by listener', 'b'));
    });
    store.dispatch(setUserLogout());
    await answer('by saga', 'by listener');
    // The keys `a` and `b` keep the two loads from cancelling each other.
    expect(store.getState()).toEqual(['by saga', 'by listener']);
  });

  it('can start a load itself, every time', async () => {
    const store = start(() =>
      takeNewest([load, userLoginSuccess], function* (action) {
        // A sign-in has no `id`, so the player's own id names the load.
        yield* loadIt(load('id' in action ? action.id : String(action.user._id)));
      }),
    );
    store.dispatch(load('guest'));
    // Does two things at once: it ends the session of the `guest` load, and starts a load that
    // must outlive this very action.
    store.dispatch(signIn);
    await answer('guest', 'player');
    store.dispatch(setUserLogout());
    store.dispatch(signIn);
    await answer('player');
    expect(store.getState()).toEqual(['player', 'player']);
  });

  it('cancels the saga that dispatched it only at the next change, and `survivesPlayerChange` never', async () => {
    const enter = defineAction('test/ENTER');
    const store = start(
      () =>
        takeEach(enter, function* () {
          // Moves this saga into the session that the sign-in below begins. Otherwise its own
          // sign-in would cancel it.
          yield* enterNextSession();
          yield* put(signIn);
          yield* loadIt(load('of the new player'));
          yield* loadIt(load('of one who has left'));
        }),
      () => takeEach(load, loadIt, { survivesPlayerChange: true }),
    );
    store.dispatch(load('public'));
    store.dispatch(enter());
    await answer('of the new player');
    // The first load is done and the second is waiting, so this sign-out cancels the saga in the
    // middle of its work. The `public` load outlives both changes.
    store.dispatch(setUserLogout());
    await answer('of one who has left', 'public');
    expect(store.getState()).toEqual(['of the new player', 'public']);
  });
});

describe.each([
  ['currency', currencyChanged()],
  ['language', languageChanged()],
])('Another %s', (_, change) => {
  it.each([
    ['restarts a load', takeNewest, {}, ['after the change']],
    ['restarts a load of `takeInTurn`', takeInTurn, {}, ['after the change']],
    [
      'does not restart with `survivesCurrencyChange`',
      takeNewest,
      { survivesCurrencyChange: true },
      ['before the change'],
    ],
    ['does not restart an action of the player', takeEach, {}, ['before the change']],
  ])('%s', async (_, take, options, expected) => {
    let currentId = 'before the change';
    const store = start(() =>
      take(
        load,
        function* () {
          // Kept from the start of the run, so the stored id tells which run has finished: a
          // restarted handler reads the new value.
          const id = currentId;
          yield* call(request, id);
          yield* put(loaded(id));
        },
        options,
      ),
    );
    store.dispatch(load('it'));
    currentId = 'after the change';
    store.dispatch(change);
    // After a restart nobody waits for the first answer. Without one, the second id was never
    // requested and is skipped.
    await answer('before the change', 'after the change');
    expect(store.getState()).toEqual(expected);
  });

  it.each([
    ['takeNewest', takeNewest],
    ['takeInTurn', takeInTurn],
  ])('refetches the data of a mounted component once (%s)', async (_, take) => {
    const handler = jest.fn(loadIt);
    const store = start(() => take(load, handler), queriesSaga);
    // Makes the load an active query: `load` then leaves the restart to `queriesSaga`.
    const leave = trackQuery({ query: load('it'), needsRefetch: () => true });
    store.dispatch(load('it'));
    store.dispatch(change);
    await new Promise((resolve) => setTimeout(resolve, 5));
    await answer('it');
    leave();
    // One call for the load and one for the refetch. A third would mean that the watcher had
    // restarted it as well.
    expect(handler).toHaveBeenCalledTimes(2);
    expect(store.getState()).toEqual(['it']);
  });
});

describe('takeInTurn', () => {
  it('lets a running load finish, and loads once more for all actions since then', async () => {
    const store = start(() =>
      takeInTurn(load, function* (action) {
        // A handler that cancels itself must not take the watcher's loop with it, or the loads
        // below would never start.
        if (action.id === 'gives up') yield* cancel();
        yield* loadIt(action);
      }),
    );
    store.dispatch(load('gives up'));
    await answer();
    for (const id of ['first', 'second', 'third']) store.dispatch(load(id));
    await answer('first', 'second', 'third');
    // `second` and `third` waited together, and the last of them was chosen for the single load
    // that followed.
    expect(store.getState()).toEqual(['first', 'third']);
  });

  it('tells the senders of all merged actions how the load has ended', async () => {
    const store = start(() => takeInTurn(load, loadIt));
    const ended: string[] = [];
    const send = (id: string, meta?: TrackedAction['meta']) => store.dispatch({ ...load(id), meta } as Action);
    const sendAndWait = (id: string) => send(id, { onEnd: (isSuccessful) => ended.push(`${id} ${isSuccessful}`) });
    sendAndWait('first');
    for (const id of ['second', 'third']) sendAndWait(id);
    // Has no `onEnd`, yet is the newest, so its load runs for all three and its outcome goes to
    // the senders of `second` and `third`.
    send('fourth');
    await answer('first');
    expect(ended).toEqual(['first true']);
    await answer('fourth');
    expect(ended).toEqual(['first true', 'second true', 'third true']);
  });
});

describe('A background fetch', () => {
  const setStatus = defineAction('test/STATUS', (status: ERequestStatus) => ({ status }));
  const notice = defineAction('test/NOTICE');

  it.each([
    ['takeNewest', takeNewest],
    ['takeInTurn', takeInTurn],
  ])(
    'shows no status until it succeeds, and runs in parallel with older loads, which may hang (%s)',
    async (_, take) => {
      jest.spyOn(console, 'error').mockImplementation();
      const seen: string[] = [];
      const store = start(
        () => take(load, loadIt, { storeStatus: setStatus, onError: notice }),
        () => takeEach(setStatus, ({ status }) => void seen.push(status)),
        () => takeEach(notice, ({ type }) => void seen.push(type)),
      );
      const reject = async () => {
        rejections.it?.(new Error('Still no network'));
        await answer();
      };

      store.dispatch(inBackground(load('it')));
      await reject();
      // A background load drops `onError` and passes on no status but `fulfilled`, so a failure
      // leaves nothing to see.
      expect(seen).toEqual([]);
      store.dispatch(inBackground(load('it')));
      await answer('it');
      expect(seen).toEqual(['fulfilled']);

      for (const order of [
        ['old', 'new'],
        ['new', 'old'],
      ]) {
        seen.length = 0;
        store.dispatch(load('old'));
        store.dispatch(inBackground(load('new')));
        await answer(...order);
        // When `new` is first, it cancels `old` before its own `fulfilled` is stored, so the reset
        // of the cancelled load can't come last.
        expect(seen.at(-1)).toBe('fulfilled');
      }
      // `it` is from the successful background fetch. The first order stores `old` and `new`, the
      // second only `new`, because its success cancels `old`.
      expect(store.getState()).toEqual(['it', 'old', 'new', 'new']);

      store.dispatch(load('it'));
      await reject();
      // Now in the foreground, the same failure shows. `seen` still holds earlier statuses, so
      // only these two are looked for.
      expect(seen).toEqual(expect.arrayContaining(['rejected', notice.type]));
    },
  );
});

describe('The status of a load', () => {
  const setStatus = defineAction('test/STATUS', (status: ERequestStatus) => ({ status }));
  const clear = defineAction('test/CLEAR');
  const notice = defineAction('test/NOTICE');

  it.each<[string, (id: string) => unknown, string[]]>([
    ['successful', (id) => answers[id]?.(), ['pending', 'fulfilled']],
    ['rejected', (id) => rejections[id]?.(new Error('Rejected')), ['pending', 'rejected', 'test/NOTICE']],
    ['cancelled', () => clear(), ['pending', 'init']],
  ])('is stored for a load that is %s', async (_, end, expected) => {
    jest.spyOn(console, 'error').mockImplementation();
    const seen: string[] = [];
    const store = start(
      () => takeNewest(load, loadIt, { storeStatus: setStatus, onError: notice, until: [clear] }),
      () => takeEach(setStatus, ({ status }) => void seen.push(status)),
      () => takeEach(notice, ({ type }) => void seen.push(type)),
    );
    store.dispatch(load('it'));
    // Only the cancelled case returns an action to dispatch. The others settle the request and
    // return undefined.
    const action = end('it');
    if (action) store.dispatch(action as ReturnType<typeof clear>);
    await new Promise(setImmediate);
    expect(seen).toEqual(expected);
  });

  it('is reset when the load is cancelled', async () => {
    const seen: string[] = [];
    // Uses `withStatus` inside the handler instead of the `storeStatus` option. The cancellation
    // has to reset the status and also stop the notice that would follow.
    function* loadAndNotify(action: ReturnType<typeof load>) {
      yield* withStatus(setStatus, () => loadIt(action));
      yield* put(notice());
    }
    const store = start(
      () => takeEach(load, loadAndNotify, { until: [clear] }),
      () => takeEach(setStatus, ({ status }) => void seen.push(status)),
      () => takeEach(notice, ({ type }) => void seen.push(type)),
    );
    store.dispatch(load('it'));
    store.dispatch(clear());
    await new Promise(setImmediate);
    expect(seen).toEqual(['pending', 'init']);
  });
});

it('closes an error notice when a later attempt succeeds, but not for one that ran in parallel', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  const notice = defineAction('test/NOTICE');
  const save = defineAction('test/SAVE', (id: string, key?: string) => ({ id, key }));
  const closedNotices: string[] = [];
  const store = start(
    () => takeEach(save, ({ id, key }) => loadIt(load(id, key)), { onError: () => notice() }),
    () => takeEach(closeErrorNotice, ({ type }) => void closedNotices.push(type)),
  );
  // Waits before it rejects, so that the request has begun, and afterwards, so that the notice is
  // out.
  const reject = async (id: string) => {
    await answer();
    rejections[id]?.(new Error('Rejected'));
    await answer();
  };

  for (const id of ['one', 'other']) store.dispatch(save(id));
  await reject('one');
  // `other` began before the notice of `one` appeared, so its success leaves that notice open.
  await answer('other');
  expect(closedNotices).toEqual([]);

  store.dispatch(save('one'));
  await answer('one');
  expect(closedNotices).toHaveLength(1);

  for (const id of ['one', 'other']) store.dispatch(save(id));
  for (const id of ['one', 'other']) await reject(id);
  store.dispatch(save('one'));
  await answer('one');
  // Notices are kept by action type, not by id: the success of `one` closes the two new ones, also
  // that of `other`, which makes 1 + 2 = 3.
  expect(closedNotices).toHaveLength(3);
});

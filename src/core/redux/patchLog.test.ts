/*
 * Plays random steps through a store with sagas and a simulated server, then compares the data of
 * both. The server's promises resolve only when the test calls a function from `responses`, so the
 * test decides the order of the answers. A load reads its data when it is requested, whereas a
 * save takes effect at some point up to its answer. Many short histories look for a wrong result,
 * and a last test limits how often the reducers run.
 */
import { isDeepStrictEqual } from 'node:util';
import { seededRandom } from '@demo/seededRandom';
import { type Action, combineReducers, configureStore, createReducer, type Reducer, Tuple } from '@reduxjs/toolkit';
import createSagaMiddleware from 'redux-saga';
import { call, put } from 'typed-redux-saga';
import { context } from '@/core/saga/context';
import { takeEach, takeNewest } from '@/core/saga/watchers';
import { defineAction } from './defineAction';
import { logPatches, reapplyPatches, stampResponses } from './patchLog';

// A player saves, loads and receives events while the responses to earlier requests are still on their way. In whatever
// order they arrive: in the end the store holds what the server holds.

interface Player {
  balance: number;
  limit: number;
  nickname: number;
  /** May change on another device, and no event reports it. */
  language: number;
}

const loadPlayer = defineAction('test/LOAD_PLAYER');
/**
 * Serves full loads, answers to saves and events alike. Setting the same fields twice gives the
 * same result as once, which the option requires.
 */
const setPlayer = defineAction('test/SET_PLAYER', (fields: Partial<Player>) => ({ fields }), {
  reapplyAfterOlderResponses: true,
});
const savePlayer = defineAction('test/SAVE_PLAYER', (fields: Partial<Player>) => ({ fields }));
const loadPayouts = defineAction('test/LOAD_PAYOUTS');
/**
 * Replaces the whole list, so it isn't marked as a patch: applied again, it would bring back
 * payouts removed since.
 */
const setPayouts = defineAction('test/SET_PAYOUTS', (ids: number[]) => ({ ids }));
const cancelPayout = defineAction('test/CANCEL_PAYOUT', (id: number) => ({ id }));
const removePayout = defineAction('test/REMOVE_PAYOUT', (id: number) => ({ id }), { reapplyAfterOlderResponses: true });

const initialPlayer: Player = { balance: 0, limit: 0, nickname: 0, language: 0 };
const initialPayouts = Array.from({ length: 12 }, (_, index) => index);

const reducers = combineReducers({
  player: createReducer(initialPlayer, (builder) =>
    builder.addCase(setPlayer, (player, { fields }) => ({ ...player, ...fields })),
  ),
  payouts: createReducer(initialPayouts, (builder) =>
    builder
      .addCase(setPayouts, (_, { ids }) => ids)
      .addCase(removePayout, (payouts, { id }) => payouts.filter((other) => other !== id)),
  ),
});

type State = ReturnType<typeof reducers>;

/** A server with one player. The test decides when it processes a change, and when a response arrives. */
function createServer() {
  // `start` spreads the server into the app, but `data` stays the same object, so the app's `data`
  // shows later changes too.
  const data = { player: initialPlayer, payouts: initialPayouts };
  const change = (fields: Partial<Player>) => {
    // Builds a new record, so that a load that has already read the old one still answers with the
    // old values.
    data.player = { ...data.player, ...fields };
  };
  const remove = (id: number) => {
    data.payouts = data.payouts.filter((other) => other !== id);
  };

  /** Changes that the server has received but not processed. */
  const unprocessed: (() => void)[] = [];
  const processNext = () => unprocessed.shift()?.();
  const responses: (() => void)[] = [];

  const load = <Data>(read: () => Data) => {
    // Reads now and answers later. If the balance is 0 here and an event then sets it to 5, the
    // answer still says 0, but the store has to end with 5.
    const response = read();
    return new Promise<Data>((resolve) => void responses.push(() => resolve(response)));
  };
  const save = <Data>(process: () => Data) =>
    new Promise<Data>((resolve) => {
      // The wrapper tells "processed" from "not yet": `remove` returns nothing, so a bare result
      // would stay undefined and the loop below would never end.
      let response: { data: Data } | undefined;
      unprocessed.push(() => {
        response = { data: process() };
      });
      responses.push(() => {
        // Changes are processed in the order received. If the second of two saves is answered
        // first, the first is processed before it, though its own answer is still to come.
        while (!response) processNext();
        resolve(response.data);
      });
    });

  const API = {
    Player: {
      load: () => load(() => data.player),
      // The response also contains the balance, like that to a change of currency.
      save: (fields: Partial<Player>) =>
        save(() => {
          change(fields);
          // The balance is the one at the time of processing, so it may be out of date when the
          // answer arrives.
          return { ...fields, balance: data.player.balance };
        }),
    },
    Payouts: { load: () => load(() => data.payouts), cancel: (id: number) => save(() => remove(id)) },
  };
  return { API, data, change, remove, processNext, responses };
}

function start() {
  const server = createServer();
  const getApi = () => context('API') as unknown as Generator<unknown, typeof server.API>;
  const saga = createSagaMiddleware({ context: { API: server.API }, effectMiddlewares: [stampResponses] });
  let reducerRuns = 0;
  // Counted inside `reapplyPatches`, so that runs which apply a patch again count as well.
  const countedReducers = (state: State | undefined, action: Action) => {
    reducerRuns += 1;
    return reducers(state, action);
  };
  const { dispatch, getState } = configureStore({
    reducer: reapplyPatches(countedReducers as Reducer<State>),
    middleware: () => new Tuple(saga, logPatches),
  });

  saga.run(function* () {
    yield* takeNewest(
      loadPlayer,
      function* () {
        const { Player } = yield* getApi();
        yield* put(setPlayer(yield* call(() => Player.load())));
      },
      // All loads run in parallel, like those of different features.
      { key: (action) => action },
    );
    yield* takeEach(savePlayer, function* ({ fields }) {
      const { Player } = yield* getApi();
      yield* put(setPlayer(yield* call(() => Player.save(fields))));
    });
    yield* takeNewest(loadPayouts, function* () {
      const { Payouts } = yield* getApi();
      yield* put(setPayouts(yield* call(() => Payouts.load())));
    });
    yield* takeEach(cancelPayout, function* ({ id }) {
      const { Payouts } = yield* getApi();
      yield* call(() => Payouts.cancel(id));
      yield* put(removePayout(id));
    });
  });

  const answer = async (index: number) => {
    // The remainder fits any index to the list: 47 with 5 responses takes the one at index 2. -1
    // takes the last, and with no responses nothing happens.
    const [respond] = server.responses.splice(index % server.responses.length, 1);
    respond?.();
    // Lets the sagas continue after the answer and dispatch its action before the next step.
    await new Promise(setImmediate);
  };
  return { ...server, dispatch, getState, answer, countReducerRuns: () => reducerRuns };
}

type App = ReturnType<typeof start>;

/** What can happen. `value` is a random number. */
const steps: Record<string, (app: App, value: number) => unknown> = {
  loadPlayer: ({ dispatch }) => dispatch(loadPlayer()),
  loadPayouts: ({ dispatch }) => dispatch(loadPayouts()),
  saveLimit: ({ dispatch }, limit) => dispatch(savePlayer({ limit })),
  saveNickname: ({ dispatch }, nickname) => dispatch(savePlayer({ nickname })),
  cancelPayout: ({ dispatch }, value) => dispatch(cancelPayout(value % initialPayouts.length)),
  receiveBalance({ change, dispatch }, balance) {
    // The server changes before the event is dispatched, so a load requested from here on already
    // contains the new balance.
    change({ balance });
    dispatch(setPlayer({ balance }));
  },
  receiveCancellation({ remove, dispatch }, value) {
    const id = value % initialPayouts.length;
    remove(id);
    dispatch(removePayout(id));
  },
  changeLanguageElsewhere({ change, dispatch }, language) {
    change({ language });
    // Only a load can bring the new language. If an older load is answered after this one, it must
    // not restore the old language.
    dispatch(loadPlayer());
  },
  processChange: ({ processNext }) => processNext(),
  answer: ({ answer }, index) => answer(index),
};

it('ends with the server’s data, in whatever order responses and events arrive', async () => {
  // The fixed seed gives the same sequences in each test run, so a failure can be repeated.
  const random = seededRandom('responses');
  const names = Object.keys(steps);
  let failure: object | undefined;
  // Short runs come first, so that a failure is easy to read.
  for (let run = 0; run < 500 && !failure; run += 1) {
    const app = start();
    const history: [step: string, value: number][] = [];
    const take = async (name = '') => {
      const value = Math.floor(random() * 100);
      history.push([name, value]);
      await steps[name]?.(app, value);
    };
    // Run 0 has no random steps, runs 1 to 20 have one each, and run 499 has 25.
    while (history.length < run / 20) await take(names[Math.floor(random() * names.length)]);
    // Answering a save also processes it, so nothing is left on its way when the two sides are
    // compared. These answers enter the history too, which makes it complete.
    while (app.responses.length) await take('answer');
    const [state, expected] = [app.getState(), app.data];
    if (!isDeepStrictEqual(state, expected)) failure = { history, state, expected };
  }
  expect(failure).toBeUndefined();
});

it.each([
  ['the order of their requests', 0],
  ['reverse order', -1],
])('runs the reducers a few times for each of many changes that are answered in %s', async (_, next) => {
  const { dispatch, answer, responses, getState, countReducerRuns } = start();
  for (const id of initialPayouts) dispatch(cancelPayout(id));
  while (responses.length) await answer(next);
  expect(getState().payouts).toEqual([]);
  // The limit is 120 runs for 12 payouts. If each answer applied all earlier removals again, that
  // would make 1 + 2 + … + 12 = 78 runs, plus 12 for the requests. Repeats that were themselves
  // repeated, doubling with each answer, would go far beyond the limit.
  expect(countReducerRuns()).toBeLessThan(10 * initialPayouts.length);
});

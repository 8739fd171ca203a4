import type { Action, Middleware, Reducer } from '@reduxjs/toolkit';
import type { EffectMiddleware } from 'redux-saga';
import { effectTypes, getContext, type PutEffect, put, setContext } from 'redux-saga/effects';
import { patchTypes } from './defineAction';

// Keeps late responses from undoing newer changes. For example:
//
//   1. A saga requests the list of payouts.
//   2. An event removes payout B. Its action is a patch: it has `reapplyAfterOlderResponses`.
//   3. The response to the request of step 1 arrives. It still contains B.
//   4. The reducers store the list, and then the patch of step 2 is applied again: B stays removed.
//
// Requests and patches are numbered in one common order, which shows whether a patch is newer than a request. Each
// action that a saga dispatches is stamped with the number of the saga's last request. Features need no code for this.

/** How long a patch is kept, in ms. Longer than any request takes. */
const MAX_AGE = 300_000;

interface LogEntry {
  patch: Action;
  /** The dispatched patch: `patch` itself, or an older one after which `patch` was applied again. */
  dispatched: Action;
  order: number;
  /** When the patch was logged, in ms. */
  time: number;
}

/** The patches of the last minutes, in the order in which they were applied. */
let log: LogEntry[] = [];

/** The number of the last request or patch. */
let lastOrder = 0;

interface RequestStamp {
  order: number;
  /** Whether the request loads data. Otherwise it makes a change. */
  isLoad: boolean;
}

/** For each action that a saga has dispatched: the last request that the saga had sent before. */
const stamps = new WeakMap<Action, RequestStamp>();

/** Returns the patches that are newer than the response. */
function findNewerPatches(response: Action) {
  const request = stamps.get(response);
  if (!request) return [];

  const isNewer = (action: Action) => {
    const source = stamps.get(action);
    // Events and responses to changes are as new as their dispatch.
    if (!source?.isLoad) return true;
    // Loaded data is as old as its request. It never counts as newer than the response to a change, because the server
    // may have read the data before the change.
    return request.isLoad && source.order > request.order;
  };
  return log
    .filter(({ order, patch, dispatched }) => order > request.order && isNewer(patch) && isNewer(dispatched))
    .map(({ patch }) => patch);
}

/** What a saga's context says about its requests. */
interface RequestContext {
  isLoad: boolean;
  last?: RequestStamp;
}

const REQUESTS = 'requests';

/** Marks the requests of the running saga, and of all sagas that it calls, as loads or as changes. */
export function* markRequests({ isLoad }: { isLoad: boolean }) {
  yield setContext({ [REQUESTS]: { isLoad } satisfies RequestContext });
}

/** Returns a function that numbers the saga's next request. `context('API')` calls it for each request. */
export function* createRequestStamper() {
  const requests = (yield getContext(REQUESTS)) as RequestContext | undefined;
  return () => {
    if (!requests) return;
    lastOrder += 1;
    requests.last = { order: lastOrder, isLoad: requests.isLoad };
  };
}

/** Stamps each action that a saga dispatches with the saga's last request. */
export const stampResponses: EffectMiddleware = (next) => (effect) =>
  next(isPut(effect) && !stamps.has(effect.payload.action) ? putStamped(effect) : effect);

const isPut = (effect?: PutEffect) => effect?.type === effectTypes.PUT && !effect.payload.channel;

function* putStamped({ payload }: PutEffect): Generator<unknown, unknown> {
  // A copy, since a constant action may be dispatched more than once.
  const action = { ...payload.action };
  const requests = (yield getContext(REQUESTS)) as RequestContext | undefined;
  // An action without a request counts as newer than all patches so far.
  stamps.set(action, requests?.last ?? { order: lastOrder, isLoad: false });
  return yield put(action);
}

/** Logs each dispatched patch, followed by the newer ones that `reapplyPatches` applies again after it. */
export const logPatches: Middleware = () => (next) => (action) => {
  const dispatched = action as Action;
  const newerPatches = findNewerPatches(dispatched);
  const result = next(action);
  if (patchTypes.has(dispatched.type)) {
    const time = Date.now();
    log = log.filter((entry) => time - entry.time < MAX_AGE);
    for (const patch of [dispatched, ...newerPatches]) {
      lastOrder += 1;
      log.push({ patch, dispatched, order: lastOrder, time });
    }
  }
  return result;
};

/** After a late response, applies the newer patches again to the slices that the response has changed. */
export const reapplyPatches =
  <State extends object>(reducer: Reducer<State>): Reducer<State> =>
  (state, action) => {
    const updated = reducer(state, action);
    const newerPatches = findNewerPatches(action);
    if (!newerPatches.length || updated === state) return updated;

    const patched = newerPatches.reduce(reducer as (state: State, patch: Action) => State, updated);
    const names = Object.keys(updated) as (keyof State)[];
    const isChanged = (name: keyof State) => updated[name] !== state?.[name];
    return Object.fromEntries(names.map((name) => [name, (isChanged(name) ? patched : updated)[name]])) as State;
  };

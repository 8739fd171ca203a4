import type { Action, Middleware, Reducer } from '@reduxjs/toolkit';
import type { EffectMiddleware } from 'redux-saga';
import { effectTypes, getContext, type PutEffect, put, setContext } from 'redux-saga/effects';
import { patches } from './defineAction';

// Keeps old responses from undoing newer changes:
//
//   1. A workflow requests the list of payouts.
//   2. An event removes payout B, by an action made with `definePatch`.
//   3. The response of step 1 arrives. It still contains B.
//   4. The reducers store the list, then the patch of step 2 is applied again: B stays away.
//
// For this each request is stamped with its place in the order of all patches, and so is each action that a workflow
// dispatches after it. Workflows and reducers need no code of their own.

/** How long a patch is kept, in ms. Longer than any request takes. */
const MAX_AGE = 300_000;

interface LogEntry {
  patch: Action;
  /** The dispatched action. Differs from `patch` where older patches were applied again after it. */
  cause: Action;
  order: number;
  time: number;
}

/** The patches of the last minutes, in the order in which they apply. */
let log: LogEntry[] = [];

interface RequestStamp {
  order: number;
  isLoad?: boolean;
}

/** The common order of requests and patches. */
let count = 0;

/** The last request that a workflow had sent before it dispatched the action. */
const stamps = new WeakMap<Action, RequestStamp>();

/** The patches that are newer than the request. Of patches that come from responses, only a load's later ones count. */
function patchesSince(request?: RequestStamp) {
  const isNewer = (action: Action) => {
    const other = stamps.get(action);
    return !other?.isLoad || (request?.isLoad && other.order > request.order);
  };
  const since = request?.order ?? count;
  return log
    .filter(({ order, patch, cause }) => order > since && isNewer(patch) && isNewer(cause))
    .map(({ patch }) => patch);
}

/** Request data in a workflow's context. */
interface Requests {
  isLoad: boolean;
  last?: RequestStamp;
}

const REQUESTS = 'requests';

/** Has the requests of the running workflow, and of all that it calls, stamped. */
export function* stampRequests(isLoad: boolean) {
  yield setContext({ [REQUESTS]: { isLoad } satisfies Requests });
}

/** Returns a function that stamps a request. The workflow has to call it for each request that it sends. */
export function* requestStamper() {
  const requests = (yield getContext(REQUESTS)) as Requests | undefined;
  return () => {
    if (!requests) return;
    count += 1;
    requests.last = { order: count, isLoad: requests.isLoad };
  };
}

/** Stamps each action that a workflow dispatches with the workflow's last request. */
export const stampResponses: EffectMiddleware = (next) => (effect) =>
  next(isPut(effect) && !stamps.has(effect.payload.action) ? putStamped(effect) : effect);

const isPut = (effect?: PutEffect) => effect?.type === effectTypes.PUT && !effect.payload.channel;

function* putStamped({ payload }: PutEffect): Generator<unknown, unknown> {
  // A copy, since a constant action may be dispatched more than once.
  const action = { ...payload.action };
  const requests = (yield getContext(REQUESTS)) as Requests | undefined;
  stamps.set(action, requests?.last ?? { order: count });
  return yield put(action);
}

/** Logs patches. One from a late response is followed by the newer patches that are applied again after it. */
export const logPatches: Middleware = () => (next) => (action) => {
  const dispatched = action as Action;
  const newer = patchesSince(stamps.get(dispatched));
  const result = next(action);
  if (patches.has(dispatched.type)) {
    const time = Date.now();
    log = log.filter((entry) => time - entry.time < MAX_AGE);
    for (const patch of [dispatched, ...newer]) {
      count += 1;
      log.push({ patch, cause: dispatched, order: count, time });
    }
  }
  return result;
};

/** Applies the patches that are newer than a response again, to the slices that the response has changed. */
export const reapplyPatches =
  <State extends object>(reducer: Reducer<State>): Reducer<State> =>
  (state, action) => {
    const updated = reducer(state, action);
    const newer = patchesSince(stamps.get(action));
    if (!newer.length || updated === state) return updated;

    const patched = newer.reduce(reducer as (state: State, patch: Action) => State, updated);
    const names = Object.keys(updated) as (keyof State)[];
    const isUpdated = (name: keyof State) => updated[name] !== state?.[name];
    return Object.fromEntries(names.map((name) => [name, (isUpdated(name) ? patched : updated)[name]])) as State;
  };

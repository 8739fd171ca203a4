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
// Requests and events are numbered in one common order. If a load and a change overlap, the change counts as newer,
// since the server may have read the data before it made the change.

/** How long a patch is kept, in ms. Longer than any request takes. */
const MAX_AGE = 300_000;

interface Request {
  order: number;
  /** Whether the request loads data instead of changing it. */
  isLoad: boolean;
}

/** A patch, and the request that it answers. */
interface LogEntry extends Request {
  patch: Action;
  /** Loads with a higher number already contain the patch. */
  includedInLoadsAfter: number;
  time: number;
}

/** The patches of the last minutes, oldest first. */
let log: LogEntry[] = [];

let lastOrder = 0;

/** For each action that a saga has dispatched: the last request that the saga had sent before. */
const requests = new WeakMap<Action, Request | undefined>();

function findNewerPatches(response: Action) {
  const request = requests.get(response);
  if (!request) return [];
  // After a change, newer loads don't count: they may have read the data before it.
  if (!request.isLoad) return log.filter(({ isLoad, order }) => !isLoad && order > request.order);
  // After a load, all patches since the first newer one are applied again, to keep their order.
  const first = log.findIndex(({ includedInLoadsAfter }) => includedInLoadsAfter > request.order);
  return first < 0 ? [] : log.slice(first);
}

interface RequestContext {
  isLoad: boolean;
  last?: Request;
}

const REQUESTS = 'requests';

/** Marks the requests of the running saga, and of all sagas that it calls, as loads or as changes. */
export function* markRequests({ isLoad }: { isLoad: boolean }) {
  yield setContext({ [REQUESTS]: { isLoad } satisfies RequestContext });
}

/** Returns a function that numbers the saga's next request. */
export function* createRequestStamper() {
  const context = (yield getContext(REQUESTS)) as RequestContext | undefined;
  return () => {
    if (!context) return;
    lastOrder += 1;
    context.last = { order: lastOrder, isLoad: context.isLoad };
  };
}

/** Stamps each action that a saga dispatches with the saga's last request. The stamped copy passes here again. */
export const stampResponses: EffectMiddleware = (next) => (effect) =>
  next(isPut(effect) && !requests.has(effect.payload.action) ? putStamped(effect) : effect);

const isPut = (effect?: PutEffect) => effect?.type === effectTypes.PUT && !effect.payload.channel;

function* putStamped({ payload }: PutEffect): Generator<unknown, unknown> {
  // A copy, since a constant action may be dispatched more than once.
  const action = { ...payload.action };
  const context = (yield getContext(REQUESTS)) as RequestContext | undefined;
  requests.set(action, context?.last);
  return yield put(action);
}

export const logPatches: Middleware = () => (next) => (action) => {
  const result = next(action);
  const patch = action as Action;
  if (patchTypes.has(patch.type)) {
    lastOrder += 1;
    const request = requests.get(patch) ?? { order: lastOrder, isLoad: false };
    // A load that was sent before a change was answered may lack it.
    const includedInLoadsAfter = request.isLoad ? request.order : lastOrder;
    const time = Date.now();
    const newerPatches = findNewerPatches(patch);
    const olderPatches = log.filter((entry) => time - entry.time < MAX_AGE && !newerPatches.includes(entry));
    log = [...olderPatches, { ...request, patch, includedInLoadsAfter, time }, ...newerPatches];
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

    const patched = newerPatches.reduce((current, { patch }) => reducer(current, patch), updated);
    const names = Object.keys(updated) as (keyof State)[];
    const isChanged = (name: keyof State) => updated[name] !== state?.[name];
    return Object.fromEntries(names.map((name) => [name, (isChanged(name) ? patched : updated)[name]])) as State;
  };

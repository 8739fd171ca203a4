import type { Action } from '@reduxjs/toolkit';
import { call, delay, put, takeEvery, takeLatest } from 'typed-redux-saga';
import { languageChanged } from '@/core/language/actions';
import { eventsMissed } from '@/core/realtime/actions';
import { defineAction } from '@/core/redux/defineAction';
import { currencyChanged } from '@/core/session/actions';
import { beginsSession } from '@/core/session/playerSession';
import { HIDDEN_SPREAD, SCREEN_SPREAD, spread } from '@/core/spread';
import { isInBackground } from '@/platform/appState';
import { actionFailed } from '../saga/failures';
import type { TrackedAction } from '../saga/useDispatchAndWait';
import { waitForReturn } from '../saga/waitForEvent';
import { inBackground, isBackground } from './backgroundFetch';

/** The query of one mounted component: the action that loads its data. */
interface ActiveQuery {
  query: Action;
  /** Whether to fetch again after a lost connection. */
  needsRefetch: () => boolean;
  isRunning?: boolean;
  /** Until this time (of `performance.now()`), other components don't fetch the same query. */
  freshUntil?: number;
}

/** How long a response counts as fresh, in ms. */
const FRESH_TIME = 1000;

/** Delay before a failed background fetch is repeated, in ms. */
const RETRY_DELAY = 10_000;

const activeQueries = new Set<ActiveQuery>();

/**
 * Refetches a query at a random time, after something that many phones notice at the same moment, such as the end of a
 * round.
 */
export const refetchLater = defineAction('@queries/REFETCH_LATER', (query: TrackedAction, retryDelay?: number) => ({
  query,
  retryDelay,
}));

/** Refetches that haven't started yet, by the key of their query. */
const waiting = new Map<string, ReturnType<typeof refetchLater>>();

/** Adds a mounted component's query, to be refetched when its data may be stale. */
export function trackQuery(active: ActiveQuery) {
  activeQueries.add(active);
  return () => void activeQueries.delete(active);
}

/** Leaves out `meta`, which only says how the query was dispatched. */
export const getQueryKey = (query: TrackedAction) => JSON.stringify({ ...query, meta: undefined });

const findActive = (query: Action) =>
  [...activeQueries].filter(
    // Compares the types first, so that actions which aren't queries needn't be serialised.
    (active) => active.query.type === query.type && getQueryKey(active.query) === getQueryKey(query),
  );

export const isQueryActive = (query: Action) => findActive(query).length > 0;

export const hasRecentRequest = (query: Action) =>
  findActive(query).some(({ isRunning, freshUntil = 0 }) => isRunning || freshUntil > performance.now());

/** Marks the query's request as running. Returns a function that marks it as ended. */
export function trackRequest(query: Action) {
  for (const active of findActive(query)) active.isRunning = true;
  // This request replaces a refetch that hasn't started yet.
  for (const [key, later] of waiting) {
    if (later.query.type === query.type && key === getQueryKey(query)) waiting.delete(key);
  }
  return () => {
    const freshUntil = performance.now() + FRESH_TIME;
    for (const active of findActive(query)) Object.assign(active, { isRunning: false, freshUntil });
  };
}

/** Refetches the active queries of these types in the background. */
export function* refetchActive(...actions: { match(query: Action): boolean }[]) {
  for (const query of distinct([...activeQueries])) {
    if (actions.some((action) => action.match(query))) yield* put(inBackground(query, { wasActive: true }));
  }
}

/** Components can share a query. */
const distinct = (queries: ActiveQuery[]) => new Map(queries.map(({ query }) => [getQueryKey(query), query])).values();

/** Refetches a query at a random time if other phones may have missed the same events. */
export const refetchMissed = (query: Action, { isShared }: ReturnType<typeof eventsMissed>) =>
  isShared ? refetchLater(query) : inBackground(query, { wasActive: isQueryActive(query) });

/** Waits for a random time, so that not all phones send the query at the same moment after an event. */
export function* waitForTurn(query: Action, retryDelay = 0) {
  const time = retryDelay + spread(retryDelay || (isQueryActive(query) ? SCREEN_SPREAD : HIDDEN_SPREAD));
  if (time > 0) yield* delay(time);
  if (isInBackground()) yield* call(waitForReturn);
}

function* refetchInTurn(action: ReturnType<typeof refetchLater>) {
  const { query, retryDelay } = action;
  const key = getQueryKey(query);
  const other = waiting.get(key);
  // A new refetch starts sooner than the retry of a failed one.
  const replacesRetry = other?.retryDelay && !retryDelay;
  if (other && !replacesRetry) return;
  waiting.set(key, action);
  const wasActive = query.meta?.wasActive || isQueryActive(query);
  yield* waitForTurn(query, retryDelay);
  if (waiting.get(key) !== action) return;
  waiting.delete(key);
  // The page may show other data by now, which the response would replace.
  const isPageClosed = wasActive && !isQueryActive(query);
  if (!isPageClosed) yield* put(inBackground(query, { retryDelay, wasActive }));
}

const isBackgroundFailure = (action: Action) => actionFailed.match(action) && isBackground(action.failed);

/** Refetches the active queries after missed events, and after a change of player, currency or language. */
export function* queriesSaga() {
  yield* takeEvery(eventsMissed, function* (missed) {
    const queries = [...activeQueries].filter(({ needsRefetch }) => needsRefetch());
    for (const query of distinct(queries)) yield* put(refetchMissed(query, missed));
  });
  yield* takeEvery(refetchLater, refetchInTurn);

  yield* takeEvery(isBackgroundFailure, function* ({ failed }: ReturnType<typeof actionFailed>) {
    const { retryDelay } = (failed as TrackedAction).meta ?? {};
    yield* put(refetchLater(failed, retryDelay ? 3 * retryDelay : RETRY_DELAY));
  });

  yield* takeLatest([currencyChanged, languageChanged, beginsSession], function* () {
    const queries = [...activeQueries];
    waiting.clear();
    // Lets components unmount first.
    yield* delay(0);
    // Not in the background: the slices are empty now, so the pages show their loading state.
    for (const query of distinct(queries.filter((active) => activeQueries.has(active)))) yield* put(query);
  });
}

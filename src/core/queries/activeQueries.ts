import type { Action } from '@reduxjs/toolkit';
import { delay, put, takeEvery, takeLatest } from 'typed-redux-saga';
import { languageChanged } from '@/core/language/actions';
import { eventsMissed } from '@/core/realtime/actions';
import { currencyChanged, setUserLogout, userLoginSuccess } from '@/core/session/actions';
import type { TrackedAction } from '../saga/useDispatchAndWait';
import { inBackground } from './backgroundFetch';

/** The query of one mounted component. */
interface ActiveQuery {
  /** The action that starts the request. */
  query: Action;
  /** Whether to fetch again after the connection was lost, because events may have been missed. */
  needsRefetch: () => boolean;
  isRunning?: boolean;
  /** Until this time, other components don't fetch the same query. */
  freshUntil?: number;
}

/** How long a response counts as fresh, in ms. Long enough for components that mount when the response arrives. */
const FRESH_TIME = 1000;

const activeQueries = new Set<ActiveQuery>();

/**
 * Adds the query of a mounted component, to be refetched when its data may be stale. Returns a function that removes
 * it.
 */
export function trackQuery(query: ActiveQuery) {
  activeQueries.add(query);
  return () => void activeQueries.delete(query);
}

/** Identifies a query by its type and payload. `meta` only says how it was dispatched. */
export const getQueryKey = (query: TrackedAction) => JSON.stringify({ ...query, meta: undefined });

const findActive = (query: Action) =>
  [...activeQueries].filter(
    // Compares the types first, so that actions which aren't queries needn't be serialised.
    (active) => active.query.type === query.type && getQueryKey(active.query) === getQueryKey(query),
  );

export const isQueryActive = (query: Action) => findActive(query).length > 0;

/** Whether a request for the query is running or has just ended. */
export const hasRecentRequest = (query: Action) =>
  findActive(query).some(({ isRunning, freshUntil = 0 }) => isRunning || freshUntil > performance.now());

/** Marks the query's request as running. Returns a function that marks it as ended. */
export function trackRequest(query: Action) {
  for (const active of findActive(query)) active.isRunning = true;
  return () => {
    const freshUntil = performance.now() + FRESH_TIME;
    for (const active of findActive(query)) Object.assign(active, { isRunning: false, freshUntil });
  };
}

/** Refetches the active queries of these types in the background, after a change that affects their data. */
export function* refetchActive(...actions: { match(query: Action): boolean }[]) {
  for (const query of distinct([...activeQueries])) {
    if (actions.some((action) => action.match(query))) yield* put(inBackground(query));
  }
}

/** Leaves out duplicates: components can share a query. */
const distinct = (queries: ActiveQuery[]) => new Map(queries.map(({ query }) => [getQueryKey(query), query])).values();

/** Refetches the active queries after missed events, and after a change of player, currency or language. */
export function* queriesSaga() {
  yield* takeEvery(eventsMissed, function* () {
    const queries = [...activeQueries].filter(({ needsRefetch }) => needsRefetch());
    for (const query of distinct(queries)) yield* put(inBackground(query));
  });

  // Not in the background: these actions empty the slices, so the pages show their loading state.
  yield* takeLatest([currencyChanged, languageChanged, userLoginSuccess, setUserLogout], function* () {
    const queries = [...activeQueries];
    // Lets components unmount first. New components fetch on mount.
    yield* delay(0);
    for (const query of distinct(queries.filter((active) => activeQueries.has(active)))) yield* put(query);
  });
}

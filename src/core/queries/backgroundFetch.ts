import type { Action, Middleware } from '@reduxjs/toolkit';
import type { TrackedAction } from '@/core/saga/useDispatchAndWait';

/**
 * Marks a query that the app repeats by itself: no loading state and no error are shown, only new data. `retryDelay` is
 * the delay in ms if it repeats a failed one.
 */
export const inBackground = <Query extends Action>(query: Query, retryDelay?: number) =>
  ({ ...query, meta: { isBackground: true, retryDelay } }) satisfies TrackedAction;

export const isBackground = (action: TrackedAction) => Boolean(action.meta?.isBackground);

/** Keeps background fetches away from the reducers: some of them show a loading state for the query's action. */
export const hideBackgroundFetches: Middleware = () => (next) => (action) =>
  isBackground(action as TrackedAction) ? action : next(action);

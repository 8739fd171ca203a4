import type { Action, Middleware } from '@reduxjs/toolkit';
import type { Followed } from '@/core/saga/useWork';

/** Marks a query that the app repeats by itself: no loading state and no error are shown, only new data. */
export const inBackground = <Query extends Action>(query: Query) =>
  ({ ...query, isBackground: () => true }) satisfies Followed;

export const isBackground = (action: Followed) => Boolean(action.isBackground?.());

/** Keeps background fetches away from the reducers: some of them show a loading state for the query's action. */
export const hideBackgroundFetches: Middleware = () => (next) => (action) =>
  isBackground(action as Followed) ? action : next(action);

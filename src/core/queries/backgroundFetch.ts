import type { Action, Middleware } from '@reduxjs/toolkit';
import type { TrackedAction } from '@/core/saga/useDispatchAndWait';

/** Marks a query that the app repeats by itself, without showing a loading state or an error. */
export const inBackground = <Query extends Action>(
  query: Query,
  meta?: Pick<NonNullable<TrackedAction['meta']>, 'retryDelay' | 'wasActive'>,
) => ({ ...query, meta: { ...meta, isBackground: true } }) satisfies TrackedAction;

export const isBackground = (action: TrackedAction) => Boolean(action.meta?.isBackground);

/** Some reducers would show a loading state for the query's action. */
export const hideBackgroundFetches: Middleware = () => (next) => (action) =>
  isBackground(action as TrackedAction) ? action : next(action);

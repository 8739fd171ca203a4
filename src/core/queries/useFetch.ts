import type { Action } from '@reduxjs/toolkit';
import { useEffectEvent } from 'react';
import { useDispatch } from 'react-redux';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { useOnChange } from '@/core/useOnChange';
import { isFresh, trackQuery } from './activeQueries';

/**
 * Fetches what a screen shows, unless the store already has it: for data that hardly changes, such as texts. `query` is
 * the action that starts the request; another action is another query. The result is for `Loaded`.
 */
export const useFetchOnce = (status: ERequestStatus, query?: Action) =>
  useQueryAction(status, query, status !== ERequestStatus.FULFILLED);

/**
 * Like `useFetchOnce`, but fetches on every mount, after a lost connection, and when one of `dependencies` changes.
 * Components that mount together with the same query share one request.
 */
export const useFetch = (status: ERequestStatus, query?: Action, ...dependencies: unknown[]) =>
  useQueryAction(status, query, true, dependencies);

function useQueryAction(
  status: ERequestStatus,
  query: Action | undefined,
  isStale: boolean,
  dependencies: unknown[] = [],
) {
  const dispatch = useDispatch();
  const isStaleNow = useEffectEvent(() => isStale);

  useOnChange(
    () => {
      if (!query) return;
      const fetches = isStale && !isFresh(query);
      const untrack = trackQuery({ query, isStale: () => isStaleNow(), freshUntil: fetches ? Infinity : 0 });
      if (fetches) dispatch(query);
      return untrack;
    },
    query && JSON.stringify([query, dependencies]),
  );

  return {
    status: query ? status : ERequestStatus.FULFILLED,
    retry: () => void (query && dispatch(query)),
  };
}

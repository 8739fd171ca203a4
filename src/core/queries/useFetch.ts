import type { Action } from '@reduxjs/toolkit';
import { useEffectEvent } from 'react';
import { useDispatch } from 'react-redux';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { useEffectOn } from '@/core/useEffectOn';
import { hasRecentRequest, trackQuery } from './activeQueries';

/**
 * Fetches data for a component, unless the store already has it. Pass the result to `AsyncContent`, which shows the
 * loading state and errors.
 */
export const useFetchOnce = (status: ERequestStatus, query?: Action) =>
  useQueryAction(status, query, status !== ERequestStatus.FULFILLED);

/** Like `useFetchOnce`, but fetches on every mount, after a lost connection, and when one of `dependencies` changes. */
export const useFetch = (status: ERequestStatus, query?: Action, ...dependencies: unknown[]) =>
  useQueryAction(status, query, true, dependencies);

/** Like `useFetch`, for data whose loading state and errors aren't shown. */
export const useSilentFetch = (query?: Action, ...dependencies: unknown[]) =>
  void useFetch(ERequestStatus.FULFILLED, query, ...dependencies);

function useQueryAction(
  status: ERequestStatus,
  query: Action | undefined,
  needsFetch: boolean,
  dependencies: unknown[] = [],
) {
  const dispatch = useDispatch();
  const needsRefetch = useEffectEvent(() => needsFetch);

  useEffectOn(
    () => {
      if (!query) return;
      const startsFetch = needsFetch && !hasRecentRequest(query);
      const untrack = trackQuery({ query, needsRefetch: () => needsRefetch(), isRunning: startsFetch });
      if (startsFetch) dispatch(query);
      return untrack;
    },
    query && JSON.stringify([query, dependencies]),
  );

  return {
    status: query ? status : ERequestStatus.FULFILLED,
    retry: () => void (query && dispatch(query)),
  };
}

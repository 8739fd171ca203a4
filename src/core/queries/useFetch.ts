import type { Action } from '@reduxjs/toolkit';
import { useEffectEvent } from 'react';
import { useDispatch } from 'react-redux';
import { getSocket } from '@/core/realtime/socket';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { useEffectOn } from '@/core/useEffectOn';
import { isReturningFromOffline } from '@/platform/reachability';
import { hasRecentRequest, refetchLater, trackQuery } from './activeQueries';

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
      // When a failed server returns, all phones mount their pages again at once. Those that have data can wait.
      const canWait = isReturningFromOffline() && status !== ERequestStatus.INIT && status !== ERequestStatus.REJECTED;
      const startsFetch = needsFetch && !canWait && !hasRecentRequest(query);
      const untrack = trackQuery({ query, needsRefetch: () => needsRefetch(), isRunning: startsFetch });
      if (startsFetch) dispatch(query);
      // Without a realtime connection, `eventsMissed` will refetch the data.
      else if (needsFetch && canWait && getSocket().connected) dispatch(refetchLater(query));
      return untrack;
    },
    query && JSON.stringify([query, dependencies]),
  );

  return {
    status: query ? status : ERequestStatus.FULFILLED,
    retry: () => void (query && dispatch(query)),
  };
}

import type { Action } from '@reduxjs/toolkit';
import { useSelector } from 'react-redux';
import type { RootState } from '@/app/state';
import { queryKey } from '@/core/queries/activeQueries';
import { useFetch } from '@/core/queries/useFetch';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { setPromotionsRequestFailed } from './actions';

/** For the workflows: lists count as "pending" until they are there, so a failure is noted beside them. */
export const noteFailure = (status: ERequestStatus, request: Action) =>
  status !== ERequestStatus.INIT && setPromotionsRequestFailed(queryKey(request), status === ERequestStatus.REJECTED);

/** Asks as `useFetch` does, and knows of a failure, for `Loaded`, which lets the player ask again. */
export function useRequest(request?: Action, status = ERequestStatus.PENDING) {
  const failed = useSelector((state: RootState) => state.promotions.failedRequests);
  return useFetch(request && failed.includes(queryKey(request)) ? ERequestStatus.REJECTED : status, request);
}

import type { Action } from '@reduxjs/toolkit';
import { useSelector } from 'react-redux';
import type { RootState } from '@/app/state';
import { getQueryKey } from '@/core/queries/activeQueries';
import { useFetch } from '@/core/queries/useFetch';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { setPromotionsRequestFailed } from './actions';

/** Stores whether a request has failed, since the list's own status doesn't show that. */
export const storeWhetherFailed = (status: ERequestStatus, action: Action) =>
  status !== ERequestStatus.INIT && setPromotionsRequestFailed(getQueryKey(action), status === ERequestStatus.REJECTED);

/** Like `useFetch`, but also returns the status "rejected" after a failure, so that `AsyncContent` offers a retry. */
export function usePromotionsFetch(action?: Action, status = ERequestStatus.PENDING) {
  const failed = useSelector((state: RootState) => state.promotions.failedRequests);
  return useFetch(action && failed.includes(getQueryKey(action)) ? ERequestStatus.REJECTED : status, action);
}

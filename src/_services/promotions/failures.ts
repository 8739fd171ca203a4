import type { Action } from '@reduxjs/toolkit';
import { useSelector } from 'react-redux';
import type { RootState } from '@/app/state';
import { nameOf } from '@/core/questions/questions';
import { useAskAnew } from '@/core/questions/useAsk';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { setPromotionsRequestFailed } from './actions';

/** For the workflows: lists count as "pending" until they are there, so a failure is noted beside them. */
export const noteFailure = (status: ERequestStatus, request: Action) =>
  status !== ERequestStatus.INIT && setPromotionsRequestFailed(nameOf(request), status === ERequestStatus.REJECTED);

/** Asks as `useAskAnew` does, and knows of a failure, for `Loaded`, which lets the player ask again. */
export function useRequest(request?: Action, status = ERequestStatus.PENDING) {
  const failed = useSelector((state: RootState) => state.promotions.failedRequests);
  return useAskAnew(request && failed.includes(nameOf(request)) ? ERequestStatus.REJECTED : status, request);
}

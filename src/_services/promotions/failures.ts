import type { Action } from '@reduxjs/toolkit';
import { useDispatch, useSelector } from 'react-redux';
import type { RootState } from '@/app/state';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { setPromotionsRequestFailed } from './actions';

/** For the workflows: lists count as "pending" until they are there, so a failure is noted beside them. */
export const noteFailure = (status: ERequestStatus, request: Action) =>
  status !== ERequestStatus.INIT && setPromotionsRequestFailed(nameOf(request), status === ERequestStatus.REJECTED);

/** A request that the server has not answered rightly, for `Loaded`, which lets the player ask again. */
export function useRequest(request: Action, status = ERequestStatus.PENDING) {
  const dispatch = useDispatch();
  const hasFailed = useSelector((state: RootState) => state.promotions.failedRequests.includes(nameOf(request)));
  return { status: hasFailed ? ERequestStatus.REJECTED : status, retry: () => void dispatch(request) };
}

/** An action's type and fields say what is asked for. */
export const nameOf = (request: Action) => JSON.stringify(request);

import type { Action } from '@reduxjs/toolkit';
import { call, put } from 'typed-redux-saga';
import { ERequestStatus } from '@/core/redux/requestStatus';

/** Does the work of a request, and lets the screens know how it goes. */
export function* withStatus(setStatus: (status: ERequestStatus) => Action, work: () => unknown) {
  yield* put(setStatus(ERequestStatus.PENDING));
  try {
    yield* call(work);
  } catch (error) {
    yield* put(setStatus(ERequestStatus.REJECTED));
    throw error;
  }
  yield* put(setStatus(ERequestStatus.FULFILLED));
}

import type { Action } from '@reduxjs/toolkit';
import { call, put } from 'typed-redux-saga';
import { ERequestStatus } from '@/core/redux/requestStatus';

/** Does the work of a request, and lets the screens know how it goes. Dropped work can be asked for again. */
export function* withStatus(setStatus: (status: ERequestStatus) => Action | false, work: () => unknown) {
  function* show(status: ERequestStatus) {
    const action = setStatus(status);
    if (action) yield* put(action);
  }

  let outcome = ERequestStatus.INIT;
  yield* show(ERequestStatus.PENDING);
  try {
    yield* call(work);
    outcome = ERequestStatus.FULFILLED;
  } catch (error) {
    outcome = ERequestStatus.REJECTED;
    throw error;
  } finally {
    yield* show(outcome);
  }
}

import type { Action } from '@reduxjs/toolkit';
import { call, put } from 'typed-redux-saga';
import { ERequestStatus } from '@/core/redux/requestStatus';

type SetStatus = (status: ERequestStatus) => Action | false;

/** Does the work of a request, and lets the screens know how it goes. Dropped work can be asked for again. */
export function* withStatus(setStatus: SetStatus, work: () => unknown) {
  // By a call: a `finally` that yields would let whoever is dropped within `yield*` go on after it.
  yield* call(workWithStatus, setStatus, work);
}

function* workWithStatus(setStatus: SetStatus, work: () => unknown) {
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

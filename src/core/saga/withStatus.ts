import type { Action } from '@reduxjs/toolkit';
import { call, put } from 'typed-redux-saga';
import { ERequestStatus } from '@/core/redux/requestStatus';

/** Returns the action that stores the status, or false if it isn't stored. */
type SetStatus = (status: ERequestStatus) => Action | false;

/** Runs a request and stores its status: pending, then fulfilled or rejected, or init again if it is cancelled. */
export function* withStatus(setStatus: SetStatus, request: () => unknown) {
  // Not `yield* runWithStatus(…)`: after a cancellation, the `yield` in its `finally` would let the caller continue.
  yield* call(runWithStatus, setStatus, request);
}

function* runWithStatus(setStatus: SetStatus, request: () => unknown) {
  function* store(status: ERequestStatus) {
    const action = setStatus(status);
    if (action) yield* put(action);
  }

  let outcome = ERequestStatus.INIT;
  yield* store(ERequestStatus.PENDING);
  try {
    yield* call(request);
    outcome = ERequestStatus.FULFILLED;
  } catch (error) {
    outcome = ERequestStatus.REJECTED;
    throw error;
  } finally {
    yield* store(outcome);
  }
}

import { type Action, isAnyOf, type Middleware } from '@reduxjs/toolkit';
import { getContext, setContext } from 'redux-saga/effects';
import { take } from 'typed-redux-saga';
import { setUserLogout, userLoginSuccess } from './actions';

export const isNewSignIn = (action: Action): action is ReturnType<typeof userLoginSuccess> =>
  userLoginSuccess.match(action) && !action.keepsSession;

export const beginsSession = isAnyOf(isNewSignIn, setUserLogout);

let current = 0;

/**
 * Returns the number of the current session. Asynchronous code outside of sagas compares it before and after a request,
 * and ignores the response if the number has changed.
 */
export const getPlayerSession = () => current;

export const countSessions: Middleware = () => (next) => (action) => {
  if (beginsSession(action)) current += 1;
  return next(action);
};

interface Membership {
  /** The number of the last session in which the saga may run. */
  last: number;
}

const MEMBERSHIP = 'playerSession';

/** Binds the saga, and everything it calls, to the current session. */
export function* joinSession() {
  const membership: Membership = { last: current };
  yield setContext({ [MEMBERSHIP]: membership });
  return membership;
}

/** Lets a saga that signs a player in or out continue in the next session. */
export function* enterNextSession() {
  const membership = (yield getContext(MEMBERSHIP)) as Membership | undefined;
  if (membership) membership.last = current + 1;
}

export function* untilSessionEnds(membership: Membership) {
  // A saga can already belong to the session that begins, for example after `enterNextSession`.
  do {
    yield* take(beginsSession);
  } while (membership.last >= current);
}

import { isAnyOf, type Middleware } from '@reduxjs/toolkit';
import { getContext, setContext } from 'redux-saga/effects';
import { take } from 'typed-redux-saga';
import { setUserLogout, userLoginSuccess } from './actions';

/** Matches the actions that begin a new session. */
export const beginsSession = isAnyOf(userLoginSuccess, setUserLogout);

let current = 0;

/**
 * Returns the number of the current session, which changes with each sign-in and sign-out. Sagas are cancelled when
 * their session ends. Other asynchronous code has to compare the numbers before and after a request, and to ignore the
 * response if they differ.
 */
export const getPlayerSession = () => current;

export const countSessions: Middleware = () => (next) => (action) => {
  if (beginsSession(action)) current += 1;
  return next(action);
};

/** The sessions to which a saga belongs. */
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

/** Lets a saga continue in the next session. For sagas that are about to sign a player in or out. */
export function* enterNextSession() {
  const membership = (yield getContext(MEMBERSHIP)) as Membership | undefined;
  if (membership) membership.last = current + 1;
}

/** Waits until the last session in which the saga may run has ended. */
export function* untilSessionEnds(membership: Membership) {
  // A sign-in or sign-out doesn't end the saga in two cases:
  // - The saga has called `enterNextSession`.
  // - The saga started after `countSessions` had counted the new session, but before the action reached the sagas. It
  //   already belongs to the new session.
  do {
    yield* take(beginsSession);
  } while (membership.last >= current);
}

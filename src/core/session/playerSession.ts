import { isAnyOf, type Middleware } from '@reduxjs/toolkit';
import { getContext, setContext } from 'redux-saga/effects';
import { take } from 'typed-redux-saga';
import { setUserLogout, userLoginSuccess } from './actions';

/** Matches the actions that begin a new session. */
export const beginsSession = isAnyOf(userLoginSuccess, setUserLogout);

let current = 0;

/**
 * The number of the current session. Workflows are cancelled when theirs ends. Other asynchronous code compares the
 * number from before a request with the one after it, and ignores the response if they differ.
 */
export const playerSession = () => current;

export const countSessions: Middleware = () => (next) => (action) => {
  if (beginsSession(action)) current += 1;
  return next(action);
};

/** The last session in which a workflow may run. */
interface Membership {
  last: number;
}

const MEMBERSHIP = 'playerSession';

/** Binds the workflow, and everything it calls, to the current session. */
export function* joinSession() {
  const membership: Membership = { last: current };
  yield setContext({ [MEMBERSHIP]: membership });
  return membership;
}

/** Lets a workflow that is about to sign a player in or out continue in the next session. */
export function* enterNextSession() {
  const membership = (yield getContext(MEMBERSHIP)) as Membership | undefined;
  if (membership) membership.last = current + 1;
}

export function* untilSessionEnds(membership: Membership) {
  // Store listeners run before the workflows: a new workflow may already belong to the session that the action begins.
  do yield* take([userLoginSuccess, setUserLogout]);
  while (membership.last >= current);
}

import { isAnyOf, type Middleware } from '@reduxjs/toolkit';
import { getContext, setContext } from 'redux-saga/effects';
import { take } from 'typed-redux-saga';
import { setUserLogout, userLoginSuccess } from '@/core/session/actions';

/** A sign-in and a sign-out begin the next session. */
export const beginsSession = isAnyOf(userLoginSuccess, setUserLogout);

let current = 0;

/**
 * The number of the player's session. Workflows are dropped with theirs; other code that waits for an answer keeps the
 * number meanwhile, and leaves the answer alone when it has changed.
 */
export const playerSession = () => current;

export const countSessions: Middleware = () => (next) => (action) => {
  if (beginsSession(action)) current += 1;
  return next(action);
};

/** The last session that a running workflow belongs to. */
interface Membership {
  last: number;
}

const MEMBERSHIP = 'playerSession';

/** Makes the workflow, with all that it calls, one of the present session. */
export function* joinSession() {
  const membership: Membership = { last: current };
  yield setContext({ [MEMBERSHIP]: membership });
  return membership;
}

/** Stands before a sign-in or sign-out that the workflow itself brings about: it goes on in the session that begins. */
export function* enterNextSession() {
  const membership = (yield getContext(MEMBERSHIP)) as Membership | undefined;
  if (membership) membership.last = current + 1;
}

export function* untilSessionEnds(membership: Membership) {
  // A store's listener may already ask for the next player while the workflows still hear of the change.
  do yield* take([userLoginSuccess, setUserLogout]);
  while (membership.last >= current);
}

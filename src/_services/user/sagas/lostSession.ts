import type { Action } from '@reduxjs/toolkit';
import { eventChannel } from 'redux-saga';
import { call, delay, put, select, takeEvery } from 'typed-redux-saga';
import { G } from '@/core/global/G';
import { ActionRequiredException, StatusException } from '@/core/http/exceptions';
import { isSameId } from '@/core/http/readers';
import { setInitDataAction } from '@/core/init-data/actions';
import { context } from '@/core/saga/context';
import { actionFailed } from '@/core/saga/failures';
import { putAndWait } from '@/core/saga/putAndWait';
import { takeEach, takeInTurn } from '@/core/saga/watchers';
import { playerChangedElsewhere, setUserLogout, userAuthLogout, userLoginSuccess } from '@/core/session/actions';
import { enterNextSession } from '@/core/session/playerSession';
import { showNotification } from '@/system/notifications/actions';
import { ESystemNotificationNames, sagaSystemNotification } from '@/system/notifications/system';
import { getUserInfo, setUserLogged, verifySessionAction, wsUserBalance } from '../actions';
import type { UserRecord } from '../records';
import { getLoggedUserCurrency, getUserId, getUserIsLogged } from '../selectors';

/** In ms. Another browser tab that is signing out restarts this one within this time. */
const SECOND_CHECK_DELAY = 1000;
const SIGN_OUT_TIMEOUT = 30_000;
/** Shortest time between two checks that no error has started, in ms. */
const MIN_INTERVAL = 5_000;

/** Detects a session that has expired or now belongs to another player. The server sends no event for either. */
export function* lostSessionSaga() {
  yield* takeEach([setInitDataAction, showNotification, actionFailed], checkAfterError);
  yield* takeInTurn(verifySessionAction, checkSession);

  const { instance: history } = yield* context('history');
  const navigations = eventChannel<object>((listener) => history.listen(listener));
  // Once the session is lost, some pages are just empty, without an error that would start a check.
  yield* takeEvery(navigations, checkWhenDue);
  // A sign-in opens the next page at once, with a session that needs no check yet.
  yield* takeEach(userLoginSuccess, () => {
    lastCheckAt = performance.now();
  });
  yield* takeEach(wsUserBalance, checkAfterOtherCurrency);
}

/** Not `Date.now()`: if the phone's clock were set back, the checks would stop until it has caught up. */
let lastCheckAt = performance.now();

function* checkWhenDue() {
  const previousCheckAt = lastCheckAt;
  yield* delay(Math.max(0, previousCheckAt + MIN_INTERVAL - performance.now()));
  // Several navigations can wait for the same check.
  if (lastCheckAt !== previousCheckAt) return;
  lastCheckAt = performance.now();
  yield* put(verifySessionAction());
}

/** The player may have switched to the other currency on another device. */
function* checkAfterOtherCurrency({ data: { currency } }: ReturnType<typeof wsUserBalance>) {
  if (currency && currency !== (yield* select(getLoggedUserCurrency))) yield* checkWhenDue();
}

function* checkAfterError(action: Action) {
  const mayBeSignedOut =
    (setInitDataAction.match(action) && !action.data.user) ||
    (showNotification.match(action) && action.notification.status === 'error') ||
    // Not after a failed session check, which would repeat forever.
    (actionFailed.match(action) && !verifySessionAction.match(action.failed));
  if (mayBeSignedOut) yield* put(verifySessionAction());
}

function* checkSession() {
  try {
    yield* compareSessions();
  } catch (error) {
    if (!(error instanceof ActionRequiredException)) throw error;
    // The server requires an e-mail code first. This action opens the form for it.
    yield* put(getUserInfo());
  }
}

/** Some servers answer a request without a session with status 401, instead of a response without a player. */
function toSignedOut(error: unknown): { user?: UserRecord } {
  if (error instanceof StatusException && error.status === 401) return {};
  throw error;
}

/** Signs out if two checks in a row find no player. */
function* compareSessions() {
  const { User } = yield* context('API');
  for (const pause of [0, SECOND_CHECK_DELAY]) {
    yield* delay(pause);
    // During a sign-out the session may have ended on the server only.
    if (G.LOGOUT_REQUESTS_BLOCKED || !(yield* select(getUserIsLogged))) return;
    const { user } = yield* call(() => User.getUserInfo().catch(toSignedOut));
    if (user) {
      if (isSameId(user._id, yield* select(getUserId))) yield* put(setUserLogged(user));
      else yield* put(playerChangedElsewhere(user._id));
      return;
    }
  }

  // A sign-out cancels the sagas of its session. This one has to continue, to show the notice.
  yield* enterNextSession();
  yield* putAndWait(userAuthLogout({ goToUrl: '/login' }), setUserLogout, SIGN_OUT_TIMEOUT);
  yield* put(
    sagaSystemNotification(ESystemNotificationNames.sessionEnded, { status: 'warning', showOnAllPages: true }),
  );
}

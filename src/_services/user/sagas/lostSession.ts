import type { Action } from '@reduxjs/toolkit';
import { eventChannel } from 'redux-saga';
import { call, delay, put, select, takeEvery } from 'typed-redux-saga';
import { doubtSessionAction, getUserInfo, setUserLogged } from '@/_services/user/actions';
import { getUserId, getUserIsLogged } from '@/_services/user/selectors';
import { getGlobalRecord } from '@/core/global/globalRecord';
import { DemandException } from '@/core/http/exceptions';
import { isSameId } from '@/core/http/isSameId';
import { setInitDataAction } from '@/core/init-data/actions';
import { context } from '@/core/saga/context';
import { workFailed } from '@/core/saga/failures';
import { putAndWait } from '@/core/saga/putAndWait';
import { takeEach, takeInTurn } from '@/core/saga/watchers';
import { playerOfOtherTab, setUserLogout, userAuthLogout } from '@/core/session/actions';
import { enterNextSession } from '@/core/session/playerSession';
import { showNotification } from '@/system/notifications/actions';
import { ESystemNotificationNames, sagaSystemNotification } from '@/system/notifications/system';

/** Another tab of the browser may be changing the player, and then starts this one anew. */
const PAUSE = 1000;
const SIGN_OUT_PATIENCE = 30_000;
/** How long the app relies on what it knows of a player who moves through it. */
const TRUST = 5_000;

/**
 * A server that ends a session by itself doesn't say so: it only knows no player any more. Or it knows someone else, whom
 * a page outside the app has signed in.
 */
export function* lostSessionSaga() {
  yield* takeEach([setInitDataAction, showNotification, workFailed], doubt);
  yield* takeInTurn(doubtSessionAction, checkSession);

  const { instance: history } = yield* context('history');
  const moves = eventChannel<object>((move) => history.listen(move));
  yield* takeEvery(moves, doubtNowAndThen);
}

let lastDoubt = Date.now();

/** Nothing fails on a page that only shows what the player has: it comes empty, or in the currency of another phone. */
function* doubtNowAndThen() {
  if (Date.now() - lastDoubt < TRUST) return;
  lastDoubt = Date.now();
  yield* put(doubtSessionAction());
}

/** Init data of a player names them. And what fails may fail for want of a player. */
function* doubt(action: Action) {
  const isStale =
    (setInitDataAction.match(action) && !action.data.user) ||
    (showNotification.match(action) && action.notification.status === 'error') ||
    // A check that fails tells nothing.
    (workFailed.match(action) && !doubtSessionAction.match(action.work));
  if (isStale) yield* put(doubtSessionAction());
}

/** The server may say nothing of the player before a code: the player's record is loaded by who knows what to do then. */
function* checkSession() {
  try {
    yield* compareSessions();
  } catch (demand) {
    if (!(demand instanceof DemandException)) throw demand;
    yield* put(getUserInfo());
  }
}

function* compareSessions() {
  const { User } = yield* context('API');
  for (const pause of [0, PAUSE]) {
    yield* delay(pause);
    // During a sign-out the server is ahead of the app.
    if (getGlobalRecord()?.LOGOUT_REQUESTS_BLOCKED || !(yield* select(getUserIsLogged))) return;
    const { user } = yield* call(() => User.getUserInfo());
    if (user) {
      if (isSameId(user._id, yield* select(getUserId))) yield* put(setUserLogged(user));
      else yield* put(playerOfOtherTab(String(user._id)));
      return;
    }
  }

  yield* enterNextSession();
  yield* putAndWait(userAuthLogout({ goToUrl: '/login' }), setUserLogout, SIGN_OUT_PATIENCE);
  yield* put(
    sagaSystemNotification(ESystemNotificationNames.sessionEnded, { status: 'warning', showOnAllPages: true }),
  );
}

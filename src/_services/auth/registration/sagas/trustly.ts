import type { Action } from '@reduxjs/toolkit';
import { all, call, delay, put, race, take } from 'typed-redux-saga';
import { clearTrustlyUserIdAction, dorvaneMetrikaStartAction } from '@/_services/cashier/actions';
import { setCashierIframeAction } from '@/_services/cashier/firstBundle';
import { getUserInfo, setUserLogged } from '@/_services/user/actions';
import { disconnectSocket } from '@/core/realtime/socket';
import { context } from '@/core/saga/context';
import { actionFailed } from '@/core/saga/failures';
import { takeEach } from '@/core/saga/watchers';
import { errorNotice } from '@/system/notifications/system';
import {
  cancelRegistrationByTrustlyAction,
  setTrustlyUserIdAction,
  startRegistrationByTrustlyAction,
  wsCompleteRegistrationByTrustlyAction,
} from '../actions';

/** Time for the server to start the new player's session, in ms. */
const SESSION_DELAY = 50;
/** In ms. */
const RETRY_DELAY = 3_000;

/** Registration through the player's bank, whose page the cashier shows. */
export function* trustlyRegistrationSaga() {
  yield* takeEach(startRegistrationByTrustlyAction, registerUserByTrustlySaga, { onError: errorNotice });
  yield* takeEach(cancelRegistrationByTrustlyAction, cancelRegistrationUserByTrustlySaga, { onError: errorNotice });
  yield* takeEach(wsCompleteRegistrationByTrustlyAction, completeTrustlyRegistrationSaga);
}

function* registerUserByTrustlySaga({ registrationData }: ReturnType<typeof startRegistrationByTrustlyAction>) {
  const { Registration } = yield* context('API');
  yield* put(dorvaneMetrikaStartAction());
  const { cash_url, cash_js_url, user_temporary_id } = yield* call(() =>
    Registration.registerByTrustly(registrationData),
  );
  if (!user_temporary_id) throw new Error('The response contains no temporary user id');
  yield* all([put(setCashierIframeAction({ cash_url, cash_js_url })), put(setTrustlyUserIdAction(user_temporary_id))]);
}

function* cancelRegistrationUserByTrustlySaga() {
  const { Registration } = yield* context('API');
  yield* call(() => Registration.cancelRegistration());
  yield* put(clearTrustlyUserIdAction()); // Also clears the bank's page in the cashier.
}

function* completeTrustlyRegistrationSaga() {
  yield* delay(SESSION_DELAY);
  const isGPS = true;
  yield* put(getUserInfo(isGPS));
  // The socket connects again at once, now with the player's session.
  disconnectSocket();
  // No other event reports the new player, so `getUserInfo` is repeated after each failure.
  while ((yield* race({ failed: take(isLoadFailed), loaded: take(setUserLogged) })).failed) {
    yield* delay(RETRY_DELAY);
    yield* put(getUserInfo(isGPS));
  }
}

const isLoadFailed = (action: Action) => actionFailed.match(action) && getUserInfo.match(action.failed);

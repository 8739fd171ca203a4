import { call, put } from 'typed-redux-saga';
import {
  acceptRGReminderAction,
  acceptTerms,
  clearTermsData,
  getConfirmSafetyUserFunds,
  getConfirmUserLimitsDeposit,
  getTermsData,
  setTermsData,
  setUserLogged,
  setUserUpdateData,
} from '@/_services/user/actions';
import { logFailure } from '@/core/log';
import { context } from '@/core/saga/context';
import { takeEach, takeNewest } from '@/core/saga/watchers';
import { ESystemModalNames, sagaSystemModalClose } from '@/system/modals/system';
import { ESystemNotificationNames, sagaSystemNotification } from '@/system/notifications/system';

/** What the player has to read and accept. */
export function* noticesSaga() {
  yield* takeNewest(getTermsData, loadTerms);
  yield* takeEach(acceptTerms, sendAcceptedTerms);
  yield* takeEach(getConfirmSafetyUserFunds, acceptSafetyOfFunds);
  yield* takeEach(getConfirmUserLimitsDeposit, acceptDepositLimits);
  yield* takeEach(acceptRGReminderAction, acceptReminder);
}

function* loadTerms() {
  const API = yield* context('API');
  try {
    yield* put(setTermsData(yield* call([API.UserTerms, API.UserTerms.getTermsData])));
  } catch (error) {
    logFailure(error);
    yield* put(sagaSystemModalClose(ESystemModalNames.confirmLicenseModal));
    yield* showServerError();
  }
}

/** Whatever comes of it, the modal goes; a player who hasn't accepted is soon asked again. */
function* sendAcceptedTerms({ body }: ReturnType<typeof acceptTerms>) {
  const API = yield* context('API');
  try {
    yield* put(setUserLogged(yield* call([API.UserTerms, API.UserTerms.acceptTermsData], body)));
    yield* put(clearTermsData());
  } catch (error) {
    logFailure(error);
    yield* showServerError();
  }
  yield* put(sagaSystemModalClose(ESystemModalNames.confirmLicenseModal));
}

// An answer that doesn't say how it went is an acceptance; only the reminder's must say so.

function* acceptSafetyOfFunds() {
  const API = yield* context('API');
  const success = yield* call([API.User, API.User.confirmSafetyUserFunds]);
  if (success === false) yield* showServerError();
  else yield* put(setUserUpdateData({ cashier_popup: true }));
}

function* acceptDepositLimits() {
  const API = yield* context('API');
  const success = yield* call([API.User, API.User.confirmUserLimitsDeposit]);
  if (success === false) yield* showServerError();
  else yield* put(setUserUpdateData({ deposit_limits_popup: true }));
}

function* acceptReminder({ onFailure }: ReturnType<typeof acceptRGReminderAction>) {
  const API = yield* context('API');
  try {
    if (!(yield* call([API.User, API.User.acceptRGReminderPopup]))) throw new Error('The server did not take it');
    yield* put(setUserUpdateData({ rg_reminder_popup: true }));
  } catch (error) {
    logFailure(error);
    yield* showServerError();
    onFailure?.();
  }
}

function* showServerError() {
  yield* put(sagaSystemNotification(ESystemNotificationNames.serverMessage500, { status: 'error' }));
}

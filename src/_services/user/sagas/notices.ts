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
import { tellError } from '@/system/notifications/system';
import { tellFailure } from '@/system/notifications/system/tellFailure';

/** What the player has to read and accept. */
export function* noticesSaga() {
  yield* takeNewest(getTermsData, loadTerms);
  yield* takeEach(acceptTerms, sendAcceptedTerms);
  yield* takeEach(getConfirmSafetyUserFunds, tellFailure(acceptSafetyOfFunds));
  yield* takeEach(getConfirmUserLimitsDeposit, tellFailure(acceptDepositLimits));
  yield* takeEach(acceptRGReminderAction, acceptReminder);
}

function* loadTerms() {
  const API = yield* context('API');
  try {
    yield* put(setTermsData(yield* call([API.UserTerms, API.UserTerms.getTermsData])));
  } catch (error) {
    logFailure(error);
    yield* put(sagaSystemModalClose(ESystemModalNames.confirmLicenseModal));
    yield* put(tellError(error));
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
    yield* put(tellError(error));
  }
  yield* put(sagaSystemModalClose(ESystemModalNames.confirmLicenseModal));
}

function* acceptSafetyOfFunds() {
  const API = yield* context('API');
  yield* call([API.User, API.User.confirmSafetyUserFunds]);
  yield* put(setUserUpdateData({ cashier_popup: true }));
}

function* acceptDepositLimits() {
  const API = yield* context('API');
  yield* call([API.User, API.User.confirmUserLimitsDeposit]);
  yield* put(setUserUpdateData({ deposit_limits_popup: true }));
}

function* acceptReminder({ onFailure }: ReturnType<typeof acceptRGReminderAction>) {
  const API = yield* context('API');
  try {
    yield* call([API.User, API.User.acceptRGReminderPopup]);
    yield* put(setUserUpdateData({ rg_reminder_popup: true }));
  } catch (error) {
    logFailure(error);
    yield* put(tellError(error));
    onFailure?.();
  }
}

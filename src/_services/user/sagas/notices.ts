import { call, put } from 'typed-redux-saga';
import {
  acceptRGReminderAction,
  acceptTerms,
  clearTermsData,
  getConfirmSafetyUserFunds,
  getConfirmUserLimitsDeposit,
  getTermsData,
  setTermsData,
  setTermsStatus,
  setUserLogged,
  setUserUpdateData,
} from '@/_services/user/actions';
import { context } from '@/core/saga/context';
import { takeEach, takeNewest } from '@/core/saga/watchers';
import { ESystemModalNames, sagaSystemModalClose } from '@/system/modals/system';
import { tellError } from '@/system/notifications/system';

/** What the player has to read and accept. */
export function* noticesSaga() {
  yield* takeNewest(getTermsData, getUserTermsSaga, { status: setTermsStatus, tell: closeTerms });
  yield* takeEach(acceptTerms, acceptTermsSaga, { tell: closeTerms });
  yield* takeEach(getConfirmSafetyUserFunds, confirmSafetyUserFunds, { tell: tellError });
  yield* takeEach(getConfirmUserLimitsDeposit, confirmUserLimitsDeposit, { tell: tellError });
  yield* takeEach(acceptRGReminderAction, userAcceptRGReminderSaga, { tell: tellReminder });
}

function* getUserTermsSaga() {
  const { UserTerms } = yield* context('API');
  yield* put(setTermsData(yield* call(() => UserTerms.getTermsData())));
}

function* acceptTermsSaga({ body }: ReturnType<typeof acceptTerms>) {
  const { UserTerms } = yield* context('API');
  yield* put(setUserLogged(yield* call(() => UserTerms.acceptTermsData(body))));
  yield* put(clearTermsData());
  yield* put(sagaSystemModalClose(ESystemModalNames.confirmLicenseModal));
}

/** The modal goes also then; a player who hasn't accepted is soon asked again. */
function* closeTerms(error: unknown) {
  yield* put(sagaSystemModalClose(ESystemModalNames.confirmLicenseModal));
  return tellError(error);
}

function* confirmSafetyUserFunds() {
  const { User } = yield* context('API');
  yield* call(() => User.confirmSafetyUserFunds());
  yield* put(setUserUpdateData({ cashier_popup: true }));
}

function* confirmUserLimitsDeposit() {
  const { User } = yield* context('API');
  yield* call(() => User.confirmUserLimitsDeposit());
  yield* put(setUserUpdateData({ deposit_limits_popup: true }));
}

function* userAcceptRGReminderSaga() {
  const { User } = yield* context('API');
  yield* call(() => User.acceptRGReminderPopup());
  yield* put(setUserUpdateData({ rg_reminder_popup: true }));
}

function tellReminder(error: unknown, { onFailure }: ReturnType<typeof acceptRGReminderAction>) {
  onFailure?.();
  return tellError(error);
}

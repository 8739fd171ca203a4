import { call, put } from 'typed-redux-saga';
import type { Api } from '@/core/http/ServerApi';
import { context } from '@/core/saga/context';
import { takeEach, takeNewest } from '@/core/saga/watchers';
import { ESystemModalNames, sagaSystemModalClose } from '@/system/modals/system';
import { errorNotice } from '@/system/notifications/system';
import { fromPlayerRecord, requestAndVerify } from '@/system/requests/requestAndVerify';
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
} from '../actions';

/** Loads and accepts terms, reminders and other notices that the player has to confirm. */
export function* noticesSaga() {
  yield* takeNewest(getTermsData, getUserTermsSaga, { status: setTermsStatus, onError: closeTerms });
  yield* takeEach(acceptTerms, acceptTermsSaga, { onError: closeTerms });
  const acceptFunds = createAcceptSaga('cashier_popup', (User) => User.confirmSafetyUserFunds());
  yield* takeEach(getConfirmSafetyUserFunds, acceptFunds, { onError: errorNotice });
  const acceptDepositLimits = createAcceptSaga('deposit_limits_popup', (User) => User.confirmUserLimitsDeposit());
  yield* takeEach(getConfirmUserLimitsDeposit, acceptDepositLimits, { onError: errorNotice });
  const acceptReminder = createAcceptSaga('rg_reminder_popup', (User) => User.acceptRGReminderPopup());
  yield* takeEach(acceptRGReminderAction, acceptReminder, { onError: showReminderError });
}

function* getUserTermsSaga() {
  const { UserTerms } = yield* context('API');
  yield* put(setTermsData(yield* call(() => UserTerms.getTermsData())));
}

function* acceptTermsSaga({ body }: ReturnType<typeof acceptTerms>) {
  const { UserTerms } = yield* context('API');
  const user = yield* requestAndVerify(
    () => UserTerms.acceptTermsData(body),
    fromPlayerRecord(
      (user) => Boolean('terms_accepted' in body ? user.terms_accepted : user.privacypolicy_accepted) && user,
    ),
  );
  yield* put(setUserLogged(user));
  yield* put(clearTermsData());
  yield* put(sagaSystemModalClose(ESystemModalNames.confirmLicenseModal));
}

/** Closes the terms after an error. They open again if the player hasn't accepted them. */
function* closeTerms(error: unknown) {
  yield* put(sagaSystemModalClose(ESystemModalNames.confirmLicenseModal));
  return errorNotice(error);
}

type Notice = 'cashier_popup' | 'deposit_limits_popup' | 'rg_reminder_popup';

/** Creates the saga that accepts a notice. The player's record has a field for each of them. */
const createAcceptSaga = (notice: Notice, request: (User: Api['User']) => Promise<unknown>) =>
  function* () {
    const { User } = yield* context('API');
    yield* requestAndVerify(
      () => request(User),
      fromPlayerRecord((user) => Boolean(user[notice])),
    );
    yield* put(setUserUpdateData({ [notice]: true }));
  };

function showReminderError(error: unknown, { onFailure }: ReturnType<typeof acceptRGReminderAction>) {
  onFailure?.();
  return errorNotice(error);
}

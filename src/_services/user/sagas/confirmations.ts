import { call, delay, put, race, select } from 'typed-redux-saga';
import { UnusableResponseException } from '@/core/http/exceptions';
import type { Api } from '@/core/http/ServerApi';
import { refetchLater } from '@/core/queries/activeQueries';
import { isBackground } from '@/core/queries/backgroundFetch';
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
  setUserUpdateData,
} from '../actions';
import { isAcceptanceMissingSelector } from '../selectors';
import { reloadInOtherTabs, storeChangedUser } from './currencies';

/** Longest time that the modal covers the app without the terms, in ms. */
const TERMS_TIMEOUT = 10_000;

export function* confirmationsSaga() {
  yield* takeNewest(getTermsData, getUserTermsSaga, { storeStatus: setTermsStatus, onError: closeTerms });
  yield* takeEach(acceptTerms, acceptTermsSaga, { onError: errorNotice });
  const confirmFunds = createConfirmSaga('cashier_popup', (User) => User.confirmSafetyUserFunds());
  yield* takeEach(getConfirmSafetyUserFunds, confirmFunds, { onError: errorNotice });
  const confirmDepositLimits = createConfirmSaga('deposit_limits_popup', (User) => User.confirmUserLimitsDeposit());
  yield* takeEach(getConfirmUserLimitsDeposit, confirmDepositLimits, { onError: errorNotice });
  const confirmReminder = createConfirmSaga('rg_reminder_popup', (User) => User.acceptRGReminderPopup());
  yield* takeEach(acceptRGReminderAction, confirmReminder, { onError: errorNotice });
}

function* getUserTermsSaga(query: ReturnType<typeof getTermsData>) {
  const { UserTerms } = yield* context('API');
  const { terms } = yield* race({
    terms: call(() => UserTerms.getTermsData()),
    // In the background, the modal is closed.
    ...(!isBackground(query) && { timeout: delay(TERMS_TIMEOUT) }),
  });
  if (!terms) throw new UnusableResponseException('The terms have not been answered');
  yield* put(setTermsData(terms));
}

function* acceptTermsSaga({ body }: ReturnType<typeof acceptTerms>) {
  const { UserTerms } = yield* context('API');
  const user = yield* requestAndVerify(
    () => UserTerms.acceptTermsData(body),
    fromPlayerRecord((user) => {
      const isAccepted = 'terms_accepted' in body ? user.terms_accepted : user.privacypolicy_accepted;
      return isAccepted && user;
    }),
  );
  yield* call(storeChangedUser, user);
  // If another acceptance is missing, its terms may have loaded already.
  if (!(yield* select(isAcceptanceMissingSelector))) yield* put(clearTermsData());
  yield* put(sagaSystemModalClose(ESystemModalNames.confirmLicenseModal));
  yield* reloadInOtherTabs();
}

/** Closes the modal, in which the player can't do anything. It opens again when the terms have loaded. */
function* closeTerms(error: unknown) {
  yield* put(sagaSystemModalClose(ESystemModalNames.confirmLicenseModal));
  yield* put(refetchLater(getTermsData()));
  return errorNotice(error);
}

/** Field of the player's record that is true once the player has confirmed a text. */
type ConfirmationField = 'cashier_popup' | 'deposit_limits_popup' | 'rg_reminder_popup';

const createConfirmSaga = (field: ConfirmationField, request: (User: Api['User']) => Promise<unknown>) =>
  function* () {
    const { User } = yield* context('API');
    yield* requestAndVerify(
      () => request(User),
      fromPlayerRecord((user) => Boolean(user[field])),
    );
    yield* put(setUserUpdateData({ [field]: true }));
  };

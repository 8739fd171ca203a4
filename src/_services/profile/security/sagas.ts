/*
 * Runs the server requests of the security page. `securitySaga` connects each request action to a
 * worker; the workers call the API and put the results in the store, while failures go to the
 * `onError` handlers. Both changes of settings go through `requestAndVerify`, which can check the
 * player's actual state if a response is lost.
 */
import { call, put, select } from 'typed-redux-saga';
import { setUserUpdateData } from '@/_services/user/actions';
import { getUserField } from '@/_services/user/selectors';
import { FieldsValidationException } from '@/core/http/exceptions';
import type { FieldError } from '@/core/http/serverTexts';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { context } from '@/core/saga/context';
import { takeEach, takeNewest } from '@/core/saga/watchers';
import { errorNotice } from '@/system/notifications/system';
import { fromPlayerRecord, requestAndVerify } from '@/system/requests/requestAndVerify';
import { EProfileNotificationNames, sagaProfileNotification } from '../notifications';
import {
  changePaymentConfirmAction,
  changeUserPasswordAction,
  clearAuthHistory,
  getAuthHistoryAction,
  setAuthHistoryAction,
  setAuthHistoryRequestStatusAction,
  setPaymentConfirmAction,
  setUserPasswordErrors,
  setUserPasswordSuccess,
} from './actions';
import { getUserPasswordRequestStatus } from './selectors';

export function* securitySaga() {
  // Has no `storeStatus`, because the password's status is set by the reducer and by the success
  // and error actions.
  yield* takeEach(changeUserPasswordAction, changePasswordWorker, { onError: showPasswordErrors });
  // Only the newest request counts, so a slow response for page 2 can't replace page 3. Clearing
  // the history also ends the load.
  yield* takeNewest(getAuthHistoryAction, getAuthHistoryWorker, {
    storeStatus: setAuthHistoryRequestStatusAction,
    until: [clearAuthHistory],
    onError: errorNotice,
  });
  yield* takeEach(changePaymentConfirmAction, changePaymentConfirmWorker, {
    storeStatus: setPaymentConfirmAction,
    onError: errorNotice,
  });
}

function* changePasswordWorker({ fields }: ReturnType<typeof changeUserPasswordAction>) {
  const { ProfileSecurity, User } = yield* context('API');
  yield* requestAndVerify<unknown>(
    () => ProfileSecurity.changeUserPassword(fields),
    // If the response is lost, checks whether the player now has the new password.
    () => call(() => User.checkPassword(fields.new_password)),
  );
  // Put before the success action, so the notice is already sent when the form learns that it can
  // close.
  yield* put(sagaProfileNotification(EProfileNotificationNames.userChangePasswordSuccessAlert, { status: 'success' }));
  yield* put(setUserPasswordSuccess());
}

/** Shows field errors in the form, and others in a notice. */
function* showPasswordErrors(error: unknown) {
  // Unmounting the form resets the status, so the form is open while the status is pending.
  const isFormOpen = (yield* select(getUserPasswordRequestStatus)) === ERequestStatus.PENDING;
  // Stays empty for errors that don't belong to fields, and for all errors once the form is
  // closed, as nobody would see them there.
  const fields = isFormOpen && error instanceof FieldsValidationException ? error.getFields().map(toFormError) : [];
  // Put even without field errors, since the status would otherwise stay pending and the form
  // disabled.
  yield* put(setUserPasswordErrors(fields));
  return fields.length ? undefined : errorNotice(error);
}

/**
 * Errors for a field that the form doesn't have are shown at the new password, so that they aren't
 * lost: "password" becomes "new_password", while "old_password" is kept.
 */
const toFormError = ({ field, error }: FieldError): FieldError => ({
  field: ['old_password', 'confirm_password'].includes(field) ? field : 'new_password',
  error,
});

/**
 * The default page is set here rather than left to the API, because `activePage` has to be stored
 * too.
 */
function* getAuthHistoryWorker({ pageNum = 1, pageSize }: ReturnType<typeof getAuthHistoryAction>) {
  const { ProfileSecurity } = yield* context('API');
  const page = yield* call(() => ProfileSecurity.getAuthHistory({ page_num: pageNum, page_size: pageSize }));
  yield* put(setAuthHistoryAction({ ...page, activePage: pageNum }));
}

function* changePaymentConfirmWorker() {
  const { ProfileSecurity } = yield* context('API');
  // The action carries no value, so the target is the opposite of the stored setting. A missing
  // setting counts as off and gives `true`.
  const isWanted = !(yield* select(getUserField('payment_confirmation_enabled')));
  const change = yield* requestAndVerify(
    async () => ({ payment_confirmation_enabled: await ProfileSecurity.changePaymentConfirm(isWanted) }),
    fromPlayerRecord((user) => {
      // `Boolean` makes a missing field equal to `false`; without it, `undefined === false` would
      // make a finished switch-off look undone.
      const isDone = Boolean(user.payment_confirmation_enabled) === isWanted;
      // Gives `false` if the player's record doesn't have the wanted value yet, and otherwise the
      // same shape as the request's own result.
      return isDone && { payment_confirmation_enabled: isWanted };
    }),
  );
  // Updates the user's data, from which the switch reads its position. The request's status is
  // stored separately.
  yield* put(setUserUpdateData(change));
}

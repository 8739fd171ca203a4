/*
 * Sends the account details that the player has filled in and turns the outcome into the app's
 * next step. A success ends in `userLoginSuccess` with the page to open, while `handleError` picks
 * the follow-up of a failure by the class of its exception. Both paths call `enterNextSession`
 * before they dispatch an action that starts or ends the player's session. The request status and
 * the field errors go to the store, where the forms read them.
 */
import { put } from 'typed-redux-saga';
import { ConfirmEmailWithEnterCodeException } from '@/_services/user/exceptions';
import { requireUser } from '@/_services/user/requireUser';
import { FieldsValidationException } from '@/core/http/exceptions';
import { getInitDataAction } from '@/core/init-data/actions';
import { disconnectSocket } from '@/core/realtime/socket';
import { getNextPath } from '@/core/routing/getNextPath';
import { go, history } from '@/core/routing/history';
import { context } from '@/core/saga/context';
import { putAndWait } from '@/core/saga/putAndWait';
import { takeEach } from '@/core/saga/watchers';
import { setUserLogout, userAuthLogout, userLoginSuccess } from '@/core/session/actions';
import { enterNextSession } from '@/core/session/playerSession';
import { settings } from '@/core/settings';
import { fromPlayerRecord, requestAndVerify } from '@/system/requests/requestAndVerify';
import { setShowEmailConfirmationWithCode } from '../email-confirmation/actions';
import { ConfirmEmailException, ConfirmPhoneException, GoToSupportException } from '../exceptions';
import { EAuthNotificationNames, sagaAuthNotification } from '../notifications';
import { parseEmailCodeException } from '../parsers';
import { changeQuery } from '../query';
import type { SignInResponse } from '../records';
import { setShouldConfirmUserPhoneAction } from '../registration/actions';
import {
  callGoToSupportNotification,
  setRequiredFields,
  setRequiredFieldsErrors,
  setRequiredFieldsRequestStatus,
  setShouldConfirmEmail,
} from './actions';

/**
 * The status goes to the store, so a form that is mounted again during the request can still show
 * it as pending.
 */
export function* setRequiredFieldsSaga() {
  yield* takeEach(setRequiredFields, userSetRequiredFields, {
    storeStatus: setRequiredFieldsRequestStatus,
    onError: handleError,
  });
  // `handleError` reaches the support alert through this watcher, too, since it dispatches the
  // same action.
  yield* takeEach(callGoToSupportNotification, goToSupportNotification);
}

function* userSetRequiredFields({ data }: ReturnType<typeof setRequiredFields>) {
  const { UserFillRequiredFields } = yield* context('API');
  const response = yield* requestAndVerify<SignInResponse>(
    () => UserFillRequiredFields.setRequiredFields(data),
    fromPlayerRecord((user) => {
      // Fields are still open, so the record doesn't prove that the request succeeded. A missing
      // or empty list passes.
      if (user.fill_required_fields?.length) return false;
      // The lost response must have asked for the phone's SMS code.
      if (data.phone && !user.has_confirmed_phone) throw new ConfirmPhoneException(user.phone, user._id);
      // There is no `redirect_url` in this result, so the saga falls back to `nextPath`.
      return { user };
    }),
  );
  const { user, redirect_url } = requireUser(response);
  // Without this, `userLoginSuccess` would also cancel this saga.
  yield* enterNextSession();
  // The player may have opened another page meanwhile, such as the support.
  const { pathname, search } = history.location;
  // On the form, the player goes to the stored next path or else to `/`. Anywhere else they stay:
  // `/support?a=1` gives `/support?a=1`, query included.
  const nextPath = pathname.includes('/fill-required-fields') ? (getNextPath() ?? '/') : pathname + search;
  // The server's redirect comes first. `||` also skips an empty one.
  yield* put(userLoginSuccess(user, redirect_url || nextPath));
}

function* handleError(error: unknown) {
  if (error instanceof GoToSupportException) {
    yield* put(callGoToSupportNotification());
  } else if (error instanceof FieldsValidationException) {
    yield* put(setRequiredFieldsErrors(error.getFields()));
  } else if (error instanceof ConfirmEmailWithEnterCodeException) {
    // The server has ended the session, so the app signs out, too.
    yield* enterNextSession();
    yield* put(setUserLogout());
    disconnectSocket();
    // Replaces the player's menus.
    yield* put(getInitDataAction({ partner: settings.partner }));
    yield* put(setShowEmailConfirmationWithCode(parseEmailCodeException(error)));
    go('/email-confirmation', { replace: true, state: history.location.state });
  } else if (error instanceof ConfirmEmailException) {
    // Here the server hasn't ended the session.
    yield* enterNextSession();
    // Waits until `setUserLogout` has come through. With a plain `put`, the sign-out could still
    // be running when the modal's state is set.
    yield* putAndWait(userAuthLogout({ disableNavigate: true }), setUserLogout);
    // Opens a modal, so it comes after the sign-out, which closes all modals.
    yield* put(setShouldConfirmEmail(error.getEmail()));
  } else if (error instanceof ConfirmPhoneException) {
    const { phone, userId } = error.getData();
    // The player may have opened the terms meanwhile, but only this page asks for the code.
    const pathname = '/fill-required-fields';
    // Keeps what the history entry already holds and adds the phone. Spreading `null` adds
    // nothing, so an entry without state works, too.
    const state = { ...(history.location.state as object | null), phoneToConfirm: { phone, userId } };
    history.push({ pathname, search: `${changeQuery({ phone, userId })}` }, state);
    yield* put(setShouldConfirmUserPhoneAction({ phone, userId }));
  } else {
    return sagaAuthNotification(EAuthNotificationNames.unexpectedError, { status: 'error' });
  }
}

function* goToSupportNotification() {
  yield* put(sagaAuthNotification(EAuthNotificationNames.goToSupportAlert, { status: 'error' }));
}

/*
 * Runs the confirmation of an e-mail address: checking the entered code, sending another e-mail,
 * changing the address and noticing that it was confirmed elsewhere. `emailConfirmationSaga`
 * connects actions to workers, which call the API and put results into the store, where the form
 * reads them. The code check and the address change go through `requestAndVerify`, whose second
 * function asks `findPlayer` for the real state. The stored pending confirmation is what the form
 * shows, and tells `endConfirmation` that somebody is still waiting.
 */
import { call, put, select } from 'typed-redux-saga';
import { getUserInfo, setUserLogged, setUserUpdateData } from '@/_services/user/actions';
import { createEmailMaybeSentNotice } from '@/_services/user/createEmailMaybeSentNotice';
import { getUserEmailResend, isEmailUnconfirmed } from '@/_services/user/emailConfirmation';
import { getLoggedUser } from '@/_services/user/selectors';
import type { LoggedUser } from '@/_services/user/types';
import { getErrorText, ServerErrorException } from '@/core/http/exceptions';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { history } from '@/core/routing/history';
import { context } from '@/core/saga/context';
import { takeEach, takeNewest } from '@/core/saga/watchers';
import { ESystemNotificationNames, sagaSystemNotification } from '@/system/notifications/system';
import { createErrorHandler, toFields } from '@/system/requests/createErrorHandler';
import { requestAndVerify } from '@/system/requests/requestAndVerify';
import {
  ChangedEmailAlreadyExistsException,
  MaxConfirmEmailCodeAttempsExeptions,
  ResendEmailAlreadyConfirmedException,
} from '../exceptions';
import { findPlayer } from '../findPlayer';
import { EAuthModalNames, sagaAuthModal } from '../modals';
import { CONFIRMED, createNextPath } from '../nextPath';
import { EAuthNotificationNames, sagaAuthNotification, sagaAuthNotificationClose } from '../notifications';
import { parseEmailCodeException } from '../parsers';
import { signInCancelActions } from '../signInActions';
import { signInWith } from '../signInWith';
import {
  clearUserEmailChangeErrorAction,
  getPendingConfirmation,
  getUserEmailCode,
  setCodeErrorRequestAttempts,
  setPendingConfirmationStatus,
  setShowEmailConfirmationWithCode,
  setUserEmailChangeAction,
  setUserEmailChangeErrorAction,
  setUserEmailCodeError,
  setUserEmailCodeStatus,
  setUserEmailResend,
  setUserEmailResendStatus,
} from './actions';
import type { MailResponse } from './api';
import { getShouldConfirmEmailWithCode } from './selectors';

/** In ms. */
const NOTICE_DURATION = 10_000;
/**
 * Stored untranslated after a failed address change; `EmailChanger` passes it through `t` when it
 * validates the field.
 */
const UNEXPECTED_ERROR = 'An unexpected error occurred. Please try again later';

export function* emailConfirmationSaga() {
  yield* takeEach(setUserLogged, endConfirmation);
  yield* takeNewest(getPendingConfirmation, loadPendingConfirmation, { storeStatus: setPendingConfirmationStatus });
  // Has `until`, unlike the other watchers here, because a correct code also signs the player in.
  // Too many attempts set a flag that replaces the code input with a message, field errors go to
  // `useConfirmationForm`, and the rest becomes a notice.
  yield* takeEach(getUserEmailCode, userSendConfirmation, {
    storeStatus: setUserEmailCodeStatus,
    until: signInCancelActions,
    onError: createErrorHandler(
      [[MaxConfirmEmailCodeAttempsExeptions, setCodeErrorRequestAttempts(true)], toFields(setUserEmailCodeError)],
      unexpectedErrorNotice,
    ),
  });
  // Without an address no status is stored, matching the worker's early return, so nothing seems
  // pending when no request is sent. An already confirmed address stores `false`, on which
  // `useConfirmationProcess` shows a notice and closes the form.
  yield* takeEach(getUserEmailResend, userResendConfirmationEmail, {
    storeStatus: (status, { email }) => Boolean(email) && setUserEmailResendStatus(status),
    onError: createErrorHandler(
      [[ResendEmailAlreadyConfirmedException, setUserEmailResend(false)]],
      (error) => createEmailMaybeSentNotice(error) || unexpectedErrorNotice(),
    ),
  });
  // Shares the status of resending, because the change sends an e-mail too and the form has one
  // spinner for both. Errors are stored as text for the address field instead of becoming a
  // notice.
  yield* takeEach(setUserEmailChangeAction, userSetNewEmailSaga, {
    storeStatus: setUserEmailResendStatus,
    onError: createErrorHandler(
      [
        [
          ChangedEmailAlreadyExistsException,
          setUserEmailChangeErrorAction('Cannot set this email. Please, take another or contact support'),
        ],
        [
          ServerErrorException,
          (error: ServerErrorException) => setUserEmailChangeErrorAction(getErrorText(error, UNEXPECTED_ERROR)),
        ],
      ],
      () => setUserEmailChangeErrorAction(UNEXPECTED_ERROR),
    ),
  });
}

const unexpectedErrorNotice = () =>
  sagaAuthNotification(EAuthNotificationNames.unexpectedError, { status: 'error', delay: NOTICE_DURATION });

function* loadPendingConfirmation() {
  const { confirmation } = yield* findPlayer();
  if (confirmation) yield* put(setShowEmailConfirmationWithCode(parseEmailCodeException(confirmation)));
}

/** If the response is lost, the player's record shows whether the code was accepted. */
function* userSendConfirmation({ code, email }: ReturnType<typeof getUserEmailCode>) {
  const { UserEmailConfirmation } = yield* context('API');
  const { pathname: startPathname } = history.location;
  const player = yield* select(getLoggedUser);
  const isSignedIn = yield* signInWith(
    () =>
      requestAndVerify(
        () => UserEmailConfirmation.sendEmailConfirmCode(code, email),
        function* () {
          const { user, confirmation: pendingConfirmation } = yield* findPlayer();
          // A confirmed player proves that the code was accepted, so this result lets the sign-in
          // go on without the lost response.
          if (user && !isEmailUnconfirmed(user)) return { user };
          // False if the address is still unconfirmed, undefined if that is unknown.
          return user || pendingConfirmation ? false : undefined;
        },
      ),
    ({ redirect_url }) => {
      // A signed-in player who sent the code on `/profile` and is now on `/game?id=5` gets
      // `/game?id=5` as the next path. Someone who wasn't signed in at the start gets the path
      // made from `redirect_url`.
      const { pathname, search } = history.location;
      // A signed-in player may have opened another page meanwhile, such as a game.
      const hasLeft = player && pathname !== startPathname;
      return hasLeft ? pathname + search : createNextPath(redirect_url, CONFIRMED.email);
    },
  );
  if (!isSignedIn) return;
  yield* showConfirmed();
}

/** Ends the confirmation by code if the address was confirmed elsewhere, such as by the link in the e-mail. */
function* endConfirmation({ user }: ReturnType<typeof setUserLogged>) {
  // Runs on every `setUserLogged`, so without the second check an ordinary sign-in with a
  // confirmed address would show the notice too.
  if (isEmailUnconfirmed(user) || !(yield* select(getShouldConfirmEmailWithCode))) return;
  yield* put(setShowEmailConfirmationWithCode({}));
  // Closes the code modal, as after a correct code.
  yield* put(setUserEmailCodeStatus(ERequestStatus.FULFILLED));
  yield* showConfirmed();
}

function* showConfirmed() {
  // The earlier notice asks the player to confirm the address, which is now done.
  yield* put(sagaAuthNotificationClose(EAuthNotificationNames.sendEmailConfirmLinkSuccessAlert));
  yield* put(
    sagaSystemNotification(ESystemNotificationNames.locationQueryEmailConfirmAlert, {
      status: 'success',
      showOnAllPages: true,
    }),
  );
}

function* userResendConfirmationEmail({ email, showModal }: ReturnType<typeof getUserEmailResend>) {
  if (!email) return;

  const { UserEmailConfirmation } = yield* context('API');
  const { mailbox_link } = yield* call(() => UserEmailConfirmation.resendEmail(email));
  yield* put(setUserEmailResend(true));
  // Read after the response, so a player who has signed out meanwhile gets no modal.
  const player = yield* select(getLoggedUser);
  if (showModal && player) yield* openCodeModal(player, player.email, mailbox_link);
  yield* showEmailSent();
}

function* userSetNewEmailSaga({ newEmail, userId, updateMailBoxLink }: ReturnType<typeof setUserEmailChangeAction>) {
  const { UserEmailConfirmation } = yield* context('API');
  const player = yield* select(getLoggedUser);
  // Taken before the request, since `storeNewEmail` later overwrites both sources.
  const previousEmail = player ? player.email : (yield* select(getShouldConfirmEmailWithCode))?.userEmail;
  // The server may return the address in lower case.
  const equalsNewEmail = (email = '') => email.toLowerCase() === newEmail.toLowerCase();
  // Without this, the same error text twice in a row would leave the store unchanged, and the
  // effect in `useEmailChangerForm` wouldn't show it again.
  yield* put(clearUserEmailChangeErrorAction());
  const { mailbox_link } = yield* requestAndVerify<MailResponse>(
    () => UserEmailConfirmation.setNewUserEmail(newEmail, userId),
    function* () {
      // If the player enters the same address again, nothing shows whether another e-mail was sent.
      if (equalsNewEmail(previousEmail)) return undefined;
      const { user, confirmation: pendingConfirmation } = yield* findPlayer();
      // A match counts as success, though without a mailbox link; a different address means that
      // the change wasn't made.
      if (user) return equalsNewEmail(user.email) ? { mailbox_link: undefined } : false;
      if (!pendingConfirmation) return undefined;
      return equalsNewEmail(pendingConfirmation.getEmail())
        ? { mailbox_link: pendingConfirmation.getMailBoxLink() }
        : false;
    },
  );
  updateMailBoxLink?.(mailbox_link);
  yield* storeNewEmail(newEmail, mailbox_link);
  yield* put(setUserEmailResend(true));
  // With `isGPS`, the player's position is checked, too.
  const isGPS = true;
  yield* put(getUserInfo(isGPS));
  if (player) yield* openCodeModal(player, newEmail, mailbox_link);
  yield* showEmailSent();
}

/** Stores the new address itself: visitors have no player record, and a player's reload may fail. */
function* storeNewEmail(userEmail: string, mailBoxLink?: string) {
  const storedConfirmation = yield* select(getShouldConfirmEmailWithCode);
  // Keeps `canChangeEmail` and `userId`, but replaces the link even with undefined, as the old one
  // belonged to the previous address.
  if (storedConfirmation)
    yield* put(setShowEmailConfirmationWithCode({ ...storedConfirmation, userEmail, mailBoxLink }));
  // The form prefers the player's address to the pending one, so this one has to change too.
  if (yield* select(getLoggedUser)) yield* put(setUserUpdateData({ email: userEmail }));
}

/**
 * Fills the store before opening the modal, because the form inside reads the address and the
 * right to change it from there.
 */
function* openCodeModal({ can_change_email, _id }: LoggedUser, userEmail: string | undefined, mailBoxLink?: string) {
  yield* put(
    setShowEmailConfirmationWithCode({ userEmail, canChangeEmail: can_change_email, userId: _id, mailBoxLink }),
  );
  yield* put(sagaAuthModal(EAuthModalNames.confirmEmailByCodeModal));
}

function* showEmailSent() {
  const { sendEmailConfirmLinkSuccessAlert } = EAuthNotificationNames;
  yield* put(sagaAuthNotification(sendEmailConfirmLinkSuccessAlert, { status: 'success', delay: NOTICE_DURATION }));
}

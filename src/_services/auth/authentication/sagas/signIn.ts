import { actionChannel, call, cancelled, delay, put, race, select, spawn, take } from 'typed-redux-saga';
import { getUserInfoPartialAction, setUserUpdateData } from '@/_services/user/actions';
import { ConfirmEmailWithEnterCodeException } from '@/_services/user/exceptions';
import type { UserRecord } from '@/_services/user/records';
import {
  ActionRequiredException,
  FieldsValidationException,
  getErrorText,
  ServerErrorException,
  UnusableResponseException,
} from '@/core/http/exceptions';
import { logFailure } from '@/core/log';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { changeRoute } from '@/core/routing/actions';
import { getNextPath } from '@/core/routing/getNextPath';
import { go, history } from '@/core/routing/history';
import { context } from '@/core/saga/context';
import type { TrackedAction } from '@/core/saga/useDispatchAndWait';
import { takeEach } from '@/core/saga/watchers';
import { withStatus } from '@/core/saga/withStatus';
import { ESystemNotificationNames, sagaSystemNotificationClose } from '@/system/notifications/system';
import { fromPlayerRecord, requestAndVerify } from '@/system/requests/requestAndVerify';
import { setCaptchaType } from '../../captcha/actions';
import { addCaptcha } from '../../captcha/addCaptcha';
import { showFieldErrors } from '../../captcha/showFieldErrors';
import { ECaptchaTypeName } from '../../captcha/types';
import { setShowEmailConfirmationWithCode } from '../../email-confirmation/actions';
import {
  ConfirmEmailException,
  ConfirmPhoneException,
  RecaptchaRequiredException,
  TwoFactorAuthorizationException,
  UserAlreadyLoggedException,
  WrongMultipleAttempts,
} from '../../exceptions';
import { EAuthNotificationNames, sagaAuthNotification, sagaAuthNotificationClose } from '../../notifications';
import { parseEmailCodeException } from '../../parsers';
import { setVerificationSmsCodeMaxAttempts } from '../../phone-confirmation/actions';
import type { SignInResponse } from '../../records';
import { setShouldConfirmUserPhoneAction } from '../../registration/actions';
import { signInCancelActions } from '../../signInActions';
import { signInWith } from '../../signInWith';
import {
  postAuthLogin,
  setAuthEmailConfirmation,
  setAuthLoginAlertError,
  setAuthLoginError,
  setAuthRequestStatus,
  setAuthTwoFactorAuthorization,
  setAuthWithSid,
  setNewPasswordAction,
} from '../actions';
import { getShouldTwoFactorAuthorization } from '../selectors';
import { renewSession } from './signOut';

type SignIn = ReturnType<typeof postAuthLogin> | ReturnType<typeof setAuthWithSid>;

/** In ms. */
const ROUTE_CHANGE_TIMEOUT = 1000;
const NOTICE_DURATION = 10_000;

export function* userAuthenticationLoginSaga() {
  yield* takeEach([postAuthLogin, setAuthWithSid], userAuthenticationLogin, { until: signInCancelActions });
  yield* takeEach(setAuthLoginAlertError, showAlertError);
  yield* takeEach(setNewPasswordAction, setNewPassword);
}

function* userAuthenticationLogin(signIn: SignIn) {
  const isByForm = 'login' in signIn;
  // The reducer has already set this status, but cancelling an older sign-in resets it.
  if (isByForm) yield* put(setAuthRequestStatus(ERequestStatus.PENDING));
  // Only one notice is shown at a time, so old notices would delay new ones.
  yield* put(sagaSystemNotificationClose(ESystemNotificationNames.sessionEnded));
  yield* put(sagaSystemNotificationClose(ESystemNotificationNames.userBlocked));
  yield* put(sagaAuthNotificationClose(EAuthNotificationNames.loginAlertError));
  yield* put(sagaAuthNotificationClose(EAuthNotificationNames.recaptchaErrorAlert));
  try {
    const isSignedIn = yield* signInWith(
      () => requestSession(signIn),
      // A sign-in by fingerprint or in the browser names no page.
      () => signIn.nextPathName ?? getNextPath() ?? '/',
    );
    if (!isSignedIn) yield* put(setAuthRequestStatus(ERequestStatus.REJECTED));
  } catch (error) {
    const isRetried = yield* handleError(error, signIn);
    if (!isRetried) yield* put(setAuthRequestStatus(ERequestStatus.REJECTED));
  } finally {
    if (isByForm && (yield* cancelled())) yield* put(setAuthRequestStatus(ERequestStatus.INIT));
  }
}

function* requestSession(signIn: SignIn) {
  const { UserAuthentication, User } = yield* context('API');
  if (signIn.sid || !('login' in signIn)) {
    const request = () => UserAuthentication.authWithSid(signIn.sid ?? '');
    // If the response is lost, the same request shows whether the player is signed in.
    return yield* sendSignIn(request, request);
  }

  const login = yield* addCaptcha(signIn.login, 'user_login');
  return yield* sendSignIn(
    () => UserAuthentication.login(login),
    async () => {
      const { user } = await User.getUserInfo();
      // Another browser tab may have signed in a different player.
      return user && hasLogin(user, login.login) ? { user } : {};
    },
  );
}

function hasLogin({ email, phone, phones = [] }: UserRecord, login: string) {
  const simplify = (name = '') => name.toLowerCase().replace(/^\+/, '');
  return [email, phone, ...phones.map((entry) => entry.phone)].some((name) => simplify(name) === simplify(login));
}

function* sendSignIn(request: () => Promise<SignInResponse>, verify: () => Promise<SignInResponse>) {
  try {
    return yield* call(request);
  } catch (error) {
    if (!(error instanceof UnusableResponseException)) throw error;
    try {
      const response = yield* call(verify);
      if (response.user) return response;
    } catch (failure) {
      if (failure instanceof ActionRequiredException) throw failure;
      logFailure(failure);
    }
    // The server may still complete the sign-in, so the app continues with a new session.
    yield* spawn(renewSession);
    throw error;
  }
}

/** Returns whether the sign-in was retried. */
function* handleError(error: unknown, signIn: SignIn) {
  // Classes that extend FieldsValidationException have to come before it.
  if (error instanceof RecaptchaRequiredException) {
    yield* put(setCaptchaType([ECaptchaTypeName.GOOGLE, { googleCaptchaKey: error.getGoogleCaptchaKey() }]));
    if (yield* retry(signIn)) return true;
    yield* showFieldErrors(error, setAuthLoginError);
  } else if (error instanceof UserAlreadyLoggedException) {
    // While the session belongs to a player, the server ignores the login and password.
    yield* renewSession();
    if (yield* retry(signIn)) return true;
    yield* put(setAuthLoginAlertError(getErrorText(error)));
  } else if (error instanceof TwoFactorAuthorizationException) {
    // If the code was already required, the player has entered a wrong one.
    const isCodeWrong = yield* select(getShouldTwoFactorAuthorization);
    yield* put(isCodeWrong ? setAuthLoginError(error.getFields()) : setAuthTwoFactorAuthorization(true));
  } else if (error instanceof FieldsValidationException) {
    yield* showFieldErrors(error, setAuthLoginError);
  } else if (error instanceof ConfirmEmailWithEnterCodeException) {
    yield* put(setAuthTwoFactorAuthorization(false));
    yield* put(setShowEmailConfirmationWithCode(parseEmailCodeException(error)));
    // Not a modal, which would be lost if the phone reloads the app while the player reads the e-mail.
    go('/email-confirmation', { state: history.location.state });
  } else if (error instanceof ConfirmEmailException) {
    yield* put(setAuthTwoFactorAuthorization(false));
    yield* put(setAuthEmailConfirmation(error.getEmail() || true));
  } else if (error instanceof ConfirmPhoneException) {
    const { phone, userId, smsResult } = error.getData();
    yield* put(setShouldConfirmUserPhoneAction({ phone, userId }));
    // If the last SMS was sent too recently, the player sees the same message as after too many attempts.
    if (smsResult?.error_code === 'MIN_SMS_SEND_TIMEOUT') yield* put(setVerificationSmsCodeMaxAttempts(true));
  } else if (error instanceof WrongMultipleAttempts) {
    go('/recovery-password');
    const notice = { status: 'warning', settings: { error: getErrorText(error) } } as const;
    yield* put(sagaAuthNotification(EAuthNotificationNames.loginWrongMultipleAttempts, notice));
  } else {
    logFailure(error);
    yield* put(setAuthLoginAlertError(getErrorText(error)));
  }
  return false;
}

function* retry(signIn: SignIn & TrackedAction) {
  if (signIn.meta?.isAutomaticRetry || !('login' in signIn)) return false;
  const action = postAuthLogin(signIn.login, undefined, signIn.nextPathName);
  yield* put({ ...action, meta: { isAutomaticRetry: true } } satisfies TrackedAction);
  return true;
}

function* showAlertError({ error }: ReturnType<typeof setAuthLoginAlertError>) {
  // The last line of this saga runs it again, without an error.
  if (!error) return;
  yield* put(sagaAuthNotification(EAuthNotificationNames.loginAlertError, { status: 'error', settings: { error } }));
  yield* put(setAuthLoginAlertError(''));
}

function* setNewPassword({ password, confirmPassword }: ReturnType<typeof setNewPasswordAction>) {
  const { showPasswordChangeSuccess, showPasswordChangeError } = EAuthNotificationNames;
  try {
    const { UserAuthentication } = yield* context('API');
    yield* withStatus(setAuthRequestStatus, () =>
      requestAndVerify<unknown>(
        () => UserAuthentication.setNewPassword(password, confirmPassword),
        fromPlayerRecord((user) => !user.need_fill_password),
      ),
    );
    yield* put(setUserUpdateData({ need_fill_password: false }));

    // Waits up to a second for a `changeRoute`, because it would close the notice.
    const changes = yield* actionChannel(changeRoute.type);
    // The player may have opened another page meanwhile, such as a game.
    if (history.location.pathname.includes('/create-password')) go('/', { replace: true });
    yield* race([take(changes), delay(ROUTE_CHANGE_TIMEOUT)]);
    changes.close();
    yield* put(sagaAuthNotification(showPasswordChangeSuccess, { status: 'success' }));
  } catch (error) {
    // Closes the page if the password was already set on another device.
    yield* put(getUserInfoPartialAction(['need_fill_password']));
    const reason = error instanceof ServerErrorException ? getErrorText(error, '') : '';
    const notice = { status: 'error', delay: NOTICE_DURATION, showOnAllPages: true, settings: { reason } } as const;
    yield* put(sagaAuthNotification(showPasswordChangeError, notice));
  }
}

import { actionChannel, call, cancelled, delay, put, race, select, spawn, take } from 'typed-redux-saga';
import { setCaptchaType } from '@/_services/auth/captcha/actions';
import { addCaptcha } from '@/_services/auth/captcha/addCaptcha';
import { showFieldErrors } from '@/_services/auth/captcha/showFieldErrors';
import { ECaptchaTypeName } from '@/_services/auth/captcha/types';
import { setShowEmailConfirmationWithCode } from '@/_services/auth/email-confirmation/actions';
import {
  ConfirmEmailException,
  ConfirmPhoneException,
  RecaptchaRequiredException,
  TwoFactorAuthorizationException,
  UserAlreadyLoggedException,
  WrongMultipleAttempts,
} from '@/_services/auth/exceptions';
import { letIn } from '@/_services/auth/letIn';
import { EAuthModalNames, sagaAuthModal } from '@/_services/auth/modals';
import {
  EAuthNotificationNames,
  sagaAuthNotification,
  sagaAuthNotificationClose,
} from '@/_services/auth/notifications';
import { parseEmailCodeDemand } from '@/_services/auth/parsers';
import { setVerificationSmsCodeMaxAttempts } from '@/_services/auth/phone-confirmation/actions';
import type { SignInAnswer } from '@/_services/auth/records';
import { setShouldConfirmUserPhoneAction } from '@/_services/auth/registration/actions';
import { endOfAttempt } from '@/_services/auth/waysIn';
import { getUserInfoPartialAction, setUserUpdateData } from '@/_services/user/actions';
import { ConfirmEmailWithEnterCodeException } from '@/_services/user/exceptions';
import type { UserRecord } from '@/_services/user/records';
import { DemandException, FieldsValidationException, NoAnswerException, playerText } from '@/core/http/exceptions';
import { logFailure } from '@/core/log';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { changeRoute } from '@/core/routing/actions';
import { go } from '@/core/routing/history';
import { context } from '@/core/saga/context';
import type { Followed } from '@/core/saga/useWork';
import { takeEach } from '@/core/saga/watchers';
import { withStatus } from '@/core/saga/withStatus';
import { ESystemNotificationNames, sagaSystemNotificationClose } from '@/system/notifications/system';
import { fromPlayerRecord, requestAndVerify } from '@/system/requests/requestAndVerify';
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

const ROUTE_CHANGE_LIMIT = 1000;
const NOTICE_TIME = 10_000;

export function* userAuthenticationLoginSaga() {
  yield* takeEach([postAuthLogin, setAuthWithSid], userAuthenticationLogin, { until: endOfAttempt });
  yield* takeEach(setAuthLoginAlertError, tellAlertError);
  yield* takeEach(setNewPasswordAction, setNewPassword);
}

function* userAuthenticationLogin(signIn: SignIn) {
  const isByForm = 'login' in signIn;
  // What this attempt has dropped has just taken the status back.
  if (isByForm) yield* put(setAuthRequestStatus(ERequestStatus.PENDING));
  // Notices are shown one after the other: what comes of this attempt would wait behind them.
  yield* put(sagaSystemNotificationClose(ESystemNotificationNames.sessionEnded));
  yield* put(sagaSystemNotificationClose(ESystemNotificationNames.userBlocked));
  yield* put(sagaAuthNotificationClose(EAuthNotificationNames.loginAlertError));
  yield* put(sagaAuthNotificationClose(EAuthNotificationNames.recaptchaErrorAlert));
  try {
    const isIn = yield* letIn(
      () => requestSession(signIn),
      () => signIn.nextPathName ?? '/',
    );
    if (!isIn) yield* put(setAuthRequestStatus(ERequestStatus.REJECTED));
  } catch (error) {
    const goesOn = yield* explain(error, signIn);
    if (!goesOn) yield* put(setAuthRequestStatus(ERequestStatus.REJECTED));
  } finally {
    if (isByForm && (yield* cancelled())) yield* put(setAuthRequestStatus(ERequestStatus.INIT));
  }
}

function* requestSession(signIn: SignIn) {
  const { UserAuthentication, User } = yield* context('API');
  if (signIn.sid || !('login' in signIn)) {
    const enter = () => UserAuthentication.authWithSid(signIn.sid ?? '');
    return yield* enterOnce(enter, enter);
  }

  const login = yield* addCaptcha(signIn.login, 'user_login');
  return yield* enterOnce(
    () => UserAuthentication.login(login),
    async () => {
      const { user } = await User.getUserInfo();
      // Another tab of the browser may have signed in somebody else.
      return user && isNamed(user, login.login) ? { user } : {};
    },
  );
}

/** Whether this is the player's e-mail address or one of their phone numbers. */
function isNamed({ email, phone, phones = [] }: UserRecord, login: string) {
  const simplify = (name = '') => name.toLowerCase().replace(/^\+/, '');
  return [email, phone, ...phones.map((entry) => entry.phone)].some((name) => simplify(name) === simplify(login));
}

/** Without an answer the server may have let the player in all the same. If nobody can tell, the session ends. */
function* enterOnce(enter: () => Promise<SignInAnswer>, findOut: () => Promise<SignInAnswer>) {
  try {
    return yield* call(enter);
  } catch (error) {
    if (!(error instanceof NoAnswerException)) throw error;
    try {
      const answer = yield* call(findOut);
      if (answer.user) return answer;
    } catch (demand) {
      if (demand instanceof DemandException) throw demand;
      logFailure(demand);
    }
    yield* spawn(renewSession);
    throw error;
  }
}

/** Turns what keeps the player out into what the sign-in screens show or ask for. Says whether the sign-in goes on. */
function* explain(error: unknown, signIn: SignIn) {
  const refusal = refusals.find(({ type }) => error instanceof type);
  if (refusal) return yield* refusal.handle(error as never, signIn);

  logFailure(error);
  yield* put(setAuthLoginAlertError(playerText(error)));
}

/** Sends the same sign-in again, once at most. */
function* repeat(signIn: SignIn & Followed) {
  if (signIn.isRetry?.() || !('login' in signIn)) return false;
  const again = postAuthLogin(signIn.login, undefined, signIn.nextPathName);
  yield* put({ ...again, isRetry: () => true } satisfies Followed);
  return true;
}

/** The first that fits decides: some of these classes are kinds of others. */
const refusals = [
  when(RecaptchaRequiredException, function* (error, signIn) {
    yield* put(setCaptchaType([ECaptchaTypeName.GOOGLE, { googleCaptchaKey: error.getGoogleCaptchaKey() }]));
    return (yield* repeat(signIn)) || (yield* showFieldErrors(error, setAuthLoginError));
  }),

  // The server looks at nothing that was typed while the session has a player, whoever that is.
  when(UserAlreadyLoggedException, function* (error, signIn) {
    yield* renewSession();
    if (yield* repeat(signIn)) return true;
    yield* put(setAuthLoginAlertError(playerText(error)));
  }),

  when(TwoFactorAuthorizationException, function* (error) {
    const isCodeWrong = yield* select(getShouldTwoFactorAuthorization);
    yield* put(isCodeWrong ? setAuthLoginError(error.getFields()) : setAuthTwoFactorAuthorization(true));
  }),

  when(FieldsValidationException, (error) => showFieldErrors(error, setAuthLoginError)),

  // The code of the second factor was right: its window makes room.
  when(ConfirmEmailWithEnterCodeException, function* (error) {
    yield* put(setAuthTwoFactorAuthorization(false));
    yield* put(setShowEmailConfirmationWithCode(parseEmailCodeDemand(error)));
    yield* put(sagaAuthModal(EAuthModalNames.confirmEmailByCodeModal));
  }),

  when(ConfirmEmailException, function* () {
    yield* put(setAuthTwoFactorAuthorization(false));
    yield* put(setAuthEmailConfirmation());
  }),

  when(ConfirmPhoneException, function* (error) {
    const { phone, userId, smsResult } = error.getData();
    yield* put(setShouldConfirmUserPhoneAction({ phone, userId }));
    if (smsResult?.error_code === 'MIN_SMS_SEND_TIMEOUT') yield* put(setVerificationSmsCodeMaxAttempts(true));
  }),

  when(WrongMultipleAttempts, function* (error) {
    go('/recovery-password');

    const settings = { error: playerText(error) };
    yield* put(
      sagaAuthNotification(EAuthNotificationNames.loginWrongMultipleAttempts, { status: 'warning', settings }),
    );
  }),
];

function when<Refusal extends Error>(
  type: abstract new (...args: never[]) => Refusal,
  handle: (error: Refusal, signIn: SignIn) => Generator,
) {
  return { type, handle };
}

/** On any page: a link from the browser signs in wherever the app has opened. */
function* tellAlertError({ error }: ReturnType<typeof setAuthLoginAlertError>) {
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

    // A change of route takes down what is shown, so the notice comes after it.
    const changes = yield* actionChannel(changeRoute.type);
    go('/');
    yield* race([take(changes), delay(ROUTE_CHANGE_LIMIT)]);
    changes.close();
    yield* put(sagaAuthNotification(showPasswordChangeSuccess, { status: 'success' }));
  } catch {
    // Another phone may have set one: then the page has nothing to ask any more.
    yield* put(getUserInfoPartialAction(['need_fill_password']));
    const notice = { status: 'error', delay: NOTICE_TIME, showOnAllPages: true } as const;
    yield* put(sagaAuthNotification(showPasswordChangeError, notice));
  }
}

import { actionChannel, call, delay, put, race, select, take } from 'typed-redux-saga';
import { setCaptchaType } from '@/_services/auth/captcha/actions';
import { settleCaptcha } from '@/_services/auth/captcha/settleCaptcha';
import { showFieldErrors } from '@/_services/auth/captcha/showFieldErrors';
import { ECaptchaTypeName } from '@/_services/auth/captcha/types';
import { setShowEmailConfirmationWithCode } from '@/_services/auth/email-confirmation/actions';
import {
  ConfirmEmailException,
  ConfirmEmailWithEnterCodeException,
  ConfirmPhoneException,
  RecaptchaRequiredException,
  TwoFactorAuthorizationException,
  UserAlreadyLoggedException,
  WrongMultipleAttempts,
} from '@/_services/auth/exceptions';
import { EAuthModalNames, sagaAuthModal } from '@/_services/auth/modals';
import {
  EAuthNotificationNames,
  sagaAuthNotification,
  sagaAuthNotificationClose,
} from '@/_services/auth/notifications';
import { isLoginOf, parseEmailCodeDemand, requireUser } from '@/_services/auth/parsers';
import { setShouldConfirmUserPhoneAction } from '@/_services/auth/registration/actions';
import { checkGeoPosition, checkGeoPositionResultAction } from '@/_services/geo-position/actions';
import { setVerificationSmsCodeMaxAttempts } from '@/_services/profile/verification/actions';
import { getUserInfo, setUserUpdateData } from '@/_services/user/actions';
import { FieldsValidationException, playerText } from '@/core/http/exceptions';
import { EInitDataRegulation } from '@/core/init-data/enums';
import { getInitDataRegulationSelector } from '@/core/init-data/selectors';
import { logFailure } from '@/core/log';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { changeRoute } from '@/core/routing/actions';
import { go } from '@/core/routing/history';
import { ask } from '@/core/saga/ask';
import { context } from '@/core/saga/context';
import { takeEach } from '@/core/saga/watchers';
import { withStatus } from '@/core/saga/withStatus';
import { setUserLogout, userAuthLogout, userLoginSuccess } from '@/core/session/actions';
import { enterNextSession } from '@/core/session/playerSession';
import { ESystemNotificationNames, sagaSystemNotificationClose } from '@/system/notifications/system';
import {
  postAuthLogin,
  resetAuthErrors,
  setAuthEmailConfirmation,
  setAuthLoginAlertError,
  setAuthLoginError,
  setAuthRequestStatus,
  setAuthTwoFactorAuthorization,
  setAuthWithSid,
  setNewPasswordAction,
} from '../actions';
import { applyInitDataChange } from '../initDataChange';
import { getShouldTwoFactorAuthorization } from '../selectors';
import { identifyVisitor } from '../visitorId';

type SignIn = ReturnType<typeof postAuthLogin> | ReturnType<typeof setAuthWithSid>;

const ROUTE_CHANGE_LIMIT = 1000;
const NOTICE_TIME = 10_000;

/** The sign-ins that the app has sent again by itself. */
const repeats = new WeakSet<SignIn>();

/** Counts the times that the form has begun anew, or has gone: what it was answered before means nothing to it now. */
let forms = 0;

export function* userAuthenticationLoginSaga() {
  yield* takeEach(resetAuthErrors, () => {
    forms += 1;
  });
  yield* takeEach([postAuthLogin, setAuthWithSid], userAuthenticationLogin);
  yield* takeEach(setAuthLoginAlertError, tellAlertError);
  yield* takeEach(setNewPasswordAction, setNewPassword);
}

function* userAuthenticationLogin(signIn: SignIn) {
  const form = forms;
  yield* put(sagaSystemNotificationClose(ESystemNotificationNames.userBlocked));
  yield* put(sagaAuthNotificationClose(EAuthNotificationNames.loginAlertError));
  try {
    const { user, init_data_change: change } = requireUser(yield* requestSession(signIn));

    if (change?.regulation === EInitDataRegulation.ONTARIO) {
      const result = yield* ask(checkGeoPosition(true), checkGeoPositionResultAction);
      if (!result?.isIn) {
        yield* put(setAuthRequestStatus(ERequestStatus.REJECTED));
        return;
      }
    }

    yield* enterNextSession();
    yield* put(userLoginSuccess(user, signIn.nextPathName ?? '/'));
    if (change && !user.blocked) yield* applyInitDataChange(change, user);
    yield* identifyVisitor();
  } catch (error) {
    if ('login' in signIn && form !== forms) return;
    const goesOn = yield* explain(error, signIn);
    if (!goesOn) yield* put(setAuthRequestStatus(ERequestStatus.REJECTED));
  }
}

function* requestSession(signIn: SignIn) {
  const { UserAuthentication } = yield* context('API');
  if (signIn.sid || !('login' in signIn)) return yield* call(() => UserAuthentication.authWithSid(signIn.sid ?? ''));

  const login = yield* settleCaptcha(signIn.login, 'user_login');
  return yield* call(() => UserAuthentication.login(login));
}

/** Turns what keeps the player out into what the sign-in screens show or ask for. Says whether the sign-in goes on. */
function* explain(error: unknown, signIn: SignIn) {
  const refusal = refusals.find(({ type }) => error instanceof type);
  if (refusal) return yield* refusal.handle(error as never, signIn);

  logFailure(error);
  yield* put(setAuthLoginAlertError(playerText(error)));
}

/** Sends the same sign-in again, once at most. */
function* repeat(signIn: SignIn) {
  if (repeats.has(signIn) || !('login' in signIn)) return false;
  const again = postAuthLogin(signIn.login, undefined, signIn.nextPathName);
  repeats.add(again);
  yield* put(again);
  return true;
}

/** Whether the session is of the player who signs in. What can't be told counts as another's. */
function* isOwnSession(signIn: SignIn) {
  const { User } = yield* context('API');
  try {
    const { user } = yield* call(() => User.getUserInfo());
    return 'login' in signIn && user !== undefined && isLoginOf(user, signIn.login.login);
  } catch (error) {
    logFailure(error);
    return false;
  }
}

/** The first that fits decides: some of these classes are kinds of others. */
const refusals = [
  when(RecaptchaRequiredException, function* (error, signIn) {
    yield* put(setCaptchaType([ECaptchaTypeName.GOOGLE, { googleCaptchaKey: error.getGoogleCaptchaKey() }]));
    return (yield* repeat(signIn)) || (yield* showFieldErrors(error, setAuthLoginError));
  }),

  // The server looks at nothing that was typed while the session has a player, whoever that is.
  when(UserAlreadyLoggedException, function* (error, signIn) {
    if (yield* isOwnSession(signIn)) {
      const regulation = yield* select(getInitDataRegulationSelector);
      yield* put(getUserInfo(regulation === EInitDataRegulation.ONTARIO));
      return false;
    }
    yield* enterNextSession();
    yield* ask(userAuthLogout({ disableNavigate: true }), setUserLogout);
    if (yield* repeat(signIn)) return true;
    yield* put(setAuthLoginAlertError(playerText(error)));
  }),

  when(TwoFactorAuthorizationException, function* (error) {
    const isCodeWrong = yield* select(getShouldTwoFactorAuthorization);
    yield* put(isCodeWrong ? setAuthLoginError(error.getFields()) : setAuthTwoFactorAuthorization(true));
  }),

  when(FieldsValidationException, (error) => showFieldErrors(error, setAuthLoginError)),

  when(ConfirmEmailWithEnterCodeException, function* (error) {
    yield* put(setShowEmailConfirmationWithCode(parseEmailCodeDemand(error)));
    yield* put(sagaAuthModal(EAuthModalNames.confirmEmailByCodeModal));
  }),

  when(ConfirmEmailException, function* () {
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
    yield* withStatus(setAuthRequestStatus, () => UserAuthentication.setNewPassword(password, confirmPassword));
    yield* put(setUserUpdateData({ need_fill_password: false }));

    // A change of route takes down what is shown, so the notice comes after it.
    const changes = yield* actionChannel(changeRoute.type);
    go('/');
    yield* race([take(changes), delay(ROUTE_CHANGE_LIMIT)]);
    changes.close();
    yield* put(sagaAuthNotification(showPasswordChangeSuccess, { status: 'success' }));
  } catch {
    yield* put(sagaAuthNotification(showPasswordChangeError, { status: 'error', delay: NOTICE_TIME }));
  }
}

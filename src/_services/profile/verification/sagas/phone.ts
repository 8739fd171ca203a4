import { call, delay, put, select } from 'typed-redux-saga';
import { userLoginSuccess } from '@/_services/auth/authentication/actions';
import { applyInitDataChange } from '@/_services/auth/authentication/initDataChange';
import { createNextPath } from '@/_services/auth/nextPath';
import { requireUser } from '@/_services/auth/parsers';
import { EProfileNotificationNames, sagaProfileNotification } from '@/_services/profile/notifications';
import { setUserLogged } from '@/_services/user/actions';
import { getUserIsLogged } from '@/_services/user/selectors';
import { FieldsValidationException } from '@/core/http/exceptions';
import { getInitDataLangSettingsSelector } from '@/core/init-data/selectors';
import { changeRoute } from '@/core/routing/actions';
import { LocationManager } from '@/core/routing/LocationManager';
import { context } from '@/core/saga/context';
import { takeEach, takeNewest } from '@/core/saga/watchers';
import { withStatus } from '@/core/saga/withStatus';
import { enterNextSession } from '@/core/session/playerSession';
import { tellFailure } from '@/system/notifications/system/tellFailure';
import {
  getVerification,
  getVerificationPhone,
  getVerificationPhoneIsValid,
  getVerificationSmsCode,
  resetVerificationPhone,
  setVerificationPhoneData,
  setVerificationPhoneError,
  setVerificationPhoneIsValid,
  setVerificationPhoneOTPCall,
  setVerificationPhoneStatus,
  setVerificationPhones,
  setVerificationPhoneValidateStatus,
  setVerificationSmsCodeError,
  setVerificationSmsCodeMaxAttempts,
  setVerificationSmsCodeStatus,
} from '../actions';
import {
  CaptchaRequiredException,
  InvalidPhoneException,
  MinSmsSendTimeoutException,
  TooManyAttemptsException,
} from '../exceptions';

const TYPING_PAUSE = 250;

/** Confirms a phone by a code: of a player, or of someone who is just registering. */
export function* phoneSaga() {
  yield* takeEach(getVerificationPhone, tellFailure(sendCode));
  yield* takeEach(getVerificationSmsCode, tellFailure(checkCode));
  yield* takeNewest(getVerificationPhoneIsValid, checkNumber);
}

function* sendCode({ params }: ReturnType<typeof getVerificationPhone>) {
  const { phone, captcha, userId, otpCall } = params;
  const API = yield* context('API');
  yield* put(setVerificationPhoneError([]));
  yield* put(setVerificationSmsCodeError([]));
  try {
    yield* withStatus(setVerificationPhoneStatus, function* () {
      const way = yield* call([API.ProfileVerification, 'getVerificationPhone'], phone, captcha, userId, otpCall);
      yield* put(setVerificationPhoneData(way.label_type, way.call_allowed, way.send_delay));
    });
  } catch (error) {
    // The repeat with a captcha goes the same way.
    yield* put(setVerificationPhoneOTPCall(otpCall));
    if (error instanceof FieldsValidationException) {
      yield* put(setVerificationPhoneError(error.getFields()));
    } else if (error instanceof CaptchaRequiredException) {
      yield* put(setVerificationPhoneError([{ field: 'captcha', error: '' }]));
    } else if (error instanceof MinSmsSendTimeoutException) {
      yield* put(setVerificationPhoneError([{ field: 'all', error: error.message }]));
    } else {
      throw error;
    }
  }
}

function* checkCode({ code, userId, useRedirect }: ReturnType<typeof getVerificationSmsCode>) {
  const { instance: history } = yield* context('history');
  const { pathname, search } = history.location;
  history.push({ pathname, search }, {});

  try {
    yield* withStatus(setVerificationSmsCodeStatus, () => confirmPhone(code, userId, useRedirect));
    yield* put(resetVerificationPhone());
  } catch (error) {
    if (error instanceof FieldsValidationException) yield* put(setVerificationSmsCodeError(error.getFields()));
    else if (error instanceof TooManyAttemptsException) yield* put(setVerificationSmsCodeMaxAttempts(true));
    else if (error instanceof InvalidPhoneException) yield* put(setVerificationPhoneIsValid(false));
    else throw error;
  }
}

function* confirmPhone(code: string, userId: string | undefined, useRedirect: boolean) {
  const API = yield* context('API');
  const answer = yield* call([API.ProfileVerification, 'getVerificationSms'], code, userId);
  const { user, init_data_change: change, redirect_url: redirectUrl } = requireUser(answer);

  yield* put(
    sagaProfileNotification(EProfileNotificationNames.verificationPhoneAddedSuccess, {
      status: 'success',
      showOnAllPages: true,
    }),
  );
  if (change) yield* applyInitDataChange(change, user);

  if (yield* select(getUserIsLogged)) {
    yield* put(setUserLogged(user));
    yield* put(getVerification(true));
    if (redirectUrl && useRedirect) yield* goOn(redirectUrl);
  } else {
    yield* enterNextSession();
    yield* put(userLoginSuccess(user, createNextPath(redirectUrl, '2')));
  }
  yield* put(setVerificationPhones(user.phones ?? []));
}

function* goOn(redirectUrl: string) {
  const langSettings = yield* select(getInitDataLangSettingsSelector);
  if (LocationManager.getLocationWithoutLang({ location: redirectUrl, langSettings }) === '/') return;
  yield* put(changeRoute({ action: 'replace', next: { location: createNextPath(redirectUrl, '2') } }));
}

function* checkNumber({ phoneNumber, saveOldErrors }: ReturnType<typeof getVerificationPhoneIsValid>) {
  yield* delay(TYPING_PAUSE);
  const API = yield* context('API');
  yield* withStatus(setVerificationPhoneValidateStatus, function* () {
    const isValid = yield* call([API.ProfileVerification, 'getVerificationPhoneIsValid'], phoneNumber);
    yield* put(setVerificationPhoneIsValid(isValid, saveOldErrors));
  });
}

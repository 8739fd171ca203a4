import { call, delay, put, select } from 'typed-redux-saga';
import { applyInitDataChange } from '@/_services/auth/authentication/initDataChange';
import { CONFIRMED, createNextPath } from '@/_services/auth/nextPath';
import {
  getVerificationPhone,
  getVerificationPhoneIsValid,
  getVerificationSmsCode,
  resetVerificationPhone,
  setVerificationPhoneData,
  setVerificationPhoneError,
  setVerificationPhoneIsValid,
  setVerificationPhoneOTPCall,
  setVerificationPhoneStatus,
  setVerificationPhoneValidateStatus,
  setVerificationSmsCodeError,
  setVerificationSmsCodeMaxAttempts,
  setVerificationSmsCodeStatus,
} from '@/_services/auth/phone-confirmation/actions';
import { clearShouldConfirmUserPhoneAction } from '@/_services/auth/registration/actions';
import { signInCancelActions } from '@/_services/auth/signInActions';
import { signInWith } from '@/_services/auth/signInWith';
import { setUserUpdateData } from '@/_services/user/actions';
import { EPhoneConfirmation, type UserRecord } from '@/_services/user/records';
import { requireUser } from '@/_services/user/requireUser';
import { storeChangedUser } from '@/_services/user/sagas/currencies';
import { getLoggedUser } from '@/_services/user/selectors';
import { UnusableResponseException } from '@/core/http/exceptions';
import { getInitDataLangSettingsSelector } from '@/core/init-data/selectors';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { changeRoute } from '@/core/routing/actions';
import { LocationManager } from '@/core/routing/LocationManager';
import { context } from '@/core/saga/context';
import { takeEach, takeNewest } from '@/core/saga/watchers';
import { errorNotice } from '@/system/notifications/system';
import { createErrorHandler, toFields } from '@/system/requests/createErrorHandler';
import { fromPlayerRecord, requestAndVerify } from '@/system/requests/requestAndVerify';
import { EProfileNotificationNames, sagaProfileNotification } from '../../notifications';
import { refetchVerification, setVerificationPhones } from '../actions';
import {
  CaptchaRequiredException,
  InvalidPhoneException,
  MinSmsSendTimeoutException,
  TooManyAttemptsException,
} from '../exceptions';
import type { SentCode } from '../records';

/** In ms. */
const TYPING_DELAY = 250;

export function* phoneSaga() {
  yield* takeEach(getVerificationPhone, verificationPhone, {
    storeStatus: setVerificationPhoneStatus,
    onError: onPhoneError,
    // Dispatched when the player leaves the phone screen.
    until: [resetVerificationPhone],
  });
  yield* takeEach(getVerificationSmsCode, verificationSms, {
    storeStatus: setVerificationSmsCodeStatus,
    until: signInCancelActions,
    onError: onCodeError,
  });
  // The form dispatches `setVerificationPhoneIsValid` itself if the number is too short.
  yield* takeNewest(getVerificationPhoneIsValid, verificationPhoneIsValid, {
    until: [setVerificationPhoneIsValid, resetVerificationPhone],
  });
}

function* verificationPhone({ params: { phone, captcha, userId, otpCall } }: ReturnType<typeof getVerificationPhone>) {
  const { ProfileVerification } = yield* context('API');
  yield* put(setVerificationPhoneError([]));
  yield* put(setVerificationSmsCodeError([]));
  const player = yield* select(getLoggedUser);
  const isListed = ({ phones = [] }: UserRecord) => phones.some((entry) => getDigits(entry.phone) === getDigits(phone));
  const isNewNumber = player && !isListed(player);
  const sendCode = () => ProfileVerification.getVerificationPhone(phone, captcha, userId, otpCall);
  // If the response is lost, a new number in the player's record shows that a code was sent.
  const verify = isNewNumber ? fromPlayerRecord<SentCode>((user) => isListed(user) && {}) : undefined;
  const sentCode = yield* requestAndVerify(sendCode, verify);
  if (isNewNumber) {
    const unconfirmedPhone = { phone, confirmed: EPhoneConfirmation.UNCONFIRMED };
    yield* put(setUserUpdateData({ phones: [...(player.phones ?? []), unconfirmedPhone] }));
  }
  yield* put(setVerificationPhoneData(sentCode.label_type, sentCode.call_allowed, sentCode.send_delay));
  yield* put(setVerificationSmsCodeMaxAttempts(false));
}

const getDigits = (phone: string) => phone.replace(/\D/g, '');

const MAYBE_SENT_TEXT = 'The server has not answered. Please wait for the SMS before you ask for another one.';

const showPhoneErrors = createErrorHandler(
  [
    toFields(setVerificationPhoneError),
    [CaptchaRequiredException, setVerificationPhoneError([{ field: 'captcha', error: '' }])],
    [InvalidPhoneException, setVerificationPhoneError([{ field: 'phone', error: 'Incorrect number' }])],
    [
      MinSmsSendTimeoutException,
      ({ message }: Error) => setVerificationPhoneError([{ field: 'all', error: message || 'Please try again later' }]),
    ],
  ],
  (error) => {
    const mayBeSent = error instanceof UnusableResponseException && !error.text;
    return errorNotice(mayBeSent ? new UnusableResponseException(error.message, MAYBE_SENT_TEXT) : error);
  },
);

function* onPhoneError(error: unknown, { params }: ReturnType<typeof getVerificationPhone>) {
  yield* put(setVerificationPhoneOTPCall(params.otpCall));
  // Given the action, `showPhoneErrors` would show field errors as notices: each request unmounts the form.
  return yield* showPhoneErrors(error);
}

const showCodeErrors = createErrorHandler([
  toFields(setVerificationSmsCodeError),
  [TooManyAttemptsException, setVerificationSmsCodeMaxAttempts(true)],
  // The form for the code has no field for the number, so the code's field shows this error.
  [InvalidPhoneException, setVerificationSmsCodeError([{ field: 'code', error: 'Incorrect number' }])],
]);

function* onCodeError(error: unknown, action: ReturnType<typeof getVerificationSmsCode>) {
  if (error instanceof InvalidPhoneException) yield* put(setVerificationPhoneIsValid(false));
  return yield* showCodeErrors(error, action);
}

function* verificationSms({ code, userId, useRedirect }: ReturnType<typeof getVerificationSmsCode>) {
  const { instance: history } = yield* context('history');
  const { pathname, search, state } = history.location;
  // Without the next path, so that new players go on to the home page.
  history.push({ pathname, search }, { ...(state as object | null), nextPathName: undefined });

  const { ProfileVerification } = yield* context('API');
  const previousUser = yield* select(getLoggedUser);
  const checkCode = () =>
    requestAndVerify(
      () => ProfileVerification.getVerificationSms(code, userId),
      fromPlayerRecord((user) => {
        // New players have no record until they are confirmed.
        const isConfirmed = !previousUser || String(user.confirmed_phones) !== String(previousUser.confirmed_phones);
        return isConfirmed && { user };
      }),
    );
  if (previousUser) {
    const { user, init_data_change: change, redirect_url } = requireUser(yield* checkCode());
    yield* put(phoneAddedNotice);
    if (change) yield* applyInitDataChange(change, user);
    yield* call(storeChangedUser, user);
    yield* put(refetchVerification());
    yield* put(setVerificationPhones(user.phones ?? []));
    // The player may have opened another page meanwhile, such as a game.
    const isOnForm = history.location.pathname.includes('/fill-required-fields');
    if (redirect_url && useRedirect && isOnForm) yield* followRedirect(redirect_url);
    // The page that asked for the confirmation reacts to this action and navigates on.
    yield* put(clearShouldConfirmUserPhoneAction());
  } else {
    const isSignedIn = yield* signInWith(checkCode, ({ redirect_url }) =>
      createNextPath(redirect_url, CONFIRMED.newAccount),
    );
    if (isSignedIn) yield* put(phoneAddedNotice);
  }
  yield* put(resetVerificationPhone());
}

const phoneAddedNotice = sagaProfileNotification(EProfileNotificationNames.verificationPhoneAddedSuccess, {
  status: 'success',
  showOnAllPages: true,
});

function* followRedirect(redirectUrl: string) {
  const langSettings = yield* select(getInitDataLangSettingsSelector);
  // A redirect to the home page is ignored: the player stays on this page.
  if (LocationManager.getLocationWithoutLang({ location: redirectUrl, langSettings }) === '/') return;
  // As after a registration, the next page shows the gift onboarding.
  yield* put(changeRoute({ action: 'replace', next: { location: createNextPath(redirectUrl, CONFIRMED.newAccount) } }));
}

function* verificationPhoneIsValid({ phoneNumber, saveOldErrors }: ReturnType<typeof getVerificationPhoneIsValid>) {
  yield* delay(TYPING_DELAY);
  const { ProfileVerification } = yield* context('API');
  yield* put(setVerificationPhoneValidateStatus(ERequestStatus.PENDING));
  try {
    const isValid = yield* call(() => ProfileVerification.getVerificationPhoneIsValid(phoneNumber));
    yield* put(setVerificationPhoneIsValid(isValid, saveOldErrors));
  } catch (error) {
    yield* put(setVerificationPhoneValidateStatus(ERequestStatus.REJECTED));
    throw error;
  }
}

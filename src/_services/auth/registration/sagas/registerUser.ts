/*
 * Sends the full or the short registration form and shows what went wrong. Each entry saga gives
 * signInWith a request function, which passes through sendForm and sendOnce: the captcha is added,
 * the request is sent, the conversion is reported, and errors in the response become an exception.
 * The exception types carry the outcome, so an account that still needs its e-mail confirmed also
 * arrives as an error. The two show functions then update the store, change the page or return a
 * notification.
 */
import { call, cancelled, delay, put, type SagaGenerator, select, spawn } from 'typed-redux-saga';
import { ConfirmEmailWithEnterCodeException, createEmailCodeException } from '@/_services/user/exceptions';
import type { AccountErrors } from '@/_services/user/records';
import { getUserIsLogged } from '@/_services/user/selectors';
import { FieldsValidationException, getErrorText } from '@/core/http/exceptions';
import { omitEmptyErrors } from '@/core/http/response';
import { firstText, parseFieldErrors } from '@/core/http/serverTexts';
import { getInitDataFbqEventsDataSelector, getInitDataGtmEventsDataSelector } from '@/core/init-data/selectors';
import { logError, logFailure } from '@/core/log';
import { trackGTM } from '@/core/marketingTrackers';
import { go } from '@/core/routing/history';
import { context } from '@/core/saga/context';
import { ESessionStorageKeys } from '@/core/storage/keys';
import { sessionStorageManager } from '@/core/storage/sessionStorageManager';
import { requestAndVerify } from '@/system/requests/requestAndVerify';
import { setAuthEmailConfirmation } from '../../authentication/actions';
import { identifyVisitor } from '../../authentication/visitorId';
import { setCaptchaErrorMessageAction, setCaptchaType } from '../../captcha/actions';
import { addCaptcha } from '../../captcha/addCaptcha';
import { CaptchaRequiredException } from '../../captcha/exceptions';
import { showFieldErrors } from '../../captcha/showFieldErrors';
import { ECaptchaTypeName } from '../../captcha/types';
import { setShowEmailConfirmationWithCode } from '../../email-confirmation/actions';
import { AccountCreatedException, ConfirmEmailException, RecaptchaRequiredException } from '../../exceptions';
import { findPlayer } from '../../findPlayer';
import { CONFIRMED, createNextPath } from '../../nextPath';
import { EAuthNotificationNames, sagaAuthNotification } from '../../notifications';
import { parseEmailCodeException } from '../../parsers';
import { setVerificationPhoneData } from '../../phone-confirmation/actions';
import type { SignInOrErrors, SignInResponse } from '../../records';
import { signInWith } from '../../signInWith';
import {
  resetRegistrationFields,
  resetRegistrationStep,
  setAnalyticsFbqEventAction,
  setRegistrationErrorsAction,
  setShouldConfirmUserPhoneAction,
  type startRegistrationAction,
  type startRegistrationShortAction,
} from '../actions';
import { setRegistrationPartnerAction } from '../firstBundle';

/** Time for the server to start the new player's session, in ms. */
const SESSION_DELAY = 100;

/**
 * An exception from signInWith skips the clearing at the end, so a rejected form keeps its fields
 * for correction. Where the account turns out to exist, showRegistrationError does the clearing
 * instead.
 */
export function* registerUserSaga({ registrationData }: ReturnType<typeof startRegistrationAction>) {
  const requestAccount = function* () {
    const response = yield* sendForm('registerUser', registrationData);
    // A response with `sms_result` gets this far only if createException found no captcha or field
    // error in it.
    if (!response.sms_result) return yield* waitForSession(response);
    // Returns no response: the player isn't signed in before the code is entered.
    yield* openPhoneConfirmation(response);
  };
  yield* signInWith(requestAccount, chooseNextPath, { appliesInitDataIfBlocked: true });
  yield* clearFormAndPartner();
}

/**
 * The notification is returned as an action and isn't dispatched here. The confirmation branches
 * put their own actions and return nothing.
 */
export function* showRegistrationError(
  error: unknown,
  { registrationData }: ReturnType<typeof startRegistrationAction>,
) {
  if (error instanceof ConfirmEmailWithEnterCodeException) {
    yield* clearFormAndPartner();
    yield* put(setShowEmailConfirmationWithCode(parseEmailCodeException(error)));
    go('/email-confirmation');
  } else if (error instanceof ConfirmEmailException) {
    yield* clearFormAndPartner();
    // A missing or empty address becomes `true`, so the action still carries a truthy value when
    // the server names no e-mail.
    yield* put(setAuthEmailConfirmation(error.getEmail() || true));
  } else if (error instanceof AccountCreatedException) {
    yield* clearFormAndPartner();
    go('/login');
    // The constant is declared further down, which works because this line runs after the whole
    // module has been evaluated.
    return accountCreatedNotice;
  } else {
    return yield* showError(error, registrationData);
  }
}

// Despite its name, `loginAlertError` shows any text.
const accountCreatedNotice = sagaAuthNotification(EAuthNotificationNames.loginAlertError, {
  status: 'success',
  settings: { error: 'Your account is there. Please sign in' },
  showOnAllPages: true,
});

export function* registerUserShortSaga({ registrationData }: ReturnType<typeof startRegistrationShortAction>) {
  // The short form is sent with the device's id.
  yield* identifyVisitor();
  yield* signInWith(function* () {
    return yield* waitForSession(yield* sendForm('registerByShort', registrationData));
  }, chooseNextPath);
  // The partner stays in the store here, unlike after the full registration.
  yield* clearForm();
}

/**
 * Unlike showRegistrationError, this neither clears the form and partner nor calls `go`; the
 * confirmation cases just set values in the store.
 */
export function* showShortRegistrationError(
  error: unknown,
  { registrationData }: ReturnType<typeof startRegistrationShortAction>,
) {
  if (error instanceof ConfirmEmailWithEnterCodeException) {
    // The short form offers no link to the player's webmail.
    yield* put(setShowEmailConfirmationWithCode({ ...parseEmailCodeException(error), mailBoxLink: undefined }));
  } else if (error instanceof ConfirmEmailException) {
    yield* put(setAuthEmailConfirmation());
  } else if (error instanceof AccountCreatedException) {
    return accountCreatedNotice;
  } else {
    return yield* showError(error, registrationData);
  }
}

/**
 * Makes at most two attempts. The second one is outside the `try`, so another demand for a captcha
 * goes to the caller and can't start a loop.
 */
function* sendForm(method: 'registerUser' | 'registerByShort', fields: Record<string, unknown>) {
  try {
    return yield* call(sendOnce, method, fields);
  } catch (error) {
    if (!(error instanceof RecaptchaRequiredException)) throw error;
    // The type and key must be in the store before the second attempt, because sendOnce then runs
    // addCaptcha again on the original fields.
    yield* put(setCaptchaType([ECaptchaTypeName.GOOGLE, { googleCaptchaKey: error.getGoogleCaptchaKey() }]));
    return yield* call(sendOnce, method, fields);
  }
}

function* sendOnce(
  method: 'registerUser' | 'registerByShort',
  fields: Record<string, unknown>,
): SagaGenerator<SignInOrErrors> {
  const { Registration } = yield* context('API');
  const fieldsWithCaptcha = yield* addCaptcha(fields, 'user_register');
  // The request is started once and its promise kept. requestAndVerify and announceAccount both
  // wait for this same promise, so neither of them sends a second registration. The spawned task
  // is detached and therefore outlives the cancelled saga.
  const request = Registration[method](fieldsWithCaptcha);
  let response: SignInOrErrors;
  try {
    response = yield* requestAndVerify<SignInOrErrors>(
      () => request,
      () => findAccount(fieldsWithCaptcha),
    );
  } finally {
    // The visitor has left the page.
    if (yield* cancelled()) yield* spawn(announceAccount, request);
  }
  // This has to come before the throw: a response with `should_confirm_email` counts as a created
  // account and yet becomes an exception below.
  yield* reportConversion(response);
  const exception = createException(response);
  if (exception) throw exception;
  return response;
}

/** Waits for the response to a cancelled registration, and tells the visitor if the account was created. */
function* announceAccount(request: Promise<SignInOrErrors>) {
  // A spawned task has no caller to handle its errors, so a failed request is just logged.
  try {
    const isCreated = isAccountCreated(yield* call(() => request));
    // The login state is read after the wait, so a visitor who has signed in meanwhile gets no
    // notice.
    if (isCreated && !(yield* select(getUserIsLogged))) yield* put(accountCreatedNotice);
  } catch (error) {
    logFailure(error);
  }
}

/** Checks after a lost response whether the account was created. */
function* findAccount({ email, phone }: Record<string, unknown>) {
  // There are four outcomes: `{ user }` for a player who is found, `undefined` if the check itself
  // failed, `false` if the contact is still available, and an exception if it is taken.
  const { User } = yield* context('API');
  const { user, confirmation } = yield* findPlayer();
  if (user) return { user };
  // The e-mail address wins if both are filled in. With no e-mail and the phone `123`, the check
  // is for `{ field: 'phone', value: '123' }`.
  const contact = email ? { field: 'email', value: email } : { field: 'phone', value: phone };
  // An account makes its e-mail address and phone number unavailable for others.
  const isAvailable = yield* call(() => User.checkFieldValidation(contact).catch(() => undefined));
  // A failed check proves nothing about the account, so it must stay distinct from `false`.
  if (isAvailable === undefined) return undefined;
  if (isAvailable) return false;
  // A pending confirmation reported by findPlayer takes precedence, as it leads the visitor to the
  // confirmation and not to the login page.
  throw confirmation ?? new AccountCreatedException();
}

/**
 * A pending confirmation counts as created: `{ errors: { should_confirm_phone: true } }` gives
 * true, while errors about form fields alone give false.
 */
const isAccountCreated = ({ user, errors }: SignInOrErrors) =>
  Boolean(user || errors?.should_confirm_email || errors?.should_confirm_phone);

function* reportConversion(response: SignInOrErrors) {
  const { user, errors } = response;
  const events = yield* select(getInitDataGtmEventsDataSelector);
  // An account that awaits confirmation may come without `user`, so the id is then taken from the
  // errors.
  if (isAccountCreated(response) && events?.allow_data) trackGTM(events.registration, user?._id ?? errors?.user_id);
  const { registration: event } = (yield* select(getInitDataFbqEventsDataSelector)) ?? {};
  // The event goes to the store just for an e-mail confirmation, and is undefined if the init data
  // has none.
  if (errors?.should_confirm_email) yield* put(setAnalyticsFbqEventAction({ event }));
}

/**
 * Returns the exception for sendOnce to throw, or undefined if the response is accepted. The order
 * of the checks sets the priority: a Google captcha key outranks everything else in the response.
 */
function createException({ google_captcha_key, sms_result, errors: sentErrors = {} }: SignInOrErrors) {
  const errors: AccountErrors = omitEmptyErrors(sentErrors);
  if (google_captcha_key) {
    return new RecaptchaRequiredException(google_captcha_key, 'captcha', firstText(errors.captcha));
  }
  // This branch must precede the general one. With `success: true` and `errors: {
  // should_confirm_phone: true }` it finds no error, whereas the code below would turn the flag
  // into a field error.
  if (sms_result) {
    // `errors` then only contains the phone number to confirm.
    const smsErrors = sms_result.success ? {} : omitEmptyErrors(sms_result.data?.errors ?? {});
    if ('captcha' in smsErrors) return new CaptchaRequiredException(firstText(smsErrors.captcha));
    const fields = parseFieldErrors(smsErrors);
    return fields.length ? new FieldsValidationException(fields) : undefined;
  }
  if (!Object.keys(errors).length) return undefined;
  // A captcha error hides the other field errors until the captcha is solved.
  if ('captcha' in errors) return new CaptchaRequiredException(firstText(errors.captcha));
  if (!('should_confirm_email' in errors)) return new FieldsValidationException(parseFieldErrors(errors));
  return errors.confirm_by_code ? createEmailCodeException(errors) : new ConfirmEmailException(errors.user_email);
}

function* waitForSession(response: SignInOrErrors) {
  // Logs only the field names, since the values are personal data.
  if (!response.user) logError('SignUp Error', Object.keys(response));
  // The response is held back for this pause even if it has no `user`.
  yield* delay(SESSION_DELAY);
  return response;
}

const chooseNextPath = ({ redirect_url }: SignInResponse) => createNextPath(redirect_url, CONFIRMED.newAccount);

function* openPhoneConfirmation({ sms_result, errors }: SignInOrErrors) {
  // Some servers find the account by its phone number and send no id.
  const { user_phone: phone, user_id: userId = '' } = errors ?? {};
  // Throws before anything is stored, so an unusable response leaves no half-prepared
  // confirmation.
  if (!errors?.should_confirm_phone || !phone) throw new Error('The response contains no phone number to confirm');

  yield* call(sessionStorageManager.setValue, ESessionStorageKeys.REGISTRATION_USER_ID, userId);
  const { label_type, call_allowed, send_delay } = sms_result?.data ?? {};
  // With a delay of 0 or none at all, the phone data already in the store is kept.
  if (send_delay) yield* put(setVerificationPhoneData(label_type, call_allowed, send_delay));
  // Comes last, so the id and the send delay are in place for whatever reacts to this action.
  yield* put(setShouldConfirmUserPhoneAction({ phone, userId }));
}

function* clearForm() {
  yield* put(resetRegistrationFields());
  yield* put(resetRegistrationStep());
}

function* clearFormAndPartner() {
  yield* clearForm();
  yield* put(setRegistrationPartnerAction(null));
}

/**
 * Returns a notification if the error has no place in the form; otherwise puts the error in the
 * store and returns nothing. `captcha_type` comes from the submitted data, not from the store.
 */
function* showError(error: unknown, { captcha_type }: Record<string, unknown>) {
  if (error instanceof CaptchaRequiredException) {
    const text = error.getCaptchaError();
    // Only the picture captcha has a field for the error.
    if (captcha_type !== ECaptchaTypeName.INTERNAL) {
      const options = { status: 'warning', settings: { error: text } } as const;
      return sagaAuthNotification(EAuthNotificationNames.recaptchaErrorAlert, options);
    }
    yield* put(setCaptchaErrorMessageAction(text));
  } else if (error instanceof FieldsValidationException && error.getFields().length) {
    yield* showFieldErrors(error, setRegistrationErrorsAction);
  } else {
    // A validation exception without fields also ends here, since marking no field would leave the
    // visitor without a message.
    const settings = { error: getErrorText(error, 'An unexpected error occurred. Please try again later') };
    return sagaAuthNotification(EAuthNotificationNames.loginAlertError, { status: 'error', settings });
  }
}

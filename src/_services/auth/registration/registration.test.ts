/*
 * Runs the registration in an opened app against a local server: the tests dispatch actions and
 * wait for the resulting state, path or notification. App and server are shared by all tests, so
 * accounts, letters and triggered situations carry over, and a test that creates an account needs
 * an address that no earlier one has used. Most tests begin with `register`. Console output and
 * secret texts are collected along the way for the last test, which therefore has to stay at the
 * end.
 */
import { waitFor } from '@testing-library/react-native';
import { getUserEmailResend } from '@/_services/user/emailConfirmation';
import { getUserField } from '@/_services/user/selectors';
import { setInitDataAction } from '@/core/init-data/actions';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { history } from '@/core/routing/history';
import { removeAllNotification } from '@/system/notifications/actions';
import { getNotifications } from '@/system/notifications/selectors';
import { type OpenedApp, openApp } from '@/testing/openApp';
import { postAuthLogin } from '../authentication/actions';
import { getCaptcha, resetCaptchaToDefault, setGoogleRecaptchaAction } from '../captcha/actions';
import { ECaptchaTypeName } from '../captcha/types';
import { getUserEmailCode, setUserEmailChangeAction } from '../email-confirmation/actions';
import { EAuthNotificationNames } from '../notifications';
import { getVerificationPhone, getVerificationSmsCode } from '../phone-confirmation/actions';
import {
  cancelRegistrationByTrustlyAction,
  checkFieldValidationAction,
  getRegistrationConstructorAction,
  setRegistrationField,
  setRegistrationStep,
  startRegistrationAction,
  startRegistrationByTrustlyAction,
  wsCompleteRegistrationByTrustlyAction,
} from './actions';
import { setRegistrationPartnerAction } from './firstBundle';
import { userRegistration } from './reducer';
import { registrationState } from './types';

const password = 'Sunflower8';
let app: OpenedApp;
/** Everything that was logged to the console. */
const written: unknown[] = [];
/** Texts that must never be logged. */
const secrets = new Set([password]);

/**
 * These helpers are functions because each change replaces the store's state. A state kept in a
 * variable would never change inside `waitFor`.
 */
const state = () => app.store.getState();
const registration = () => state().registration;
const confirmation = () => state().userEmailConfirmation;
/**
 * The player's address shows who is signed in. It is undefined after a sign-out.
 */
const player = () => getUserField('email')(state());
const path = () => history.location.pathname;
const notices = () => getNotifications(state()).map(({ id }) => id);

/**
 * Already split into the server's fields, because the tests dispatch the registration without the
 * conversion of the form's date.
 */
const birthday = { day: '5', month: '3', year: '1990' };

/**
 * Fills the store as the form would, sends the registration and waits until it is settled.
 * Partner, step and password are stored first, so that tests can check what is cleared or kept.
 * Success and failure both end the wait, so the caller has to check which of them happened.
 */
async function register(fields: Record<string, unknown>) {
  app.store.dispatch(setRegistrationPartnerAction('friends'));
  app.store.dispatch(setRegistrationStep({ type: 'email', step: 3 }));
  app.store.dispatch(setRegistrationField('password', { value: password }));
  // `fields` comes last and can replace each default, such as the type or the year.
  const info = { auth_type: 'email', password, captcha_type: 'internal', ...birthday, ...fields };
  app.store.dispatch(startRegistrationAction(info));
  await waitFor(() => expect(registration().registrationStatus).not.toBe(ERequestStatus.PENDING));
}

/**
 * Each code that is read here also becomes a secret, which the last test looks for in the output.
 */
function readCode(email: string) {
  const code = app.server.mailbox.codeOf(email) ?? '';
  secrets.add(code);
  return code;
}

/** Triggers a situation of the local server's console, for the current visitor. */
async function triggerSituation(title: string) {
  const { service } = app.API.User;
  // The server expects a situation's position in its list, so the title is looked up first. A
  // title that isn't in the list would send -1.
  const { situations } = await service.getData<{ situations: { title: string }[] }>('/console/state');
  await service.postData('/console/situation', { index: situations.findIndex((one) => one.title === title) });
}

// The console is replaced before the app opens, so that messages from its start are collected too.
// Nothing is printed during the tests.
beforeAll(async () => {
  for (const method of ['log', 'info', 'warn', 'error', 'group'] as const) {
    console[method] = (...parts) => void written.push(...parts);
  }
  app = await openApp();
});

// The sign-out resets the form and the player, and without old notifications `notices()` starts
// empty. Accounts on the server remain.
afterEach(async () => {
  await app.signOut();
  app.store.dispatch(removeAllNotification());
});

afterAll(() => app.server.close());

it('signs in a new player after the correct e-mailed code, and later by password', async () => {
  const email = 'nina@velmora.example';
  await register({ email });
  await waitFor(() => expect(path()).toBe('/email-confirmation'));
  expect(confirmation().shouldConfirmEmailWithCode).toMatchObject({ userEmail: email, canChangeEmail: true });
  // The stored step 3 of "email", the partner "friends" and the typed values are gone after the
  // account was created. Only the visitor's country is preselected again.
  expect(registration()).toMatchObject({
    registrationStep: { type: 'default', step: 1 },
    registrationPartner: null,
    fieldsValues: { address_country_iso: { value: 'DE' } },
  });
  // `toMatchObject` ignores additional keys, so a leftover password needs its own check.
  expect(registration().fieldsValues).not.toHaveProperty('password');

  // A wrong code signs nobody in but leaves the confirmation open, so the correct code can follow.
  app.store.dispatch(getUserEmailCode('nonsense', email));
  const error = 'The code you entered isn’t correct';
  await waitFor(() => expect(confirmation().error).toEqual([{ field: 'code', error }]));
  expect(player()).toBeUndefined();

  app.store.dispatch(getUserEmailCode(readCode(email), email));
  await waitFor(() => expect(player()).toBe(email));
  expect(confirmation()).toMatchObject({
    requestStatusCode: ERequestStatus.FULFILLED,
    shouldConfirmEmailWithCode: undefined,
  });
  await waitFor(() => expect(path()).toBe('/account/cashier/deposit'));

  // Signing in again shows that the account has the password from the form, and that the code
  // hasn't merely started a session.
  await app.signOut();
  expect(player()).toBeUndefined();
  app.store.dispatch(postAuthLogin({ login: email, password }));
  await waitFor(() => expect(player()).toBe(email));
});

it('accepts another e-mail address, and blocks further codes after too many wrong ones until a new one is sent', async () => {
  await register({ email: 'olena@velmora.example' });
  const userId = confirmation().shouldConfirmEmailWithCode?.userId ?? '';

  // This address already has an account, so the server refuses it. The second address is free and
  // receives the code.
  app.store.dispatch(setUserEmailChangeAction(userId, 'emma@velmora.example'));
  await waitFor(() =>
    expect(confirmation().emailChangeError).toBe('Cannot set this email. Please, take another or contact support'),
  );
  const email = 'olena.new@velmora.example';
  app.store.dispatch(setUserEmailChangeAction(userId, email));
  await waitFor(() => expect(notices()).toContain(EAuthNotificationNames.sendEmailConfirmLinkSuccessAlert));

  // Six wrong codes are enough to reach the limit.
  for (let tries = 0; tries < 6; tries++) {
    app.store.dispatch(getUserEmailCode('nonsense', email));
    await waitFor(() => expect(confirmation().requestStatusCode).toBe(ERequestStatus.REJECTED));
  }
  await waitFor(() => expect(confirmation().attemptsLimitReached).toBe(true));

  // A new letter lifts the limit. The code is read only after this wait, because the mailbox might
  // still return the previous one.
  app.store.dispatch(getUserEmailResend(email));
  await waitFor(() => expect(confirmation()).toMatchObject({ resendStatus: true, attemptsLimitReached: false }));
  app.store.dispatch(getUserEmailCode(readCode(email), email));
  await waitFor(() => expect(player()).toBe(email));

  // The address is confirmed by now, so another letter is refused and `resendStatus` becomes
  // false. The next registration must not start with that result, hence the check for undefined
  // below.
  app.store.dispatch(getUserEmailResend(email));
  await waitFor(() => expect(confirmation().resendStatus).toBe(false));

  await app.signOut();
  await register({ email: 'petra@velmora.example' });
  expect(confirmation().resendStatus).toBeUndefined();
});

it('lets a new player sign in after opening the e-mailed link', async () => {
  // This situation stays on the server until the next test triggers another one.
  await triggerSituation('New addresses are confirmed by link');
  const email = 'pavel@velmora.example';
  await register({ email });
  // A confirmation by link is kept in `userAuthentication`, while one by code is kept in
  // `userEmailConfirmation`.
  await waitFor(() => expect(state().userAuthentication.shouldConfirmEmail).toBe(email));
  expect(registration().fieldsValues).not.toHaveProperty('password');

  const link = app.server.mailbox.letters.at(-1)?.link ?? '';
  // The first request may be a mail scanner's.
  for (let visit = 0; visit < 2; visit++) {
    expect(await (await fetch(link)).text()).toContain('Your address is confirmed');
  }
  // The token of an opened link is answered with a message of its own, not with that for a wrong
  // code. Opening the link has signed nobody in, so the player still needs the password.
  app.store.dispatch(getUserEmailCode(new URL(link).searchParams.get('token') ?? '', email));
  await waitFor(() => expect(confirmation().error).toMatchObject([{ error: 'Your address is already confirmed' }]));
  app.store.dispatch(postAuthLogin({ login: email, password }));
  await waitFor(() => expect(player()).toBe(email));
});

it('signs in a new player at once if no confirmation is required', async () => {
  await triggerSituation('New addresses need no confirmation');
  await register({ email: 'quinn@velmora.example', currency: 'USD', first_name: 'Quinn' });
  await waitFor(() => expect(player()).toBe('quinn@velmora.example'));
  // The optional fields of the form have to arrive in the account too.
  expect(state().user.user).toMatchObject({ currency: 'USD', balance: 0, first_name: 'Quinn' });
  await waitFor(() => expect(path()).toBe('/account/cashier/deposit'));
  // Situations outlast a test, so the one that the following tests rely on is restored.
  await triggerSituation('New addresses are confirmed by code');
});

it('signs in a new player by an SMS code', async () => {
  const phone = '+4915177788899';
  await register({ auth_type: 'phone', phone });
  const { userId = '' } = registration().shouldConfirmPhone ?? {};
  expect(registration().shouldConfirmPhone).toEqual({ phone, userId });
  // The registration itself has already sent an SMS, so the delay until the next one applies from
  // the start.
  expect(state().profileVerification.phoneIsValid.sendDelay).toBe(60);

  app.store.dispatch(getVerificationSmsCode('nonsense', userId));
  await waitFor(() =>
    expect(state().profileVerification.verificationSms.errors).toEqual([{ field: 'code', error: 'The code is wrong' }]),
  );
  app.store.dispatch(getVerificationPhone({ phone, userId }));
  await waitFor(() => expect(state().profileVerification.phoneIsValid.status).toBe(ERequestStatus.FULFILLED));
  // Asking again right after the previous SMS is refused. The error concerns no single input and
  // is therefore stored under "all".
  app.store.dispatch(getVerificationPhone({ phone, userId }));
  await waitFor(() => expect(state().profileVerification.phoneIsValid.errors[0]?.field).toBe('all'));

  app.store.dispatch(getVerificationSmsCode(app.server.mailbox.codeOf(phone) ?? '', userId));
  await waitFor(() => expect(getUserField('has_confirmed_phone')(state())).toBe(true));
  // The sign-in clears the pending confirmation in the registration's reducer, which happens
  // separately from loading the player.
  await waitFor(() => expect(state().registration.shouldConfirmPhone).toBeNull());
});

it('creates no account without the birthday', async () => {
  // Only the year is missing, but the form has a single input for the date, so the error is
  // expected at `dateOfBirth`.
  await register({ email: 'yuki@velmora.example', year: '' });
  expect(registration().registrationErrors).toEqual([{ field: 'dateOfBirth', error: 'This field can not be empty' }]);
});

it('ignores a second registration while the first one is being sent', async () => {
  const email = 'wilma@velmora.example';
  // Holds back the first response, so that the second registration, 100 ms later, starts while the
  // first is still pending.
  app.server.faults.add({ path: '/jsapi/user/create', delay: 500, times: 1 });
  const first = register({ email });
  await new Promise((resolve) => setTimeout(resolve, 100));
  // The status belongs to both registrations, so this call also waits until the first one is
  // settled.
  await register({ email });
  await first;
  await waitFor(() => expect(path()).toBe('/email-confirmation'));
  expect(notices()).toEqual([]);
});

describe('finds the new account although the response was lost,', () => {
  // With `isDone` the server carries out the request although the app receives no response. The
  // account then exists while the app sees a failure, and `times: 1` lets the following requests
  // through.
  const loseResponse = (path: string) => app.server.faults.add({ path, status: 0, isDone: true, times: 1 });
  // As text, the tab bar can be searched for a path wherever it is nested.
  const tabs = () => JSON.stringify(state().systemLayout.tabbar);
  /** Waits for the player, and for a tab bar without the registration. */
  const waitForSignIn = () =>
    waitFor(() => expect([player(), tabs().includes('/registration')]).toEqual([email, false]));
  // `waitForSignIn` reads this variable when it runs, so each test sets it before waiting.
  let email: string | undefined;

  it('and asks for the e-mailed code', async () => {
    email = 'stella@velmora.example';
    loseResponse('/jsapi/user/create');
    await register({ email });
    await waitFor(() => expect(path()).toBe('/email-confirmation'));
    expect(confirmation().shouldConfirmEmailWithCode?.userEmail).toBe(email);

    // The confirmation's response is lost as well. The code has been accepted by then, so the app
    // has to discover that the player is signed in.
    loseResponse('/jsapi/user/confirm_reg_digit_code');
    app.store.dispatch(getUserEmailCode(readCode(email), email));
    await waitForSignIn();
  });

  it('and redirects to the sign-in, which asks for the SMS code', async () => {
    const phone = '+4915177788800';
    loseResponse('/jsapi/user/create');
    await register({ auth_type: 'phone', phone });
    await waitFor(() => expect(path()).toBe('/login'));
    expect(getNotifications(state())).toMatchObject([{ status: 'success' }]);

    // The sign-in reports the unconfirmed phone and so leads to the same SMS confirmation that a
    // received response would have opened.
    app.store.dispatch(postAuthLogin({ login: phone, password }));
    await waitFor(() => expect(registration().shouldConfirmPhone?.phone).toBe(phone));
    loseResponse('/jsapi/user/account/code/verify');
    app.store.dispatch(getVerificationSmsCode(app.server.mailbox.codeOf(phone) ?? '', ''));
    email = '';
    await waitForSignIn();
  });

  it('and signs in the player if no confirmation is required', async () => {
    email = 'sven@velmora.example';
    await triggerSituation('New addresses need no confirmation');
    loseResponse('/jsapi/user/create');
    await register({ email });
    // Nothing is dispatched after the registration here: with no confirmation left, the app has to
    // find the signed-in player by itself.
    await waitForSignIn();
    await triggerSituation('New addresses are confirmed by code');
  });
});

it('asks for the SMS code even if the response contains no account id', async () => {
  // Contains `should_confirm_phone` among its errors but no id. The registration still counts as
  // fulfilled, because the account exists and only its phone is unconfirmed.
  const response = {
    sms_result: { success: true },
    errors: { should_confirm_phone: true, user_phone: '4915112345678' },
  };
  // Replaces a single call. Later registrations reach the local server again.
  jest.spyOn(app.API.Registration, 'registerUser').mockResolvedValueOnce(response);
  await register({ phone: '+4915112345678' });
  expect(registration()).toMatchObject({
    registrationStatus: ERequestStatus.FULFILLED,
    shouldConfirmPhone: { phone: '4915112345678', userId: '' },
  });
});

it.each([
  ['EU', 'AT', 'AT'],
  ['T1', 'EU', undefined],
])('for the location codes %s and %s, preselects the country %s', (iso, remote_country_code, country) => {
  // The reducer is a plain function of state and action, so this case needs neither the app's
  // store nor the server.
  const withLocation = setInitDataAction({ geo_ip: { iso }, remote_country_code });
  const { fieldsValues } = userRegistration(registrationState, withLocation);
  expect(fieldsValues.address_country_iso?.value).toBe(country);
});

describe('keeps the form input if', () => {
  // Compared together, because a rejected registration has to leave the typed password in the
  // form, while a successful one removes it.
  const statusAndPassword = () => [registration().registrationStatus, registration().fieldsValues.password?.value];

  it('the server rejects a field', async () => {
    // Two faults in one form: the address is taken, and somebody born on 1 January 2020 is under
    // 18 until 2038. Both errors have to arrive, each at its own input.
    await register({ email: 'emma@velmora.example', year: '2020', month: '1', day: '1' });
    expect(registration().registrationErrors).toEqual([
      { field: 'email', error: 'There is an account with this already' },
      { field: 'dateOfBirth', error: 'You must be at least 18 years old' },
    ]);
    expect(statusAndPassword()).toEqual([ERequestStatus.REJECTED, password]);
  });

  it('the captcha is wrong', async () => {
    app.store.dispatch(getCaptcha());
    await waitFor(() => expect(state().systemCaptcha.captcha?.captcha_img).toMatch(/^data:image/));
    await register({ email: 'piet@velmora.example', captcha: '????' });
    expect(state().systemCaptcha.errorMessage).toBe('The characters are wrong');
    // The captcha's error belongs to the captcha's own state and must not appear among the errors
    // of the fields.
    expect(registration().registrationErrors).toEqual([]);
    expect(statusAndPassword()).toEqual([ERequestStatus.REJECTED, password]);

    // The server can also refuse just the SMS. The captcha's error is then nested inside
    // `sms_result` and has to reach the same place as before.
    const smsResult = { success: false, data: { errors: { captcha: ['No SMS without the captcha'] } } };
    jest.spyOn(app.API.Registration, 'registerUser').mockResolvedValueOnce({ sms_result: smsResult });
    await register({ phone: '+4915112345678', captcha: '????' });
    expect(state().systemCaptcha.errorMessage).toBe('No SMS without the captcha');
  });

  it('the server is unreachable', async () => {
    // Without `times` the fault lasts until it is removed, so a repeated request would fail too.
    const removeFault = app.server.faults.add({ path: '/jsapi/user/create', status: 0 });
    await register({ email: 'piet@velmora.example' });
    removeFault();
    await waitFor(() => expect(notices()).toContain(EAuthNotificationNames.loginAlertError));
    expect(statusAndPassword()).toEqual([ERequestStatus.REJECTED, password]);
    // After a failure the partner is kept, so the next attempt can still send it. A successful
    // registration clears it.
    expect(registration().registrationPartner).toBe('friends');
  });
});

describe('when the server requires reCAPTCHA', () => {
  // The same situation turns the demand on and off, so it is triggered once before and once after
  // these tests.
  beforeAll(() => triggerSituation('Registration demands reCAPTCHA, or no longer'));
  afterAll(() => triggerSituation('Registration demands reCAPTCHA, or no longer'));
  // An active captcha left from one test would let `sendToken` of the next one continue before its
  // own registration has asked for a token.
  afterEach(() => app.store.dispatch(resetCaptchaToDefault()));

  const sendToken = async (token: string) => {
    await waitFor(() => expect(state().systemCaptcha.activeCaptcha[0]).toBe(ECaptchaTypeName.GOOGLE));
    // Each round of the wait dispatches the token again, so one that comes before the app is ready
    // for it does no harm. The rounds end as soon as the registration is no longer pending.
    await waitFor(() => {
      app.store.dispatch(setGoogleRecaptchaAction(token));
      expect(registration().registrationStatus).not.toBe(ERequestStatus.PENDING);
    });
  };

  it('sends the form again with a token', async () => {
    // Not awaited at once: the registration stays pending until the token has been sent, so
    // waiting here would block the test.
    const done = register({ email: 'rita@velmora.example' });
    await sendToken('token');
    await done;
    expect(confirmation().shouldConfirmEmailWithCode?.userEmail).toBe('rita@velmora.example');
  });

  it('shows an error if the token is rejected', async () => {
    const done = register({ email: 'rolf@velmora.example' });
    await sendToken('');
    await done;
    expect(registration().registrationStatus).toBe(ERequestStatus.REJECTED);
    expect(notices()).toContain(EAuthNotificationNames.recaptchaErrorAlert);
  });
});

it('registers a player through a bank, unless the player cancels', async () => {
  app.store.dispatch(startRegistrationByTrustlyAction({}));
  // The cancellation needs a registration in progress, which the temporary id from the bank's
  // response shows. Cancelling removes the id.
  await waitFor(() => expect(registration().trustlyTemporaryUserId).toBeTruthy());
  app.store.dispatch(cancelRegistrationByTrustlyAction());
  await waitFor(() => expect(registration().trustlyTemporaryUserId).toBeNull());

  const tabs = () => JSON.stringify(state().systemLayout.tabbar);
  // Checked beforehand, so that the missing path at the end proves a change.
  expect(tabs()).toContain('/registration');
  await triggerSituation('The bank has registered the player');
  // The first request for the player's data fails, so the app has to recover before the player
  // appears.
  app.server.faults.add({ path: '/jsapi/user/info', status: 500, times: 1 });
  app.store.dispatch(wsCompleteRegistrationByTrustlyAction());
  await waitFor(() => expect(getUserField('registration_form')(state())).toBe('trustly'));
  // The tab bar no longer contains the registration.
  await waitFor(() => expect(tabs()).not.toContain('/registration'));
});

it('validates a field on the server, and treats it as valid if the request fails', async () => {
  const check = (value: string) =>
    new Promise((resolve) => {
      // Collects both arguments of the callback in one array: whether the value is valid, and
      // whether that is certain because the server has answered.
      const cb = (...result: [valid: boolean, isCertain: boolean]) => resolve(result);
      app.store.dispatch(checkFieldValidationAction({ field: 'email', value, cb }));
    });
  expect(await check('emma@velmora.example')).toEqual([false, true]);
  expect(await check('nobody@velmora.example')).toEqual([true, true]);
  // Status 0 stands for no connection and 500 for a server error. Even the taken address then
  // counts as valid, though not as certain, so a failed check doesn't reject the input.
  for (const status of [0, 500]) {
    const removeFault = app.server.faults.add({ path: '/jsapi/form/validate_field', status });
    expect(await check('emma@velmora.example')).toEqual([true, false]);
    removeFault();
  }
});

it('keeps the loaded form if a reload fails', async () => {
  app.store.dispatch(getRegistrationConstructorAction());
  await waitFor(() => expect(registration().registrationStatus).toBe(ERequestStatus.FULFILLED));
  const form = registration().registrationConstructor;
  expect(Object.keys(form?.form ?? {})).toEqual(['email', 'phone']);

  const removeFault = app.server.faults.add({ path: '/jsapi/constructor', status: 0 });
  app.store.dispatch(getRegistrationConstructorAction('friends'));
  // The status changes during the dispatch. Without this check, the wait below could end at the
  // FULFILLED of the first load.
  expect(registration().registrationStatus).toBe(ERequestStatus.PENDING);
  await waitFor(() => expect(registration().registrationStatus).toBe(ERequestStatus.FULFILLED));
  // `toBe` compares identity: the failed reload must leave the loaded object in place.
  expect(registration().registrationConstructor).toBe(form);
  removeFault();
});

it('logs neither passwords nor codes', () => {
  // `JSON.stringify` writes an `Error` as `{}`, because its message and stack aren't enumerable.
  // Its stack is used instead, so that a secret inside an error is found too.
  const log = JSON.stringify(written, (_, value) => (value instanceof Error ? String(value.stack) : value));
  for (const secret of secrets) expect(log).not.toContain(secret);
});

/*
 * These tests drive the opened app through its store: they dispatch actions as the screens or
 * server events would, then poll the state, the route or the server's data until the expected
 * result appears. One app and one test server serve all the tests. After each test the player is
 * signed out and notices and modals are cleared, but data on the server stays, so several tests
 * read the current currency before choosing another. Failures are produced by faults added to the
 * server or by replacing a single call, and a fault without `times` is removed by the test itself.
 */
import { waitFor } from '@testing-library/react-native';
import { getCaptcha } from '@/_services/auth/captcha/actions';
import { getUserEmailCode } from '@/_services/auth/email-confirmation/actions';
import { ConfirmEmailException } from '@/_services/auth/exceptions';
import { EAuthNotificationNames } from '@/_services/auth/notifications';
import { getVerificationSmsCode } from '@/_services/auth/phone-confirmation/actions';
import { setRequiredFields } from '@/_services/auth/required-fields/actions';
import { getPromotionsSportQuest } from '@/_services/promotions/actions';
import { getSportQuestsSelector } from '@/_services/promotions/selectors';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { history } from '@/core/routing/history';
import { currencyChanged } from '@/core/session/actions';
import { ELocalStorageKeys } from '@/core/storage/keys';
import { localStorageManager } from '@/core/storage/localStorageManager';
import { hideModal, removeAllModal } from '@/system/modals/actions';
import { getModals } from '@/system/modals/selectors';
import { ESystemModalNames } from '@/system/modals/system';
import { removeAllNotification } from '@/system/notifications/actions';
import { getNotifications } from '@/system/notifications/selectors';
import { ESystemNotificationNames } from '@/system/notifications/system';
import { type OpenedApp, openApp } from '@/testing/openApp';
import {
  acceptRGReminderAction,
  acceptTerms,
  checkPasswordTokenAction,
  checkUserPasswordAction,
  getConfirmSafetyUserFunds,
  getConfirmUserLimitsDeposit,
  getNotificationsList,
  getPasswordRecoveryEmailAction,
  getTermsData,
  getUserInfo,
  getUserInfoPartialAction,
  getUserInfoStatusAction,
  getUserStatusesAction,
  setNewUserPasswordAction,
  setNotificationsViewed,
  setUserActiveCurrencyAction,
  setUserCurrenciesAction,
  setUserGameCurrencyAction,
  setUserProfileInfo,
  setUserUpdateData,
  setUserUpdateNick,
  wsUpdateUserStatusAction,
  wsUserBlocked,
  wsUserFrozen,
  wsUserGameStopLogOutAction,
  wsUserGoToVerificationAction,
  wsUserLogOutAction,
  wsUserLogOutFromSessionsAction,
  wsUserUnfrozen,
} from '../actions';
import { ELimitNames } from '../records';
import { getLoggedUser } from '../selectors';

let app: OpenedApp;

/**
 * These helpers are functions rather than values because `waitFor` calls its check repeatedly and
 * needs the current state each time.
 */
const state = () => app.store.getState();
const slice = () => state().user;
/**
 * Turns any falsy result of the selector into `undefined`, so that a signed-out state can be
 * checked with `toBeUndefined`.
 */
const player = () => getLoggedUser(state()) || undefined;
const path = () => history.location.pathname;
/**
 * Comparing the whole list of ids also proves that no other notice is open. The same goes for
 * `modals`.
 */
const notices = () => getNotifications(state()).map(({ id }) => id);
const modals = () => getModals(state()).map(({ id }) => id);
/**
 * Looks up `app` at the time of the call, since it is assigned only in `beforeAll`, after this
 * line has run.
 */
const dispatch: OpenedApp['store']['dispatch'] = (action) => app.store.dispatch(action);

/** Runs `start` with a callback, and returns the arguments that the callback receives. */
const waitForCallback = <Args extends unknown[]>(start: (callback: (...args: Args) => void) => void) =>
  new Promise<Args>((resolve) => {
    // The arguments are collected in an array, so a callback without arguments gives `[]`. If the
    // callback isn't called, the promise stays pending and the test runs into its time limit.
    start((...args) => resolve(args));
  });

beforeAll(async () => {
  for (const method of ['log', 'info', 'error', 'group'] as const) console[method] = () => {};
  app = await openApp();
});

// Real timers must return first: after a test with a fake clock, a sign-out that waits for a timer
// would hang. Notices and modals are removed last, so that those left by the sign-out disappear as
// well.
afterEach(async () => {
  jest.useRealTimers();
  await app.signOut();
  dispatch(removeAllNotification());
  dispatch(removeAllModal());
});

afterAll(() => app.server.close());

// The callback runs only after a success, which is why the first and last steps can wait for it,
// while the rejected name has to wait for the notice.
it('changes the nickname, or shows why it was rejected', async () => {
  await app.signIn('emma');
  await waitForCallback((callback) => dispatch(setUserUpdateNick('Emma77', callback)));
  expect(player()?.t_nick).toBe('Emma77');

  const close = jest.fn();
  dispatch(setUserUpdateNick('?', close));
  // The notice shows that the rejection has been handled. Only then does it mean something that
  // the name is unchanged and `close` wasn't called.
  await waitFor(() => expect(notices()).toEqual([ESystemNotificationNames.serverMessage500]));
  expect(getNotifications(state())[0]?.settings).toEqual({ message: 'Choose a name of 4 to 12 letters and digits' });
  expect(player()?.t_nick).toBe('Emma77');
  expect(close).not.toHaveBeenCalled();

  // The name stays taken on the server after the sign-out, so the next player gets it with a
  // suffix. The store must therefore take the name from the response, not from the input.
  await app.signOut();
  await app.signIn('noah');
  await waitForCallback((callback) => dispatch(setUserUpdateNick('Emma77', callback)));
  expect(player()?.t_nick).toBe('Emma77#2');
});

// The form's callback receives nothing after a success and one string after a failure.
it('saves the profile, or passes the error to the form', async () => {
  await app.signIn('emma');
  expect(await waitForCallback((callback) => dispatch(setUserProfileInfo({ first_name: 'Emmy' }, callback)))).toEqual(
    [],
  );
  expect(player()?.first_name).toBe('Emmy');
  // Both fields are invalid, and each yields the same message. The form gets the two joined by a
  // space, hence the repeated sentence below.
  const invalid = { first_name: '4', last_name: '2' };
  expect(await waitForCallback((callback) => dispatch(setUserProfileInfo(invalid, callback)))).toEqual([
    'Names consist of letters Names consist of letters',
  ]);
  expect(player()?.first_name).toBe('Emmy');
  expect(await waitForCallback((callback) => dispatch(checkUserPasswordAction('Velmora1', callback)))).toEqual([true]);
  expect(await waitForCallback((callback) => dispatch(checkUserPasswordAction('x', callback)))).toEqual([false]);
});

it('decodes what the player has typed once, whether a response contains the whole record, a part of it, or an event', async () => {
  await app.signIn('emma');
  // The street contains `&amp;` as literally typed characters. Decoding it once too often would
  // turn it into `Salt & Sons`.
  const typed = { last_name: "O'Brien", address_street: 'Salt &amp; Sons' };
  // After a lost response, the app compares the record with what was typed.
  app.server.faults.add({ path: '/jsapi/user/account/profile/save', status: 0, isDone: true, times: 1 });
  // The server saves the record but its response is lost. The empty argument list shows that the
  // app still recognises the save as successful.
  expect(await waitForCallback((callback) => dispatch(setUserProfileInfo(typed, callback)))).toEqual([]);
  expect(player()).toMatchObject(typed);

  const { eventActionMap } = await import('@/app/features');
  // Events are escaped too. One decoding turns `&amp;amp;` into `&amp;`, while a second would
  // leave only `&`.
  const event = eventActionMap.vip_level?.({ last_name: 'O&#39;Neill', address_street: 'A &amp;amp; B' });
  dispatch(event as ReturnType<typeof setUserUpdateData>);
  expect(player()).toMatchObject({ last_name: "O'Neill", address_street: 'A &amp; B' });

  // The event has changed only the store, so loading the two fields again brings back what was
  // typed and saved before.
  dispatch(getUserInfoPartialAction(['last_name', 'address_street']));
  await waitFor(() => expect(player()).toMatchObject(typed));
});

it('ignores responses that arrive after a sign-out', async () => {
  await app.signIn('emma');
  // The delay keeps the responses on their way until the sign-out has happened.
  const faultRemovers = ['info', 'account/'].map((path) =>
    app.server.faults.add({ path: `/jsapi/user/${path}`, delay: 500 }),
  );
  dispatch(getUserInfo());
  dispatch(setUserProfileInfo({ last_name: 'Late' }));
  // Takes a valid code from the server, so that the confirmation could succeed and its late
  // response would have a player to restore.
  dispatch(getVerificationSmsCode(app.server.mailbox.sendCode(player()?.phone ?? '', 'Code', 4), 'player-emma'));
  await app.signOut();
  // Without this, the check below would run before the delayed responses arrive and would prove
  // nothing.
  await app.requests.finished();
  expect(player()).toBeUndefined();
  for (const removeFault of faultRemovers) removeFault();
});

it('switches currencies, and updates the balance', async () => {
  await app.signIn('emma');
  dispatch(setUserActiveCurrencyAction('EUR'));
  await waitFor(() => expect(slice().setUserActiveCurrencyRequestStatus).toBe(ERequestStatus.FULFILLED));

  // EUR was selected first, so this is a real change whatever currency the player had before.
  dispatch(setUserActiveCurrencyAction('USDT'));
  await waitFor(() => expect(player()).toMatchObject({ currency: 'USDT', balance: 32_000 }));

  dispatch(setUserCurrenciesAction(['USDT', 'GBP']));
  await waitFor(() => expect(player()?.visible_currencies).toEqual(['USDT', 'GBP']));
  // Read anew at each check, because the quests are dropped and loaded again below.
  const leastBet = () => getSportQuestsSelector(state())[0]?.min_bet;
  dispatch(getPromotionsSportQuest());
  await waitFor(() => expect(leastBet()).toBe(100));
  dispatch(setUserGameCurrencyAction('BRL'));
  await waitFor(() => expect(player()).toMatchObject({ game_currency: 'BRL', game_currency_chosen: true }));
  // The status was in dollars, so it is reset.
  expect(leastBet()).toBeUndefined();
  // The quests have to be requested again after the change: the least bet of 100 in dollars is now
  // 600 in BRL.
  dispatch(getPromotionsSportQuest());
  await waitFor(() => expect(leastBet()).toBe(600));

  dispatch(setUserGameCurrencyAction('XXX', false));
  // The status is named after the list of currencies, but a rejected game currency sets it too.
  await waitFor(() => expect(slice().setUserCurrenciesRequestStatus).toBe(ERequestStatus.REJECTED));
  expect(notices()).toEqual([ESystemNotificationNames.serverMessage500]);
  expect(player()?.game_currency).toBe('BRL');
});

it('ends with the last selected currency, even if an earlier request is slow', async () => {
  await app.signIn('emma');
  const before = player()?.currency;
  // A `Set` keeps the order in which values were first added, so it records the sequence in which
  // the currencies appeared in the store.
  const seen = new Set([before]);
  const stop = app.store.subscribe(() => seen.add(player()?.currency));
  // Only the first request is slow. If requests didn't wait for each other, its response would
  // arrive last.
  app.server.faults.add({ path: '/jsapi/user/set_currency/chosen', delay: 300, times: 1 });
  // Leaves out the current currency, as selecting it would be no change. Starting from USDT, EUR
  // and BTC remain.
  const selected = ['EUR', 'USDT', 'BTC'].filter((currency) => currency !== before);
  for (const currency of selected) dispatch(setUserActiveCurrencyAction(currency));
  // Starting from USDT, the sequence has to be USDT, EUR, BTC. If the slow response for EUR were
  // applied last, BTC would come before EUR.
  await waitFor(() => expect([...seen]).toEqual([before, ...selected]));
  stop();
});

it('applies a new currency although the response was lost, and shows an error only if it hasn’t changed', async () => {
  await app.signIn('emma');
  const { faults } = app.server;
  const path = '/jsapi/user/set_currency/chosen';
  // `chosen` differs from the current currency, and `other` differs from `chosen`. Starting from
  // EUR, for example, the player changes to BTC and then tries to return to EUR.
  const [chosen, other] = player()?.currency === 'BTC' ? (['EUR', 'USDT'] as const) : (['BTC', 'EUR'] as const);
  // Clears earlier notices, since the check below expects none at all.
  dispatch(removeAllNotification());
  faults.add({ path, status: 0, isDone: true, times: 1 });
  // The first request for user info fails as well, so the new currency has to come from a later
  // answer.
  faults.add({ path: '/jsapi/user/info', status: 500, times: 1 });
  dispatch(setUserActiveCurrencyAction(chosen));
  await waitFor(() => expect(player()?.currency).toBe(chosen));
  await waitFor(() => expect(notices()).toEqual([]));

  // Without `isDone`, the change isn't made on the server, so this time the error has to be shown
  // and the currency has to stay.
  faults.add({ path, status: 500, times: 1 });
  dispatch(setUserActiveCurrencyAction(other));
  await waitFor(() => expect(notices()).toEqual([ESystemNotificationNames.serverMessage500]));
  expect(player()?.currency).toBe(chosen);
});

it('applies the slow response to a change of currency, even if user info was fetched meanwhile', async () => {
  await app.signIn('emma');
  const before = player();
  const chosen = before?.currency === 'BTC' ? 'EUR' : 'BTC';
  // Keeps the real function, which the replacement below still has to call.
  const { fetch } = globalThis;
  let release = () => {};
  const released = new Promise<void>((resolve) => {
    release = resolve;
  });
  // Holds back the next request before it is sent. The server therefore changes the currency only
  // after `release`, and user info fetched in between still contains the old one.
  const slow = jest.spyOn(globalThis, 'fetch').mockImplementationOnce(async (...request) => {
    await released;
    return fetch(...request);
  });
  dispatch(setUserActiveCurrencyAction(chosen));
  // The held request must have begun before user info is requested, or `getUserInfo` would be the
  // one that is held back.
  await waitFor(() => expect(slow).toHaveBeenCalled());
  dispatch(getUserInfo());
  // Compares the identity of the record: a new object shows that user info has arrived, even if
  // its contents are equal.
  await waitFor(() => expect(player()).not.toBe(before));
  release();
  await waitFor(() => expect(slice().setUserActiveCurrencyRequestStatus).toBe(ERequestStatus.FULFILLED));
  expect(player()?.currency).toBe(chosen);
  slow.mockRestore();
});

it('fetches the limits in the new currency if the response omits them', async () => {
  await app.signIn('emma');
  const chosen = player()?.currency === 'BTC' ? 'EUR' : 'BTC';
  // This limit exists only in the store. Its disappearance below shows that the limits were
  // replaced by those of the server, not kept from the old currency.
  dispatch(setUserUpdateData({ casino_limits: { spend_limit: { interval: ELimitNames.daily, amount: 5_000 } } }));
  const { fetch } = globalThis;
  // Passes on the real response without the limits: JSON leaves out a field whose value is
  // `undefined`.
  const withoutLimits = jest.spyOn(globalThis, 'fetch').mockImplementationOnce(async (...request) => {
    const answer = await (await fetch(...request)).json();
    return Response.json({
      ...answer,
      data: { ...answer.data, user: { ...answer.data.user, casino_limits: undefined } },
    });
  });
  dispatch(setUserActiveCurrencyAction(chosen));
  await waitFor(() =>
    expect(player()).toMatchObject({ currency: chosen, casino_limits: { reality_check_period: 15 } }),
  );
  expect(player()?.casino_limits).not.toHaveProperty('spend_limit');
  withoutLimits.mockRestore();
});

it('loads single fields, and the VIP status', async () => {
  await app.signIn('emma');
  const emma = app.server.players.find(({ login }) => login.startsWith('emma'));
  // Changes the record on the server without the app knowing. The balance is changed too, to show
  // that a request for one field doesn't touch the others.
  Object.assign(emma?.record ?? {}, { current_bonus_amount: 4_200, balance: 1 });
  dispatch(getUserInfoPartialAction(['current_bonus_amount']));
  await waitFor(() => expect(player()?.current_bonus_amount).toBe(4_200));
  expect(player()?.balance).not.toBe(1);
  // A `null` from the server must clear the field, not leave the previous 4,200 in place.
  Object.assign(emma?.record ?? {}, { current_bonus_amount: null });
  dispatch(getUserInfoPartialAction(['current_bonus_amount']));
  await waitFor(() => expect(player()?.current_bonus_amount).toBeUndefined());

  dispatch(getUserInfoStatusAction());
  await waitFor(() => expect(slice().userInfoStatus).toHaveProperty('months_counters'));
  const removeFault = app.server.faults.add({ path: '/jsapi/vip_program/statuses', status: 0 });
  dispatch(getUserStatusesAction());
  await waitFor(() => expect(slice().userStatus.status).toBe(ERequestStatus.REJECTED));
  removeFault();
});

it('resets a forgotten password', async () => {
  const email = 'eva@velmora.example';
  // Relies on the status being `PENDING` as soon as the action is dispatched. Otherwise the second
  // call would return at once with the result of the first.
  const recover = async (captcha: string) => {
    dispatch(getPasswordRecoveryEmailAction({ email, captcha, captcha_type: 'internal' }));
    await waitFor(() => expect(slice().passwordRecoveryRequestStatus).not.toBe(ERequestStatus.PENDING));
  };
  await recover('????');
  expect(slice().passwordRecoveryRequestErrors).toEqual([{ field: 'captcha', error: 'The characters are wrong' }]);

  // The picture has to be loaded before its characters can be read for the second attempt.
  dispatch(getCaptcha());
  await waitFor(() => expect(state().systemCaptcha.captcha?.captcha_img).toBeDefined());
  await recover(readCaptcha(state().systemCaptcha.captcha?.captcha_img));
  expect(slice()).toMatchObject({
    passwordRecoveryRequestStatus: ERequestStatus.FULFILLED,
    passwordRecoverySendDelay: 60,
  });

  const token = app.server.mailbox.codeOf(email) ?? '';
  dispatch(checkPasswordTokenAction({ token: 'nonsense' }));
  await waitFor(() => expect(slice().checkPasswordTokenStatus).toBe(ERequestStatus.REJECTED));
  dispatch(checkPasswordTokenAction({ token }));
  await waitFor(() => expect(slice().checkPasswordTokenStatus).toBe(ERequestStatus.FULFILLED));

  // A rejected password doesn't use up the token, which is sent again below with a better one.
  dispatch(setNewUserPasswordAction({ token, password: 'x' }));
  await waitFor(() => expect(slice().newPasswordError?.[0]?.field).toBe('password'));
  dispatch(setNewUserPasswordAction({ token, password: 'Remembered1' }));
  await waitFor(() => expect(slice().setNewPasswordRequestStatus).toBe(ERequestStatus.FULFILLED));
  // Signing in with the new password proves that the server has stored it, not just that the
  // request was accepted.
  await app.signIn('eva', 'Remembered1');
});

it('shows changed terms until they are accepted', async () => {
  await app.signIn('hugo');
  const removeFault = app.server.faults.add({ path: '/jsapi/user/popup_accept_terms_settings', status: 500 });
  dispatch(getTermsData());
  await waitFor(() => expect(notices()).toEqual([ESystemNotificationNames.serverMessage500]));
  expect(slice().terms.status).toBe(ERequestStatus.REJECTED);
  removeFault();
  dispatch(getTermsData());
  await waitFor(() => expect(slice().terms.status).toBe(ERequestStatus.FULFILLED));
  expect(slice().terms).toMatchObject({ showAgreeWithTerms: true, message: expect.stringMatching(/^<p>.*<\/p>$/) });
  dispatch(acceptTerms({ terms_accepted: true, data_protection_policy_accepted: true }));
  await waitFor(() => expect(player()?.terms_accepted).toBe(true));
  // An acceptance discards the loaded terms. The next tests cover the cases in which they have to
  // stay.
  expect(slice().terms.status).toBe(ERequestStatus.INIT);
});

it.each([
  ['the privacy policy has changed, too', { terms_accepted: true, privacypolicy_accepted: false }],
  ['they change again meanwhile', { terms_accepted: false }],
])('keeps loaded terms after an acceptance if %s', async (_, changes) => {
  await app.signIn('hugo');
  // Serves as the basis for the response that is passed to `respond` later.
  const { user } = await app.API.User.getUserInfo();
  // Replaced as soon as the promise below is created, since its executor runs immediately. The
  // test can then answer at a moment of its choice.
  let respond = (_user: object) => {};
  jest.spyOn(app.API.UserTerms, 'acceptTermsData').mockReturnValueOnce(
    new Promise((resolve) => {
      respond = resolve as typeof respond;
    }),
  );
  dispatch(acceptTerms({ terms_accepted: true, data_protection_policy_accepted: true }));
  // The order matters: the change and the new terms arrive while the acceptance is still
  // unanswered.
  dispatch(setUserUpdateData(changes));
  dispatch(getTermsData());
  await waitFor(() => expect(slice().terms.status).toBe(ERequestStatus.FULFILLED));
  // The response always claims that the terms are accepted. In the second case, the store has
  // `terms_accepted: false` by now, and this older answer must not overwrite it.
  respond({ ...user, ...changes, terms_accepted: true });
  // No visible change can be awaited here, so this gives the handling of the response time to run
  // before checking that nothing has changed.
  await new Promise(setImmediate);
  expect(player()).toMatchObject(changes);
  expect(slice().terms.status).toBe(ERequestStatus.FULFILLED);
});

it('closes the window for changed terms if they aren’t answered, and opens it when they arrive', async () => {
  await app.signIn('hugo');
  const { UserTerms } = app.API;
  const terms = await UserTerms.getTermsData();
  let respond = (_terms: object) => {};
  // The first request is never answered, and the second is answered only when the test calls
  // `respond`.
  const request = jest
    .spyOn(UserTerms, 'getTermsData')
    .mockReturnValueOnce(new Promise(() => {}))
    .mockReturnValueOnce(
      new Promise((resolve) => {
        respond = resolve as typeof respond;
      }),
    );
  // The clock is replaced only after the sign-in and the request for the terms, which need real
  // time.
  jest.useFakeTimers({ doNotFake: ['setImmediate', 'performance'] });
  dispatch(getTermsData());
  // The request is still pending after 9 seconds and is given up by 11, so the limit lies between
  // them.
  await jest.advanceTimersByTimeAsync(9_000);
  expect(slice().terms.status).toBe(ERequestStatus.PENDING);
  await jest.advanceTimersByTimeAsync(2_000);
  expect(slice().terms.status).toBe(ERequestStatus.REJECTED);
  // The second request runs in the background, where it has more time.
  await jest.advanceTimersByTimeAsync(30_000);
  expect(request).toHaveBeenCalledTimes(2);
  respond(terms);
  // Moves the clock by nothing, but lets the pending promises continue so that the answer reaches
  // the store.
  await jest.advanceTimersByTimeAsync(0);
  expect(slice().terms.status).toBe(ERequestStatus.FULFILLED);
});

it('keeps the wallet that was chosen while the acceptance of terms was on its way', async () => {
  await app.signIn('emma');
  // This record still has the old currency and is used below as an outdated response.
  const before = await app.API.User.getUserInfo();
  let respond = (_: object) => {};
  jest.spyOn(app.API.UserTerms, 'acceptTermsData').mockReturnValueOnce(
    new Promise((resolve) => {
      respond = resolve as typeof respond;
    }),
  );
  dispatch(acceptTerms({ privacypolicy_accepted: true }));
  const currency = player()?.currency === 'BTC' ? 'EUR' : 'BTC';
  // Calls the API directly, so the store learns of the new wallet only through `getUserInfo`.
  await app.API.User.setUserActiveCurrency({ currency });
  dispatch(getUserInfo());
  await waitFor(() => expect(player()?.currency).toBe(currency));
  // Answers the acceptance with the record from before the change. Taking it over completely would
  // bring back the old wallet.
  respond(before.user as object);
  await new Promise(setImmediate);
  expect(player()?.currency).toBe(currency);
});

it.each([
  ['the safety of funds', getConfirmSafetyUserFunds, 'cashier_popup'],
  ['the deposit limits', getConfirmUserLimitsDeposit, 'deposit_limits_popup'],
] as const)("marks the cashier's notice about %s as read only if the server has saved it", async (_, accept, name) => {
  const emma = app.server.players.find(({ login }) => login.startsWith('emma'));
  // Set before the sign-in, so that the player's record is loaded with the notice still unread.
  Object.assign(emma?.record ?? {}, { [name]: false });
  await app.signIn('emma');
  // A status of 200 alone isn't enough: the error must appear and the notice stay unread in both
  // rounds.
  for (const status of [500, 200]) {
    const removeFault = app.server.faults.add({ path: `/jsapi/user/accept_${name}`, status });
    dispatch(accept());
    await waitFor(() => expect(notices()).toEqual([ESystemNotificationNames.serverMessage500]));
    // Otherwise the notice of the first round would satisfy the check in the second.
    dispatch(removeAllNotification());
    expect(player()?.[name]).toBe(false);
    removeFault();
  }
  dispatch(accept());
  await waitFor(() => expect(player()?.[name]).toBe(true));
});

it('shows an error if a reminder can’t be accepted, and lets the player try again', async () => {
  await app.signIn('rosa');
  const removeFault = app.server.faults.add({ path: '/jsapi/user/accept_rg_reminder_popup', status: 0 });
  dispatch(acceptRGReminderAction());
  await waitFor(() => expect(notices()).toEqual([ESystemNotificationNames.serverMessage500]));
  // The reminder stays unaccepted after the failure, which is what allows the second attempt.
  expect(player()?.rg_reminder_popup).toBe(false);
  removeFault();
  dispatch(acceptRGReminderAction());
  await waitFor(() => expect(player()?.rg_reminder_popup).toBe(true));
});

it('lists the notifications, and marks only the viewed ones', async () => {
  await app.signIn('emma');
  const seen = () =>
    slice()
      .notifications.notifications.filter(({ viewed }) => viewed)
      .map(({ name }) => name);
  dispatch(getNotificationsList());
  await waitFor(() => expect(seen()).toEqual(['derby-night']));
  dispatch(setNotificationsViewed(['message-midnight-race']));
  // Checked without waiting: the store marks the entry at once, before the server answers. The
  // names follow the order of the list, not the order of viewing.
  expect(seen()).toEqual(['midnight-race', 'derby-night']);
  // An empty object matches any entry, so this checks that there are three and that the server has
  // marked the second.
  await waitFor(async () => expect(await app.API.UserNotifications.load()).toMatchObject([{}, { viewed: true }, {}]));
});

describe('missing account data', () => {
  const errors = () => state().fillRequiredFields.error;

  it('is saved if it is complete', async () => {
    await app.signIn('lena');
    // The nickname alone is incomplete, so the error names the currency that is still needed.
    dispatch(setRequiredFields({ t_nick: 'lena_1' }));
    await waitFor(() => expect(errors()).toEqual([{ field: 'currency', error: 'This field can not be empty' }]));
    dispatch(setRequiredFields({ t_nick: 'lena_1', currency: 'USD' }));
    await waitFor(() => expect(player()).toMatchObject({ t_nick: 'lena_1', fill_required_fields: [] }));
    expect(state().fillRequiredFields).toEqual({
      error: [],
      request: ERequestStatus.FULFILLED,
      shouldConfirmEmail: false,
    });
  });

  it('may require the support, or the confirmation of an e-mail address by code', async () => {
    await app.signIn('nora');
    const birthday = { day: '1', month: '1', year: '1990' };
    // The later `year` overrides the one from `birthday`, so the date sent is 1 January 2020, and
    // the player is referred to the support.
    dispatch(setRequiredFields({ ...birthday, email: 'nora@home.example', year: '2020' }));
    await waitFor(() => expect(notices()).toEqual([EAuthNotificationNames.goToSupportAlert]));

    const email = 'nora@home.example';
    dispatch(setRequiredFields({ ...birthday, email }));
    await waitFor(() => expect(path()).toBe('/email-confirmation'));
    expect(player()).toBeUndefined();
    // Waits until the tab bar offers the login again, as for a visitor, before the code is
    // entered.
    await waitFor(() => expect(JSON.stringify(state().systemLayout.tabbar)).toContain('/login'));
    dispatch(getUserEmailCode(app.server.mailbox.codeOf(email) ?? '', email));
    await waitFor(() => expect(player()?.email).toBe(email));
  });

  it('may require the confirmation of an e-mail address by link, after a sign-out', async () => {
    await app.signIn('nora');
    const email = 'nora@new.example';
    jest
      .spyOn(app.API.UserFillRequiredFields, 'setRequiredFields')
      .mockRejectedValueOnce(new ConfirmEmailException(email));
    dispatch(setRequiredFields({ email }));
    // The field holds the address itself, not `true`, whereas it is `false` when nothing has to be
    // confirmed.
    await waitFor(() => expect(state().fillRequiredFields.shouldConfirmEmail).toBe(email));
    expect(player()).toBeUndefined();
  });

  it('may require the confirmation of a phone number', async () => {
    await app.signIn('jan');
    history.push('/fill-required-fields');
    dispatch(setRequiredFields({ phone: '+4915199900011' }));
    // Returns from a page that was opened before the response, since only the form asks for the code.
    history.push('/termsandconditions?from=menu');
    await waitFor(() => expect(state().registration.shouldConfirmPhone?.phone).toBe('+4915199900011'));
    // The query of the page that was open is kept and extended. The plus sign is encoded as `%2B`,
    // because a bare one would be read as a space.
    expect(history.location).toMatchObject({
      pathname: '/fill-required-fields',
      search: '?from=menu&phone=%2B4915199900011&userId=player-jan',
    });
    dispatch(getVerificationSmsCode(app.server.mailbox.codeOf('+4915199900011') ?? '', 'player-jan'));
    // Stays in a game that was started before the response.
    history.push('/game-iframe/neon-ronin');
    await waitFor(() => expect(player()?.has_confirmed_phone).toBe(true));
    await waitFor(() => expect(state().registration.shouldConfirmPhone).toBeNull());
    expect(path()).toBe('/game-iframe/neon-ronin');
  });
});

describe('an event shows that the player', () => {
  beforeEach(() => app.signIn('emma'));

  it('is frozen temporarily', async () => {
    dispatch(wsUserFrozen());
    await waitFor(() => expect(modals()).toEqual([ESystemModalNames.userFrozenModal]));
    expect(player()?.freezed).toBe(true);
    dispatch(wsUserUnfrozen());
    await waitFor(() => expect(modals()).toEqual([]));
    expect(player()?.freezed).toBe(false);
    // Freezes the player in the store only. The record on the server isn't frozen, so fetching it
    // has to close the modal without an event.
    dispatch(wsUserFrozen());
    await waitFor(() => expect(modals()).toEqual([ESystemModalNames.userFrozenModal]));
    // The second event that ends it is missed.
    dispatch(getUserInfo());
    await waitFor(() => expect(modals()).toEqual([]));
  });

  it('has reached another VIP level', async () => {
    const reach = (slug: string) =>
      dispatch(wsUpdateUserStatusAction({ current: { status: { slug, name: { en: slug, de: 'Gold' } } } }));
    // A notice needs a known previous status with another slug, so repeating silver shows none.
    reach('silver');
    reach('silver');
    expect(notices()).toEqual([]);
    // A change of currency resets slices with amounts.
    dispatch(currencyChanged());
    // Gold can be announced only if silver is still known, so the status has to survive the reset
    // above.
    reach('gold');
    await waitFor(() => expect(notices()).toEqual([ESystemNotificationNames.userStatusUnlockSuccessAlert]));
  });

  it('has excluded themselves, and opens a modal after the sign-out', async () => {
    dispatch(wsUserGameStopLogOutAction());
    // A sign-out removes all modals, so this one stays open only because it is opened afterwards.
    await waitFor(() => expect(modals()).toEqual([ESystemModalNames.gamStopModal]));
    expect(player()).toBeUndefined();
    dispatch(hideModal(ESystemModalNames.gamStopModal));
  });

  it('has ended the sessions on other devices', async () => {
    const { sid } = app.API.User.service;
    // The event names the session that may continue. It is this one, so the player stays signed
    // in.
    dispatch(wsUserLogOutFromSessionsAction({ sid }));
    await app.requests.finished();
    expect(player()).toBeDefined();
    dispatch(wsUserLogOutFromSessionsAction({ sid: 'other-device' }));
    await waitFor(() => expect(player()).toBeUndefined());
  });

  it('is signed out, which closes no page of a visitor', async () => {
    dispatch(wsUserLogOutAction());
    await waitFor(() => expect(player()).toBeUndefined());
    // Lets the sign-out finish first, so that only the second event could lead away from the
    // registration page.
    await app.requests.finished();
    history.push('/registration');
    dispatch(wsUserLogOutAction());
    await app.requests.finished();
    expect(path()).toBe('/registration');
  });

  it('is blocked, and stores that for the page after the sign-out', async () => {
    dispatch(wsUserBlocked());
    await waitFor(() => expect(player()).toBeUndefined());
    expect(path()).toBe('/');
    expect(await localStorageManager.getValue(ELocalStorageKeys.USER_BLOCKED)).toBe('user_is_blocked');
    // The second part needs an empty entry, or it couldn't tell whether the event for a visitor
    // has stored anything.
    await localStorageManager.clearValue(ELocalStorageKeys.USER_BLOCKED);

    // Nobody is signed in any more: the next player must not be told that they are blocked.
    dispatch(wsUserBlocked());
    await app.requests.finished();
    expect(await localStorageManager.getValue(ELocalStorageKeys.USER_BLOCKED)).toBeFalsy();
  });

  it('has to verify their identity', async () => {
    dispatch(wsUserGoToVerificationAction());
    await waitFor(() => expect(path()).toBe('/account/profile/verification'));
  });
});

/** Returns the characters of a captcha. Its SVG image contains them as text. */
function readCaptcha(picture = '') {
  // The picture is a data URL, whose Base64 content follows the comma. Without a picture, the
  // result is an empty string.
  const svg = Buffer.from(picture.split(',')[1] ?? '', 'base64').toString();
  // Takes each single character that stands directly before a closing text tag. Two text elements
  // containing `A` and `7` give `A7`.
  return [...svg.matchAll(/>(\w)<\/text>/g)].map(([, character]) => character).join('');
}

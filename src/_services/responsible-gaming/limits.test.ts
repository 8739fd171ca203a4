/*
 * Tests limits, net deposits and reality checks in a complete app with a test server: a test
 * dispatches an action and waits until the store shows the result. `mockResponse` replaces one
 * response, `app.server.faults` makes requests fail or wait, and `app.server.players` is the
 * server's side of the player's data. All tests share one app and server, so data such as a
 * changed currency carries over from one test to the next.
 */
import type { Action } from '@reduxjs/toolkit';
import { waitFor } from '@testing-library/react-native';
import { getGameDataByGameSlug } from '@/_services/game/actions';
import type { GameData } from '@/_services/games/play';
import { removeGameData, setGameDataByGameSlug } from '@/_services/games/play';
import { getUserInfoPartialAction } from '@/_services/user/actions';
import { updateUserLimitsAction, updateUserLimitsFieldsAction } from '@/_services/user/limits';
import { ELimitNames } from '@/_services/user/records';
import * as initData from '@/core/init-data/selectors';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { removeAllModal, showModal } from '@/system/modals/actions';
import { getModals } from '@/system/modals/selectors';
import { hideNotification, removeAllNotification, showNotification } from '@/system/notifications/actions';
import { getNotifications } from '@/system/notifications/selectors';
import { ESystemNotificationNames } from '@/system/notifications/system';
import { type OpenedApp, openApp } from '@/testing/openApp';
import {
  endRealityCheck,
  exitRealityCheckTimer,
  getUserNetDepositAction,
  resumeRealityCheckTimer,
  setUserLimitsAction,
  setUserLimitTakeBreakAction,
  setWSUserPaymentDeclinedLimit,
  stopRealityCheckTimer,
  updateWSUserLimitsRealityCheck,
} from './actions';
import { EResponsibleGamingNotificationNames as names } from './notifications';
import { getCasinoLimitsRequestStatus, getRealityCheckStatus, getUserNetDeposit } from './selectors';

const { serverMessage500, requestOutcomeUnknown } = ESystemNotificationNames;

let app: OpenedApp;

/**
 * `app` is set in `beforeAll`, so these helpers read it when they are called, not when the module
 * loads.
 */
const state = () => app.store.getState();
const dispatch: OpenedApp['store']['dispatch'] = (action) => app.store.dispatch(action);
const notices = () => getNotifications(state()).map(({ id }) => id);
const waitForNotice = (id: string) => waitFor(() => expect(notices()).toContain(id));
const player = () => state().user.user || undefined;
/** Changes the currency as another device would: only on the server. */
const changeCurrency = async () => {
  // Picks a currency that differs from the one in the store: BTC becomes EUR, and any other
  // becomes BTC. The call bypasses the store, which keeps the old currency.
  const currency = player()?.currency === 'BTC' ? 'EUR' : 'BTC';
  await app.API.User.setUserActiveCurrency({ currency });
  return currency;
};
/** Sets the response to the next POST request. */
const mockResponse = (answer: object | Promise<object>) =>
  jest.spyOn(app.API.ProfileLimits.service, 'postData').mockImplementationOnce(async () => answer);

beforeAll(async () => {
  // Nothing restores these two methods, so their output stays hidden in all tests here. Remove the
  // line to see it while debugging.
  for (const method of ['info', 'error'] as const) console[method] = () => {};
  app = await openApp();
});
beforeEach(async () => {
  // Some tests sign the player out, for example through a running break, so the sign-in is
  // repeated when needed.
  if (!player()) await app.signIn('emma');
  dispatch(removeAllNotification());
});
// A mocked response that a test didn't use, as when no request is expected, would otherwise answer
// the first POST of the next test.
afterEach(() => jest.restoreAllMocks());
afterAll(() => app.server.close());

describe('Saving a limit', () => {
  const spend_limit = { interval: ELimitNames.weekly, amount: 5000 };
  const done = { success: true, casino_limits: { spend_limit } };
  // Changes the record on the server, not the store. Without a value, the player has no limits
  // there at all.
  const setPendingLimit = (value?: object) => {
    const [emma] = app.server.players;
    if (emma) emma.record.casino_limits = value ? { pending: { spend_limit: { value, due_date: '' } } } : {};
  };

  // The columns are the response, whether the player confirms an earlier increase, the expected
  // notices, and whether the change is taken. The last one decides both the final status and the
  // limit in the store. `errors: []` is a failure even beside `success: true`.
  it.each<[string, object, boolean, object[], boolean]>([
    ['success', done, false, [{ id: names.userUpdateLimitSuccess }], true],
    ['a confirmed increase', done, true, [{ id: names.userConfirmLimitSuccess }], true],
    ['a pending increase', { ...done, is_pending_limit: true }, true, [], true],
    ['`success: false`', { success: false }, false, [{ id: serverMessage500 }], false],
    [
      'an error response',
      { errors: ['Too high', 'Too soon'] },
      false,
      [{ id: names.userUpdateLimitError, settings: { error: 'Too high,Too soon' } }],
      false,
    ],
    ['an error response without a text', { ...done, errors: [] }, false, [{ id: names.userUpdateLimitError }], false],
  ])('shows the notice for %s', async (_, data, confirmed, expected, isTaken) => {
    // Empties the limits in the store, so a limit from the row before can't pass for the result of
    // this one.
    dispatch(updateUserLimitsAction({}));
    // A confirmation is sent only if the server still has the change pending, so the record needs
    // it before the dispatch.
    setPendingLimit(spend_limit);
    mockResponse({ data });
    dispatch(setUserLimitsAction({ key: 'spend_limit', value: spend_limit, confirmed }));
    const status = isTaken ? ERequestStatus.FULFILLED : ERequestStatus.REJECTED;
    await waitFor(() => expect(getCasinoLimitsRequestStatus(state())).toBe(status));
    await waitFor(() => expect(getNotifications(state())).toMatchObject(expected));
    expect(player()?.casino_limits.spend_limit).toEqual(isTaken ? spend_limit : undefined);
  });

  // The responses differ just in the date. 2100 is ahead of the phone's clock, so a countdown can
  // tell the player about the raise. 2020 has passed, no countdown can run, and the notice has to
  // tell that the change was saved.
  it.each([
    ['no notice for a raised limit with a countdown', '2100-01-01 00:00:00', []],
    [
      'a notice if the phone’s clock is after the date of the raise',
      '2020-01-01 00:00:00',
      [names.userUpdateLimitSuccess],
    ],
  ])('shows %s', async (_, due_date, expected) => {
    const pending = { spend_limit: { value: spend_limit, due_date } };
    mockResponse({ data: { success: true, is_pending_limit: true, casino_limits: { pending } } });
    dispatch(setUserLimitsAction({ key: 'spend_limit', value: spend_limit }));
    // The status may still be FULFILLED from an earlier test. Without the wait for PENDING, the
    // next line could pass before this request has started.
    await waitFor(() => expect(getCasinoLimitsRequestStatus(state())).toBe(ERequestStatus.PENDING));
    await waitFor(() => expect(getCasinoLimitsRequestStatus(state())).toBe(ERequestStatus.FULFILLED));
    expect(notices()).toEqual(expected);
  });

  it('reports a failure if the request to keep a limit, whose removal is pending, is lost', async () => {
    const [emma] = app.server.players;
    const removal = { value: { ...spend_limit, amount: 0 }, due_date: '' };
    // The current limit already equals the value that is saved below, 5000. Only the pending
    // removal, with its amount of 0, shows that the request to keep the limit didn't arrive. A
    // comparison of the current amounts alone would take the lost request for a success.
    const limits = { spend_limit, pending: { spend_limit: removal } };
    if (emma) emma.record.casino_limits = limits;
    dispatch(updateUserLimitsAction(limits));
    // With `times: 1`, just the save is lost. Later requests get an answer, so the app can look up
    // what the server has.
    app.server.faults.add({ path: '/jsapi/user/profile/update_casino_limits', status: 0, times: 1 });
    dispatch(setUserLimitsAction({ key: 'spend_limit', value: spend_limit }));
    await waitFor(() => expect(getCasinoLimitsRequestStatus(state())).toBe(ERequestStatus.PENDING));
    await waitFor(() => expect(getCasinoLimitsRequestStatus(state())).toBe(ERequestStatus.REJECTED));
  });

  it('confirms no limit that was replaced on another device', async () => {
    // With no pending change on the server, the one that the player confirms has been replaced.
    setPendingLimit();
    const post = mockResponse({ data: done });
    dispatch(setUserLimitsAction({ key: 'spend_limit', value: spend_limit, confirmed: true }));
    await waitFor(() => expect(getCasinoLimitsRequestStatus(state())).toBe(ERequestStatus.PENDING));
    await waitFor(() => expect(getCasinoLimitsRequestStatus(state())).toBe(ERequestStatus.FULFILLED));
    // The status is FULFILLED although nothing was sent: there is nothing left to confirm, which
    // isn't an error.
    expect(post).not.toHaveBeenCalled();
  });
});

// The longest breaks are included: 6 weeks are 6 × 7 × 1440 = 60,480 minutes, and 90 days are 90 ×
// 1440 = 129,600. One minute more is refused.
it.each([
  [60_480, 'mga', true],
  [60_481, 'mga', false],
  [129_600, 'ontario', true],
  [129_601, 'ontario', false],
])('requests a break of %i minutes under "%s": %s', async (minutes, regulation, isRequested) => {
  const post = mockResponse({ data: { success: true, is_pending_limit: true } });
  dispatch(setUserLimitTakeBreakAction(minutes, regulation));
  // For an allowed break there is no wait, so the request has to be sent during the dispatch
  // itself. The body has the length in minutes, while the limits from the server have the end of
  // the break as a date under the same key.
  if (!isRequested) await waitForNotice(names.userLimitTakeBreakMaxWeeks);
  expect(post.mock.calls.map(([, body]) => body)).toEqual(
    isRequested ? [{ key: 'taking_break_until', value: minutes }] : [],
  );
});

describe('The net deposit', () => {
  const period = { date_from: '2024-03-01 10:00:00', date_to: '2024-03-05 10:00:00' };

  it('shows the amount for the last requested period', async () => {
    // The promise below runs its function at once, so `respond` is the real one before the first
    // dispatch.
    let respond = (_: object) => {};
    mockResponse(
      new Promise((resolve) => {
        respond = resolve;
      }),
    );
    dispatch(getUserNetDepositAction(period));
    // Mocked responses are used in order: the first request keeps waiting for `respond`, and the
    // second gets 200.
    mockResponse({ data: { value: 200 } });
    dispatch(getUserNetDepositAction(period));
    await waitFor(() => expect(getUserNetDeposit(state()).amount).toBe(200));
    respond({ data: { value: 100 } });
    // Lets the late response run through its promise callbacks. The store already has 200, so a
    // `waitFor` would pass at once and prove nothing.
    await new Promise(setImmediate);
    expect(getUserNetDeposit(state()).amount).toBe(200);
  });

  it('shows an error for an invalid amount until the next request succeeds', async () => {
    mockResponse({ data: { value: 'x' } });
    dispatch(getUserNetDepositAction(period));
    // An unreadable amount gives the general server notice, not the one for error texts about net
    // deposits.
    await waitForNotice(serverMessage500);
    expect(getUserNetDeposit(state()).requestStatus).toBe(ERequestStatus.REJECTED);

    mockResponse({ data: { value: 300 } });
    dispatch(getUserNetDepositAction(period));
    await waitFor(() => expect(getUserNetDeposit(state()).amount).toBe(300));
    // The successful request also has to remove the notice about the failed one.
    await waitFor(() => expect(notices()).toEqual([]));
  });
});

describe('After the currency was changed on another device', () => {
  const server = () => app.server.players[0]?.record;

  it('doesn’t save a limit that was entered in the old currency', async () => {
    const value = { interval: ELimitNames.monthly, amount: 40_000 };
    const currency = await changeCurrency();
    // 40,000 was entered while the app showed the old currency and would be a different sum in the
    // new one. So the save is refused, the store takes the new currency, and the player is asked
    // to enter the amount again.
    dispatch(setUserLimitsAction({ key: 'cash_spend_limit', value }));
    await waitFor(() =>
      expect(getNotifications(state())).toMatchObject([
        { settings: { message: expect.stringContaining('enter the amount again') } },
      ]),
    );
    expect([server()?.casino_limits.cash_spend_limit, player()?.currency]).toEqual([undefined, currency]);

    // The same action now counts as entered in the new currency, which the store knows by this
    // time, and is saved.
    dispatch(setUserLimitsAction({ key: 'cash_spend_limit', value }));
    await waitFor(() => expect(server()?.casino_limits.cash_spend_limit).toEqual(value));
  });

  it.each<[string, () => object]>([
    ['fetching the limits', () => getUserInfoPartialAction(['casino_limits', 'currency'])],
    [
      'fetching a net deposit',
      () => getUserNetDepositAction({ date_from: '2024-01-01 00:00:00', date_to: '2100-01-01 00:00:00' }),
    ],
    ['saving another limit', () => setUserLimitsAction({ key: 'reality_check_period', value: 30 })],
  ])('%s updates the currency', async (_, createAction) => {
    const currency = await changeCurrency();
    dispatch(createAction() as Action);
    // The balance is compared as well, because the old balance beside the new currency would be a
    // wrong sum.
    await waitFor(() => expect(player()).toMatchObject({ currency, balance: server()?.balance }));
  });
});

it('stores no limit in the currency of the wallet before, if the response is slow', async () => {
  const spend_limit = { interval: ELimitNames.monthly, amount: 8000 };
  let respond = (_: object) => {};
  const post = mockResponse(
    new Promise((resolve) => {
      respond = resolve;
    }),
  );
  dispatch(setUserLimitsAction({ key: 'spend_limit', value: spend_limit }));
  // The change must be sent before the currency is switched; otherwise the amount would not belong
  // to the old wallet.
  await waitFor(() => expect(post).toHaveBeenCalled());
  const currency = await changeCurrency();
  dispatch(getUserInfoPartialAction(['currency']));
  await waitFor(() => expect(player()?.currency).toBe(currency));
  // The response arrives after the store has learned of the new currency. The limit was saved, so
  // its notice appears, but 8000 is an amount in the old currency and must stay out of the store.
  respond({ data: { success: true, casino_limits: { spend_limit } } });
  await waitForNotice(names.userUpdateLimitSuccess);
  expect(player()?.casino_limits.spend_limit).not.toEqual(spend_limit);
});

it('confirms a raised limit in the new currency, without an error, after a change on another device', async () => {
  const value = { interval: ELimitNames.weekly, amount: 5000 };
  await changeCurrency();
  // A newly entered amount is refused after such a change, as tested above. A confirmation has no
  // amount to enter again, so it must end without a notice.
  dispatch(setUserLimitsAction({ key: 'spend_limit', value, confirmed: true }));
  await waitFor(() => expect(getCasinoLimitsRequestStatus(state())).toBe(ERequestStatus.PENDING));
  await waitFor(() => expect(getCasinoLimitsRequestStatus(state())).toBe(ERequestStatus.FULFILLED));
  expect(notices()).toEqual([]);
});

it('fetches the limits if the response to a change omits them', async () => {
  const spend_limit = { interval: ELimitNames.daily, amount: 700 };
  // The mocked response doesn't change the server, so the limit is put into the record by hand for
  // the fetch to find.
  Object.assign(app.server.players[0]?.record.casino_limits, { spend_limit });
  mockResponse({ data: { success: true } });
  dispatch(setUserLimitsAction({ key: 'spend_limit', value: spend_limit }));
  await waitFor(() => expect(player()?.casino_limits).toMatchObject({ spend_limit }));
});

it.each([
  ['keeps the player signed in after an expired break', -1, true],
  ['signs the player out for a break that was started on another device', 1, false],
])('%s', async (_, days, isSignedIn) => {
  // Builds a date in the server's format from the UTC time: 2024-03-05T10:00:00.000Z is cut to 19
  // characters and becomes 2024-03-05 10:00:00. A day has 86,400,000 ms, so the break ended a day
  // ago or ends in a day.
  const taking_break_until = new Date(Date.now() + days * 86_400_000).toISOString().slice(0, 19).replace('T', ' ');
  mockResponse({ data: { success: true, casino_limits: { taking_break_until } } });
  // The request is about another limit; the app learns of the break just from the response.
  dispatch(setUserLimitsAction({ key: 'spend_limit', value: { interval: ELimitNames.daily, amount: 700 } }));
  // The player is still signed in right after the dispatch, so that case waits for the notice,
  // which shows that the response was handled.
  await (isSignedIn ? waitForNotice(names.userUpdateLimitSuccess) : waitFor(() => expect(player()).toBeUndefined()));
  expect(Boolean(player())).toBe(isSignedIn);
});

it('shows the notice about a removed limit for an amount of 0', async () => {
  mockResponse({ data: { success: true, casino_limits: {} } });
  // A limit is removed by saving an amount of 0, and that amount selects the notice.
  dispatch(setUserLimitsAction({ key: 'spend_limit', value: { interval: ELimitNames.daily, amount: 0 } }));
  await waitForNotice(names.userRemoveLimitSuccess);
});

describe('The reality check', () => {
  // Has just the fields that these tests need. `gid` and `session` return in the requests as
  // `ext_id` and `session`.
  const game = { gid: 'neon-ronin', session: 's1', rcPeriod: 1_800_000 } as GameData;

  beforeEach(() => {
    dispatch(removeAllModal());
    dispatch(setGameDataByGameSlug('neon-ronin', game));
    // The paths of stop, resume and exit all begin with this one, so all three fail until a test
    // empties the list.
    app.server.faults.add({ path: '/jsapi/game/reality_check', status: 500 });
  });
  // Faults aren't Jest mocks, so `restoreAllMocks` leaves them in place, and they would break
  // later tests.
  afterEach(() => {
    app.server.faults.list = [];
  });

  it.each([
    ['a modal on phones', true, 'gameRealityCheckModal', removeAllModal()],
    ['a notice elsewhere', false, names.gameRealityCheckAlert, hideNotification(names.gameRealityCheckAlert)],
  ])('shows %s until the player answers or leaves, even if the server fails', async (...row) => {
    const [, isMobile, promptId, closeAll] = row;
    jest.spyOn(initData, 'getIsMobileSelector').mockReturnValue(isMobile);
    // With another modal and notice already open, the check of the first entries below shows that
    // the prompt goes in front.
    dispatch(showModal({ id: 'news' }));
    dispatch(showNotification({ id: 'news' }));
    dispatch(stopRealityCheckTimer());
    const prompts = () => [...getModals(state()), ...getNotifications(state())].filter(({ id }) => id === promptId);
    await waitFor(() => expect(prompts()).toHaveLength(1));
    expect([getModals(state())[0], getNotifications(state())[0]]).toContainEqual(prompts()[0]);
    // Closes the prompt without an answer. It has to come back, because the games are still
    // paused.
    dispatch(closeAll);
    expect(prompts()).toEqual([]);
    await waitFor(() => expect(prompts()).toHaveLength(1));
    // Removing the game doesn't end the check. The status stays until `endRealityCheck` clears it.
    dispatch(removeGameData());
    expect(getRealityCheckStatus(state())).toBe('stop');
    dispatch(endRealityCheck());
    expect(getRealityCheckStatus(state())).toBeUndefined();
  });

  it('shows the results in the currency that was chosen on another device', async () => {
    app.server.faults.list = [];
    jest.spyOn(initData, 'getIsMaltaSelector').mockReturnValue(true);
    // The store still has the old currency when the check starts, so the currency in the modal
    // must be the new one from the server.
    const currency = await changeCurrency();
    dispatch(stopRealityCheckTimer());
    await waitFor(() => expect(getModals(state())).toMatchObject([{ settings: { realityCheckData: { currency } } }]));
  });

  it('adds results that arrive late to the open modal', async () => {
    jest.spyOn(initData, 'getIsMaltaSelector').mockReturnValue(true);
    let respond = (_: object) => {};
    const response = new Promise<object>((resolve) => {
      respond = resolve;
    });
    jest.spyOn(app.API.ProfileLimits, 'sendRealityCheckStop').mockReturnValueOnce(response);
    dispatch(stopRealityCheckTimer());
    // The modal opens without figures while the server is silent, so a slow response can't delay
    // the pause. The figures are later added to the same modal; the list must still have exactly
    // one.
    await waitFor(() => expect(getModals(state())).toMatchObject([{ settings: { realityCheckData: undefined } }]));
    respond({ play_time: 15 });
    await waitFor(() =>
      expect(getModals(state())).toMatchObject([{ settings: { realityCheckData: { play_time: 15 } } }]),
    );
  });

  it('shows the modal while a game is loading, without interrupting the load', async () => {
    // The game is removed first, so its return at the end proves that the load was completed.
    dispatch(removeGameData());
    app.server.faults.add({ path: '/jsapi/mobile_iframe_url', delay: 300 });
    dispatch(getGameDataByGameSlug('neon-ronin', false));
    dispatch(stopRealityCheckTimer());
    await waitFor(() => expect(getModals(state())).toMatchObject([{ id: 'gameRealityCheckModal' }]));
    await waitFor(() => expect(state().game.gameData).toHaveProperty('neon-ronin'));
  });

  it('resumes the games when the server responds, and shows a notice until then', async () => {
    const resume = jest.spyOn(app.API.ProfileLimits, 'sendRealityCheckResume');
    dispatch(resumeRealityCheckTimer());
    await waitForNotice(requestOutcomeUnknown);
    // No further action is dispatched after this, so the request must be repeated by itself, and
    // its success must remove the notice.
    app.server.faults.list = [];
    await waitFor(() => expect(notices()).toEqual([]));
    // The outer brackets are the arguments of the call, the inner ones the list of sessions.
    expect(resume.mock.lastCall).toEqual([[{ session: 's1', ext_id: 'neon-ronin' }]]);
    await expect(resume.mock.results.at(-1)?.value).resolves.toBeUndefined();
  });

  it('resumes the games again if an earlier stop request finishes later', async () => {
    app.server.faults.list = [];
    const resume = jest.spyOn(app.API.ProfileLimits, 'sendRealityCheckResume');
    let finishStop = () => {};
    const stop = new Promise<object>((resolve) => {
      finishStop = () => resolve({});
    });
    jest.spyOn(app.API.ProfileLimits, 'sendRealityCheckStop').mockReturnValueOnce(stop);
    dispatch(stopRealityCheckTimer());
    // The player resumes while the stop request is still open. The server might handle the stop
    // last and leave the games paused, so a second resume has to follow once the stop has
    // finished.
    dispatch(resumeRealityCheckTimer());
    await waitFor(() => expect(resume).toHaveBeenCalledTimes(1));
    finishStop();
    await waitFor(() => expect(resume).toHaveBeenCalledTimes(2));
  });

  it('signs out a player who leaves, even if the server fails', async () => {
    // The exit request fails here because of the fault from `beforeEach`; the sign-out mustn't
    // depend on it.
    dispatch(exitRealityCheckTimer());
    await waitFor(() => expect(player()).toBeUndefined());
    expect(getRealityCheckStatus(state())).toBeUndefined();
  });
});

describe('A realtime event', () => {
  // The period is the part of the name before the first underscore. The kind is "deposit" if both
  // period and amount match a deposit limit: weekly 5000 in the store, or daily 700 on the server.
  // Daily 5000 agrees with each in one point only, so it counts as "spend", as does Monthly 1.
  it.each([
    ['weekly_cash', 5000, 'weekly', 'deposit'],
    ['daily', 5000, 'daily', 'spend'],
    ['Monthly', 1, 'Monthly', 'spend'],
    ['daily_set_on_another_phone', 700, 'daily', 'deposit'],
  ])('about a declined payment names the limit "%s" of %i', async (name, limit, timePeriod, limitType) => {
    const atServer = app.server.players[0]?.record.casino_limits;
    Object.assign(atServer, { deposit_limit: { interval: ELimitNames.daily, amount: 700 } });
    // The store and the server now have different deposit limits, as after a change on another
    // phone. The row with 700 can be solved only with the server's.
    dispatch(updateUserLimitsFieldsAction({ deposit_limit: { interval: ELimitNames.weekly, amount: 5000 } }));
    // On the deposit page, a notice about the selected bonuses may be open.
    dispatch(showNotification({ id: 'open', delay: Number.POSITIVE_INFINITY }));
    dispatch(setWSUserPaymentDeclinedLimit({ name, limit }));
    await waitFor(() =>
      expect(getNotifications(state())).toMatchObject([{ settings: { timePeriod, limitType } }, { id: 'open' }]),
    );
  });

  it('without a new value causes a fetch of the reality check setting', async () => {
    dispatch(updateWSUserLimitsRealityCheck({ new_value: 15 }));
    expect(player()?.casino_limits.reality_check_period).toBe(15);
    // The store has 15 and the server 60. The next event doesn't say what the new value is, so 60
    // can come only from a fetch.
    Object.assign(app.server.players[0]?.record.casino_limits, { reality_check_period: 60 });
    dispatch(updateWSUserLimitsRealityCheck({}));
    await waitFor(() => expect(player()?.casino_limits.reality_check_period).toBe(60));
  });
});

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

const { serverMessage500, outcomeUnknown } = ESystemNotificationNames;

let app: OpenedApp;

const state = () => app.store.getState();
const dispatch: OpenedApp['store']['dispatch'] = (action) => app.store.dispatch(action);
const notices = () => getNotifications(state()).map(({ id }) => id);
const hears = (id: string) => waitFor(() => expect(notices()).toContain(id));
const player = () => state().user.user || undefined;
/** The server's next answer. */
const answerNext = (answer: object | Promise<object>) =>
  jest.spyOn(app.API.ProfileLimits.service, 'postData').mockImplementationOnce(async () => answer);

beforeAll(async () => {
  for (const method of ['info', 'error'] as const) console[method] = () => {};
  app = await openApp();
});
beforeEach(async () => {
  if (!player()) await app.signIn('emma');
  dispatch(removeAllNotification());
});
afterEach(() => jest.restoreAllMocks());
afterAll(() => app.server.close());

describe('A change of a limit', () => {
  const spend_limit = { interval: ELimitNames.weekly, amount: 5000 };
  const done = { success: true, casino_limits: { spend_limit } };

  it.each<[string, object, boolean, object[], boolean]>([
    ['saved', done, false, [{ id: names.userUpdateLimitSuccess }], true],
    ['confirmed', done, true, [{ id: names.userConfirmLimitSuccess }], true],
    ['pending', { ...done, is_pending_limit: true }, true, [], true],
    ['not done', { success: false }, false, [{ id: serverMessage500 }], false],
    [
      'refused',
      { errors: ['Too high', 'Too soon'] },
      false,
      [{ id: names.userUpdateLimitError, settings: { error: 'Too high,Too soon' } }],
      false,
    ],
    ['refused without a reason', { ...done, errors: [] }, false, [{ id: names.userUpdateLimitError }], false],
  ])('that is %s says so', async (_, data, confirmed, expected, isTaken) => {
    dispatch(updateUserLimitsAction({}));
    answerNext({ data });
    dispatch(setUserLimitsAction({ key: 'spend_limit', value: spend_limit, confirmed }));
    const status = isTaken ? ERequestStatus.FULFILLED : ERequestStatus.REJECTED;
    await waitFor(() => expect(getCasinoLimitsRequestStatus(state())).toBe(status));
    await waitFor(() => expect(getNotifications(state())).toMatchObject(expected));
    expect(player()?.casino_limits.spend_limit).toEqual(isTaken ? spend_limit : undefined);
  });
});

it.each([
  [60_480, 'mga', true],
  [60_481, 'mga', false],
  [129_600, 'ontario', true],
  [129_601, 'ontario', false],
])('a break of %i minutes under "%s" is asked for: %s', async (minutes, regulation, isAsked) => {
  const post = answerNext({ data: { success: true, is_pending_limit: true } });
  dispatch(setUserLimitTakeBreakAction(minutes, regulation));
  if (!isAsked) await hears(names.userLimitTakeBreakMaxWeeks);
  expect(post.mock.calls.map(([, body]) => body)).toEqual(
    isAsked ? [{ key: 'taking_break_until', value: minutes }] : [],
  );
});

describe('The net deposit', () => {
  const period = { date_from: '2024-03-01 10:00:00', date_to: '2024-03-05 10:00:00' };

  it('is that of the period that was asked for last', async () => {
    let answerLate = (_: object) => {};
    answerNext(
      new Promise((resolve) => {
        answerLate = resolve;
      }),
    );
    dispatch(getUserNetDepositAction(period));
    answerNext({ data: { value: 200 } });
    dispatch(getUserNetDepositAction(period));
    await waitFor(() => expect(getUserNetDeposit(state()).amount).toBe(200));
    answerLate({ data: { value: 100 } });
    await new Promise(setImmediate);
    expect(getUserNetDeposit(state()).amount).toBe(200);
  });

  it('is none when the answer holds no number, which nobody reads any more once it has come', async () => {
    answerNext({ data: { value: 'x' } });
    dispatch(getUserNetDepositAction(period));
    await hears(serverMessage500);
    expect(getUserNetDeposit(state()).requestStatus).toBe(ERequestStatus.REJECTED);

    answerNext({ data: { value: 300 } });
    dispatch(getUserNetDepositAction(period));
    await waitFor(() => expect(getUserNetDeposit(state()).amount).toBe(300));
    await waitFor(() => expect(notices()).toEqual([]));
  });
});

describe('After another phone has chosen another currency', () => {
  const server = () => app.server.players[0]?.record;
  const chooseElsewhere = async () => {
    const currency = player()?.currency === 'BTC' ? 'EUR' : 'BTC';
    await app.API.User.setUserActiveCurrency({ currency });
    return currency;
  };

  it('saves no limit that was typed in the former one', async () => {
    const value = { interval: ELimitNames.monthly, amount: 40_000 };
    const currency = await chooseElsewhere();
    dispatch(setUserLimitsAction({ key: 'cash_spend_limit', value }));
    await waitFor(() =>
      expect(getNotifications(state())).toMatchObject([
        { settings: { message: expect.stringContaining('enter the amount again') } },
      ]),
    );
    expect([server()?.casino_limits.cash_spend_limit, player()?.currency]).toEqual([undefined, currency]);

    dispatch(setUserLimitsAction({ key: 'cash_spend_limit', value }));
    await waitFor(() => expect(server()?.casino_limits.cash_spend_limit).toEqual(value));
  });

  it.each<[string, () => object]>([
    ['the limits are asked for', () => getUserInfoPartialAction(['casino_limits', 'currency'])],
    [
      'a net deposit is',
      () => getUserNetDepositAction({ date_from: '2024-01-01 00:00:00', date_to: '2100-01-01 00:00:00' }),
    ],
    ['another limit is saved', () => setUserLimitsAction({ key: 'reality_check_period', value: 30 })],
  ])('counts in it once %s', async (_, ask) => {
    const currency = await chooseElsewhere();
    dispatch(ask() as Action);
    await waitFor(() => expect(player()).toMatchObject({ currency, balance: server()?.balance }));
  });
});

it('asks for the limits where the answer to a change lacks them', async () => {
  const spend_limit = { interval: ELimitNames.daily, amount: 700 };
  Object.assign(app.server.players[0]?.record.casino_limits, { spend_limit });
  answerNext({ data: { success: true } });
  dispatch(setUserLimitsAction({ key: 'spend_limit', value: spend_limit }));
  await waitFor(() => expect(player()?.casino_limits).toMatchObject({ spend_limit }));
});

it.each([
  ['goes on after a break that is over', -1, true],
  ['ends with a break that has begun elsewhere', 1, false],
])('%s', async (_, days, isIn) => {
  const taking_break_until = new Date(Date.now() + days * 86_400_000).toISOString().slice(0, 19).replace('T', ' ');
  answerNext({ data: { success: true, casino_limits: { taking_break_until } } });
  dispatch(setUserLimitsAction({ key: 'spend_limit', value: { interval: ELimitNames.daily, amount: 700 } }));
  await (isIn ? hears(names.userUpdateLimitSuccess) : waitFor(() => expect(player()).toBeUndefined()));
  expect(Boolean(player())).toBe(isIn);
});

it('tells who saves a limit of nothing that there is none now', async () => {
  answerNext({ data: { success: true, casino_limits: {} } });
  dispatch(setUserLimitsAction({ key: 'spend_limit', value: { interval: ELimitNames.daily, amount: 0 } }));
  await hears(names.userRemoveLimitSuccess);
});

describe('The reality check', () => {
  const game = { gid: 'neon-ronin', session: 's1', rcPeriod: 1_800_000 } as GameData;

  beforeEach(() => {
    dispatch(removeAllModal());
    dispatch(setGameDataByGameSlug('neon-ronin', game));
    app.server.faults.add({ path: '/jsapi/game/reality_check', status: 500 });
  });
  afterEach(() => {
    app.server.faults.list = [];
  });

  it.each([
    ['with a window', true, 'gameRealityCheckModal', removeAllModal()],
    ['with a notice off the phone', false, names.gameRealityCheckAlert, hideNotification(names.gameRealityCheckAlert)],
  ])('covers the games until they close, and asks the player %s though the server fails', async (...row) => {
    const [, isMobile, question, takeAway] = row;
    jest.spyOn(initData, 'getIsMobileSelector').mockReturnValue(isMobile);
    dispatch(showModal({ id: 'news' }));
    dispatch(showNotification({ id: 'news' }));
    dispatch(stopRealityCheckTimer());
    const questions = () => [...getModals(state()), ...getNotifications(state())].filter(({ id }) => id === question);
    await waitFor(() => expect(questions()).toHaveLength(1));
    expect([getModals(state())[0], getNotifications(state())[0]]).toContainEqual(questions()[0]);
    dispatch(takeAway);
    expect(questions()).toEqual([]);
    await waitFor(() => expect(questions()).toHaveLength(1));
    expect(getRealityCheckStatus(state())).toBe('stop');
    dispatch(removeGameData());
    expect(getRealityCheckStatus(state())).toBeUndefined();
  });

  it('comes between the player and a game that is still loading, and lets it load', async () => {
    dispatch(removeGameData());
    app.server.faults.add({ path: '/jsapi/mobile_iframe_url', delay: 300 });
    dispatch(getGameDataByGameSlug('neon-ronin', false));
    dispatch(stopRealityCheckTimer());
    await waitFor(() => expect(getModals(state())).toMatchObject([{ id: 'gameRealityCheckModal' }]));
    await waitFor(() => expect(state().game.gameData).toHaveProperty('neon-ronin'));
  });

  it('lets the games go on once the server has heard of it, and says so long that it may not have', async () => {
    const resume = jest.spyOn(app.API.ProfileLimits, 'sendRealityCheckResume');
    dispatch(resumeRealityCheckTimer());
    await hears(outcomeUnknown);
    app.server.faults.list = [];
    await waitFor(() => expect(notices()).toEqual([]));
    expect(resume.mock.lastCall).toEqual([[{ session: 's1', ext_id: 'neon-ronin' }]]);
    await expect(resume.mock.results.at(-1)?.value).resolves.toBeUndefined();
  });

  it('lets the games go on again when the stop comes to the server after that', async () => {
    app.server.faults.list = [];
    const resume = jest.spyOn(app.API.ProfileLimits, 'sendRealityCheckResume');
    let arrive = () => {};
    const stop = new Promise<object>((resolve) => {
      arrive = () => resolve({});
    });
    jest.spyOn(app.API.ProfileLimits, 'sendRealityCheckStop').mockReturnValueOnce(stop);
    dispatch(stopRealityCheckTimer());
    dispatch(resumeRealityCheckTimer());
    await waitFor(() => expect(resume).toHaveBeenCalledTimes(1));
    arrive();
    await waitFor(() => expect(resume).toHaveBeenCalledTimes(2));
  });

  it('signs out who leaves, though the server fails', async () => {
    dispatch(exitRealityCheckTimer());
    await waitFor(() => expect(player()).toBeUndefined());
    expect(getRealityCheckStatus(state())).toBeUndefined();
  });
});

describe('News of the realtime channel', () => {
  it.each([
    ['weekly_cash', 5000, 'weekly', 'deposit'],
    ['daily', 5000, 'daily', 'spend'],
    ['Monthly', 1, 'Monthly', 'spend'],
    ['daily_set_on_another_phone', 700, 'daily', 'deposit'],
  ])('names the limit "%s" of %i', async (name, limit, timePeriod, limitType) => {
    const atServer = app.server.players[0]?.record.casino_limits;
    Object.assign(atServer, { deposit_limit: { interval: ELimitNames.daily, amount: 700 } });
    dispatch(updateUserLimitsFieldsAction({ deposit_limit: { interval: ELimitNames.weekly, amount: 5000 } }));
    dispatch(setWSUserPaymentDeclinedLimit({ name, limit }));
    await waitFor(() => expect(getNotifications(state())).toMatchObject([{ settings: { timePeriod, limitType } }]));
  });

  it('has the player’s setting asked for where it doesn’t name the new one', async () => {
    dispatch(updateWSUserLimitsRealityCheck({ new_value: 15 }));
    expect(player()?.casino_limits.reality_check_period).toBe(15);
    Object.assign(app.server.players[0]?.record.casino_limits, { reality_check_period: 60 });
    dispatch(updateWSUserLimitsRealityCheck({}));
    await waitFor(() => expect(player()?.casino_limits.reality_check_period).toBe(60));
  });
});

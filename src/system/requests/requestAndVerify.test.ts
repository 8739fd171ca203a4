/*
 * Runs whole workflows in one opened app against a test server whose faults lose or delay
 * responses. The tests dispatch an action, then compare the notices, the server's record of the
 * player and the player in the store. Faults and notices are reset after each test, but the app,
 * the signed-in player and the record are shared, so earlier changes remain.
 */
import { waitFor } from '@testing-library/react-native';
import { acceptRebateAction } from '@/_services/rebate/actions';
import { ERebateNotificationNames } from '@/_services/rebate/notifications';
import { setUserLimitsAction } from '@/_services/responsible-gaming/actions';
import { EResponsibleGamingNotificationNames } from '@/_services/responsible-gaming/notifications';
import { getShopBuyProductAction, getShopListAction } from '@/_services/shop/actions';
import { checkUserPasswordAction } from '@/_services/user/actions';
import { updateUserLimitsAction } from '@/_services/user/limits';
import { type CasinoLimits, ELimitNames } from '@/_services/user/records';
import { getLoggedUser } from '@/_services/user/selectors';
import type { LoggedUser } from '@/_services/user/types';
import { eventsMissed } from '@/core/realtime/actions';
import { removeAllNotification } from '@/system/notifications/actions';
import { getNotifications } from '@/system/notifications/selectors';
import { ESystemNotificationNames } from '@/system/notifications/system/notifications';
import { type OpenedApp, openApp } from '@/testing/openApp';

let app: OpenedApp;

beforeAll(async () => {
  for (const method of ['log', 'info', 'error', 'group'] as const) console[method] = () => {};
  app = await openApp();
  await app.signIn('emma');
  app.store.dispatch(getShopListAction());
  // `firstProduct` falls back to an empty id while the list is empty, so the purchase test depends
  // on this wait.
  await waitFor(() => expect(app.store.getState().promoShop.data).not.toEqual([]));
});
afterEach(() => {
  app.server.faults.list = [];
  app.store.dispatch(removeAllNotification());
});
afterAll(() => app.server.close());

/**
 * Turns another falsy result into undefined, as `toBeDefined` would accept `false` or `null`.
 */
const player = () => getLoggedUser(app.store.getState()) || undefined;
const notices = () =>
  getNotifications(app.store.getState()).map(({ id, settings }) => [
    id,
    (settings as { message?: string })?.message ?? '',
  ]);
const record = () => app.server.players.find(({ login }) => login.startsWith('emma'))?.record ?? {};
const firstProduct = () => app.store.getState().promoShop.data[0]?._id ?? '';

/**
 * The text has to match `NOTHING_DONE` in `requestAndVerify.ts`, which replaces the message of the
 * original error once the outcome is `false`.
 */
const nothingDone = [
  ESystemNotificationNames.serverMessage500,
  'This did not go through, and nothing has changed. Please try again.',
];

const changes = [
  {
    name: 'a limit',
    path: '/jsapi/user/profile/update_casino_limits',
    act: () => setUserLimitsAction({ key: 'reality_check_period', value: 60 }),
    done: EResponsibleGamingNotificationNames.userUpdateLimitSuccess,
    // `read` is applied to the server's record as well as to the player in the store, so both
    // sides are compared by the same value.
    read: (from: ReturnType<typeof player>) => from?.casino_limits.reality_check_period,
  },
  {
    name: 'a rebate',
    path: '/jsapi/user/accept_rebate',
    act: acceptRebateAction,
    done: ERebateNotificationNames.acceptRebateAlert,
    read: (from: ReturnType<typeof player>) => from?.balance,
  },
];

describe.each(changes)('After a lost response about $name', ({ path, act, done, read }) => {
  const atServer = () => JSON.stringify(read(record() as LoggedUser));

  it('says that nothing has changed if the server did not receive the request', async () => {
    const stood = atServer();
    // Without `isDone` the change isn't made. The notice takes two checks that return `false`,
    // `CHECK_INTERVAL` apart, because `findOutcome` doesn't take the first one as final.
    app.server.faults.add({ path, status: 0, times: 1 });
    app.store.dispatch(act());
    await waitFor(() => expect(notices()).toEqual([nothingDone]));
    expect(atServer()).toBe(stood);
  });

  it('finds out that it is done, also after a lost connection, and sends it once', async () => {
    const stood = atServer();
    // Here the server makes the change and only the response is lost. The second fault makes the
    // checks fail too, until `reconnect` ends it, so the outcome stays unknown for as long as the
    // test needs.
    app.server.faults.add({ path, status: 0, isDone: true });
    const reconnect = app.server.faults.add({ path: '/jsapi/user/info', status: 0 });
    app.store.dispatch(act());
    await waitFor(() => expect(notices()).toEqual([[ESystemNotificationNames.requestOutcomeUnknown, '']]));
    const stands = atServer();
    expect(stands).not.toBe(stood);

    // Repeats the action while the first outcome is still unknown. The comparison with `stands`
    // below then shows that the server's value hasn't moved again.
    app.store.dispatch(act());
    reconnect();
    // The set ignores repeated notices, but it must hold nothing except `done`, so the notice
    // about the unknown outcome has to be closed by then.
    await waitFor(() => expect(new Set(notices().map(([id]) => id))).toEqual(new Set([done])));
    expect(atServer()).toBe(stands);
    await waitFor(() => expect(JSON.stringify(read(player()))).toBe(stands));
  });
});

it.each([
  ['a limit to be removed is still there', 0, 0],
  ['an increase to be withdrawn is still pending', 7_000, 9_000],
])('shows an error if %s', async (_, amount, raised) => {
  // In the first case 0 is requested while 7,000 stands, so the limit itself shows that nothing
  // was done. In the second, the requested 7,000 equals the current limit, and only the pending
  // 9,000 shows that the increase wasn't withdrawn.
  const limit = { interval: ELimitNames.weekly, amount: 7_000 };
  const raise = { value: { ...limit, amount: raised }, due_date: '' };
  const pending: CasinoLimits['pending'] = raised ? { cash_spend_limit: raise } : {};
  Object.assign(record().casino_limits, { cash_spend_limit: limit, pending });
  // Gives the store the same limits as the server's record, so that the change starts from one
  // state on both sides.
  app.store.dispatch(updateUserLimitsAction({ cash_spend_limit: limit, pending }));
  app.server.faults.add({ path: '/jsapi/user/profile/update_casino_limits', status: 0, times: 1 });
  app.store.dispatch(setUserLimitsAction({ key: 'cash_spend_limit', value: { ...limit, amount } }));
  await waitFor(() => expect(notices()).toEqual([nothingDone]));
});

it('finds out that a limit is saved as soon as the connection is back, while the request is still pending', async () => {
  const limit = { interval: ELimitNames.weekly, amount: 6_000 };
  app.server.faults.add({ path: '/jsapi/user/profile/update_casino_limits', delay: Infinity, isDone: true });
  app.store.dispatch(setUserLimitsAction({ key: 'cash_spend_limit', value: limit }));
  // The check must not come before the server has the limit: it would find nothing done, and the
  // saga would go back to waiting for a response that never arrives.
  await waitFor(() => expect(record().casino_limits.cash_spend_limit).toMatchObject({ amount: 6_000 }));
  // Wins the race in `sendAndVerify` against the pending request. The check succeeds at once, so
  // `findOutcome` isn't reached and no notice about an unknown outcome appears.
  app.store.dispatch(eventsMissed());
  await waitFor(() => expect(notices()).toEqual([[EResponsibleGamingNotificationNames.userUpdateLimitSuccess, '']]));
});

it('keeps a newer change if a check happens before the late response', async () => {
  const period = (value: number) => setUserLimitsAction({ key: 'reality_check_period', value });
  const shown = () => player()?.casino_limits.reality_check_period;
  // `times: 1` delays only the change to 10. The change to 20 overtakes it, and the late response
  // must not bring the 10 back.
  app.server.faults.add({ path: '/jsapi/user/profile/update_casino_limits', delay: 600, times: 1 });
  app.store.dispatch(period(10));
  await waitFor(() => expect(record().casino_limits.reality_check_period).toBe(10));
  app.store.dispatch(period(20));
  await waitFor(() => expect(shown()).toBe(20));
  app.store.dispatch(eventsMissed());
  // Waits for both changes to be reported, as an earlier look at the value could pass before the
  // first one has ended.
  await waitFor(() => expect(notices()).toHaveLength(2));
  expect(shown()).toBe(20);
});

/**
 * Expected where the outcome can't be found out: `requestAndVerify` then throws the original
 * error, whose text asks the player to check.
 */
const check = [ESystemNotificationNames.serverMessage500, expect.stringContaining('please check')];

it('does not take a missing session as proof that an account is closed', async () => {
  app.server.faults.add({ path: '/jsapi/user/profile/update_casino_limits', status: 0, times: 1 });
  // The check gets no user, which `forSamePlayer` turns into an unknown outcome instead of calling
  // `verify`. Once is enough, since undefined ends the checks immediately.
  jest.spyOn(app.API.User, 'getUserInfo').mockResolvedValueOnce({ user: undefined });
  app.store.dispatch(setUserLimitsAction({ key: 'self_excluded_until', value: 60 }));
  await waitFor(() => expect(notices()).toEqual([check]));
  expect(player()).toBeDefined();
});

it('does not take a debit as proof of a purchase, and refetches the balance', async () => {
  app.server.faults.add({ path: '/jsapi/shop/products/buy/', status: 0, isDone: true, times: 1 });
  app.store.dispatch(getShopBuyProductAction(firstProduct()));
  await waitFor(() => expect(notices()).toEqual([check]));
  await waitFor(() => expect(player()?.balance).toBe(record().balance));
});

it('does not mention possible changes after a request that only reads data', async () => {
  app.server.faults.add({ path: '/jsapi/user/password/recheck', status: 0, times: 1 });
  app.store.dispatch(checkUserPasswordAction('Velmora1', () => {}));
  // The wait for one notice comes first, because an empty list would also differ from `[check]`.
  await waitFor(() => expect(notices()).toHaveLength(1));
  expect(notices()).not.toEqual([check]);
});

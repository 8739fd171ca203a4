/*
 * Runs the app against a demo server to check what the player sees when responses are lost, events
 * are missed or a payout changes on another device. The tests share one app and one signed-in
 * player, so payouts and notices left by one test are still there in the next. Payouts are made
 * directly on the server, and the app learns of them when it fetches the list.
 */
import type { Feature } from '@demo/feature';
import type { Payments } from '@demo/features/cashier/payments';
import type { Player } from '@demo/sessions';
import { waitFor } from '@testing-library/react-native';
import { getUserInfo } from '@/_services/user/actions';
import { getUserBalanceState } from '@/_services/user/selectors';
import { eventsMissed } from '@/core/realtime/actions';
import { hideModal, removeAllModal } from '@/system/modals/actions';
import { getModals } from '@/system/modals/selectors';
import { removeAllNotification } from '@/system/notifications/actions';
import { getNotifications } from '@/system/notifications/selectors';
import { type OpenedApp, openApp } from '@/testing/openApp';
import {
  clearPayoutsListAction,
  getCancelingCashierPayoutById,
  getPayoutsListAction,
  updatePayoutAction,
} from './actions';
import { ECashierModalNames } from './modals';
import { ECashierNotificationNames as names } from './notifications';
import { getCashierPayouts } from './selectors';

const closeCommission = hideModal(ECashierModalNames.cashierPayoutCommissionConfirmation);

let app: OpenedApp;
let withdraw: (commission?: number) => string;
/**
 * Accepts on the server without telling the app's store, which stays outdated until the next
 * fetch. An ID that isn't waiting is ignored.
 */
let acceptElsewhere: (id: string) => void;
/**
 * A function, so that each call reads the player's current record.
 */
let balance: () => Player['record'];

/** Lets the player "emma" withdraw €100. */
const letEmmaWithdraw: Feature = ({ players, payments }: { players: Player[]; payments: Payments }) => {
  const emma = players.find(({ login }) => login.startsWith('emma')) as Player;
  balance = () => emma.record;
  // The amount is in hundredths: 10_000 is €100.
  const order = { amount: 10_000, currency: 'EUR', purse: '', method: 'cardiva' };
  withdraw = (commission) => payments.withdraw(emma, order, commission)._id;
  acceptElsewhere = (id) => {
    for (const payout of payments.waiting(emma)) if (payout._id === id) payments.acceptCommission(emma, payout);
  };
};

// `letEmmaWithdraw` fills in the variables above while the app opens, so the tests can't use them
// earlier.
beforeAll(async () => {
  for (const method of ['log', 'info', 'error', 'group'] as const) console[method] = () => {};
  app = await openApp({ extra: [letEmmaWithdraw] });
  await app.signIn('emma');
});
afterAll(() => app.server.close());

// Both rows expect the same notice, because its text, not its name, depends on '1' or '0'.
it.each([
  ['a commission was accepted', 100, (id: string) => updatePayoutAction(id, '1'), names.payoutConfirmSuccessAlert],
  ['a payout was cancelled', 100, (id: string) => updatePayoutAction(id, '0'), names.payoutConfirmSuccessAlert],
])('finds out that %s although the response was lost', async (_, commission, act, notice) => {
  const { dispatch, getState } = app.store;
  const noticeIds = () => getNotifications(getState()).map(({ id }) => id);
  const id = withdraw(commission);
  dispatch(removeAllNotification());
  dispatch(getPayoutsListAction());
  dispatch(getUserInfo());
  // The store must match the server, in both the list and the held balance, before a response is
  // lost.
  await waitFor(() => expect(getCashierPayouts(getState())).toContainEqual(expect.objectContaining({ _id: id })));
  await waitFor(() => expect(getUserBalanceState(getState()).holdBalance).toBe(balance().holdbalance));

  const path = '/jsapi/cash/c';
  // Status 0 stands for no response. Without `isDone` the server hasn't carried out the request
  // either, so success must not be reported.
  app.server.faults.add({ path, status: 0, times: 1 });
  dispatch(act(id));
  await waitFor(() => expect(noticeIds()).toHaveLength(1));
  expect(noticeIds()).not.toEqual([notice]);

  // This time the server does the work and only the response is lost, so the app has to find out
  // the result and report success.
  app.server.faults.add({ path, status: 0, times: 1, isDone: true });
  dispatch(act(id));
  await waitFor(() => expect(noticeIds()).toEqual([notice]));
});

it.each([
  [
    'the commission was accepted on another device',
    '/jsapi/cash/commission_confirm',
    (id: string) => updatePayoutAction(id, '0'),
  ],
  ['the payout may have been paid', '/jsapi/cash/cancel', getCancelingCashierPayoutById],
])('doesn’t report a cancelled payout if %s', async (_, path, act) => {
  const { dispatch, getState } = app.store;
  const id = withdraw(100);
  dispatch(removeAllNotification());
  acceptElsewhere(id);
  // `isDone` is true just for the cancel row, since the `commission_confirm` path doesn't contain
  // 'cancel'.
  app.server.faults.add({ path, status: 0, times: 1, isDone: path.includes('cancel') });
  dispatch(act(id));
  await waitFor(() => expect(getNotifications(getState())).toHaveLength(1));
  // The notice must hold exactly one text. Missing settings become an empty list, which fails the
  // comparison instead of throwing.
  expect(Object.values(getNotifications(getState())[0]?.settings ?? {})).toEqual([
    expect.stringContaining('please check'),
  ]);
});

it('opens the commission modal once per payout if the events were missed', async () => {
  const { dispatch, getState } = app.store;
  const list = () => getCashierPayouts(getState());
  const modals = () => getModals(getState()).map(({ settings }) => settings);
  // Equal commissions, so only the IDs tell the two modals apart.
  const ids = [withdraw(100), withdraw(100)];
  const shownIds: unknown[] = [];
  for (const _ of ids) {
    dispatch(eventsMissed());
    await waitFor(() => expect(modals()).toEqual([expect.objectContaining({ payout_commission_amount: 100 })]));
    shownIds.push(...modals().map((modal) => (modal as { _id: string })._id));
    dispatch(closeCommission);
  }
  // Sorted because the order in which the payouts are shown doesn't matter.
  expect(shownIds.sort()).toEqual(ids.sort());

  dispatch(eventsMissed());
  // Waits for the requests to end. Otherwise the check for no modals could pass before the list
  // has arrived.
  await app.requests.finished();
  expect(list()).toContainEqual(expect.objectContaining({ _id: ids[0] }));
  expect(modals()).toEqual([]);

  // Another feature closes all modals. The player has already closed these two, but may not have read the next one.
  dispatch(removeAllModal());
  const unread = withdraw(100);
  dispatch(getPayoutsListAction());
  await waitFor(() => expect(modals()).toMatchObject([{ _id: unread }]));
  dispatch(removeAllModal());
  // Empty right after the dispatch, then the unread modal comes back by itself.
  expect(modals()).toEqual([]);
  await waitFor(() => expect(modals()).toMatchObject([{ _id: unread }]));
  // Accepts all three, so that none is left waiting for the next tests.
  for (const id of [...ids, unread]) acceptElsewhere(id);
  dispatch(getPayoutsListAction());
  await waitFor(() => expect(modals()).toEqual([]));
});

it('opens the commission modal at once after the start, without the random delay for missed events', async () => {
  const { dispatch, getState } = app.store;
  const id = withdraw(100);
  dispatch(clearPayoutsListAction());
  // Turns the random delay on for this one dispatch, with 0.99 as a draw near the maximum. Both
  // are restored right after it, so a delay would have to be drawn during the dispatch to be
  // noticed.
  globalThis.isSpreadOff = false;
  const random = jest.spyOn(Math, 'random').mockReturnValue(0.99);
  dispatch(eventsMissed(true));
  random.mockRestore();
  globalThis.isSpreadOff = true;
  await waitFor(() => expect(getModals(getState())).toMatchObject([{ settings: { _id: id } }]), { timeout: 5_000 });
  dispatch(closeCommission);
});

it('closes the commission modal if the player has accepted on another device', async () => {
  const { dispatch, getState } = app.store;
  const id = withdraw(100);
  dispatch(getPayoutsListAction());
  // `toMatchObject` also compares the array's length, so the payout left waiting by the previous
  // test must not open its modal again.
  await waitFor(() => expect(getModals(getState())).toMatchObject([{ settings: { _id: id } }]));
  acceptElsewhere(id);
  dispatch(getPayoutsListAction());
  await waitFor(() => expect(getModals(getState())).toEqual([]));
});

/*
 * Tests the cashier's sagas, reducers and selectors together with those of gifts, modals and
 * notifications. A test dispatches actions, takes the requests that they caused, answers or fails
 * them in an order of its choice, and then looks at the store. Much of it is about timing: late
 * responses, repeated actions, and waits that are restarted or abandoned, for which fake timers
 * are used.
 */
import { setGiftsAction } from '@/_services/gifts/actions';
import { setActiveBonusesAction } from '@/_services/gifts/active-bonuses/actions';
import type { ActiveBonus } from '@/_services/gifts/active-bonuses/records';
import { giftsReducers } from '@/_services/gifts/reducer';
import { ServerErrorException } from '@/core/http/exceptions';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { history } from '@/core/routing/history';
import { setUserLogout } from '@/core/session/actions';
import { systemModalReducers } from '@/system/modals/reducer';
import { modalSaga } from '@/system/modals/sagas';
import { getModals } from '@/system/modals/selectors';
import { systemNotificationsReducers } from '@/system/notifications/reducer';
import { notificationSaga } from '@/system/notifications/sagas';
import { getNotifications } from '@/system/notifications/selectors';
import { makeGift } from '@/testing/gift';
import { startSlices } from '@/testing/startSlices';
import {
  cashierPostMessageEventAction,
  clearPayoutHintAction,
  dorvaneMetrikaStartAction,
  getCancelingCashierPayoutById,
  getPayoutHintAction,
  getPayoutsListAction,
  getTransactionsHistoryAction,
  setPayoutsListAction,
  updateCashierIframeModeAction,
  updatePayoutAction,
  wsCashierInvoiceComissionConfirmationRequired,
  wsCashierPaymentDeclinedDueToActiveBonus,
} from './actions';
import { setCashierIframeAction } from './firstBundle';
import { ECashierModalNames, sagaCashierModal } from './modals';
import { ECashierNotificationNames as names } from './notifications';
import type { Invoice } from './records';
import { cashierReducers } from './reducer';
import { cashierSaga } from './sagas';
import { getCashierIframeDepositAmount } from './selectors';
import type { CashierForm } from './types';

/**
 * Creates a fresh store for each test. The modal and notification sagas run as well, because many
 * results are visible only as an open modal or a notice. `takeCalls` hands out the requests made
 * since it was last called.
 */
const start = () =>
  startSlices(
    {
      cashier: cashierReducers,
      promoGifts: giftsReducers,
      systemModal: systemModalReducers,
      systemNotifications: systemNotificationsReducers,
    },
    [...cashierSaga, modalSaga, notificationSaga],
  );
/**
 * Holds just the fields that the tests need, hence the cast. `rest` comes last, so it can override
 * the defaults.
 */
const invoice = (_id: string, rest = {}) => ({ _id, paid: 0, amount: 100, currency: 'EUR', ...rest }) as Invoice;
/**
 * Builds a range within a single day, from the suffix 00 to 23, so different arguments give ranges
 * that can't be confused.
 */
const days = (day: string) => ({ dateFrom: `2026-03-${day}-00`, dateTo: `2026-03-${day}-23` });

// Keeps logged errors out of the test output. The last test puts its own spy on top to count the
// messages.
beforeAll(() => {
  console.error = () => {};
});
// Runs after every test, since a fake clock left behind would stall the next test that waits for
// real time.
afterEach(() => jest.useRealTimers());

it('keeps the response for the latest range, with the newest invoice first', async () => {
  const { dispatch, state, takeCalls } = start();
  dispatch(getTransactionsHistoryAction());
  // No range has been requested yet, so there is nothing to refetch and no request is made.
  expect(takeCalls()).toEqual([]);

  dispatch(getTransactionsHistoryAction(days('01')));
  dispatch(getTransactionsHistoryAction(days('02')));
  const [older, newer] = takeCalls();
  // The responses arrive in reverse order. The one for the first range comes last and must not
  // replace the newer invoices.
  await newer?.answer({ invoices: [invoice('a'), invoice('b')], pending_invoices: [] });
  await older?.answer({ invoices: [invoice('old')], pending_invoices: [] });
  expect(state().cashier).toMatchObject({
    cashierInvoices: [{ _id: 'b' }, { _id: 'a' }],
    cashierPendingInvoices: [],
    cashierTransactionHistoryStatus: ERequestStatus.FULFILLED,
  });

  // Without dates the second range is requested again, and its two invoices stay visible
  // meanwhile. A different range empties the list at once, since the old invoices don't belong to
  // it.
  dispatch(getTransactionsHistoryAction());
  expect(takeCalls()[0]?.request).toEqual(days('02'));
  expect(state().cashier.cashierInvoices).toHaveLength(2);
  dispatch(getTransactionsHistoryAction(days('03')));
  expect(state().cashier.cashierInvoices).toEqual([]);
});

it('ignores responses after a sign-out or after the screen was unmounted', async () => {
  const { dispatch, state, takeCalls } = start();
  dispatch(getPayoutHintAction());
  dispatch(clearPayoutHintAction());
  dispatch(getPayoutsListAction());
  dispatch(getTransactionsHistoryAction(days('01')));
  dispatch(setUserLogout());
  // All three requests were sent before the sign-out and are answered after it, so the store must
  // stay as empty as it was.
  const [hint, payouts, transactions] = takeCalls();
  await hint?.answer({ success: {} });
  await payouts?.answer([invoice('foreign')]);
  await transactions?.answer({ invoices: [invoice('foreign')] });
  expect(state().cashier).toMatchObject({ cashierPayoutHint: undefined, cashierPayout: [], cashierInvoices: [] });
});

it('cancels a payout only once, and shows the server’s message if that fails', async () => {
  const { dispatch, state, takeCalls } = start();
  dispatch(setPayoutsListAction([invoice('a'), invoice('b')]));
  dispatch(getCancelingCashierPayoutById('a'));
  dispatch(getCancelingCashierPayoutById('a'));
  const [cancel, ...more] = takeCalls();
  // The second dispatch came while the first request for the same payout was running, so it must
  // not cause another one.
  expect(more).toEqual([]);
  await cancel?.answer({});
  expect(state().cashier.cashierPayout).toEqual([invoice('b')]);
  expect(getNotifications(state())).toMatchObject([{ id: names.payoutCancelSuccessAlert }]);

  dispatch(getCancelingCashierPayoutById('b'));
  await takeCalls()[0]?.fail(new ServerErrorException('Already paid'));
  expect(state().cashier.cashierPayout).toEqual([invoice('b')]);
  // The notice carries the server's message in `invoice_id`, despite that name. `toMatchObject`
  // also compares the length of arrays, so the earlier success notice must be gone by now.
  expect(getNotifications(state())).toMatchObject([
    { id: names.payoutCancelErrorAlert, settings: { invoice_id: 'Already paid' } },
  ]);
});

// The last column is the number of modals left. With any response the server has decided, so the
// question is closed. After a network error the outcome is unknown, and the modal stays open.
it.each([
  ['success', undefined, names.payoutConfirmSuccessAlert, 0],
  ['an error response', new ServerErrorException(), names.payoutConfirmErrorAlert, 0],
  ['a network error', new Error('no network'), names.payoutConfirmErrorAlert, 1],
])(
  'after %s shows a notice, and closes the commission modal if there was a response',
  async (_, error, notice, modals) => {
    const { dispatch, state, takeCalls } = start();
    dispatch(sagaCashierModal(ECashierModalNames.cashierPayoutCommissionConfirmation, invoice('a')));
    dispatch(updatePayoutAction('a', '1'));
    const [call] = takeCalls();
    await (error ? call?.fail(error) : call?.answer({}));
    expect(getNotifications(state())).toMatchObject([{ id: notice }]);
    expect(getModals(state())).toHaveLength(modals);
  },
);

// Two modals are opened in both cases. After "1" the remaining one is about the documents, which
// the confirmed payout still needs; after "0" there is no payout left to need them.
it.each([
  ['closes the modal about missing documents after the payout was cancelled', '0', 0],
  ['keeps the modal about missing documents after the payout was confirmed', '1', 1],
] as const)('%s', async (_, decision, count) => {
  const { dispatch, state, takeCalls } = start();
  dispatch(sagaCashierModal(ECashierModalNames.cashierPayoutCommissionConfirmation, invoice('a')));
  const warnings = { warnings: ['UNAPPROVED_ID'], warnings_info: {} };
  dispatch(sagaCashierModal(ECashierModalNames.cashierPayoutRequestCheckUser, warnings));
  dispatch(updatePayoutAction('a', decision));
  await takeCalls()[0]?.answer({});
  expect(getModals(state())).toHaveLength(count);
});

it('doesn’t close the commission modal of another payout', async () => {
  const { dispatch, state, takeCalls } = start();
  dispatch(updatePayoutAction('a', '1'));
  // The modal for "b" opens while the request for "a" is running, so closing whichever commission
  // modal is open would hit the wrong payout.
  dispatch(sagaCashierModal(ECashierModalNames.cashierPayoutCommissionConfirmation, invoice('b')));
  await takeCalls()[0]?.answer({});
  expect(getModals(state())).toHaveLength(1);
});

it('asks for the commission of a second payout after that of the first', async () => {
  const { dispatch, state } = start();
  const requireCommission = (invoice_id: string) =>
    dispatch(
      wsCashierInvoiceComissionConfirmationRequired({ invoice_id, currency: 'EUR', payout_commission_amount: 10 }),
    );
  requireCommission('a');
  requireCommission('b');
  // The events name the payout in `invoice_id`, but the modal's settings are an invoice, so its
  // `_id` is read here.
  const shownPayouts = () => getModals(state()).map(({ settings }) => (settings as Invoice)._id);
  expect(shownPayouts()).toEqual(['a']);

  const waiting = (id: string) => invoice(id, { paid: -5, payout_commission_amount: 10 });
  // The first list contains both payouts, so the question about "a" remains. The second one lacks
  // "a", which makes room for "b".
  dispatch(setPayoutsListAction([waiting('a'), waiting('b')]));
  dispatch(setPayoutsListAction([waiting('b')]));
  expect(shownPayouts()).toEqual(['b']);
});

it('keeps asking for a commission if an older list of payouts arrives', async () => {
  const { dispatch, state, takeCalls } = start();
  dispatch(setPayoutsListAction([invoice('a')]));
  dispatch(getPayoutsListAction());
  const [older] = takeCalls();
  const commission = { invoice_id: 'a', currency: 'EUR', payout_commission_amount: 10 };
  dispatch(wsCashierInvoiceComissionConfirmationRequired(commission));
  // This list was requested before the commission was demanded and shows "a" as it was then. Taken
  // as current, it would close the modal although the question is still open.
  await older?.answer([invoice('a')]);
  await takeCalls()[0]?.answer([invoice('a', { paid: -5 })]);
  expect(getModals(state())).toHaveLength(1);
});

it('asks the player to cancel the active bonus until none is left', () => {
  const { dispatch, state } = start();
  dispatch(wsCashierPaymentDeclinedDueToActiveBonus());
  // An update that still contains a bonus must not hide the notice. An empty object is enough,
  // since the test depends on the number of bonuses and not on their content.
  dispatch(setActiveBonusesAction([{} as ActiveBonus]));
  expect(getNotifications(state())).toHaveLength(1);
  dispatch(setActiveBonusesAction([]));
  expect(getNotifications(state())).toEqual([]);
});

/**
 * Imitates a message from the cashier page. `form` is spread last, so a test can replace the
 * deposit menu, as the "payout" cases do.
 */
const formMessage = (action: string, form: CashierForm) =>
  cashierPostMessageEventAction({ action, action_info: { select_menu: 'deposit', ...form } });

it('shows the notice about a larger deposit 1.5 s after the last change, and hides it on the payout menu', async () => {
  jest.useFakeTimers();
  const { dispatch, state } = start();
  const tiers = [
    { f: 10, t: 49, bonus: 100, maxbonus: 40 },
    { f: 50, t: 199, bonus: 100, maxbonus: 150 },
  ];
  const gift = makeGift({ is_choosen: true, amount_type: 'percentage', deps: tiers });
  dispatch(setGiftsAction([gift], true));
  const isNoticeShown = () => getNotifications(state()).some(({ id }) => id === names.cashierShowDepositRequiredAmount);

  // With these tiers, 30 must not lead to the notice even after 2 s, whereas 45 does further down.
  // This separates the check of the amount from the check of the delay.
  dispatch(formMessage('amount_change', { amount: 30 }));
  await jest.advanceTimersByTimeAsync(2_000);
  expect(isNoticeShown()).toBe(false);

  dispatch(formMessage('amount_change', { amount: 44 }));
  await jest.advanceTimersByTimeAsync(1_000);
  // Restarts the wait that began with 44. After another 1,400 ms, 2,400 ms have passed since 44
  // but not yet 1,500 since 45, so nothing is shown; the next 100 ms complete the delay.
  dispatch(formMessage('amount_change', { amount: 45 }));
  await jest.advanceTimersByTimeAsync(1_400);
  expect(isNoticeShown()).toBe(false);
  await jest.advanceTimersByTimeAsync(100);
  expect(isNoticeShown()).toBe(true);

  // The clock isn't advanced before the check, so the notice has to disappear at once and not
  // after a delay.
  dispatch(formMessage('menu_change', { amount: 45, select_menu: 'payout' }));
  expect(isNoticeShown()).toBe(false);

  // The player leaves for the payout menu right after typing.
  dispatch(formMessage('amount_change', { amount: 46 }));
  // The wait for 46 is still running here. If the menu change didn't end it, the notice would
  // appear on the payout menu 1.5 s later.
  dispatch(formMessage('menu_change', { amount: 46, select_menu: 'payout' }));
  await jest.advanceTimersByTimeAsync(2_000);
  expect(isNoticeShown()).toBe(false);
});

it('shows the notice about a larger deposit even if the gifts arrive after the amount was typed', async () => {
  jest.useFakeTimers();
  const { dispatch, state } = start();
  dispatch(formMessage('amount_change', { amount: 12 }));
  await jest.advanceTimersByTimeAsync(5_000);
  expect(getNotifications(state())).toEqual([]);
  // No new amount is posted, so the arrival of the gifts alone must lead to the notice. The 1,600
  // ms that follow are just above the delay of 1,500.
  dispatch(setGiftsAction([makeGift({ type: 'user_offer', is_choosen: true, deposit: 2_000 })], true));
  await jest.advanceTimersByTimeAsync(1_600);
  expect(getNotifications(state())).toMatchObject([{ id: names.cashierShowDepositRequiredAmount }]);
});

it.each([
  [{ amount: 5001, currency: 'EUR' }, 5001],
  [{ amount: 5001, currency: 'JPY' }, undefined],
  // Without a currency in the message, that of the URL applies.
  [{ amount: 5001 }, undefined],
])('reads the amount of %j only if its currency is the wallet’s', (form, amount) => {
  const { dispatch, state } = start();
  // Gives the URL another currency than the wallet's EUR. That makes the third row meaningful: it
  // yields undefined only because JPY is taken from the URL.
  dispatch(setCashierIframeAction({ chosen_currency: 'JPY' }));
  dispatch(formMessage('amount_change', form));
  expect(getCashierIframeDepositAmount(state())).toBe(amount);
});

it('reports the load time since the last start, and no failure after a success', async () => {
  jest.useFakeTimers();
  // Measuring depends on the page that the player is on, so the test starts at the cashier. The
  // last part leaves it and expects no report at all.
  history.push('/account/cashier/deposit');
  const { dispatch, takeCalls } = start();
  const reports = () => takeCalls().map(({ operation, request }) => [operation, request]);
  const result = 'setDorvaneCashierLoadingResult';

  dispatch(dorvaneMetrikaStartAction());
  await jest.advanceTimersByTimeAsync(10_000);
  // A new start discards the 10 s before it: 2,345 ms later the speed is reported as "2.3450" and
  // not as "12.3450".
  dispatch(dorvaneMetrikaStartAction());
  await jest.advanceTimersByTimeAsync(2_345);
  dispatch(cashierPostMessageEventAction({ contentLoad: true }));
  // The page may announce its content twice, but the expected reports contain one speed and one
  // result.
  dispatch(cashierPostMessageEventAction({ contentLoad: true }));
  expect(reports()).toEqual([
    ['setDorvaneCashierLoadingSpeed', '2.3450'],
    [result, true],
  ]);
  // Long enough for the failure report to come if the success hadn't ended the wait for it.
  await jest.advanceTimersByTimeAsync(60_000);
  expect(reports()).toEqual([]);

  dispatch(dorvaneMetrikaStartAction());
  await jest.advanceTimersByTimeAsync(30_000);
  // The page loads only after the 30 s have run out. The failure is already reported, so this
  // message must add neither a speed nor a second result.
  dispatch(cashierPostMessageEventAction({ contentLoad: true }));
  expect(reports()).toEqual([[result, false]]);

  dispatch(dorvaneMetrikaStartAction());
  history.push('/casino');
  await jest.advanceTimersByTimeAsync(30_000);
  expect(reports()).toEqual([]);
});

it('posts to a cashier in the app’s own window once it is ready, or logs a timeout', async () => {
  jest.useFakeTimers();
  // Makes the test's own global object pose as the window with the cashier, which isn't ready
  // while `inited` is false.
  const page = Object.assign(globalThis, { postMessage: jest.fn(), Cashier: { inited: false } });
  const log = jest.spyOn(console, 'error').mockImplementation();
  const { dispatch } = start();

  dispatch(updateCashierIframeModeAction('one_click', 2_000));
  await jest.advanceTimersByTimeAsync(1_000);
  // Replaces the first message and its deadline. The new one ends 3,000 ms after the beginning, so
  // at 2,900 nothing is logged, although the first message would have timed out at 2,000. The last
  // 100 ms bring a single log entry.
  dispatch(updateCashierIframeModeAction('general', 2_000));
  await jest.advanceTimersByTimeAsync(1_900);
  expect(log).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(100);
  expect(log.mock.calls).toEqual([['CUSTOM_ERROR: there is no iframe for 2000 ms.']]);

  // Without a second argument the wait is 5,000 ms. The cashier becomes ready after 1,050 ms, and
  // the message must be posted within the next 100.
  dispatch(updateCashierIframeModeAction('general'));
  await jest.advanceTimersByTimeAsync(1_050);
  page.Cashier.inited = true;
  await jest.advanceTimersByTimeAsync(100);
  expect(page.postMessage.mock.calls).toEqual([[{ action: 'changeCashierMode', mode: 'general' }]]);
  // Goes well past the 5,000 ms, to show that a delivered message no longer logs a timeout. The
  // one call counted is the earlier one.
  await jest.advanceTimersByTimeAsync(10_000);
  expect(log).toHaveBeenCalledTimes(1);
  Reflect.deleteProperty(globalThis, 'Cashier');
});

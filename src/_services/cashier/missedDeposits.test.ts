/*
 * Opens the whole app with a demo server and checks how deposits are announced. `demo` makes a
 * deposit on the server, and the test dispatches the events itself, so each step decides what the
 * app hears. The steps share one store and one call counter, so their order matters.
 */
import type { Demo } from '@demo/feature';
import { waitFor } from '@testing-library/react-native';
import { getLoggedUser } from '@/_services/user/selectors';
import { eventsMissed } from '@/core/realtime/actions';
import { removeAllNotification } from '@/system/notifications/actions';
import { getNotifications } from '@/system/notifications/selectors';
import { type OpenedApp, openApp } from '@/testing/openApp';
import { setCashierOpenedAction, wsCashierPayment } from './actions';

let app: OpenedApp;
let demo: Demo;

beforeAll(async () => {
  for (const method of ['info', 'error', 'group'] as const) console[method] = () => {};
  const keep = (own: Demo) => {
    demo = own;
  };
  app = await openApp({ extra: [keep] });
});
afterAll(() => app.server.close());

it('tells once of a deposit that was confirmed while nothing was heard, and of none that was heard of', async () => {
  await app.signIn('emma');
  const { dispatch, getState } = app.store;
  const emma = demo.players.find(({ login }) => login.startsWith('emma'));
  const pay = (amount: number) =>
    emma && demo.payments.deposit(emma, { amount, currency: 'EUR', method: 'cardiva', purse: '' });
  const told = () => getNotifications(getState()).map(({ settings }) => settings);
  const load = jest.spyOn(app.API.Cashier, 'getCashierTransitionHistory');
  // Waits until the history has been loaded `times` times in total and no request is open, so that
  // later checks see the final state.
  const compare = async (times: number) => {
    await waitFor(() => expect(load).toHaveBeenCalledTimes(times));
    await app.requests.settled();
  };

  // Before the cashier has opened there is nothing to compare with, so this causes no load and the
  // count is 1.
  dispatch(eventsMissed());
  dispatch(setCashierOpenedAction());
  await compare(1);
  pay(10_000);
  const balance = emma?.record.balance;
  dispatch(eventsMissed());
  await waitFor(() => expect(told()).toMatchObject([{ depositAmount: '€100.00' }]));
  await waitFor(() => expect(getLoggedUser(getState())).toMatchObject({ balance }));
  // The second load finds the deposit, and announcing it dispatches a payment event that causes
  // the third.
  await compare(3);

  dispatch(removeAllNotification());
  pay(2_000);
  dispatch(wsCashierPayment({ amount: 2_000, currency: 'EUR' }));
  await compare(4);
  dispatch(eventsMissed());
  await compare(5);
  expect(told()).toMatchObject([{ depositAmount: '€20.00' }]);

  // The event comes before the history shows the deposit, another is missed, and the next load fails.
  dispatch(removeAllNotification());
  dispatch(wsCashierPayment({ amount: 3_300, currency: 'EUR' }));
  await compare(6);
  pay(2_100);
  pay(3_300);
  load.mockRejectedValueOnce(new Error('no answer'));
  dispatch(eventsMissed());
  await compare(7);
  dispatch(eventsMissed());
  // The failed load left the known deposits as they were, so load 8 still finds both: €21.00 is
  // announced, which causes load 9, and €33.00 is matched with its earlier event.
  await compare(9);
  dispatch(eventsMissed());
  await compare(10);
  const sums = told().map((settings) => (settings as { depositAmount: string }).depositAmount);
  expect(sums.sort()).toEqual(['€21.00', '€33.00']);
});

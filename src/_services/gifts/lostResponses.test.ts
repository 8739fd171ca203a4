/*
 * Runs the app against a test server that fails or delays chosen requests, and checks how the app
 * settles gift actions with a missing or late response. The tests share one signed-in app and run
 * in order, so the bonus selected and the notices raised by one are still there for the next.
 * Faults are added per path and removed after each test.
 */
import { waitFor } from '@testing-library/react-native';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { getNotifications } from '@/system/notifications/selectors';
import { ESystemNotificationNames as names } from '@/system/notifications/system';
import { type OpenedApp, openApp } from '@/testing/openApp';
import { getGiftAcceptAction, getGiftCartDepositGiftAction, refreshGiftsAction } from './actions';
import { getGiftsChosenSelector, getGiftsNotActivatedSelector } from './selectors';

let app: OpenedApp;
const state = () => app.store.getState();
/**
 * Compared as a whole list, so an unexpected extra notice fails a test too.
 */
const notices = () => getNotifications(state()).map(({ id }) => id);
const chosen = () => getGiftsChosenSelector('cash_bonus')(state())?.id;

beforeAll(async () => {
  for (const method of ['log', 'info', 'error', 'group'] as const) console[method] = () => {};
  app = await openApp();
  await app.signIn('emma');
  // The tests read gifts straight from the state, so the setup ends only once the list is filled.
  app.store.dispatch(refreshGiftsAction());
  await waitFor(() => expect(state().promoGifts.data).not.toEqual([]));
});
afterEach(() => {
  app.server.faults.list = [];
});
afterAll(() => app.server.close());

it('reverts the selected bonus until the change is verified, then shows a notice', async () => {
  const [gift] = getGiftsNotActivatedSelector('cash_bonus')(state());
  const { id = '', type = 'cash_bonus' } = gift ?? {};
  // The selection takes effect on the server, but the app gets no usable response to it.
  app.server.faults.add({ path: '/jsapi/cash/deposit_gift', status: 0, isDone: true });
  // While the list of gifts fails too, the app can't find out the outcome. Calling the returned
  // function lifts this fault.
  const reconnect = app.server.faults.add({ path: '/jsapi/v2/user/promo/gifts', status: 500 });

  app.store.dispatch(getGiftCartDepositGiftAction(id, type, 'set'));
  expect(chosen()).toBe(id);
  await waitFor(() => expect(notices()).toEqual([names.requestOutcomeUnknown]));
  expect(chosen()).toBeUndefined();
  reconnect();
  await waitFor(() => expect(chosen()).toBe(id));
  await waitFor(() => expect(notices()).toEqual([names.requestSucceeded]));
});

it('doesn’t select a bonus again that was used up before the late response to its selection', async () => {
  const { id = '', type = 'cash_bonus' } = getGiftsNotActivatedSelector('cash_bonus')(state())[0] ?? {};
  const select = (status: 'set' | 'unset') =>
    new Promise<void>((done) => {
      app.store.dispatch(getGiftCartDepositGiftAction(id, type, status, done));
    });
  // The previous test left a bonus selected.
  await select('unset');
  app.server.faults.add({ path: '/jsapi/cash/deposit_gift', delay: 1_000, times: 1 });
  const response = select('set');
  // The count drops to 0 once the delayed request has used up the fault. Without this wait, the
  // direct call below could overtake it or be delayed itself.
  await waitFor(() => expect(app.server.faults.list[0]?.times).toBe(0));
  await app.API.PromoGifts.cashDepositGift(id, type, 'unset');
  app.store.dispatch(refreshGiftsAction());
  // The status may still be fulfilled from an earlier refresh, so waiting for that alone could end
  // too soon.
  await waitFor(() => expect(state().promoGifts.requestStatus).toBe(ERequestStatus.PENDING));
  await waitFor(() => expect(state().promoGifts.requestStatus).toBe(ERequestStatus.FULFILLED));

  await response;
  await waitFor(() => expect(chosen()).toBeUndefined());
});

it('finds out that a gift was accepted', async () => {
  const gift = state().promoGifts.data.find(({ type }) => type === 'tournament_booster');
  const done = jest.fn();
  app.server.faults.add({ path: '/jsapi/user/promo/gifts/accept', status: 0, isDone: true });
  app.store.dispatch(getGiftAcceptAction(gift?.id ?? '', 'tournament_booster', done));
  await waitFor(() => expect(done).toHaveBeenCalledWith(ERequestStatus.FULFILLED));
});

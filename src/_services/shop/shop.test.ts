import { waitFor } from '@testing-library/react-native';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { removeAllNotification } from '@/system/notifications/actions';
import { getNotifications } from '@/system/notifications/selectors';
import { type OpenedApp, openApp } from '@/testing/openApp';
import { getShopBuyProductAction, getShopListAction } from './actions';
import { EShopNotificationNames as names } from './notifications';
import { getShopGiftsListSelector, getShopGiftsListStatusSelector, getShopPurchaseStatusSelector } from './selectors';

let app: OpenedApp;

const state = () => app.store.getState();
const dispatch: OpenedApp['store']['dispatch'] = (action) => app.store.dispatch(action);
const status = () => getShopGiftsListStatusSelector(state());
const products = () => getShopGiftsListSelector(state()).map(({ _id }) => _id);

beforeAll(async () => {
  for (const method of ['info', 'error'] as const) console[method] = () => {};
  app = await openApp();
});
afterAll(() => app.server.close());

it('keeps the list when the next load fails, and when the player signs out', async () => {
  await app.signIn('emma');
  dispatch(getShopListAction());
  await waitFor(() => expect(status()).toBe(ERequestStatus.FULFILLED));
  expect(products()).toContain('double-points');

  app.server.faults.add({ path: '/jsapi/v2/user/promo/shop', status: 500, times: 1 });
  dispatch(getShopListAction());
  await waitFor(() => expect(status()).toBe(ERequestStatus.REJECTED));

  await app.signOut();
  expect(products()).toContain('double-points');
});

it.each([
  ['emma', 'double-points', names.shopSuccessPurchased],
  ['emma', 'double-points', names.shopMaxPurchaseExceed],
  ['emma', 'sold-out', names.shopNotFound],
  ['noah', 'double-points', names.shopNotEnoughFund],
  ['ella', 'double-points', names.shopUnexpectedError],
])('%s buys "%s" and gets the notice %s', async (name, product, notice) => {
  await app.signIn(name);
  dispatch(removeAllNotification());
  // The second press comes before the response to the first.
  for (let press = 0; press < 2; press += 1) dispatch(getShopBuyProductAction(product));
  expect(getShopPurchaseStatusSelector(product)(state())).toBe(ERequestStatus.PENDING);
  await waitFor(() => expect(getNotifications(state()).map(({ id }) => id)).toEqual([notice]));
  expect(getShopPurchaseStatusSelector(product)(state())).not.toBe(ERequestStatus.PENDING);
  await app.signOut();
});

it('shows an error notice for an error response without a reason', async () => {
  await app.signIn('emma');
  dispatch(removeAllNotification());
  jest.spyOn(globalThis, 'fetch').mockResolvedValueOnce(Response.json({ data: { error: null } }));
  dispatch(getShopBuyProductAction('double-points'));
  await waitFor(() => expect(getNotifications(state())).toMatchObject([{ status: 'error' }]));
  await app.signOut();
});

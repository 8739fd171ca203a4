import { waitFor } from '@testing-library/react-native';
import { postAuthLogin } from '@/_services/auth/authentication/actions';
import { getInitDataAction } from '@/core/init-data/actions';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { userAuthLogout } from '@/core/session/actions';
import { removeAllNotification } from '@/system/notifications/actions';
import { getNotifications } from '@/system/notifications/selectors';
import { type StartedApp, startApp } from '@/testing/startApp';
import { getShopBuyProductAction, getShopListAction } from './actions';
import { EShopNotificationNames as names } from './notifications';
import { getShopGiftsListSelector, getShopGiftsListStatusSelector } from './selectors';

let app: StartedApp;

const state = () => app.store.getState();
const dispatch: StartedApp['store']['dispatch'] = (action) => app.store.dispatch(action);
const status = () => getShopGiftsListStatusSelector(state());
const products = () => getShopGiftsListSelector(state()).map(({ _id }) => _id);

async function signIn(name: string) {
  dispatch(postAuthLogin({ login: `${name}@velmora.example`, password: 'Velmora1' }));
  await waitFor(() => expect(state().user.user).toMatchObject({ _id: `player-${name}` }));
}
const signOut = () =>
  new Promise<void>((resolve) => {
    dispatch(userAuthLogout({ disableNavigate: true, callback: resolve }));
  });

beforeAll(async () => {
  for (const method of ['info', 'error'] as const) console[method] = () => {};
  app = await startApp();
  dispatch(getInitDataAction());
  await waitFor(() => expect(state().initData.lang).toBe('en'));
});
afterAll(() => app.server.close());

it('keeps the list when the next load fails, and when the player signs out', async () => {
  await signIn('emma');
  dispatch(getShopListAction());
  await waitFor(() => expect(status()).toBe(ERequestStatus.FULFILLED));
  expect(products()).toContain('double-points');

  app.server.faults.add({ path: '/jsapi/v2/user/promo/shop', status: 500, times: 1 });
  dispatch(getShopListAction());
  await waitFor(() => expect(status()).toBe(ERequestStatus.REJECTED));

  await signOut();
  expect(products()).toContain('double-points');
});

it.each([
  ['emma', 'double-points', names.shopSuccessPurchased],
  ['emma', 'double-points', names.shopMaxPurchaseExceed],
  ['emma', 'sold-out', names.shopNotFound],
  ['noah', 'double-points', names.shopNotEnoughFund],
  ['ella', 'double-points', names.shopUnexpectedError],
])('%s orders "%s" and hears %s', async (name, product, notice) => {
  await signIn(name);
  dispatch(removeAllNotification());
  dispatch(getShopBuyProductAction(product));
  await waitFor(() => expect(getNotifications(state()).map(({ id }) => id)).toEqual([notice]));
  await signOut();
});

it('doesn’t take an error without a reason for a purchase', async () => {
  await signIn('emma');
  dispatch(removeAllNotification());
  jest.spyOn(globalThis, 'fetch').mockResolvedValueOnce(Response.json({ data: { error: null } }));
  dispatch(getShopBuyProductAction('double-points'));
  await waitFor(() => expect(getNotifications(state())).toMatchObject([{ status: 'error' }]));
});

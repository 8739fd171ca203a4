/*
 * Checks what the player sees when a response, the realtime stream or the whole network fails at a
 * bad moment. Single paths fail through faults of the local server: adding one returns a function
 * that removes it, which plays the part of the connection coming back. The browser's offline mode
 * cuts off everything at once. A fault has to be in place before the step that it should disturb,
 * and is removed only once the app has shown its reaction.
 */
import { codeOf } from '@demo/features/profile/authenticator';
import type { Route } from 'playwright-core';
import { defaultTimeout, startPhone } from './phone';

const phone = startPhone();

const button = (name: string | RegExp) => phone.page.getByRole('button', { name }).first();

it('shows a deposit that was confirmed while the realtime connection was lost', async () => {
  await phone.signIn();
  await phone.open('/account/cashier');
  const cashier = phone.page.frameLocator('iframe');
  await phone.tapInFrame(cashier.getByRole('button', { name: '€100', exact: true }));
  await phone.tapInFrame(cashier.getByRole('button', { name: 'Deposit €100' }));
  await phone.waitForRealtime();

  const reconnect = phone.server.faults.add({ path: '/stream', status: 0 });
  await cashier.getByRole('button', { name: 'Confirm the payment' }).tap();
  await cashier.getByText('Your deposit has arrived').waitFor();
  // The stream comes back only after the cashier has reported the deposit, so the event for it
  // can't have arrived in the usual way.
  reconnect();
  // The balance of 1,284.50 plus the deposit of 100.
  await phone.waitForText('1,384.50');
});

it('updates the balance after a purchase without a realtime connection, and refetches it once connected', async () => {
  await phone.signIn();
  // Added before the page loads, so the app has no stream from the start, and the new balance must
  // come from the purchase itself.
  const connect = phone.server.faults.add({ path: '/stream', status: 0 });
  await phone.open('/account/promo/shop');
  await button('€8.90').tap();
  await phone.page.getByRole('dialog').getByRole('button', { name: '€8.90' }).last().tap();
  // 1,284.50 minus the price of 8.90.
  await phone.waitForText('1,275.60');

  const { record } = phone.server.players[0] ?? {};
  // Amounts are in cents, so this shows as 987.65. The record is changed behind the app's back, to
  // a value that no purchase could explain.
  if (record) record.balance = record.currencies.EUR.balance = 98_765;
  connect();
  await phone.waitForText('987.65');
});

it('warns that a purchase may have succeeded if its response was lost, and doesn’t repeat it', async () => {
  await phone.signIn();
  await phone.open('/account/promo/shop');
  await phone.waitForRealtime();
  const { faults } = phone.server;
  // With isDone, the server carries out the purchase and only its response is lost. That's why the
  // balance has dropped by 8.90 at the end.
  faults.add({ path: '/jsapi/shop/products/buy', status: 0, isDone: true });
  // These two are the other ways to learn the outcome. While both fail, the app can only say that
  // it doesn't know.
  const reconnect = ['/stream', '/jsapi/user/'].map((path) => faults.add({ path, status: 0 }));

  await button('€8.90').tap();
  await phone.page.getByRole('dialog').getByRole('button', { name: '€8.90' }).last().tap();
  await phone.waitForText('so it isn’t known whether this worked');
  for (const removeFault of reconnect) removeFault();
  await phone.waitForText('This may have worked all the same');
  await phone.waitForText('1,275.60');
  // A repeated purchase would raise this to 2.
  expect(phone.countRequests('/jsapi/shop/')).toBe(1);
  // The first message must be gone once the second one has replaced it, or the player would read
  // both.
  expect(await phone.page.getByText('known whether').count()).toBe(0);
});

it('confirms that two-factor authentication is on although the response was lost', async () => {
  await phone.signIn();
  await phone.open('/account/profile/security');
  await phone.page.getByRole('switch', { name: 'Two-factor authentication' }).tap();
  const key = phone.page.getByRole('dialog').getByText(/^[A-Z2-7]{32}$/);
  await phone.page.getByLabel('tfa-input').fill(codeOf((await key.textContent()) ?? ''));
  phone.server.faults.add({ path: '/jsapi/user/2fa/set_status', status: 0, isDone: true });
  // Keeps the app from looking up the new status until the message about the unknown result has
  // been seen.
  const reconnect = phone.server.faults.add({ path: '/jsapi/user/info', status: 0 });

  await button('Get Started').tap();
  await phone.waitForText('so it isn’t known whether this worked');
  reconnect();
  await phone.waitForText('You have enabled two-factor authentication!');
});

it('shows an error if the initial request times out, and keeps retrying', async () => {
  const endDelay = phone.server.faults.add({ path: '/jsapi/init_data', delay: Infinity });
  await phone.open('/casino');
  // The app's own timeout has to pass before the button shows, so this waits twice as long as
  // usual.
  await button('Try again').waitFor({ timeout: 2 * defaultTimeout() });
  endDelay();
  await phone.waitForText('Play now');
});

it('starts with the second initial request if the first one gets no response', async () => {
  // Only the first request hangs. The page can start only if the app sends another one without
  // waiting for the first to end.
  phone.server.faults.add({ path: '/jsapi/init_data', delay: Infinity, times: 1 });
  await phone.open('/casino');
  await phone.waitForText('Play now');
});

it('keeps a payment at a bank below the offline screen, and takes no press meant for that screen', async () => {
  const { page } = phone;
  await phone.signIn();
  await phone.open('/account/cashier');
  const cashier = page.frameLocator('iframe');
  await phone.tapInFrame(cashier.getByRole('button', { name: '€100', exact: true }));
  await phone.tapInFrame(cashier.getByRole('button', { name: 'Deposit €100' }));
  await cashier.getByRole('button', { name: 'Confirm the payment' }).waitFor();

  await page.context().setOffline(true);
  const refresh = page.getByRole('button', { name: 'Press to refresh' });
  // Listens before the tap, since the request may fail before the tap returns.
  const failed = page.waitForEvent('requestfailed', (request) => request.url().endsWith('/ping'));
  await refresh.tap();
  await failed;
  // Escape must not reach the payment below the offline screen and close it.
  await page.keyboard.press('Escape');

  await page.context().setOffline(false);
  await refresh.waitFor({ state: 'detached' });
  await phone.tapInFrame(cashier.getByRole('button', { name: 'Confirm the payment' }));
  await cashier.getByText('Your deposit has arrived').waitFor();
});

it('keeps a payment at a bank if the network check of the cashier’s form fails only then', async () => {
  const { page } = phone;
  await phone.signIn();
  await phone.open('/casino');
  await phone.waitForText('Deposit');
  // Holds the first check: the route is handed to the test, and the request stays pending until
  // it's aborted below. Later checks pass, because the route applies once.
  const check = new Promise<Route>((resolve) => page.route('**/ping', resolve, { times: 1 }));
  await page.getByRole('button', { name: 'Deposit', exact: true }).first().tap();
  const cashier = page.frameLocator('iframe');
  await phone.tapInFrame(cashier.getByRole('button', { name: '€100', exact: true }));
  await phone.tapInFrame(cashier.getByRole('button', { name: 'Deposit €100' }));
  const payment = cashier.getByRole('button', { name: 'Confirm the payment' });
  await payment.waitFor();

  const failed = page.waitForEvent('requestfailed', (request) => request.url().endsWith('/ping'));
  await (await check).abort();
  await failed;
  // Nothing on the page tells that the app has ignored the failure, so this gives it time to react
  // wrongly.
  await page.waitForTimeout(500);
  expect(await payment.isVisible()).toBe(true);
});

it('loads the banners above the sportsbook once the network is back', async () => {
  const reconnect = phone.server.faults.add({ path: '/jsapi/promo/get/sport_promos', status: 0 });
  await phone.open('/sports');
  await phone.page.frameLocator('iframe').getByText('M. Larsen – T. Okafor').waitFor();
  reconnect();
  // Going offline and back makes the browser fire its online event, which the removal of a fault
  // alone doesn't do.
  await phone.page.context().setOffline(true);
  await phone.page.context().setOffline(false);
  await phone.waitForText(/Derby night/);
});

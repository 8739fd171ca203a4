/*
 * Changes something in one tab, or on the server, and waits until another tab shows it without a
 * reload. The second tab is a new page in the same browser context, so both share cookies and
 * storage. It has to be loaded completely before the change, or it could simply fetch the new
 * state while loading.
 */
import { startPhone } from './phone';

const phone = startPhone();

it('applies a change of currency and the sign-out in all tabs', async () => {
  const { page, server } = phone;
  await phone.signIn();
  await phone.open('/casino');
  await page.getByText('1,284.50').waitFor();
  const other = await page.context().newPage();
  await other.goto(`${server.address}/casino`);
  await other.getByText('1,284.50').waitFor();

  await page.bringToFront();
  await page.getByRole('button', { name: /^Currency/ }).tap();
  await page.getByRole('radio', { name: /USDT/ }).tap();
  await other.getByText('320.00').waitFor();

  await page.getByText('Menu').tap();
  await page.getByText('Log out').tap();
  await other.getByText('Log in').waitFor();
});

it('closes the games in all tabs when the server signs the player out', async () => {
  const { page, server } = phone;
  await phone.signIn();
  const other = await page.context().newPage();
  for (const tab of [page, other]) {
    // Starts listening before the navigation, or the socket could open unnoticed. The frame with
    // “exchange_rates” shows that the tab talks to the server, so it won't miss the event sent
    // below.
    const connected = tab
      .waitForEvent('websocket')
      .then((socket) => socket.waitForEvent('framesent', ({ payload }) => payload.includes('exchange_rates')));
    await tab.goto(`${server.address}/game/neon-ronin`);
    await connected;
  }
  server.emit('user_logout');
  for (const tab of [page, other]) await tab.getByText('200% on your first deposit').waitFor();
  // A signed-out player must leave the game rather than get its demo, so no tab may have asked for
  // one.
  expect(phone.countRequests('/jsapi/mobile_demo_iframe_url')).toBe(0);
});

it('shows the limits that were set in another tab', async () => {
  const { page, server } = phone;
  await phone.signIn();
  const other = await page.context().newPage();
  await other.goto(`${server.address}/account/profile/limits/deposit-limits`);
  await other.getByLabel('Type amount').waitFor();

  await phone.open('/account/profile/limits/deposit-limits');
  await page.getByLabel('Type amount').fill('150');
  await page.getByRole('button', { name: 'Save', exact: true }).tap();
  // The pattern uses \s because the spaces around the number may be non-breaking ones.
  await other.getByText(/monthly\slimit\s€150\.00/).waitFor();
});

it('applies a sign-in in all tabs, even if another one shows the sign-in form', async () => {
  const { page, server } = phone;
  const other = await page.context().newPage();
  await other.goto(`${server.address}/login`);
  // Leaves the form half filled, to show that typed text doesn't keep this tab on the sign-in
  // page.
  await other.getByPlaceholder('Email').fill('emma@velmora.example');

  await phone.open('/login');
  await page.getByPlaceholder('Email').fill('emma@velmora.example');
  await page.getByPlaceholder('Password').fill('Velmora1');
  await page.getByRole('button', { name: 'Sign In' }).last().tap();
  await other.getByText('1,284.50').waitFor();
});

it('applies a sign-in in all tabs if the server has made it, as after a link in an e-mail', async () => {
  const { page, server } = phone;
  const other = await page.context().newPage();
  await other.goto(`${server.address}/casino`);
  await other.getByText('Log in', { exact: true }).waitFor();
  // Neither tab submits a form here, so the other one can't learn of the sign-in from the usual
  // steps of the app.
  await phone.signIn();
  await phone.open('/casino');
  await other.getByText('1,284.50').waitFor();
});

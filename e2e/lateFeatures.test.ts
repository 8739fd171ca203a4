/*
 * Tests the app while the file with its later features is delayed, or when it can't be loaded.
 * Routes in the browser hold back, abort or replace the answers for this file, so they are set up
 * before the first page is opened. Tests with a delay act during the wait, and those that release
 * the file then check that nothing done meanwhile was lost.
 */
import { startPhone } from './phone';

const phone = startPhone();

const FEATURES_FILE = '**/afterStart-*.js';

/** Delays the features that load after the first page. Returns a function that releases them. */
async function delayFeatures() {
  // Replaced at once, since a promise runs its executor immediately. The caller therefore gets the
  // function that resolves the promise.
  let release = () => {};
  const released = new Promise<void>((resolve) => {
    release = resolve;
  });
  await phone.page.route(FEATURES_FILE, async (route) => {
    await released;
    await route.continue();
  });
  return release;
}

it('handles realtime events that arrive up to ten seconds before the features have loaded', async () => {
  const { page, server } = phone;
  const release = await delayFeatures();
  await phone.signIn();
  await phone.open();
  await page.getByText('1,284.50').first().waitFor();
  await phone.waitForRealtime();

  // The amount is in cents, so 98_765 is shown as 987.65. The event is sent only once, so it has
  // to be kept until the features can handle it.
  server.emit('balance', { currency: 'EUR', balance: 98_765 }, { room: 'exchange_rates' });
  await new Promise((resolve) => setTimeout(resolve, 10_000));
  release();
  await page.getByText('987.65').first().waitFor();
});

it('shows a loading indicator for a page whose feature hasn’t loaded', async () => {
  const { page } = phone;
  const release = await delayFeatures();
  const home = page.getByText('200% on your first deposit').first();
  await phone.open();
  await home.waitFor();
  await page.getByRole('tab', { name: 'Live' }).tap();
  await home.waitFor({ state: 'hidden' });
  await page.getByRole('progressbar').first().waitFor();
  release();
  await phone.waitForText('Grand Salon Roulette');
});

it('handles a sign-out that was pressed before the features have loaded', async () => {
  const { page } = phone;
  const release = await delayFeatures();
  await phone.signIn();
  await phone.open('/live-casino');
  await page.getByText('Menu').tap();
  await page.getByText('Log out').tap();
  // Proves that the press came before the features. The request may follow only after the release,
  // and just once.
  expect(phone.requestedPaths).not.toContain('/jsapi/user/logout');

  release();
  await page.getByText('200% on your first deposit').waitFor();
  expect(phone.countRequests('/jsapi/user/logout')).toBe(1);
});

it('retries the features file when a page is opened by URL', async () => {
  const { page } = phone;
  let failures = 0;
  // Aborts the first two requests and lets the third one pass, which leaves the counter at 3.
  await page.route(FEATURES_FILE, (route) => (++failures > 2 ? route.continue() : route.abort()));
  await phone.open('/login');
  await page.getByText('Password Reset').waitFor();
  expect(failures).toBe(3);
});

it('reloads the page in the latest version if the files of the old one are gone', async () => {
  const { page } = phone;
  let pageLoads = 0;
  await page.route('**', async (route) => {
    // Anything but the page itself goes on to other handlers or the network.
    if (route.request().resourceType() !== 'document') return route.fallback();
    pageLoads += 1;
    const response = await route.fetch();
    const html = await response.text();
    // In the first load, an address ending in `main.js"` would become `main.js?old"`, so the
    // scripts differ from those that a reload gets.
    await route.fulfill({ response, body: pageLoads > 1 ? html : html.replaceAll('.js"', '.js?old"') });
  });
  // Playwright asks the handler added last first, so this one decides about the features file
  // before the one above.
  await page.route(FEATURES_FILE, (route) => (pageLoads > 1 ? route.continue() : route.fulfill({ status: 404 })));
  await phone.open();
  await page.getByText('Log in').tap();
  await page.getByText('Password reset').waitFor();
  // Exactly one reload: a further one could mean an endless loop.
  expect(pageLoads).toBe(2);
});

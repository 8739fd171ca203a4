/*
 * Signs players out through the menu and checks that they stay signed out, also after a reload,
 * while offline, and when the sign-out request fails, is slow or gets a useless answer. The tests
 * share one phone, whose page is the browser and whose server takes injected faults. The balance
 * “1,284.50” marks a signed-in player, and the tab “Log in” a visitor. Faults and routes are set
 * up after the sign-in and before the tap on “Log out”, so that they hit just the sign-out.
 */
import { defaultTimeout, startPhone, until } from './phone';

const phone = startPhone();

/** A tab that only visitors have. */
const visitorsTab = () => phone.page.getByText('Log in');

it.each([
  ['', '/live-casino', undefined],
  [' even if the server fails', '/live-casino', 500],
  [' of the lobby, which then shows the content for visitors', '/casino', undefined],
])('signs out from the menu%s', async (_, path, status) => {
  const { page, server } = phone;
  await phone.signIn();
  await phone.open(path);
  await page.getByText('1,284.50').waitFor();
  if (status) server.faults.add({ path: '/jsapi/user/logout', status });

  await page.getByText('Menu').tap();
  await page.getByText('Log out').tap();
  await page.getByText('200% on your first deposit').waitFor();
  await visitorsTab().waitFor();

  // A reload drops what the page holds in memory, so a session that survived would show up here.
  // The tab is awaited first because count() doesn't wait and would also return 0 on a page that
  // is still loading.
  await page.reload();
  await visitorsTab().waitFor();
  expect(await page.getByText('1,284.50').count()).toBe(0);
});

describe('keeps the player signed out although scripts can’t delete the session cookie', () => {
  const balance = () => phone.page.getByText('1,284.50');
  let session: string;

  beforeEach(async () => {
    const { page } = phone;
    await phone.signIn();
    await phone.open('/live-casino');
    await balance().waitFor();
    const cookies = await page.context().cookies();
    // Adding a cookie with the same name, domain and path replaces the old one, so the values stay
    // the same but document.cookie no longer reaches them.
    await page.context().addCookies(cookies.map((cookie) => ({ ...cookie, httpOnly: true })));
    session = cookies[0]?.value ?? '';
  });

  /** Whether the server has ended the session of the cookie. */
  const isSessionEnded = async () => {
    // Runs in Node and not in the page, so neither the page's routes nor its cookies affect the
    // answer. The session goes along as a header.
    const response = await fetch(`${phone.server.address}/jsapi/init_data`, { headers: { 'X-Sid': session } });
    return !(await response.text()).includes('emma@');
  };

  // Waits just for the balance to go. The visitors' tab is left to the callers, since it may need
  // a server that answers.
  async function signOut() {
    await phone.page.getByText('Menu').tap();
    await phone.page.getByText('Log out').tap();
    await balance().waitFor({ state: 'detached' });
  }

  it('when offline, and when a slow server is back', async () => {
    const { page, server } = phone;
    server.faults.add({ path: '/jsapi', status: 0 });
    await signOut();
    server.faults.list = [];
    // Longer than the app's timeout for this request.
    server.faults.add({ path: '/jsapi/init_data', delay: 12_000, times: 2 });
    // Two answers delayed by 12 seconds each can add up to 24 seconds, hence the longer wait.
    await visitorsTab().waitFor({ timeout: 3 * defaultTimeout() });
    await until(isSessionEnded);

    await page.reload();
    await visitorsTab().waitFor();
    expect(await balance().count()).toBe(0);
  });

  it.each([null, { data: { success: false } }])('when the server responds with %j', async (json) => {
    const { page } = phone;
    // The browser answers the request itself, so the server never hears of the sign-out. That is
    // why its session is still expected to be alive below.
    await page.route('**/jsapi/user/logout', (route) => route.fulfill({ json }));
    await signOut();
    await visitorsTab().waitFor();
    await page.reload();
    await visitorsTab().waitFor();
    expect([await balance().count(), await isSessionEnded()]).toEqual([0, false]);

    // From here on the request reaches the server, and the next load has to make up for the
    // sign-out that was missed.
    await page.unroute('**/jsapi/user/logout');
    await page.reload();
    await visitorsTab().waitFor();
    expect([await balance().count(), await isSessionEnded()]).toEqual([0, true]);
  });
});

it('doesn’t sign out the next player if the sign-out request of the previous one is slow', async () => {
  const { page, server } = phone;
  await page.addInitScript(() => {
    const timeout = AbortSignal.timeout.bind(AbortSignal);
    // Shortens the timeout of the sign-out request.
    AbortSignal.timeout = (time) => timeout(time === 20_000 ? 1_000 : time);
  });
  await phone.signIn('noah');
  await phone.open('/live-casino');
  await page.getByText('0.00', { exact: true }).first().waitFor();
  // Ten seconds outlast the timeout that was shortened to one second, so the app gives up while
  // the server is still busy.
  server.faults.add({ path: '/jsapi/user/logout', delay: 10_000, times: 1 });
  // Starts listening before the tap, or the request could be missed. The promise is awaited at the
  // end, when the request is over.
  const signOutRequest = page.waitForRequest('**/jsapi/user/logout');
  await page.getByText('Menu').tap();
  await page.getByText('Log out').tap();
  await visitorsTab().waitFor();

  await page.getByText('Log in').tap();
  await page.getByPlaceholder('Email').fill('emma@velmora.example');
  await page.getByPlaceholder('Password').fill('Velmora1');
  await page.keyboard.press('Enter');
  await page.getByText('1,284.50').waitFor();
  // The request was aborted.
  expect(await (await signOutRequest).response()).toBeNull();
  // Asks the server again, to show that the late sign-out of noah didn't end the new session.
  await page.reload();
  await page.getByText('1,284.50').waitFor();
});

it('clears the search text on sign-out, also for the back button', async () => {
  const { page } = phone;
  await phone.signIn();
  await phone.open('/casino/slots');
  const field = page.getByPlaceholder('Game Search');
  await field.fill('ron');

  await page.getByText('Menu').tap();
  await page.getByText('Log out').tap();
  await visitorsTab().waitFor();
  await page.getByText('200% on your first deposit').waitFor();
  await page.goBack();
  await field.waitFor();
  expect(await field.inputValue()).toBe('');
});

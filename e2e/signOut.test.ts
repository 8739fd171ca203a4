import { patience, startPhone, until } from './phone';

const phone = startPhone();

const visitorsTabBar = () => phone.page.getByText('Promo', { exact: true });

it.each([
  ['', '/live-casino', undefined],
  [', also when the server fails', '/live-casino', 500],
  [' of the lobby, which then greets a visitor', '/casino', undefined],
])('signs out from the menu%s', async (_, path, status) => {
  const { page, server } = phone;
  await phone.signIn();
  await phone.open(path);
  await page.getByText('1,284.50').waitFor();
  if (status) server.faults.add({ path: '/jsapi/user/logout', status });

  await page.getByText('Menu').tap();
  await page.getByText('Log out').tap();
  await page.getByText('200% on your first deposit').waitFor();
  await visitorsTabBar().waitFor();

  await page.reload();
  await visitorsTabBar().waitFor();
  expect(await page.getByText('1,284.50').count()).toBe(0);
});

describe('lets nobody back in, though the cookie is out of reach for scripts, who has signed out', () => {
  const balance = () => phone.page.getByText('1,284.50');
  let session: string;

  beforeEach(async () => {
    const { page } = phone;
    await phone.signIn();
    await phone.open('/live-casino');
    await balance().waitFor();
    const cookies = await page.context().cookies();
    await page.context().addCookies(cookies.map((cookie) => ({ ...cookie, httpOnly: true })));
    session = cookies[0]?.value ?? '';
  });

  /** The server knows nobody by the cookie that the browser had. */
  const isEnded = async () => {
    const answer = await fetch(`${phone.server.address}/jsapi/init_data`, { headers: { 'X-Sid': session } });
    return !(await answer.text()).includes('emma@');
  };

  async function signOut() {
    await phone.page.getByText('Menu').tap();
    await phone.page.getByText('Log out').tap();
    await balance().waitFor({ state: 'detached' });
  }

  it('without a network, and comes back to a slow server', async () => {
    const { page, server } = phone;
    server.faults.add({ path: '/jsapi', status: 0 });
    await signOut();
    server.faults.list = [];
    // Longer than the app waits before it asks once more.
    server.faults.add({ path: '/jsapi/init_data', delay: 12_000, times: 2 });
    await visitorsTabBar().waitFor({ timeout: 3 * patience() });
    await until(isEnded);

    await page.reload();
    await visitorsTabBar().waitFor();
    expect(await balance().count()).toBe(0);
  });

  it.each([null, { data: { success: false } }])('while the server answers %j to that', async (json) => {
    const { page } = phone;
    await page.route('**/jsapi/user/logout', (route) => route.fulfill({ json }));
    await signOut();
    await visitorsTabBar().waitFor();
    await page.reload();
    await visitorsTabBar().waitFor();
    expect([await balance().count(), await isEnded()]).toEqual([0, false]);

    await page.unroute('**/jsapi/user/logout');
    await page.reload();
    await visitorsTabBar().waitFor();
    expect([await balance().count(), await isEnded()]).toEqual([0, true]);
  });
});

it('leaves the next player signed in, whom the server answers before it says goodbye to the former one', async () => {
  const { page, server } = phone;
  await page.addInitScript(() => {
    const timeout = AbortSignal.timeout.bind(AbortSignal);
    // Nobody waits here as long as the app does for a goodbye.
    AbortSignal.timeout = (time) => timeout(time === 20_000 ? 1_000 : time);
  });
  await phone.signIn('noah');
  await phone.open('/live-casino');
  await page.getByText('0.00', { exact: true }).first().waitFor();
  server.faults.add({ path: '/jsapi/user/logout', delay: 10_000, times: 1 });
  const goodbye = page.waitForRequest('**/jsapi/user/logout');
  await page.getByText('Menu').tap();
  await page.getByText('Log out').tap();
  await visitorsTabBar().waitFor();

  await page.getByText('Menu').tap();
  await page.getByText('Sign in').tap();
  await page.getByPlaceholder('Email').fill('emma@velmora.example');
  await page.getByPlaceholder('Password').fill('Velmora1');
  await page.keyboard.press('Enter');
  await page.getByText('1,284.50').waitFor();
  // Nothing comes of it any more.
  expect(await (await goodbye).response()).toBeNull();
  await page.reload();
  await page.getByText('1,284.50').waitFor();
});

it('leaves to who goes back no word that the player has searched for', async () => {
  const { page } = phone;
  await phone.signIn();
  await phone.open('/casino/slots');
  const field = page.getByPlaceholder('Game Search');
  await field.fill('ron');

  await page.getByText('Menu').tap();
  await page.getByText('Log out').tap();
  await visitorsTabBar().waitFor();
  await page.getByText('200% on your first deposit').waitFor();
  await page.goBack();
  await field.waitFor();
  expect(await field.inputValue()).toBe('');
});

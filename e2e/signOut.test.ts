import { startPhone } from './phone';

const phone = startPhone();

const visitorsTabBar = () => phone.page.getByText('Promo', { exact: true });

it.each([
  ['', undefined],
  [', also when the server fails', 500],
])('signs out from the menu%s', async (_, status) => {
  const { page, server } = phone;
  await phone.signIn();
  await phone.open('/live-casino');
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

it('lets nobody back in who has signed out without a network, though the cookie is out of reach for scripts', async () => {
  const { page, server } = phone;
  await phone.signIn();
  await phone.open('/live-casino');
  await page.getByText('1,284.50').waitFor();
  const cookies = await page.context().cookies();
  await page.context().addCookies(cookies.map((cookie) => ({ ...cookie, httpOnly: true })));

  server.faults.add({ path: '/jsapi', status: 0 });
  await page.getByText('Menu').tap();
  await page.getByText('Log out').tap();
  await page.getByText('1,284.50').waitFor({ state: 'detached' });
  server.faults.list = [];
  await page.reload();
  await visitorsTabBar().waitFor();
  expect(await page.getByText('1,284.50').count()).toBe(0);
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

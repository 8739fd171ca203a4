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

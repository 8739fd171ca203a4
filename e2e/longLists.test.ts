import { startPhone, until } from './phone';

const phone = startPhone();

it('adds the items of a long list while it is scrolled, and returns to the same place', async () => {
  const { page } = phone;
  await page.route('**/jsapi/user/promo/achievements', async (route) => {
    const response = await route.fetch();
    const { data, ...rest } = await response.json();
    const [game] = data.achievements.GAME_T;
    data.achievements.GAME_T = Array.from({ length: 1000 }, (_, index) => ({
      ...game,
      game_seo_slug: `game-${index}`,
      game_name: `Game ${index}`,
    }));
    await route.fulfill({ json: { data, ...rest } });
  });
  await phone.signIn();
  await phone.open('/account/promo/achievements');
  await phone.waitForText('Game 0');
  const games = page.getByText(/^Game \d+$/);
  expect(await games.count()).toBeLessThan(30);

  await until(async () => {
    await phone.scroll(3000);
    return (await phone.scrollTop()) > 8000;
  });
  await page.getByText('Game 40', { exact: true }).waitFor({ state: 'attached' });
  expect(await games.count()).toBeLessThan(100);

  const top = await phone.scrollTop();
  await page
    .getByRole('link', { name: 'Casino', exact: true })
    .or(page.getByText('Casino', { exact: true }))
    .first()
    .tap();
  await games.first().waitFor({ state: 'detached' });
  await page.goBack();
  await until(async () => Math.abs((await phone.scrollTop()) - top) <= 1);
});

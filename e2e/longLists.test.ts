/*
 * Checks that long lists keep few elements in the DOM, yet look complete to the player wherever
 * they scroll. Two tests inflate a response with page.route and one replaces it, before the page
 * that shows the list is opened. The lists are then judged by the number and position of their
 * texts. All tests share one phone object, but its page and server are new for each test, so
 * routes don't carry over.
 */
import { startPhone, until } from './phone';

const phone = startPhone();

it('renders only the items of a long list near the visible area, and returns to the same place', async () => {
  const { page } = phone;
  await page.route('**/jsapi/user/promo/achievements', async (route) => {
    const response = await route.fetch();
    const { data, ...rest } = await response.json();
    const [game] = data.achievements.GAME_T;
    // The copies differ only in slug and name, so each can be told apart by its text, from Game 0
    // to Game 999.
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
    return (await phone.scrollTop()) > 20_000;
  });
  // Items must also be removed behind the player. A list that only adds items while scrolling
  // would keep this one.
  await page.getByText('Game 0', { exact: true }).waitFor({ state: 'detached' });
  expect(await games.count()).toBeLessThan(100);

  const top = await phone.scrollTop();
  const readScreen = () =>
    games.evaluateAll((list) =>
      list.flatMap((game) => {
        const { y } = game.getBoundingClientRect();
        return y > 100 && y < 700 ? `${game.textContent} at ${Math.round(y)}` : [];
      }),
    );
  const screen = await readScreen();
  // Without this, two empty screens would pass as the same place in the comparison below.
  expect(screen).not.toEqual([]);
  await page
    .getByRole('link', { name: 'Casino', exact: true })
    .or(page.getByText('Casino', { exact: true }))
    .first()
    .tap();
  // The old list has to be gone before going back, or the checks below could pass on it before the
  // page changes.
  await games.first().waitFor({ state: 'detached' });
  await page.goBack();
  await until(async () => Math.abs((await phone.scrollTop()) - top) <= 1);
  await until(async () => String(await readScreen()) === String(screen));

  // The top of the page is above the list. The items in between aren't rendered on the way.
  await page.getByTestId('page-area').evaluate((area) => {
    const countGames = () => area.textContent.match(/Game \d+/g)?.length ?? 0;
    // Keeps the maximum over all batches of changes, so a brief peak isn't missed. Only child
    // nodes are observed, so writing the attribute doesn't trigger the observer again.
    new MutationObserver(() => {
      area.dataset.mostGames = String(Math.max(countGames(), Number(area.dataset.mostGames ?? 0)));
    }).observe(area, { childList: true, subtree: true });
    for (const element of area.querySelectorAll('*')) element.scrollTop = 0;
  });
  await phone.waitForText('Game 0');
  expect(Number(await page.getByTestId('page-area').getAttribute('data-most-games'))).toBeLessThan(100);
});

it('renders a list that starts far below the visible area when the player reaches it', async () => {
  const { page } = phone;
  await page.route('**/jsapi/games/filters', async (route) => {
    const response = await route.fetch();
    const { data, ...rest } = await response.json();
    for (const { slug, filter_type, values } of data.casino) {
      if (filter_type !== 'array') continue;
      for (let index = 0; index < 300; index += 1) values.push({ id: `${slug}-${index}`, label: `${slug} ${index}` });
    }
    await route.fulfill({ json: { data, ...rest } });
  });
  await phone.open('/casino/slots');
  await page.getByRole('button', { name: 'Filters' }).tap();
  await phone.waitForText('Providers');
  await page.getByText('Themes', { exact: true }).scrollIntoViewIfNeeded();
  await phone.waitForText('Ancient worlds');
});

it('shows all items of a list in the panel beside a game', async () => {
  const { page } = phone;
  // The last index is 59, so the test ends only when the end of the list is rendered, without any
  // scrolling.
  const invoices = Array.from({ length: 60 }, (_, index) => ({ _id: index, customer_purse: `Purse ${index}` }));
  await page.route('**/jsapi/cash/pending_payouts', (route) => route.fulfill({ json: { data: { invoices } } }));
  await phone.signIn();
  await phone.open('/game-iframe/neon-ronin');
  await page.getByTestId('rail').getByRole('button', { name: 'Deposit' }).tap();
  await page.getByRole('tab', { name: 'Pending Payouts' }).tap();
  await phone.waitForText('Purse 59');
});

/*
 * Opens the promotion pages and checks what several kinds show, including a kind without entries.
 * The last test runs once per table row and delays some lists, so that items join the menu after
 * the page has opened.
 */
import { startPhone, until } from './phone';

const phone = startPhone();

it('opens all kinds of promotions, and the terms of a quest', async () => {
  await phone.signIn();
  await phone.open('/casino-promo/all-promo');
  const { page } = phone;
  await page.getByText('The Shop').waitFor();

  await page.getByRole('button', { name: 'Sport Promo' }).tap();
  await page.getByText('40%').waitFor();
  await page.getByRole('button', { name: 'Information' }).first().tap();
  await page.getByRole('dialog').getByText('Single bets only').waitFor();
  await page.getByRole('button', { name: 'Ok', exact: true }).tap();

  await page.getByRole('button', { name: 'Lotteries' }).tap();
  await page.getByText('The Friday Draw').first().waitFor();
});

it('shows the 404 page for a kind of promotion without entries', async () => {
  await phone.page.route('**/jsapi/free_money*', (route) => route.fulfill({ json: { data: { free_money: [] } } }));
  await phone.open('/casino-promo/free-money');
  await phone.page.getByText('Oops! This page doesn’t exist').first().waitFor();
});

it.each([
  ['an earlier item appears late', 'lotteries', 'Lotteries', ['tournaments']],
  ['late items move it from the middle', 'all-promo', 'Promotions', ['free_money', 'tournaments', 'contests']],
])('scrolls the menu to the active item, even if %s', async (_, section, title, late) => {
  const { page, server } = phone;
  for (const name of late) server.faults.add({ path: `/jsapi/${name}`, delay: 1_000 });
  await phone.open(`/casino-promo/${section}`);
  await page.getByRole('button', { name: 'Tournaments', exact: true }).waitFor();
  // Polls until the item lies wholly inside the viewport, as scrolling can take time: on a width
  // of 390, an item at 300 that is 80 wide fits, one at 320 doesn't. An item without a box gets -1
  // and fails.
  await until(async () => {
    const { x = -1, width = 0 } = (await page.getByRole('button', { name: title, exact: true }).boundingBox()) ?? {};
    return x >= 0 && x + width <= Number(page.viewportSize()?.width);
  });
});

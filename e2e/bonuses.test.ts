/*
 * Follows bonuses on the promo pages through activation, wagering, removal and expiry. The tests
 * share one `phone`, sign in on it and act by taps, while they change the server behind the page:
 * its player record, its faults and the situations it can trigger. Where refetching matters, they
 * note a request count first, cause the change, and compare afterwards.
 */
import { startPhone, until } from './phone';

const phone = startPhone();
const { waitForText } = phone;

/**
 * Reads `phone.page` at each call instead of once when the module loads, so it follows the page
 * that the phone holds at that time.
 */
const button = (name: string) => phone.page.getByRole('button', { name, exact: true });
const window = () => phone.page.getByRole('dialog');
const bonusRequests = () => phone.countRequests('/jsapi/user/promo/cashbonuses/get');

/** Plays one round with the highest bet that a bonus allows. */
async function play() {
  await phone.open('/game-iframe/neon-ronin');
  const game = phone.page.frameLocator('iframe');
  const [more, spin] = [game.locator('#more'), game.locator('#spin:enabled')];
  await spin.waitFor();
  // `count` doesn't wait, so the stake is read again after each tap, and the loop ends once it
  // shows 5.00 EUR.
  while (!(await game.getByText('5.00 EUR', { exact: true }).count())) await phone.tapInFrame(more);
  await phone.tapInFrame(spin);
  await spin.waitFor();
}

it('activates a gift from its terms, wagers the bonus, and lists it in the history', async () => {
  const { page } = phone;
  await phone.signIn('mia');
  await phone.open('/account/promo/promotions');
  await waitForText('A treat on the house');
  await button('More: A treat on the house').tap();
  await window().getByText('Wager').first().waitFor();
  await window().getByRole('button', { name: 'Activate' }).tap();
  await waitForText('Congratulations! You have activated the bonus');
  await button('Continue').tap();
  await window().waitFor({ state: 'detached' });
  await page.getByText('A treat on the house').waitFor({ state: 'detached' });

  await phone.open('/account/promo/active-bonuses');
  await waitForText('Pending');
  await play();
  await phone.open('/account/promo/active-bonuses');
  await waitForText("You don't have any active bonuses right now");
  // One round at 5.00 EUR covers the whole wager of €5.00, so a single `play` takes the bonus from
  // pending to finished.
  await waitForText('100% (€5.00 of €5.00)');
  await button('More').tap();
  await window().getByText('Wagered', { exact: true }).waitFor();
});

it('removes a bonus after a confirmation that mentions unsettled bets, and shows an error if that fails', async () => {
  await phone.signIn();
  await phone.open('/account/promo/active-bonuses');
  await button('Remove this bonus').first().waitFor();
  // Without money of her own, the bonus pays the bet.
  const wallet = phone.server.players[0]?.record.currencies.EUR;
  wallet.balance = wallet.bonusbalance;
  const { request } = phone.page;
  const { data } = await (await request.get(`${phone.server.address}/jsapi/start/sbtech/`)).json();
  // A form carries only text, so the list of bets is passed as JSON.
  const form = { token: data.game_session, bets: '[2]' };
  await request.post(`${phone.server.outsideAddress}/sport/bets`, { form });
  await button('Remove this bonus').first().tap();
  await window()
    .getByText(/unsettled bets/)
    .waitFor();
  // The exact name keeps this from matching `Remove this bonus`, which the page shows too.
  await button('Remove').tap();
  await phone.page.getByRole('img', { name: 'Cancelled' }).first().waitFor();
  await waitForText('€12.40');

  // Added only after the first removal has gone through, so that just the second one fails.
  phone.server.faults.add({ path: '/jsapi/user/promo/gifts/cancel', status: 500 });
  await button('Remove this bonus').first().tap();
  await button('Remove').tap();
  await waitForText('This did not go through');
});

it('refetches the bonuses once when one expires, and then sends no request for half a minute', async () => {
  const { page } = phone;
  await phone.signIn();
  await page.clock.install();
  let end = 0;
  await page.route('**/jsapi/user/promo/cashbonuses/get*', async (route) => {
    const answer = await route.fetch();
    const json = await answer.json();
    // Set by the first answer and kept for later ones. If each answer moved the end another 10 s
    // ahead, the refetched bonus would look renewed instead of expired.
    end ||= Date.now() + 10_000;
    json.data.bonuses[0].timestamp_till_end = end;
    await route.fulfill({ json });
  });
  // The first connection refetches what the page shows, so it has to come before the bonuses.
  await phone.open('/account/promo/bonus-code');
  await phone.waitForRealtime();
  await phone.page.getByText('Active Bonuses').tap();
  await waitForText('Remove this bonus');
  const beforeEnd = bonusRequests();
  // Starts listening before the clock moves, or the response could pass unnoticed. The 12 s then
  // go beyond the bonus's end at 10 s.
  const refetch = page.waitForResponse(/cashbonuses\/get/);
  await page.clock.runFor(12_000);
  // Without a response for half a minute, the network would count as lost.
  await (await refetch).finished();
  await waitForText('Remove this bonus');
  expect(bonusRequests()).toBe(beforeEnd + 1);

  const before = phone.requestedPaths.length;
  // Any longer, and the realtime connection would time out, since the server's heartbeats aren't on the page's clock.
  await page.clock.runFor(30_000);
  expect(phone.requestedPaths.slice(before).filter((path) => path.startsWith('/jsapi/'))).toEqual([]);
});

it('keeps showing the active bonuses during a refetch', async () => {
  await phone.signIn();
  await phone.open('/account/promo/active-bonuses');
  await button('Remove this bonus').first().waitFor();
  await phone.waitForRealtime();
  const before = bonusRequests();
  // The answer never comes, so the page stays in the middle of the refetch while the last line
  // looks at it.
  phone.server.faults.add({ path: '/jsapi/user/promo/cashbonuses/get', delay: Infinity });
  await phone.triggerSituation('Canceled minbonus');
  await until(() => bonusRequests() > before);
  expect(await button('Remove this bonus').first().isVisible()).toBe(true);
});

it('keeps showing the chosen bonus when another one ends', async () => {
  await phone.signIn();
  await phone.open('/account/promo/active-bonuses');
  await button('2 / 3').tap();
  // An element that isn't visible has no box. `NaN` then fails both comparisons in `isShown`, so
  // it counts as not shown.
  const left = async () => (await phone.page.getByText('For our regulars').boundingBox())?.x ?? Number.NaN;
  const isShown = async () => (await left()) > 0 && (await left()) < 390;
  await until(isShown);
  await phone.triggerSituation('The current bonus is wagered');
  // Without this wait, `isShown` could still pass on the layout with three bonuses.
  await button('2 / 2').waitFor();
  await until(isShown);
});

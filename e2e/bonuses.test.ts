import { startPhone, until } from './phone';

const phone = startPhone();
const { says } = phone;

const button = (name: string) => phone.page.getByRole('button', { name, exact: true });
const window = () => phone.page.getByRole('dialog');
const bonusRequests = () => phone.countAsked('/jsapi/user/promo/cashbonuses/get');

/** One round with the highest bet that a bonus allows. */
async function play() {
  await phone.open('/game-iframe/neon-ronin');
  const game = phone.page.frameLocator('iframe');
  const [more, spin] = [game.locator('#more'), game.locator('#spin:enabled')];
  await spin.waitFor();
  while (!(await game.getByText('5.00 EUR', { exact: true }).count())) await phone.tapInFrame(more);
  await phone.tapInFrame(spin);
  await spin.waitFor();
}

it('leads from a gift’s terms over its activation and wagering to the history', async () => {
  const { page } = phone;
  await phone.signIn('mia');
  await phone.open('/account/promo/promotions');
  await says('A treat on the house');
  await button('More: A treat on the house').tap();
  await window().getByText('Wager').first().waitFor();
  await window().getByRole('button', { name: 'Activate' }).tap();
  await says('Congratulations! You have activated the bonus');
  await button('Continue').tap();
  await window().waitFor({ state: 'detached' });
  await page.getByText('A treat on the house').waitFor({ state: 'detached' });

  await phone.open('/account/promo/active-bonuses');
  await says('Pending');
  await play();
  await phone.open('/account/promo/active-bonuses');
  await says("You don't have any active bonuses right now");
  await says('100% (€5.00 of €5.00)');
  await button('More').tap();
  await window().getByText('Wagered', { exact: true }).waitFor();
});

it('removes a bonus once the player has read what goes with it', async () => {
  await phone.signIn();
  await phone.open('/account/promo/active-bonuses');
  await button('Remove this bonus').first().waitFor();
  const { request } = phone.page;
  const { data } = await (await request.get(`${phone.server.address}/jsapi/start/sbtech/`)).json();
  const form = { token: data.game_session, bets: '[2]' };
  await request.post(`${phone.server.outsideAddress}/sport/bets`, { form });
  await button('Remove this bonus').first().tap();
  await window()
    .getByText(/unsettled bets/)
    .waitFor();
  await button('Remove').tap();
  await phone.page.getByRole('img', { name: 'Cancelled' }).first().waitFor();
  await says('€12.40');

  phone.server.faults.add({ path: '/jsapi/user/promo/gifts/cancel', status: 500 });
  await button('Remove this bonus').first().tap();
  await button('Remove').tap();
  await says('This did not go through');
});

it('asks once more for a bonus whose time is over, and then for nothing in half a minute', async () => {
  const { page } = phone;
  await phone.signIn();
  await page.clock.install();
  await page.route('**/jsapi/user/promo/cashbonuses/get*', async (route) => {
    const answer = await route.fetch();
    const json = await answer.json();
    json.data.bonuses[0].timestamp_till_end = 1_700_000_000_000;
    await route.fulfill({ json });
  });
  await phone.open('/account/promo/active-bonuses');
  await says('Remove this bonus');
  await page.clock.runFor(5_000);
  await says('Remove this bonus');
  expect(bonusRequests()).toBe(2);

  const before = phone.asked.length;
  // After longer the realtime channel would miss the server's signs of life, and connect anew.
  await page.clock.runFor(30_000);
  expect(phone.asked.slice(before).filter((path) => path.startsWith('/jsapi/'))).toEqual([]);
});

it('keeps the running bonuses in sight while they are asked for anew', async () => {
  await phone.signIn();
  await phone.open('/account/promo/active-bonuses');
  await button('Remove this bonus').first().waitFor();
  await phone.hearing();
  const before = bonusRequests();
  phone.server.faults.add({ path: '/jsapi/user/promo/cashbonuses/get', delay: Infinity });
  await phone.situation('Canceled minbonus');
  await until(() => bonusRequests() > before);
  expect(await button('Remove this bonus').first().isVisible()).toBe(true);
});

import { startPhone, until } from './phone';

const phone = startPhone();
const { says } = phone;

const button = (name: string | RegExp) => phone.page.getByRole('button', { name }).first();
const game = () => phone.page.frameLocator('iframe');
const offset = () =>
  phone.page
    .getByTestId('page-area')
    .evaluate((area) => Math.max(...[...area.querySelectorAll('*')].map(({ scrollTop }) => scrollTop)));

it('leads from the lobby into a game and back to the same place, while all around the game stays live', async () => {
  await phone.signIn();
  await phone.open('/casino');
  const card = button(/Tomb of Amentet/);
  await card.waitFor();
  await phone.scroll(150);
  const before = await offset();
  expect(before).toBeGreaterThan(0);
  await card.tap();

  const spin = game().getByRole('button', { name: 'SPIN' });
  const credit = game().locator('#credit');
  await game().getByText('1,284.50 EUR').waitFor();
  // The balance, the achievements and the news of the house follow what is played.
  const shown = await phone.page.getByTestId('rail').textContent();
  // Luck can bring back just what was paid.
  for (let round = 0; round < 12 || (await credit.textContent()) === '1,284.50 EUR'; round++) {
    await phone.tapInFrame(spin);
    await game().locator('#spin:enabled').waitFor();
  }
  expect(await phone.page.getByTestId('rail').textContent()).not.toBe(shown);

  await button('Event stream').tap();
  phone.server.emit('update_notification_strip', {
    _type: 'bigwin',
    nick: 'Visitor_From_Afar',
    amount: 500_000,
    currency: 'EUR',
    game: { gid: 'neon-ronin', seo_slug: 'neon-ronin', name: 'Neon Ronin', operator: 'kitsune' },
  });
  await says(/Visitor_From_Afar has just won/);

  // Neither the tabs nor the phone's turning loads the game anew.
  const frame = phone.page.frames().find((one) => one.url().includes('/game/tomb-of-amentet'));
  await frame?.evaluate(() => Object.assign(window, { isTheSame: true }));
  await phone.page.setViewportSize({ width: 844, height: 390 });
  await button('Close').tap();
  expect(await phone.page.locator('iframe').boundingBox()).toMatchObject({ y: 0, height: 390 });
  await phone.page.setViewportSize({ width: 390, height: 844 });
  expect(await frame?.evaluate(() => 'isTheSame' in window)).toBe(true);

  await phone.tapInFrame(game().getByRole('button', { name: 'Leave the game' }));
  await card.waitFor();
  await until(async () => (await offset()) === before);
});

it('knows what a round has cost whose answer got lost, before it takes the next', async () => {
  await phone.signIn();
  await phone.open('/game-iframe/neon-ronin');
  await game().locator('#spin:enabled').waitFor();
  await phone.page.route('**/play/*', async (route) => {
    if (route.request().method() === 'GET') return route.continue();
    await route.fetch();
    await route.abort();
  });
  await phone.tapInFrame(game().locator('#spin'));
  await game().locator('#spin:enabled').waitFor();
  const left = Number(phone.server.players[0]?.record.balance) / 100;
  const shown = left.toLocaleString('en', { minimumFractionDigits: 2 });
  expect(await game().locator('#credit').textContent()).toBe(`${shown} EUR`);
  expect(await game().locator('#win').textContent()).toBe('');
});

it('lets a visitor try a game, and says what it takes to play for real', async () => {
  await phone.open('/game-iframe/neon-ronin');
  await says(/You are playing in demo mode/);
  await game().getByText('1,000.00 EUR').waitFor();
  await button('Close').tap();
  await phone.tapInFrame(game().getByRole('button', { name: 'SPIN' }));
  await button('Personal').tap();
  await button('Sign In').tap();
  await phone.page.getByRole('textbox').first().waitFor();
});

it('offers the currencies that a game accepts, and starts it in the chosen one', async () => {
  await phone.signIn();
  await phone.open('/game-iframe/salamander-seven');
  const window = phone.page.getByRole('dialog');
  await window.getByRole('radio', { name: 'GBP' }).tap();
  expect(await window.getByRole('radio').count()).toBe(2);
  await window.getByRole('button', { name: 'Save' }).tap();
  await game().getByText(/GBP/).first().waitFor();
});

it('is played in no currency that the player hasn’t chosen', async () => {
  const window = phone.page.getByRole('dialog');
  await phone.signIn('finn');
  await phone.open('/casino');
  await button(/Tomb of Amentet/).tap();
  await window.getByRole('button', { name: 'EUR' }).tap();
  await says('Select currency');
  await phone.page.getByTestId('backdrop').tap({ position: { x: 5, y: 100 } });
  await button('Save').waitFor();
  await phone.page.keyboard.press('Escape');
  await button(/Tomb of Amentet/).waitFor();
  expect(await window.count()).toBe(0);
});

it('takes the real game away from a player who waits for the demo', async () => {
  await phone.signIn();
  phone.server.faults.add({ path: '/jsapi/mobile_demo_iframe_url', delay: Infinity });
  await phone.open('/game-iframe/neon-ronin');
  await game().getByRole('button', { name: 'SPIN' }).waitFor();
  await button('Personal').tap();
  await button('Play Demo').tap();
  await phone.page.locator('iframe').waitFor({ state: 'detached' });
});

it('goes back into the game from where the game has led, at the first press', async () => {
  await phone.signIn();
  await phone.open('/game-iframe/neon-ronin');
  await phone.tapInFrame(game().getByRole('button', { name: 'Deposit' }));
  await says('Nickname:');
  await phone.page.evaluate(() => history.back());
  await game().getByRole('button', { name: 'SPIN' }).waitFor();
});

it('waits for a late game, and lets the player ask again for one that fails', async () => {
  await phone.signIn();
  phone.server.faults.add({ path: '/jsapi/mobile_iframe_url/neon-ronin', status: 500, delay: 1_000, times: 1 });
  await phone.open('/game-iframe/neon-ronin');
  await says('This game can’t be opened right now. Please try again later');
  // The notice leaves the way out free.
  await button('Back to the lobby').tap();
  await button('Exit to Lobby').tap({ trial: true });
  await phone.page.getByTestId('rail').getByRole('button', { name: 'Close' }).tap();
  await button('Try again').tap();
  await game().getByRole('button', { name: 'SPIN' }).waitFor();
});

it('has the competitions beside a game, too, that was opened while the network was lost', async () => {
  const { page } = phone;
  await phone.signIn();
  await phone.open('/casino/slots');
  const card = button('Neon Ronin');
  await card.waitFor();
  await phone.hearing();
  await page.context().setOffline(true);
  await card.tap();
  await says('Uh oh! Something went wrong');
  const lost = page.waitForEvent('requestfailed', (request) => request.url().endsWith('/cashbonuses/get'));
  await button('Personal').tap();
  await lost;

  await page.context().setOffline(false);
  for (const tab of ['Tournaments', 'Contests', 'Achievements']) await button(tab).waitFor();
  await says('Your lottery tickets');
  await says('Bonus:');
});

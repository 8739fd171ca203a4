/*
 * Checks the life of a game in the app: how it starts from a lobby, a link, a gift or an info
 * page, what happens beside and above it, and where the player lands after leaving. Most games run
 * in an iframe, so their content is reached through a frame locator, and the app's panel through
 * the page. Balances tell the sessions apart: 1,284.50 EUR belongs to the signed-in player,
 * 1,000.00 EUR to the demo. Tests about bad timing hold back, drop or rewrite responses, so that
 * the order of events doesn't depend on the machine.
 */
import type { Locator } from 'playwright-core';
import { startPhone, until } from './phone';

const phone = startPhone();
/**
 * Can be taken off the object because it's an arrow function, which keeps its this. The other
 * methods of phone would lose it.
 */
const { waitForText } = phone;

/**
 * A function rather than a locator, since phone.page is set only before each test, and anew each
 * time.
 */
const button = (name: string | RegExp) => phone.page.getByRole('button', { name }).first();
const game = () => phone.page.frameLocator('iframe');

/** Adds a win in Neon Ronin to the event stream, from which it can be opened. */
const emitWin = () =>
  phone.server.emit('update_notification_strip', {
    _type: 'bigwin',
    nick: 'Visitor_From_Afar',
    amount: 500_000,
    currency: 'EUR',
    game: { gid: 'neon-ronin', seo_slug: 'neon-ronin', name: 'Neon Ronin', operator: 'kitsune' },
  });

it('opens a game from the lobby with a live panel beside it, and returns to the same scroll position', async () => {
  await phone.signIn();
  await phone.open('/casino');
  const card = button(/Tomb of Amentet/);
  await card.waitFor();
  await phone.scroll(150);
  const before = await phone.scrollTop();
  // At position 0, a page that simply starts at the top would also pass the comparison at the end.
  expect(before).toBeGreaterThan(0);
  await card.tap();

  const spin = game().getByRole('button', { name: 'SPIN' });
  const credit = game().locator('#credit');
  await game().getByText('1,284.50 EUR').waitFor();
  // The panel shows the balance, achievements and events, which change with every round.
  const shown = await phone.page.getByTestId('rail').textContent();
  // Keeps playing if the wins happen to equal the bets.
  for (let round = 0; round < 12 || (await credit.textContent()) === '1,284.50 EUR'; round++) {
    await phone.tapInFrame(spin);
    // The button is enabled again when the round is over. Without this wait, the next tap could
    // fall into a running round.
    await game().locator('#spin:enabled').waitFor();
  }
  expect(await phone.page.getByTestId('rail').textContent()).not.toBe(shown);

  await button('Event stream').tap();
  emitWin();
  await waitForText(/Visitor_From_Afar has just won/);

  // Neither the panel nor a rotation reloads the game.
  const frame = phone.page.frames().find((one) => one.url().includes('/game/tomb-of-amentet'));
  // Leaves a mark on the game's window. A reload would create a new window without it, which the
  // check after the rotations would notice.
  await frame?.evaluate(() => Object.assign(window, { isNotReloaded: true }));
  await phone.page.setViewportSize({ width: 844, height: 390 });
  await button('Close').tap();
  // In landscape, with the panel closed, the game has the full height of the screen.
  expect(await phone.page.locator('iframe').boundingBox()).toMatchObject({ y: 0, height: 390 });
  await phone.page.setViewportSize({ width: 390, height: 844 });
  expect(await frame?.evaluate(() => 'isNotReloaded' in window)).toBe(true);

  await phone.tapInFrame(game().getByRole('button', { name: 'Leave the game' }));
  await card.waitFor();
  await until(async () => (await phone.scrollTop()) === before);
});

it('returns to the page where the game was opened, also after a reload', async () => {
  await phone.signIn();
  await phone.open('/casino/slots');
  await button('Neon Ronin').tap();
  await game().locator('#spin:enabled').waitFor();
  // The app must still know after this where the game was opened, although everything in the
  // page's memory is lost.
  await phone.page.reload();
  await game().locator('#spin:enabled').waitFor();
  await phone.tapInFrame(game().getByRole('button', { name: 'Leave the game' }));
  await phone.page.waitForURL('**/casino/slots');
});

it('opens a game that forbids iframes on a page of its own, also from a link', async () => {
  await phone.signIn();
  // Listens before the app loads, because the new page may open while open is still waiting.
  const opened = phone.page.context().waitForEvent('page');
  await phone.open('/game/vegas-vintage');
  const page = await opened;
  await page.locator('#spin:enabled').waitFor();
  await page.close();
});

it('updates the balance after a round whose response was lost', async () => {
  await phone.signIn();
  await phone.open('/game-iframe/neon-ronin');
  await game().locator('#spin:enabled').waitFor();
  await phone.page.route('**/play/*', async (route) => {
    // Only the round itself is disturbed. Requests that read the state still work, so the game can
    // find out the balance.
    if (route.request().method() === 'GET') return route.continue();
    // The server plays the round and books it, but its answer never reaches the game.
    await route.fetch();
    await route.abort();
  });
  await phone.tapInFrame(game().locator('#spin'));
  await game().locator('#spin:enabled').waitFor();
  const left = Number(phone.server.players[0]?.record.balance) / 100;
  // The record is in cents, and two decimals are forced: 128450 becomes 1284.5 and then 1,284.50,
  // not 1,284.5.
  const shown = left.toLocaleString('en', { minimumFractionDigits: 2 });
  expect(await game().locator('#credit').textContent()).toBe(`${shown} EUR`);
  // The result of the round is unknown to the game, so it must not claim a win.
  expect(await game().locator('#win').textContent()).toBe('');
});

it('opens the demo for a visitor, and asks them to sign in for the real game', async () => {
  await phone.open('/game-iframe/neon-ronin');
  await waitForText(/You are playing in demo mode/);
  await game().getByText('1,000.00 EUR').waitFor();
  await button('Close').tap();
  await phone.tapInFrame(game().getByRole('button', { name: 'SPIN' }));
  await button('Personal').tap();
  await button('Sign In').tap();
  await phone.page.getByRole('textbox').first().waitFor();
});

it('starts the demo of a game from its info page, each time anew', async () => {
  // Ends where it began, on the info page, so it can be called repeatedly. The full balance of
  // 1,000.00 shows that a new demo has started.
  const startDemoAndReturn = async (start: Locator) => {
    await start.tap();
    await game().getByText('1,000.00 EUR').waitFor();
    await waitForText(/You are playing in demo mode/);
    // The first press closes the panel beside the game.
    for (const _ of ['panel', 'game']) await phone.page.evaluate(() => history.back());
  };
  // The info page's texts arrive first.
  phone.server.faults.add({ path: '/jsapi/mobile_demo_iframe_url', delay: 1_000 });
  await phone.open('/game/bastets-nine-lives');
  await waitForText('Volatility');
  // The info page has started one demo for its card, not two.
  await until(() => phone.countRequests('/jsapi/mobile_demo_iframe_url') === 1);
  await startDemoAndReturn(button('Play Demo'));
  await startDemoAndReturn(button(/^Bastet/));
  await startDemoAndReturn(button('Play Demo'));
});

it('starts the real game once if a gift opens it while its demo runs', async () => {
  const { page, server } = phone;
  await page.route('**/jsapi/v2/user/promo/gifts?*', async (route) => {
    const response = await route.fetch();
    // Turns the gift's game into the one whose demo is open, so that accepting the gift leads to
    // the same game with real money.
    await route.fulfill({ response, body: (await response.text()).replaceAll('dragons-tithe', 'neon-ronin') });
  });
  await phone.signIn();
  await phone.open('/game-iframe/neon-ronin?gId0=neon-ronin&demo=1');
  await phone.waitForRealtime();
  await game().getByText('1,000.00 EUR').waitFor();
  server.emit('user_gifts_updated', { present_ids: ['gift-spins'] });
  await page.getByRole('dialog').getByRole('button', { name: 'Play' }).tap();
  await game().getByText('1,284.50 EUR').waitFor();
  // The demo has a path of its own, which this prefix doesn't match, so only starts of the real
  // game count.
  expect(phone.countRequests('/jsapi/mobile_iframe_url')).toBe(1);
});

it('offers the currencies that a game supports, and starts it in the selected one', async () => {
  await phone.signIn();
  await phone.open('/game-iframe/salamander-seven');
  const window = phone.page.getByRole('dialog');
  await window.getByRole('radio', { name: 'GBP' }).tap();
  expect(await window.getByRole('radio').count()).toBe(2);
  await window.getByRole('button', { name: 'Save' }).tap();
  await game().getByText(/GBP/).first().waitFor();
});

it('no longer asks for a currency once that of a gift is set', async () => {
  const { page, server } = phone;
  await page.route('**/jsapi/v2/user/promo/gifts?*', async (route) => {
    const response = await route.fetch();
    const { data } = JSON.parse((await response.text()).replaceAll('dragons-tithe', 'salamander-seven'));
    // The game doesn't support the player's EUR, but it does support this currency, so no question
    // should remain once it's set.
    for (const gift of data.gifts) gift.game_currency = 'USD';
    await route.fulfill({ json: { data } });
  });
  // The app doesn't wait that long before it opens the game.
  await page.route('**/jsapi/user/set_currency/game', async (route) => {
    // Holds back the change of currency until the app has opened the game and complains about EUR.
    // This forces the order in which the question appears too early.
    await waitForText(/This game doesn't support EUR/);
    await route.continue();
  });
  await phone.signIn();
  await phone.open('/casino');
  await phone.waitForRealtime();
  server.emit('user_gifts_updated', { present_ids: ['gift-spins'] });
  await page.getByRole('dialog').getByRole('button', { name: 'Play' }).tap();
  await game().getByText(/USD/).first().waitFor();
  // The question has to close by itself, as the test never answers it.
  expect(await page.getByRole('dialog').count()).toBe(0);
});

it('doesn’t start a game if the player closes the currency selection', async () => {
  const window = phone.page.getByRole('dialog');
  await phone.signIn('finn');
  await phone.open('/casino');
  await button(/Tomb of Amentet/).tap();
  await window.getByRole('button', { name: 'EUR' }).tap();
  await waitForText('Select currency');
  // Closes only the upper layer, the list of currencies. The window with the Save button has to
  // survive this, and is then closed by Escape.
  await phone.page.getByTestId('backdrop').tap({ position: { x: 5, y: 100 } });
  await button('Save').waitFor();
  await phone.page.keyboard.press('Escape');
  await button(/Tomb of Amentet/).waitFor();
  // Back in the lobby, no window may be left or open again.
  expect(await window.count()).toBe(0);
});

it('keeps a game open when the start of the previous one fails late', async () => {
  const { page } = phone;
  const spin = game().getByRole('button', { name: 'SPIN' });
  await phone.signIn();
  await page.route('**/mobile_iframe_url/yeti-on-the-loose?*', async (route) => {
    // Lets the first game's request go on only when the second game is already on the screen.
    await spin.waitFor();
    await route.continue();
  });
  const response = page.waitForResponse(/yeti-on-the-loose\?/);
  await phone.open('/game-iframe/yeti-on-the-loose');
  await phone.waitForRealtime();
  await button('Event stream').tap();
  emitWin();
  await button(/Visitor_From_Afar has just won/).tap();
  // Waits for the whole late response, as the app can't react to it any earlier. The pause after
  // it leaves time for a wrong reaction.
  await (await response).finished();
  await page.waitForTimeout(500);
  expect(await spin.isVisible()).toBe(true);
});

it('closes the real game while the demo loads', async () => {
  await phone.signIn();
  // The demo never arrives, so the iframe can vanish only because the app removes the real game
  // straight away.
  phone.server.faults.add({ path: '/jsapi/mobile_demo_iframe_url', delay: Infinity });
  await phone.open('/game-iframe/neon-ronin');
  await game().getByRole('button', { name: 'SPIN' }).waitFor();
  await button('Personal').tap();
  await button('Play Demo').tap();
  await phone.page.locator('iframe').waitFor({ state: 'detached' });
});

it('returns to the game from a page that it has opened, on the first press of the back button', async () => {
  await phone.signIn();
  await phone.open('/game-iframe/neon-ronin');
  await phone.tapInFrame(game().getByRole('button', { name: 'Deposit' }));
  await waitForText('Nickname:');
  // A single step back must do. An extra history entry between the page and the game would fail
  // the wait below.
  await phone.page.evaluate(() => history.back());
  await game().getByRole('button', { name: 'SPIN' }).waitFor();
});

it('leaves a game with the back button, although a launch page has led on to it', async () => {
  const { page } = phone;
  // Answers only addresses without "launched". The page it sends adds that word to its own
  // address, so the second request passes through to the game. The navigation comes 500 ms after
  // loading, since an earlier one would replace the history entry instead of adding one.
  await page.route(/\/game\/neon-ronin\?(?!.*launched)/, (route) =>
    route.fulfill({
      contentType: 'text/html',
      body: '<script>onload = () => setTimeout(() => { location.href += "&launched"; }, 500);</script>',
    }),
  );
  await phone.signIn();
  await phone.open('/casino/slots');
  await button('Neon Ronin').tap();
  await game().locator('#spin:enabled').waitFor();
  await page.frame({ url: /launched/ })?.waitForLoadState();
  await button('Event stream').tap();
  const close = phone.page.getByTestId('rail').getByRole('button', { name: 'Close' });
  await close.waitFor();
  // The first step back closes the panel, and the second leaves the game. The entry added by the
  // launch page must not cost the player another press.
  await page.evaluate(() => history.back());
  await close.waitFor({ state: 'detached' });
  await page.evaluate(() => history.back());
  await page.waitForURL('**/casino/slots');
});

it('ends a game’s full screen for a modal, and for a notice that stays until it is closed', async () => {
  const { page, server } = phone;
  await phone.signIn();
  await phone.open('/game/neon-ronin');
  await game().locator('#spin:enabled').waitFor();
  await phone.waitForRealtime();
  const frame = page.frames().find((one) => one.url().includes('/game/neon-ronin?'));
  const fillScreen = () => frame?.evaluate(() => document.documentElement.requestFullscreen());
  // While the game's document fills the screen, the app's document reports the iframe as its
  // full-screen element.
  const isFilled = () => page.evaluate(() => Boolean(document.fullscreenElement));

  await fillScreen();
  server.emit('users_documents_required');
  await until(async () => !(await isFilled()));
  // This notice stays until it's closed, so it has to go before the game fills the screen again.
  await button('Close').tap();

  await fillScreen();
  server.emit('custom_notification', { event: {}, text: { en: 'Happy hour' } });
  await waitForText('Happy hour');
  // A passing notification is no reason to interrupt the game, unlike the notice before and the
  // modal after it.
  expect(await isFilled()).toBe(true);

  await phone.triggerSituation('New terms to accept');
  await page.getByRole('dialog').waitFor();
  await until(async () => !(await isFilled()));
  // With a tap that began before, the game may ask again.
  await fillScreen();
  await until(async () => !(await isFilled()));
});

it('shows an error if a game fails to start, and retries on request', async () => {
  await phone.signIn();
  // Only the first start fails, so the press on "Try again" below gets a working game.
  phone.server.faults.add({ path: '/jsapi/mobile_iframe_url/neon-ronin', status: 500, delay: 1_000, times: 1 });
  await phone.open('/game-iframe/neon-ronin');
  await waitForText('This game can’t be opened right now. Please try again later');
  // The notification doesn't cover the buttons.
  await button('Back to the lobby').tap();
  // Checks that the button can be pressed, without leaving the game.
  await button('Exit to Lobby').tap({ trial: true });
  await phone.page.getByTestId('rail').getByRole('button', { name: 'Close' }).tap();
  await button('Try again').tap();
  await game().getByRole('button', { name: 'SPIN' }).waitFor();
});

it('loads the panel of a game that was opened offline once the network is back', async () => {
  const { page } = phone;
  await phone.signIn();
  await phone.open('/casino/slots');
  const card = button('Neon Ronin');
  await card.waitFor();
  await phone.waitForRealtime();
  await page.context().setOffline(true);
  await card.tap();
  await waitForText('Uh oh! Something went wrong');
  // Set up before the tap that makes the panel load. Waiting for the failure proves that the panel
  // really tried while offline.
  const failed = page.waitForEvent('requestfailed', (request) => request.url().endsWith('/cashbonuses/get'));
  await button('Personal').tap();
  await failed;

  await page.context().setOffline(false);
  // Nothing is pressed after the network is back, so the panel must have loaded its parts again by
  // itself.
  for (const tab of ['Tournaments', 'Contests', 'Achievements']) await button(tab).waitFor();
  await waitForText('Your lottery tickets');
  await waitForText('Bonus:');
});

it('closes a game behind the offline screen, and then loads only its new session', async () => {
  const { page } = phone;
  await phone.signIn();
  await phone.open('/game-iframe/neon-ronin');
  await game().locator('#spin:enabled').waitFor();
  // Counts the loads of the game's own page. The app's path /game-iframe/ doesn't start with
  // /game/, so it isn't included.
  const loads = phone.countRequests('/game/');
  await page.context().setOffline(true);
  await waitForText('Press to refresh');
  // The iframe is removed rather than just covered, so the old session can't go on behind the
  // offline screen.
  expect(await page.locator('iframe').count()).toBe(0);

  await page.context().setOffline(false);
  await game().locator('#spin:enabled').waitFor();
  // Exactly one more load: a second one would mean that the old session was loaded again before
  // the new one.
  expect(phone.countRequests('/game/')).toBe(loads + 1);
});

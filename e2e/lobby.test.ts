/*
 * Tests the pages on which a visit begins: loading games and retrying, results of live tables,
 * banners, jackpots, and the landing page for visitors. The tests share one phone, whose local
 * server can fail, restart or send events, and whose page can have its clock paused. Since
 * results, banners and jackpots change by themselves, their tests note the current state first and
 * then poll until it differs, instead of expecting a certain value.
 */
import { middleOf, startPhone, until } from './phone';

const phone = startPhone();

it('shows an error if the games fail to load, and retries on request', async () => {
  const removeFault = phone.server.faults.add({ path: '/jsapi/games/', status: 500 });
  await phone.open();
  await phone.page.getByText('Uh oh! Something went wrong').waitFor();
  await phone.page.getByText('The games can’t be loaded right now').waitFor();

  await phone.tryAgain(removeFault);
  await phone.page.getByRole('button', { name: 'Cherry Parade' }).first().waitFor();
});

it('retries automatically after a short network loss', async () => {
  const { page } = phone;
  await phone.signIn();
  await phone.open();
  // This button loads together with the code of all other pages.
  await page.getByRole('button', { name: 'Messages' }).waitFor();
  await page.context().setOffline(true);
  await page.getByRole('tab', { name: 'Live' }).tap();
  await page.getByText('Uh oh! Something went wrong').first().waitFor();

  await page.context().setOffline(false);
  await page.getByRole('button', { name: 'Grand Salon Roulette' }).first().waitFor();
  await page.getByText('Uh oh! Something went wrong').first().waitFor({ state: 'detached' });
  // `naturalWidth` is 0 for an image that is not loaded or has failed, so this waits until the
  // pictures requested while offline have arrived too.
  await until(() => page.evaluate(() => [...document.images].every(({ naturalWidth }) => naturalWidth)));
});

it('updates the results of live tables, also after a restart of the server', async () => {
  const { page } = phone;
  await phone.open('/live-casino');
  await page.getByRole('link', { name: 'Roulette', exact: true }).scrollIntoViewIfNeeded();
  const table = page.getByRole('button', { name: 'Night Owl Roulette' });
  // The results aren't known in advance, so the test only looks for a difference from this text.
  const before = await table.innerText();

  // The new server has other results.
  await phone.restartServer();
  await until(async () => {
    // Repeats the event until the app has reconnected and joined the room.
    phone.server.emit('game_results_has_been_changed', {}, { room: 'live_dealers_section' });
    return (await table.innerText()) !== before;
  });
});

it('opens no banner by a tap while the next one is moving into its place', async () => {
  const { page } = phone;
  const banners = page.getByRole('group').first();
  // `getAnimations` lists the animations of the slide itself, not of its content, so a film or an
  // effect inside a banner doesn't count as movement.
  const isMoving = () =>
    banners.evaluate(({ children }) => [...children].some((slide) => slide.getAnimations().length));
  await phone.open();
  // Measured while the banner is at rest. Both taps go to this place, whichever banner is there by
  // then.
  const place = await middleOf(banners.getByRole('button').first());
  await phone.pauseClock();
  await until(async () => {
    // Moves the page's timers on by 50 ms per step, so that the test notices the change of banners
    // soon after it begins.
    await page.clock.runFor(50);
    return isMoving();
  });
  const { pathname } = new URL(page.url());
  await phone.tapAsFinger(place);
  expect(new URL(page.url()).pathname).toBe(pathname);

  // After another 400 ms of the page's time, a tap at the same place must work again.
  await page.clock.runFor(400);
  await phone.tapAsFinger(place);
  await until(() => new URL(page.url()).pathname !== pathname);
});

it('loads the film of one banner at a time, and opens a banner whose button is part of its picture', async () => {
  const { page } = phone;
  await page.route('**/promo/get/slider', async (route) => {
    const response = await route.fetch();
    const { data } = await response.json();
    // Gives each banner a film with its own address, so that the number of requests tells how many
    // films were loaded. The texts are emptied, and the test finds the banner as a link named
    // after its `url`.
    const promo = data.promo.map((slide: object, index: number) => ({
      ...slide,
      text: {},
      button_text: {},
      url: '/casino/slots',
      video_mov: { en: `/media/videos/${index}.mp4` },
      video_priority: { en: true },
      duration: 0,
    }));
    await route.fulfill({ json: { data: { promo } } });
  });
  const countFilms = () => phone.countRequests('/media/videos/');
  await phone.open();
  const place = await middleOf(page.getByRole('link', { name: '/casino/slots' }).first());
  await until(() => countFilms() === 1);

  // The finger goes from 350 to 50 and stays down until `liftFinger` is called. The second film
  // may load only after that, not during the swipe.
  const liftFinger = await phone.drag({ ...place, x: 350 }, { x: -300 });
  expect(countFilms()).toBe(1);
  await liftFinger();
  await until(() => countFilms() === 2);
  // The swipe must not count as a tap on the banner.
  expect(new URL(page.url()).pathname).not.toBe('/casino/slots');

  // Chromium ignores taps for a moment after a swipe.
  await page.mouse.click(place.x, place.y);
  await until(() => new URL(page.url()).pathname === '/casino/slots');
});

it('animates a visible jackpot', async () => {
  await phone.open();
  const jackpot = phone.page.getByRole('button', { name: 'Cherry Parade' }).getByLabel(/^€/);
  // The label contains the amount, so any change of it shows that the jackpot is counting.
  const before = await jackpot.getAttribute('aria-label');
  await until(async () => (await jackpot.getAttribute('aria-label')) !== before);
});

it('shows visitors a landing page if the brand has one, and players the casino', async () => {
  const { page } = phone;
  const tile = page.getByRole('link', { name: 'Live Dealers', exact: true });
  await phone.triggerSituation('Visitors begin at a landing page, or in the casino again');
  await phone.open();
  await tile.tap();
  await phone.waitForText('Grand Salon Roulette');

  await phone.signIn();
  await phone.open();
  await page.getByRole('button', { name: 'Cherry Parade' }).first().waitFor();
  // `count()` doesn't wait, so the casino has to be visible first. A page that is still empty
  // would have no tile either.
  expect(await tile.count()).toBe(0);
});

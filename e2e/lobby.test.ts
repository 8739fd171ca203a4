import { startPhone, until } from './phone';

const phone = startPhone();

it('says that the games are missing, and loads them when asked again', async () => {
  const mend = phone.server.faults.add({ path: '/jsapi/games/', status: 500 });
  await phone.open();
  await phone.page.getByText('Uh oh! Something went wrong').waitFor();
  await phone.page.getByText('The games can’t be loaded right now').waitFor();

  await phone.tryAgain(mend);
  await phone.page.getByRole('button', { name: 'Cherry Parade' }).first().waitFor();
});

it('loads by itself what a short loss of the network has kept back', async () => {
  const { page } = phone;
  await phone.signIn();
  await phone.open();
  // It comes with the code of all further pages.
  await page.getByRole('button', { name: 'Messages' }).waitFor();
  await page.context().setOffline(true);
  await page.getByRole('tab', { name: 'Live' }).tap();
  await page.getByText('Uh oh! Something went wrong').first().waitFor();

  await page.context().setOffline(false);
  await page.getByRole('button', { name: 'Grand Salon Roulette' }).first().waitFor();
  await page.getByText('Uh oh! Something went wrong').first().waitFor({ state: 'detached' });
  await until(() => page.evaluate(() => [...document.images].every(({ naturalWidth }) => naturalWidth)));
});

it('follows the rounds of the live tables, also once the server was away', async () => {
  const { page } = phone;
  await phone.open('/live-casino');
  await page.getByRole('link', { name: 'Roulette', exact: true }).scrollIntoViewIfNeeded();
  const table = page.getByRole('button', { name: 'Night Owl Roulette' });
  const before = await table.innerText();

  // Its tables have played other rounds.
  await phone.restartServer();
  await until(async () => {
    // The app comes back by itself, and into the room that hears of it.
    phone.server.emit('game_results_has_been_changed', {}, { room: 'live_dealers_section' });
    return (await table.innerText()) !== before;
  });
});

it('lets a jackpot run that is in sight', async () => {
  await phone.open();
  const jackpot = phone.page.getByRole('button', { name: 'Cherry Parade' }).getByLabel(/^€/);
  const before = await jackpot.getAttribute('aria-label');
  await until(async () => (await jackpot.getAttribute('aria-label')) !== before);
});

it('begins for visitors at the tiles of the sections, where the brand wants it, and for players in the casino', async () => {
  const { page } = phone;
  const tile = page.getByRole('link', { name: 'Live Dealers', exact: true });
  await phone.situation('Visitors begin at a landing page, or in the casino again');
  await phone.open();
  await tile.tap();
  await phone.says('Grand Salon Roulette');

  await phone.signIn();
  await phone.open();
  await page.getByRole('button', { name: 'Cherry Parade' }).first().waitFor();
  expect(await tile.count()).toBe(0);
});

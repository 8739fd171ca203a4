import { startPhone } from './phone';

const phone = startPhone();

const PART = '**/afterStart-*.js';

/** Holds back what loads after the first page. The answer lets it come. */
async function holdBack() {
  let letCome = () => {};
  const held = new Promise<void>((resolve) => {
    letCome = resolve;
  });
  await phone.page.route(PART, async (route) => {
    await held;
    await route.continue();
  });
  return letCome;
}

it('hears what the server tells meanwhile, even ten seconds before the features have come', async () => {
  const { page, server } = phone;
  const letCome = await holdBack();
  await phone.signIn();
  await phone.open();
  await page.getByText('1,284.50').first().waitFor();
  await phone.hearing();

  server.emit('balance', { currency: 'EUR', balance: 98_765 }, { room: 'exchange_rates' });
  await new Promise((resolve) => setTimeout(resolve, 10_000));
  letCome();
  await page.getByText('987.65').first().waitFor();
});

it('shows that the page which was asked for is on its way', async () => {
  const { page } = phone;
  const letCome = await holdBack();
  const home = page.getByText('200% on your first deposit').first();
  await phone.open();
  await home.waitFor();
  await page.getByRole('tab', { name: 'Live' }).tap();
  await home.waitFor({ state: 'hidden' });
  await page.getByRole('progressbar').first().waitFor();
  letCome();
  await phone.says('Grand Salon Roulette');
});

it('does what the player has asked for meanwhile', async () => {
  const { page } = phone;
  const letCome = await holdBack();
  await phone.signIn();
  await phone.open('/live-casino');
  await page.getByText('Menu').tap();
  await page.getByText('Log out').tap();
  expect(phone.asked).not.toContain('/jsapi/user/logout');

  letCome();
  await page.getByText('200% on your first deposit').waitFor();
  expect(phone.countAsked('/jsapi/user/logout')).toBe(1);
});

it('opens a page by a link, even if the file of the features fails at first', async () => {
  const { page } = phone;
  let failures = 0;
  await page.route(PART, (route) => (++failures > 2 ? route.continue() : route.abort()));
  await phone.open('/login');
  await page.getByText('Password Reset').waitFor();
  expect(failures).toBe(3);
});

it('opens the newest version at the place of the player once the files of the old one are gone', async () => {
  const { page } = phone;
  let opened = 0;
  await page.route('**', async (route) => {
    if (route.request().resourceType() !== 'document') return route.fallback();
    opened += 1;
    const response = await route.fetch();
    const html = await response.text();
    await route.fulfill({ response, body: opened > 1 ? html : html.replaceAll('.js"', '.js?old"') });
  });
  await page.route(PART, (route) => (opened > 1 ? route.continue() : route.fulfill({ status: 404 })));
  await phone.open();
  await page.getByText('Promo', { exact: true }).tap();
  await page.getByText('Sport Promo').waitFor();
  expect(opened).toBe(2);
});

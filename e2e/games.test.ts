import { patience, startPhone, until } from './phone';

const phone = startPhone();

const card = (name: string) => phone.page.getByRole('button', { name: new RegExp(`^${name}`) });
const topOf = async (name: string) => Math.round((await card(name).boundingBox())?.y ?? Number.NaN);

it('finds games by filters and by a word, and leads back to where the player was', async () => {
  const { page } = phone;
  const field = page.getByPlaceholder('Game Search');
  await phone.open('/casino/slots');
  await card('Neon Ronin').waitFor();

  await phone.scroll(3000);
  const seen = await page.evaluate(
    () => document.elementFromPoint(100, 400)?.closest('[role=button]')?.getAttribute('aria-label') ?? '',
  );
  const top = await topOf(seen);
  await card(seen).tap();
  await field.waitFor({ state: 'detached' });
  await page.goBack();
  await field.waitFor({ state: 'attached' });
  await until(async () => (await topOf(seen)) === top);

  await phone.scroll(-5000);
  await page.getByRole('button', { name: 'Filters' }).tap();
  await page.getByRole('checkbox', { name: 'Copperfox' }).tap();
  await page.getByRole('checkbox', { name: 'Adventure' }).tap();
  await page.getByRole('button', { name: /^Show results \(\d+\)/ }).tap();
  await card('Neon Ronin').waitFor({ state: 'detached' });
  await card('Nugget Creek').waitFor();
  await page.getByTestId('filters-dot').waitFor();

  // A word looks through all games, without the filters.
  await field.fill('ron');
  await card('Neon Ronin').tap();
  await field.waitFor({ state: 'detached' });
  await page.goBack();
  await card('Neon Ronin').waitFor();
  expect(await field.inputValue()).toBe('ron');
  expect(await page.getByTestId('filters-dot').count()).toBe(0);
});

it('says no longer that a search has failed once it is tried again', async () => {
  const { page, server } = phone;
  await phone.open('/casino/slots');
  await card('Neon Ronin').waitFor();
  const mend = server.faults.add({ path: '/jsapi/games/search', status: 500 });
  await page.getByPlaceholder('Game Search').fill('ron');
  await phone.says('Server error');
  await phone.tryAgain(mend);
  await card('Neon Ronin').waitFor();
  await page.getByText('Server error').waitFor({ state: 'detached', timeout: patience() / 4 });
});

it('takes filters from an address, and lets the player drop them', async () => {
  const { page } = phone;
  await phone.open('/casino/slots/theme-is-2');
  await card('Nugget Creek').waitFor();
  expect(await card('Neon Ronin').count()).toBe(0);

  await page.getByRole('button', { name: 'Filters' }).tap();
  await page.getByRole('checkbox', { name: 'Adventure', checked: true }).waitFor();
  await page.getByRole('button', { name: 'Clear' }).tap();
  await page.getByText('Cancel').tap();
  await card('Neon Ronin').waitFor();
});

it('loads a category to its end, and asks the player before it tries a failed page again', async () => {
  await phone.open('/casino/slots');
  await card('Neon Ronin').waitFor();
  const mend = phone.server.faults.add({ path: '/jsapi/games/get_by_section', status: 500 });
  const pages = () => phone.countAsked('/jsapi/games/get_by_section');
  const before = pages();
  await phone.scroll(20_000);
  await phone.page.getByText('Uh oh! Something went wrong').waitFor();
  await phone.scroll(-300);
  await phone.scroll(300);
  expect(pages()).toBe(before + 1);

  await phone.tryAgain(mend);
});

it.each([
  ['a row of promotions', '/', '/jsapi/casino/all-promo'],
  ['the filters', '/casino/slots', '/jsapi/games/filters'],
  ['the next games of the contributions', '/games/contributions', '/jsapi/games/'],
])('lets the player ask again for %s', async (_, place, path) => {
  const { page, server } = phone;
  const failure = page.getByText('Uh oh! Something went wrong').first();
  if (place === '/') server.faults.add({ path, status: 500 });
  await phone.open(place);
  await page.getByRole('button', { name: 'Cherry Parade' }).first().waitFor();

  server.faults.add({ path, status: 500 });
  if (place === '/casino/slots') await page.getByRole('button', { name: 'Filters' }).tap();
  while (!(await failure.isVisible())) await phone.scroll(1500);

  await phone.tryAgain(() => (server.faults.list = []));
  await failure.waitFor({ state: 'detached' });
});

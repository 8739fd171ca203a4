/*
 * Drives the casino's game list in a browser page against a local server, covering filters,
 * search, the scroll position and retries after failed requests. The tests share one phone object:
 * they act on its page, add faults to its server and count the requests made. Because games are
 * found by the start of their button's name, waiting for a known game to appear or vanish tells
 * that a filter or search has taken effect. Tests of errors hand a function that lifts the fault
 * to `tryAgain`.
 */
import { defaultTimeout, startPhone, until } from './phone';

const phone = startPhone();

/**
 * The name becomes part of a pattern without escaping, so it must not contain characters such as
 * "(" or "+". Only its start is fixed, so a longer label also matches.
 */
const card = (name: string) => phone.page.getByRole('button', { name: new RegExp(`^${name}`) });
/**
 * A card without a box gives NaN, which equals nothing, not even itself, so two invisible cards
 * never count as being at the same place.
 */
const topOf = async (name: string) => Math.round((await card(name).boundingBox())?.y ?? Number.NaN);

it('finds games by filters and search, and restores the scroll position after a game', async () => {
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
  // The field stands for the list page. Once it is detached, the game has replaced the list and
  // going back makes sense.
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

  // The search ignores the filters.
  await field.fill('ron');
  await card('Neon Ronin').tap();
  await field.waitFor({ state: 'detached' });
  await page.goBack();
  await card('Neon Ronin').waitFor();
  expect(await field.inputValue()).toBe('ron');
  expect(await page.getByTestId('filters-dot').count()).toBe(0);
});

it('removes the error of a failed search on a retry', async () => {
  const { page, server } = phone;
  await phone.open('/casino/slots');
  await card('Neon Ronin').waitFor();
  const removeFault = server.faults.add({ path: '/jsapi/games/search', status: 500 });
  await page.getByPlaceholder('Game Search').fill('ron');
  await phone.waitForText('Server error');
  await phone.tryAgain(removeFault);
  await card('Neon Ronin').waitFor();
  await page.getByText('Server error').waitFor({ state: 'detached', timeout: defaultTimeout() / 4 });
});

it('applies filters from the URL, and lets the player clear them', async () => {
  const { page } = phone;
  await phone.open('/casino/slots/theme-is-2');
  await card('Nugget Creek').waitFor();
  expect(await card('Neon Ronin').count()).toBe(0);

  await page.getByRole('button', { name: 'Filters' }).tap();
  await page.getByRole('checkbox', { name: 'Adventure', checked: true }).waitFor();
  await page.getByRole('button', { name: 'Clear' }).tap();
  // Clearing applies without "Show results": the game that the URL had filtered out returns
  // although the dialog is left by "Cancel".
  await page.getByText('Cancel').tap();
  await card('Neon Ronin').waitFor();
});

it('loads more games on scrolling, and retries a failed page only on request', async () => {
  await phone.open('/casino/slots');
  await card('Neon Ronin').waitFor();
  // Added after the first games have appeared, so that the fault hits the next page of the list.
  const removeFault = phone.server.faults.add({ path: '/jsapi/games/get_by_section', status: 500 });
  const pages = () => phone.countRequests('/jsapi/games/get_by_section');
  const before = pages();
  await phone.scroll(20_000);
  await phone.page.getByText('Uh oh! Something went wrong').waitFor();
  await phone.scroll(-300);
  await phone.scroll(300);
  // Scrolling away from the end and back sends nothing new. The one extra request is the one that
  // failed.
  expect(pages()).toBe(before + 1);

  await phone.tryAgain(removeFault);
});

it.each([
  ['a row of promotions', '/', '/jsapi/casino/all-promo'],
  ['the filters', '/casino/slots', '/jsapi/games/filters'],
  ['the next page of game contributions', '/games/contributions', '/jsapi/games/'],
])('retries %s on request after an error', async (_, url, path) => {
  const { page, server } = phone;
  const failure = page.getByText('Uh oh! Something went wrong').first();
  // Promotions are requested as the page opens, so their fault can't wait until the first games
  // are visible.
  if (url === '/') server.faults.add({ path, status: 500 });
  await phone.open(url);
  await page.getByRole('button', { name: 'Cherry Parade' }).first().waitFor();

  server.faults.add({ path, status: 500 });
  if (url === '/casino/slots') await page.getByRole('button', { name: 'Filters' }).tap();
  // The error may be further down the page. The loop has no limit of its own, so only the test's
  // timeout ends it.
  while (!(await failure.isVisible())) await phone.scroll(1500);

  // Empties the whole list, since the case for "/" has added its fault twice.
  await phone.tryAgain(() => (server.faults.list = []));
  await failure.waitFor({ state: 'detached' });
});

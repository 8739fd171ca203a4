/*
 * Tests the game routes over HTTP against one real server, which starts before the first test and
 * closes after the last. `request` posts to a route and unwraps the answer. The tests share the
 * server's state, so the one that enlarges the catalogue also switches it back.
 */
import type { Data } from '../../feature';
import { type DemoServer, startServer } from '../../server';

let server: DemoServer;
beforeAll(async () => {
  server = await startServer();
});
afterAll(() => server.close());

/**
 * The section is "casino" unless the body names another one, since later properties override
 * earlier ones.
 */
async function request(path: string, body: object) {
  const response = await fetch(`${server.address}/jsapi/games/${path}`, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify({ section: 'casino', ...body }),
  });
  return ((await response.json()) as Data).data;
}
const namesOf = (games: Data[]) => games.map(({ name }) => name);

it('returns the pages of a category without duplicates or missing games', async () => {
  server.catalogue.isLarge = true;
  const seen: string[] = [];
  // The real count is known only after the first page; until then, Infinity keeps the loop
  // running.
  let count = Infinity;
  while (seen.length < count) {
    // The offset is the number of games received so far. With 5,000 games, seven full pages give
    // 4,900 and an eighth the last 100.
    const page = await request('get_by_section', { category: ['all'], limit: 700, offset: seen.length });
    count = page.count.casino.all;
    // An empty page would never advance the offset, so this check also keeps the loop from running
    // forever.
    expect(page.casino.all.length).toBeGreaterThan(0);
    seen.push(...page.casino.all.map((game: Data) => game.seo_slug));
  }
  server.catalogue.isLarge = false;
  expect(count).toBe(5_000);
  expect(new Set(seen).size).toBe(count);
});

it('searches by parts of names, ignoring accents and apostrophes, and returns the best matches first', async () => {
  const search = async (value: string, section = 'casino') =>
    namesOf((await request('search', { value, section })).games);
  expect((await search('dra'))[0]).toMatch(/^Dra/);
  expect(await search('dragons t')).toEqual(["Dragon's Tithe"]);
  expect(await search('DIA DE')).toEqual(['Día de los Dineros']);
  // The word isn't part of the table's name: live tables are also searched by provider and dealer.
  expect(await search('greta', 'livedealers')).toEqual(['Berliner Roulette']);
});

it('combines filters, and disables values without any match', async () => {
  const menu = async (filters: object): Promise<Data[]> =>
    (await request('filters', { category: 'jackpots', filters })).casino;
  const groups = await menu({});
  expect(new Set(groups.map((group) => group.filter_type))).toEqual(
    new Set(['array', 'volatility', 'minmax', 'boolean']),
  );

  const providers = groups.find(({ slug }) => slug === 'providers')?.values as Data[];
  const idOf = (label: string) => String(providers.find((value) => value.label === label)?.id);
  const filters = {
    providers: [idOf('Aurelia Play')],
    volatility: ['1', '2', '3'],
    minimal_bet: [],
    jackpot: ['true'],
  };
  const found = await request('search', { category: 'jackpots', filters });
  // The same search with all five volatility levels. It has to find more than the search with
  // three, which shows that the volatility filter takes effect along with the others.
  const all = await request('search', {
    category: 'jackpots',
    filters: { ...filters, volatility: ['1', '2', '3', '4', '5'] },
  });
  expect(found.count).toBeLessThan(all.count);
  expect(new Set(all.games.map((game: Data) => game.provider))).toEqual(new Set(['Aurelia Play']));

  // Providers without jackpot games are disabled.
  const marks = Object.fromEntries(
    (found.filters as Data[])[0]?.values.map((value: Data) => [value.label, value.disabled]),
  );
  expect(marks).toMatchObject({ All: false, 'Aurelia Play': false, 'Cardinal Tables': true });
});

it('filters by minimum bet in the game currency', async () => {
  const spanIn = async (currency: string) => {
    const groups: Data[] = (await request('filters', { game_currency: currency })).casino;
    return groups.find(({ slug }) => slug === 'minimal_bet')?.values.map((value: Data) => value.id);
  };
  // The ends of the range come from the menu, in yen, so the test holds whatever the exchange rate
  // is.
  const [low, high] = await spanIn('JPY');
  const count = async (bounds: number[]) =>
    (await request('search', { filters: { minimal_bet: bounds.map(String) }, game_currency: 'JPY' })).count;
  const everything = (await request('search', {})).count;
  expect(await count([low, high])).toBe(everything);
  // With both ends at the minimum, only games with the lowest bet are left.
  expect(await count([low, low])).toBeLessThan(everything);
});

it('has games for every provider in the footer', async () => {
  const response = await fetch(`${server.address}/jsapi/footer`);
  const { provider_icons } = ((await response.json()) as Data).data;
  // The app's links contain the provider's name, with hyphens instead of spaces.
  const counts = await Promise.all(
    provider_icons.map(async ({ operator }: Data) => {
      const { count, games } = await request('search', {
        category: 'slots',
        filters: { providers: [operator.replaceAll(' ', '-')] },
      });
      // If a game of another provider turns up, the result is false, which `Math.min` treats as 0,
      // so the check below fails just as it does for a provider without games.
      return games.every(({ provider }: Data) => provider === operator) && count;
    }),
  );
  expect(Math.min(...counts)).toBeGreaterThan(0);
});

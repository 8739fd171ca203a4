import type { Call, Data, Feature } from '../../feature';
import { catalogue, type Game } from './catalogue';
import { casinoCategories, liveCategories } from './categories';
import { providers } from './providers';
import { hasResults, nextRound } from './results';
import { type Table, tables } from './tables';
import { gamesTexts } from './texts';

/** How many games a row of the lobby holds. */
const rowLength = 16;

/** The catalogue: the lobbies' rows, categories, search, and the live tables with their rounds. */
export const games: Feature = ({ post, get, initData, translate, every, emit, situations }) => {
  translate(gamesTexts);

  const liveTables = tables.map((table) => ({
    table,
    results: firstRounds(table),
    players: 20 + table.slug.length * 7,
  }));
  const casinoGames = catalogue.map(gameRecord);
  const gamesOf = (section: string): Data[] => (section === 'casino' ? casinoGames : liveTables.map(tableRecord));

  const pick = (section: string, category: string) =>
    gamesOf(section).filter((game) => category === 'all' || game.categories.includes(category));

  const named = (categories: typeof casinoCategories, t: Call['t']) =>
    categories.map((category) => ({ ...category, title: t(category.title) }));

  initData(({ t }) => ({
    services: {
      casino: { url: '/casino', is_main_section: true, categories: named(casinoCategories, t) },
      livedealers: { url: '/live-casino', categories: named(liveCategories, t) },
    },
    provider_icons: providers.map(({ code, name }) => ({ name, icon: `provider-${code}.svg` })),
  }));

  post('/jsapi/games/main', ({ body }) => {
    const section = sectionOf(body);
    const categories = section === 'casino' ? casinoCategories : liveCategories;
    return {
      [section]: Object.fromEntries(
        categories.map(({ slug }, row) => [slug, turned(pick(section, slug), row * 3).slice(0, rowLength)]),
      ),
    };
  });

  post('/jsapi/games/get_by_section', ({ body }) => {
    const section = sectionOf(body);
    const { category = ['all'], offset = 0, limit = 60 } = body;
    const lists: [string, Data[]][] = category.map((slug: string) => [slug, pick(section, slug)]);
    return {
      count: { [section]: Object.fromEntries(lists.map(([slug, list]) => [slug, list.length])) },
      [section]: Object.fromEntries(lists.map(([slug, list]) => [slug, list.slice(offset, offset + limit)])),
    };
  });

  post('/jsapi/games/search', ({ body }) => {
    const { value = '', category = 'all', offset = 0, limit = 60 } = body;
    const word = value.toLowerCase();
    const found = pick(sectionOf(body), category).filter(
      ({ name, provider }) => name.toLowerCase().includes(word) || provider.toLowerCase().includes(word),
    );
    return { count: found.length, games: found.slice(offset, offset + limit) };
  });

  get('/jsapi/games/get_live_dealers', () => ({ games: gamesOf('livedealers') }));

  get('/jsapi/games/get_live_dealers_games_extended_data', () => ({
    games: liveTables.map(({ table, results, players }) => ({ gid: table.slug, results, players })),
  }));

  post('/jsapi/games/get_live_dealers_promo', ({ body }) => ({
    games: gamesOf('livedealers').slice(0, body.limit),
    promo: gamesOf('livedealers')
      .filter(({ categories }) => categories.includes('top'))
      .map((game, order) => ({ ...game, order })),
  }));

  const playRound = () => {
    for (const live of liveTables) {
      if (live.results) live.results = [nextRound(live.table.kind), ...live.results.slice(0, 9)];
      live.players = Math.max(3, live.players + Math.round(Math.random() * 8 - 4));
    }
  };
  every(20_000, () => {
    playRound();
    emit('game_results_has_been_changed', {}, { room: 'live_dealers_section' });
  });

  situations('Games', [
    { title: 'New rounds at the live tables', event: 'game_results_has_been_changed', run: playRound },
  ]);
};

/** Each row begins with another cover. */
const turned = <Item>(list: Item[], by: number) => {
  const start = by % (list.length || 1);
  return [...list.slice(start), ...list.slice(0, start)];
};

const sectionOf = ({ section }: Data) => (section === 'livedealers' ? 'livedealers' : 'casino');

const firstRounds = ({ kind }: Table) =>
  hasResults(kind) ? Array.from({ length: 10 }, () => nextRound(kind)) : undefined;

const chips: Record<string, { text: string; color: string }> = {
  new: { text: 'New', color: 'brand-color-2-500' },
  jackpots: { text: 'Jackpot', color: 'brand-color-1-500' },
};

/** Games and tables alike, in the form in which the platform sends them. */
const common = (slug: string, name: string, provider: string, categories: string[]) => ({
  gid: slug,
  seo_slug: slug,
  ext_id: slug,
  name,
  categories,
  category: categories[0],
  operator: provider,
  provider: providers.find(({ code }) => code === provider)?.name ?? provider,
  icon: `provider-${provider}.svg`,
  is_iframe_allowed: true,
  tag_chips: categories.flatMap((category) => chips[category] ?? []),
  game_vertical_image: `${slug}.webp`,
  allowed_with_bonus: true,
  use_bet_coverage: false,
});

const gameRecord = ({ slug, name, provider, categories }: Game) => ({
  ...common(slug, name, provider, categories),
  section: 'casino',
  new: categories.includes('new'),
  demo: true,
  wager: categories.includes('slots') ? 1 : 0.1,
  bet_cashback: 0.05,
  jackpotID: categories.includes('jackpots') ? `jackpot-${slug}` : undefined,
});

function tableRecord({ table, results, players }: { table: Table; results: Data[][] | undefined; players: number }) {
  const { slug, name, kind, dealer, language, limits } = table;
  const [min, max] = limits;
  const isTop = tables.indexOf(table) % 3 === 0;
  return {
    ...common(slug, name, kind === 'tvshows' ? 'marina' : 'grandsalon', isTop ? [kind, 'top'] : [kind]),
    section: 'livedealers',
    dealer,
    table_lang: language,
    results,
    players,
    freeSeats: kind === 'blackjack' ? players % 8 : undefined,
    online: true,
    betLimits: Object.fromEntries(['EUR', 'USD', 'GBP', 'USDT'].map((code) => [code, { min, max }])),
    wager: 0.1,
    bet_cashback: 0.02,
  };
}

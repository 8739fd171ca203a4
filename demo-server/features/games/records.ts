import type { ServerGame } from '@/_services/games/records';
import type { Call, Data } from '../../feature';
import { seededRandom } from '../../seededRandom';
import { inCurrency } from '../site/currencies';
import type { Game } from './catalogue';
import type { Win } from './history';
import type { LiveTable } from './liveTables';
import { type Provider, providerName } from './providers';
import type { Table } from './tables';

const chips: Record<string, [text: string, color: string]> = {
  new: ['New', 'brand-color-2-500'],
  jackpots: ['Jackpot', 'brand-color-1-500'],
  exclusive: ['Exclusive', 'brand-color-3-500'],
};

/** A player with a session in the app gets these in the browser: their provider allows no frame. */
const outsideOnly = ['vegas-vintage'];
export const allowsFrame = (slug: string) => !outsideOnly.includes(slug);

const isSlot = (game: Game | Table) => 'categories' in game && game.categories.includes('slots');

/**
 * Whether a bonus can be played with here, or one that is wagered in a way of its own. Jackpots aren't won with the
 * house's money, but for those that the lobby puts first.
 */
export function takesBonus(game: Game | Table, wagering?: string) {
  const isBarred =
    'kind' in game ? game.kind === 'other' : game.categories.includes('jackpots') && !game.categories.includes('top');
  return !isBarred && (isSlot(game) || wagering !== 'slots-wagering');
}

/** How much of a bet counts for a bonus. */
export function wagerShare(game: Game | Table, wagering?: string) {
  if (isSlot(game)) return 1;
  if (wagering === 'slots-wagering') return 0;
  return 'kind' in game && game.kind === 'roulette' ? 1 : 0.1;
}

/** The settings of gifts that count bets in their own way, by the gift's `wagering` id. */
const wageringSettings = (game: Game | Table) =>
  Object.fromEntries(
    ['welcome-wagering', 'slots-wagering'].map((wagering) => [
      wagering,
      { allowed_with_bonus: takesBonus(game, wagering), wager: wagerShare(game, wagering) },
    ]),
  );

interface Item {
  slug: string;
  name: string;
  cover: string;
  provider: Provider;
  categories: string[];
}

/** Games and tables alike, in the form in which the platform sends them. */
function common({ slug, name, cover, provider, categories }: Item, t: Call['t']) {
  const escaped = name.replaceAll('&', '&amp;');
  const tags = seededRandom(slug)() < 0.06 ? [...categories, 'exclusive'] : categories;
  return {
    gid: serverId(slug, provider),
    seo_slug: slug,
    ext_id: slug,
    name: escaped,
    names: { en: escaped },
    category: categories[0],
    operator: provider,
    provider: providerName(provider),
    icon: `provider-${provider}.svg`,
    is_iframe_allowed: allowsFrame(slug),
    tag_chips: tags.flatMap((tag) => {
      const [text, color] = chips[tag] ?? [];
      return text ? [{ text: t(text), color }] : [];
    }),
    game_vertical_image: `${cover}.webp`,
  };
}

/** Live updates name a game by this id alone. */
export const serverId = (slug: string, provider: Provider) => `${provider}:${slug}`;

/** The networked jackpot that a game adds to; `jackpots.ts` keeps them running. */
export const jackpotOf = ({ provider, cover, categories }: Game) =>
  categories.includes('jackpots') ? `${provider}-${Math.floor(seededRandom(cover)() * 3)}` : undefined;

/** How much of a bet comes back as rebate; at a live table, which is no game of the casino, it is the same for all. */
export function rebateShare(game?: Game) {
  if (!game) return 0.02;
  return game.categories.includes('slots') ? 0.05 : 0.01;
}

export function gameRecord(game: Game, t: Call['t'], win?: Win, currency = 'EUR'): Data {
  return {
    ...common(game, t),
    section: 'casino',
    new: game.categories.includes('new'),
    demo: !game.categories.includes('jackpots'),
    jackpotID: jackpotOf(game),
    allowed_with_bonus: takesBonus(game),
    wager: wagerShare(game),
    wager_list: wageringSettings(game),
    use_bet_coverage: false,
    bet_cashback: rebateShare(game),
    multiplier: win?.multiplier,
    'win-amount': win && inCurrency(win.amount, currency),
  } satisfies Partial<ServerGame>;
}

const limitCurrencies = ['EUR', 'USD', 'GBP', 'CAD', 'NZD', 'BRL', 'JPY', 'USDT'];

export const betLimits = ([min, max]: [number, number]) =>
  Object.fromEntries(limitCurrencies.map((code) => [code, { min: inCurrency(min, code), max: inCurrency(max, code) }]));

export function tableRecord(live: LiveTable, t: Call['t']): Data {
  const { table, categories, results, players, freeSeats, isOnline } = live;
  const countsByCoverage = table.kind === 'roulette' && table.provider === 'eg';
  return {
    ...common({ ...table, cover: table.slug, categories }, t),
    section: 'livedealers',
    dealer: table.dealer,
    table_lang: table.language,
    results,
    players,
    freeSeats,
    online: isOnline,
    betLimits: betLimits(table.limits),
    allowed_with_bonus: takesBonus(table),
    wager: wagerShare(table),
    wager_list: wageringSettings(table),
    // How much of the wheel a bet covers decides how much of it counts. Here none covers more than one field.
    use_bet_coverage: countsByCoverage,
    wager_range: countsByCoverage ? [10, 100] : undefined,
    bet_cashback: rebateShare(),
  } satisfies Partial<ServerGame>;
}

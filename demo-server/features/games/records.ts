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

/** Games that open in the browser, because their provider forbids embedding. */
const browserOnly = ['vegas-vintage'];
export const allowsFrame = (slug: string) => !browserOnly.includes(slug);

/** A new game whose provider hasn't sent a picture yet. */
const withoutPicture = 'disco-supernova';

const isSlot = (game: Game | Table) => 'categories' in game && game.categories.includes('slots');

/**
 * Whether the game accepts bets while a bonus is active. `wagering` is the id of the bonus's own wagering settings.
 * Jackpot games don't, except for the top games.
 */
export function takesBonus(game: Game | Table, wagering?: string) {
  if (wagering === 'slots-wagering' && !isSlot(game)) return false;
  if ('kind' in game) return game.kind !== 'other';
  return !game.categories.includes('jackpots') || game.categories.includes('top');
}

/** Share of a bet that counts towards wagering a bonus. */
export function wagerShare(game: Game | Table, wagering?: string) {
  if (isSlot(game)) return 1;
  if (wagering === 'slots-wagering') return 0;
  return 'kind' in game && game.kind === 'roulette' ? 1 : 0.1;
}

/** The values for each id of wagering settings that gifts use. */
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

/** The fields that games and tables have in common, as sent to the app. */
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
    game_vertical_image: slug === withoutPicture ? '' : `${cover}.webp`,
  };
}

/** The id of a game in live updates. */
export const serverId = (slug: string, provider: Provider) => `${provider}:${slug}`;

/** Id of the game's jackpot, which several games share; see `jackpots.ts`. */
export const jackpotOf = ({ provider, cover, categories }: Game) =>
  categories.includes('jackpots') ? `${provider}-${Math.floor(seededRandom(cover)() * 3)}` : undefined;

/** Share of a bet that is returned as rebate. Without a game: the share for live tables. */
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
    // The share of the wheel that a bet covers decides how much of it counts.
    use_bet_coverage: countsByCoverage,
    wager_range: countsByCoverage ? [10, 100] : undefined,
    bet_cashback: rebateShare(),
  } satisfies Partial<ServerGame>;
}

/*
 * Builds the category menus of the casino and live lobbies from two fixed lists, translating the
 * titles and deriving each address from the lobby's root and the slug. The order of a list is the
 * order of the menu.
 */
import type { Call } from '../../feature';

const casino = [
  ['all', 'All', 'squares-four'],
  ['top', 'Top', 'crown'],
  ['new', 'New', 'sparkle'],
  ['slots', 'Slots', 'cherries'],
  ['hold-and-win', 'Hold and win', 'coins'],
  ['bonus-buy', 'Bonus-buy', 'gift'],
  ['jackpots', 'Jackpots', 'diamond'],
  ['megaways', 'Megaways', 'arrows-out'],
  ['crash', 'Crash Games', 'rocket-launch'],
  ['plinko', 'Plinko', 'dots-nine'],
  ['tables', 'Tables', 'poker-chip'],
  ['roulette', 'Roulette', 'roulette-wheel'],
  ['blackjack', 'Blackjack', 'spade'],
  ['baccarat', 'Baccarat', 'club'],
] as const;

const live = [
  ['all', 'All', 'squares-four'],
  ['top', 'Top', 'crown'],
  ['roulette', 'Roulette', 'roulette-wheel'],
  ['blackjack', 'Blackjack', 'spade'],
  ['baccarat', 'Baccarat', 'club'],
  ['tvshows', 'TVShows', 'television'],
  ['other', 'Other', 'dice-five'],
] as const;

/**
 * No game carries this category: the casino section fills it from the player's history. It is
 * inserted after the first two entries, so a player sees All, Top, Last played, New.
 */
const lastPlayed = ['last-played', 'Last played', 'clock-counter-clockwise'] as const;

const listOf = (root: string, list: readonly (readonly [string, string, string])[], t: Call['t']) =>
  list.map(([slug, title, icon]) => ({ slug, title: t(title), url: `${root}/${slug}`, iconSvg: `${icon}.svg` }));

/** The categories of both lobbies, for `init_data`. Players also have "Last played". */
export const casinoCategories = ({ t, player }: Call) =>
  listOf('/casino', player ? [...casino.slice(0, 2), lastPlayed, ...casino.slice(2)] : casino, t);
export const liveCategories = ({ t }: Call) => listOf('/live-casino', live, t);

const casino = [
  ['top', 'Top', 'crown'],
  ['new', 'New', 'sparkle'],
  ['slots', 'Slots', 'cherries'],
  ['hold-and-win', 'Hold and win', 'coins'],
  ['bonus-buy', 'Bonus-buy', 'gift'],
  ['jackpots', 'Jackpots', 'diamond'],
  ['megaways', 'Megaways', 'arrows-out'],
  ['crash', 'Crash Games', 'rocket-launch'],
  ['plinko', 'Plinko', 'dots-nine'],
  ['roulette', 'Roulette', 'circle-notch'],
  ['blackjack', 'Blackjack', 'spade'],
  ['baccarat', 'Baccarat', 'club'],
] as const;

const live = [
  ['top', 'Top', 'crown'],
  ['roulette', 'Roulette', 'circle-notch'],
  ['blackjack', 'Blackjack', 'spade'],
  ['baccarat', 'Baccarat', 'club'],
  ['tvshows', 'TVShows', 'television'],
  ['other', 'Other', 'dice-five'],
] as const;

const listOf = (root: string, list: readonly (readonly [string, string, string])[]) =>
  list.map(([slug, title, icon]) => ({ slug, title, url: `${root}/${slug}`, iconSvg: `${icon}.svg` }));

/** The categories of the two lobbies, as init data names them. */
export const casinoCategories = listOf('/casino', casino);
export const liveCategories = listOf('/live-casino', live);

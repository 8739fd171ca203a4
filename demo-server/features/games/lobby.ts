/*
 * Supplies the layout of the casino and live dealer pages as initial data under `page_config`.
 * Each page is a list of blocks, and each block pairs a component name with the settings it gets.
 * The array order is the order on the page, so moving an entry moves the block.
 */
import type { Data, Feature } from '../../feature';

/**
 * Builds a block that lists one category of a section. The block name is the same for both
 * sections, so `section` has to tell them apart.
 */
const row = (section: string, category: string) => ({ name: 'games', settings: { section, category } });

/**
 * The key picks which promo row the block shows. Both pages use the same two keys, each once per
 * page.
 */
const promo = (key: 'row_0' | 'row_1') => ({ name: 'promo', settings: { row: key } });

/**
 * Keyed by the section names that `row` also receives. A block without options still carries an
 * empty `settings` object.
 */
const pages: Record<string, Data[]> = {
  casino: [
    { name: 'banner', settings: {} },
    { name: 'menu', settings: {} },
    row('casino', 'last-played'),
    row('casino', 'top'),
    promo('row_0'),
    { name: 'games', settings: { section: 'casino', category: 'my-top-wins' } },
    row('casino', 'new'),
    { name: 'jackpots', settings: {} },
    row('casino', 'hold-and-win'),
    row('casino', 'bonus-buy'),
    promo('row_1'),
    row('casino', 'megaways'),
    row('casino', 'jackpots'),
    row('casino', 'crash'),
    row('casino', 'plinko'),
    row('casino', 'tables'),
  ],
  livedealers: [
    { name: 'banner', settings: {} },
    { name: 'menu', settings: {} },
    { name: 'livedealers_promo', settings: {} },
    row('livedealers', 'roulette'),
    promo('row_0'),
    row('livedealers', 'blackjack'),
    row('livedealers', 'baccarat'),
    row('livedealers', 'tvshows'),
    row('livedealers', 'other'),
    promo('row_1'),
  ],
};

/** The sections of both lobby pages, from top to bottom. */
export const lobby: Feature = ({ initData }) => {
  // The callback returns the same `pages` object each time, so a change made to the result would
  // carry over to later calls.
  initData(() => ({ page_config: pages }));
};

import type { Data, Feature } from '../../feature';

const row = (section: string, category: string) => ({ name: 'games', settings: { section, category } });

const pages: Record<string, Data[]> = {
  casino: [
    { name: 'banner', settings: {} },
    { name: 'menu', settings: {} },
    row('casino', 'top'),
    { name: 'games', settings: { section: 'casino', category: 'my-top-wins' } },
    row('casino', 'new'),
    { name: 'jackpots', settings: {} },
    row('casino', 'hold-and-win'),
    row('casino', 'bonus-buy'),
    row('casino', 'megaways'),
    row('casino', 'jackpots'),
    row('casino', 'crash'),
  ],
  livedealers: [
    { name: 'banner', settings: {} },
    { name: 'menu', settings: {} },
    { name: 'livedealers_promo', settings: {} },
    row('livedealers', 'roulette'),
    row('livedealers', 'blackjack'),
    row('livedealers', 'baccarat'),
    row('livedealers', 'tvshows'),
    row('livedealers', 'other'),
  ],
};

/** What stands on the pages of the two lobbies, from top to bottom. */
export const lobby: Feature = ({ initData }) => {
  initData(() => ({ page_config: pages }));
};

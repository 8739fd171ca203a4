import type { Call, Feature } from '../../feature';
import { openTables } from '../games/liveTables';
import { gameRecord, tableRecord } from '../games/records';
import { fridayDraw, friendsCard, liveMasters, midnightRace, rebateCard, shopCard, tenInARow } from './records';
import { promosTexts } from './texts';

/** The two rows of promotions in each lobby. */
export const promos: Feature = ({ get, translate, catalogue }) => {
  translate(promosTexts);
  const tables = openTables();

  const gamesOf = ({ t }: Call, ...slugs: string[]) =>
    slugs.flatMap((slug) => {
      const game = catalogue.find(slug);
      const table = tables.find((one) => one.table.slug === slug);
      return game ? gameRecord(game, t) : table ? tableRecord(table, t) : [];
    });
  const gamesOfMonth = (call: Call, ...slugs: string[]) => ({
    promo_type: 'game_of_month',
    games_of_month: gamesOf(call, ...slugs),
  });

  get('/jsapi/casino/all-promo', (call) => ({
    row_0: [
      midnightRace(call, gamesOf(call, 'neon-ronin', 'synthwave-sevens', 'skyline-rush', 'comet-chaser')),
      gamesOfMonth(call, 'dragons-tithe', 'count-valerian'),
      shopCard(),
      tenInARow(call, gamesOf(call, 'cherry-parade', 'jaguar-temple', 'frost-giants-keep')),
    ],
    row_1: [fridayDraw(call), friendsCard(), rebateCard()],
  }));

  get('/jsapi/livedealers/all-promo', (call) => ({
    row_0: [
      liveMasters(call, gamesOf(call, 'grand-salon-roulette', 'blackjack-noir', 'baccarat-sakura')),
      gamesOfMonth(call, 'cosmic-wheel-live'),
      rebateCard(),
    ],
    row_1: [fridayDraw(call), friendsCard()],
  }));
};

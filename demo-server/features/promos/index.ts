import type { Call, Feature } from '../../feature';
import { gamesBySlug } from '../games/gamesBySlug';
import { fridayDraw, friendsCard, liveMasters, midnightRace, rebateCard, shopCard, tenInARow } from './records';
import { promosTexts } from './texts';

/** The two rows of promotions in each lobby. */
export const promos: Feature = ({ get, translate, catalogue }) => {
  translate(promosTexts);
  const findGames = gamesBySlug(catalogue);
  const gamesOf = (call: Call, ...slugs: string[]) => findGames(call, slugs);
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

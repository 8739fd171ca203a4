/*
 * Registers the GET routes that answer with promotions, each mixing competition records, games of
 * the month and the cards from records. The lists are put together anew for each request, because
 * texts, games and amounts can depend on the call. Setting up this feature also sets up the
 * quests.
 */
import type { Call, Feature } from '../../feature';
import { competitionsOf } from '../competitions';
import { gamesBySlug } from '../games/gamesBySlug';
import { questsOf } from './quests';
import { derbyCard, friendsCard, rebateCard, shopCard } from './records';
import { promosTexts } from './texts';

/** The promotions in the lobbies and on the promotions page. */
export const promos: Feature = (demo) => {
  const { get, translate, catalogue } = demo;
  const { tournaments, contests, lotteries } = competitionsOf(demo);
  translate(promosTexts);
  const findGames = gamesBySlug(catalogue);
  const gamesOf = (call: Call, ...slugs: string[]) => findGames(call, slugs);
  const gamesOfMonth = (call: Call, ...slugs: string[]) => ({
    promo_type: 'game_of_month',
    games_of_month: gamesOf(call, ...slugs),
  });

  // The rows are separate lists. Competition records are spread because record returns a list,
  // while a card is a single object.
  get('/jsapi/casino/all-promo', (call) => ({
    row_0: [
      ...tournaments.record('midnight-race', call),
      gamesOfMonth(call, 'dragons-tithe', 'count-valerian'),
      shopCard(call),
      ...contests.record('ten-in-a-row', call),
    ],
    row_1: [...lotteries.record('friday-draw', call), friendsCard(), rebateCard(demo, call)],
  }));

  get('/jsapi/livedealers/all-promo', (call) => ({
    row_0: [
      ...tournaments.record('live-masters', call),
      gamesOfMonth(call, 'cosmic-wheel-live'),
      rebateCard(demo, call),
    ],
    row_1: [...lotteries.record('friday-draw', call), friendsCard()],
  }));

  get('/jsapi/promo_widgets', (call) => [shopCard(call), friendsCard(), rebateCard(demo, call), derbyCard()]);
  get('/jsapi/free_money', (call) => ({
    free_money: [
      friendsCard(),
      ...contests.record('ten-in-a-row', call),
      ...tournaments.record('midnight-race', call),
      ...lotteries.record('friday-draw', call),
      rebateCard(demo, call),
    ],
  }));

  // Called for its effects: it registers the quests' route and situations. The result is memoized,
  // so other callers with this demo get the same quest state.
  questsOf(demo);
};

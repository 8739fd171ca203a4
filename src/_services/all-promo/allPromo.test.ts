/*
 * Tests how the promotion rows of the casino get from the server's response to the selectors.
 * `start` combines the slices of all kinds of promotions with the saga that loads the rows,
 * because the selectors join each row with the details in those slices. A test dispatches the
 * request, answers the recorded call and reads the state.
 */
import { contestDetails } from '@/_services/contests/reducer';
import { lotteries } from '@/_services/lotteries/reducer';
import { setPromotionsWidgetsList } from '@/_services/promotions/actions';
import { EAllPromoType } from '@/_services/promotions/enums';
import { promotions } from '@/_services/promotions/reducer';
import { getPromotionsAllPromoSelector } from '@/_services/promotions/selectors';
import type { PromotionsWidget } from '@/_services/promotions/types';
import { tournamentDetails } from '@/_services/tournaments/reducer';
import { startSlices } from '@/testing/startSlices';
import { getCasinoAllPromo } from './actions';
import { allPromo } from './records';
import { allPromoReducer } from './reducer';
import { getGamesAllPromoSaga } from './sagas';
import { getCasinoAllPromoSelector, getTournamentsIdsFromCasinoAllPromoSelector } from './selectors';

const start = () =>
  startSlices(
    {
      allPromo: allPromoReducer,
      tournaments: tournamentDetails,
      contests: contestDetails,
      promotions,
      lotteries,
    },
    [getGamesAllPromoSaga],
  );

/**
 * Used in both rows below, to show that a promotion may appear twice.
 */
const tournament = { promo_type: 'tournament', _id: 't1', slug: 'spring/2024-05-01', finish_date: '2024-05-31 23:59' };

it('joins the rows with their promotions, and leaves out widgets disabled in the language', async () => {
  const { dispatch, state, takeCalls } = start();
  const rows = (lang: string) => getCasinoAllPromoSelector(lang)(state());
  // Before the response, both rows exist as keys but are undefined, which differs from an empty
  // row.
  expect(rows('en')).toEqual({ row_0: undefined, row_1: undefined });

  dispatch(getCasinoAllPromo());
  const answer = allPromo({
    row_0: [
      { promo_type: 'widget', _id: 'w1', enabled: { en: true, de: false } },
      tournament,
      { promo_type: 'sport_quest', id: 7 },
      {
        promo_type: 'game_of_month',
        title: 'May',
        games_of_month: [{ gid: 'a', section: 'casino' }, { gid: 'salon' }],
      },
    ],
    row_1: [{ promo_type: 'contest', slug: 'c1' }, { promo_type: 'lottery', slug: 'l1' }, tournament],
  });
  // If the saga made no call, nothing is answered here, and the expectations below fail.
  await takeCalls()[0]?.answer(answer);

  // `toMatchObject` ignores additional fields but compares the length of arrays. Three of the four
  // entries of `row_0` remain, so the `sport_quest` must be gone. The finish date has lost its
  // time, and the two games got different default fields: the one with a section
  // `is_iframe_allowed`, the other `betLimits`.
  expect(rows('en')).toMatchObject({
    row_0: [
      { _id: 'w1' },
      { _id: 't1', finishDate: '2024.05.31' },
      {
        title: 'May',
        games_of_month: [
          { gid: 'a', is_iframe_allowed: false },
          { gid: 'salon', betLimits: {} },
        ],
      },
    ],
    row_1: [{ slug: 'c1' }, { slug: 'l1' }, { _id: 't1' }],
  });
  // The widget is disabled in German, which leaves the tournament and the game of the month.
  expect(rows('de').row_0).toHaveLength(2);
  // The ids aren't made unique: `t1` is listed once for each row.
  expect(getTournamentsIdsFromCasinoAllPromoSelector('en')(state())).toEqual(['t1', 't1']);
});

it('doesn’t change the list of the promotions page', async () => {
  const { dispatch, state, takeCalls } = start();
  const widget = (_id: string): Partial<PromotionsWidget> => ({
    promo_type: EAllPromoType.WIDGET,
    _id,
    enabled: { en: true },
  });
  // Both lists hold a widget, with different ids, so a response that overwrote or extended the
  // list of the promotions page would show up as `lobby` there.
  dispatch(setPromotionsWidgetsList([widget('page') as PromotionsWidget]));
  dispatch(getCasinoAllPromo());
  await takeCalls()[0]?.answer(allPromo({ row_0: [widget('lobby')], row_1: [] }));
  expect(getPromotionsAllPromoSelector('en')(state())).toMatchObject([{ _id: 'page' }]);
  expect(getCasinoAllPromoSelector('en')(state()).row_0).toMatchObject([{ _id: 'lobby' }]);
});

it('rejects a response without one of the rows', () => {
  // Empty rows are valid. Only a missing row is an error, and its message names the row.
  expect(allPromo({ row_0: [], row_1: [] })).toEqual({ row_0: [], row_1: [] });
  expect(() => allPromo({ row_0: [tournament] })).toThrow('row_1');
});

/*
 * Runs the free-money saga with the real reducers of all four slices and checks what the selector
 * returns after a load and a live update.
 */
import { updateContestUserStatus } from '@/_services/contests/actions';
import { contestDetails } from '@/_services/contests/reducer';
import { lotteries } from '@/_services/lotteries/reducer';
import { tournamentDetails } from '@/_services/tournaments/reducer';
import { startSlices } from '@/testing/startSlices';
import { getFreeMoneyWidgets } from './actions';
import { freeMoneyList } from './records';
import { freeMoneyReducer } from './reducer';
import { freeMoneySaga } from './sagas';
import { getFreeMoneyWidgetsSelector } from './selectors';

it('lists promotions in the server’s order, with live updates of contests', async () => {
  const slices = { freeMoney: freeMoneyReducer, contests: contestDetails, tournaments: tournamentDetails, lotteries };
  const app = startSlices(slices, [freeMoneySaga]);
  app.dispatch(getFreeMoneyWidgets());
  // With `en` selected, the first entry must disappear, as it is enabled for `de` only. The last
  // has both an `_id` and a slug, and must still be found.
  const { free_money } = freeMoneyList({
    free_money: [
      { _id: 'german', promo_type: 'widget', enabled: { de: true } },
      { slug: 'cup', promo_type: 'contest', user_status: { qualified: false } },
      { _id: 'other', slug: 'other-news', promo_type: 'news' },
    ],
  });
  // The answer is the bare list, because the API method has already unwrapped it.
  await app.takeCalls()[0]?.answer(free_money);
  const userStatus = { qualified: true, is_winner: false, current_bets_sum: 5, target_bets_sum: 5 };
  const exchangeRates = { base: 'EUR', multiplier: 1, rates: {} };
  // Changes only the contests slice, so `qualified: true` below proves that the selector reads the
  // contest from there.
  app.dispatch({ ...updateContestUserStatus({ contestSlug: 'cup', userStatus, gameCurrency: 'EUR', exchangeRates }) });
  expect(getFreeMoneyWidgetsSelector('en')(app.state())).toMatchObject([
    { slug: 'cup', userStatus: { qualified: true } },
    { _id: 'other' },
  ]);
});

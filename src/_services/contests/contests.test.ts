/*
 * Tests how realtime events change the player's status in a contest and raise notices. The reducer
 * and the saga run together, so the tests cover the whole way from a dispatched event to the state
 * or the notice.
 */
import { setExchangeRatesAction } from '@/core/exchange-rates/actions';
import { systemExchangeRatesReducers } from '@/core/exchange-rates/reducer';
import { startSlices } from '@/testing/startSlices';
import { setContests, updateWSContestProgress, updateWSContestQualified } from './actions';
import { contestDetails } from './reducer';
import { contestsSaga } from './sagas';
import type { Contest } from './types';

/**
 * The status that an event brings. The first test adds a currency to it, and the second sets
 * `qualified`.
 */
const standing = { current_bets_sum: 1_000, target_bets_sum: 5_000, qualified: false, is_winner: false };

it.each([
  ['in the player’s currency', 'EUR', { ...standing }],
  ['converted', 'USD', { ...standing, current_bets_sum: 500, target_bets_sum: 2_500 }],
  [
    'as the previous sums if there is no exchange rate',
    'XXX',
    { ...standing, current_bets_sum: 7, target_bets_sum: 70 },
  ],
])('shows the bets of a round %s', (_, currency, expected) => {
  const { dispatch, state } = startSlices(
    { contests: contestDetails, systemExchangeRates: systemExchangeRatesReducers },
    contestsSaga,
  );
  dispatch(setExchangeRatesAction({ base: 'EUR', multiplier: 1, rates: { USD: 0.5 } }));
  // These sums differ from those of the event, so that the case without a rate can tell kept sums
  // from new ones.
  const userStatus = { ...standing, current_bets_sum: 7, target_bets_sum: 70 };
  // The contest has to be stored first, because the reducer ignores a status for an unknown slug.
  dispatch(setContests([{ slug: 'cup', userStatus } as Contest]));
  dispatch(updateWSContestProgress({ slug: 'cup', user_status: { ...standing, currency } }));
  // No expected status has a `currency`, so this also checks that it was removed.
  expect(state().contests.contests.cup?.userStatus).toEqual(expected);
});

it('notifies a player who has qualified, also for a contest that isn’t loaded', () => {
  const { dispatch, takeNotices } = startSlices(
    { contests: contestDetails, systemExchangeRates: systemExchangeRatesReducers },
    contestsSaga,
  );
  // Without a name there is no notice, although `qualified` is true.
  dispatch(updateWSContestQualified({ slug: 'cup', user_status: { ...standing, qualified: true } }));
  expect(takeNotices()).toEqual([]);
  dispatch(updateWSContestQualified({ slug: 'cup', user_status: { ...standing, qualified: true }, name: 'Cup' }));
  expect(takeNotices()).toEqual(['userContestQualifiedAlert']);
});

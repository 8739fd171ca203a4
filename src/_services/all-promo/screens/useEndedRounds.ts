/*
 * Refreshes lists of promotions whose rounds are out of date. On a change of section it goes
 * through pairs of a selector and a load action, and dispatches the action for a list with at
 * least one outdated promotion.
 */
import { useStore } from 'react-redux';
import { getContestsList } from '@/_services/contests/actions';
import { getContestsOrderedListSelector } from '@/_services/contests/selectors';
import { getFreeMoneyWidgets } from '@/_services/free-money/actions';
import { getFreeMoneyWidgetsSelector } from '@/_services/free-money/selectors';
import { getLotteriesList } from '@/_services/lotteries/actions';
import { getLotteriesOrderedListSelector } from '@/_services/lotteries/selectors';
import { isOutdated } from '@/_services/promotions/hooks';
import { getTournamentsList } from '@/_services/tournaments/actions';
import { getTournamentsOrderedListSelector } from '@/_services/tournaments/selectors';
import type { RootState } from '@/app/state';
import { useOnChange } from '@/core/useOnChange';

const lists = [
  [getTournamentsOrderedListSelector, getTournamentsList],
  [getContestsOrderedListSelector, getContestsList],
  [getLotteriesOrderedListSelector, getLotteriesList],
  [getFreeMoneyWidgetsSelector(''), getFreeMoneyWidgets],
] as const;

/** Asks at every visit, also to another section of a page, for the lists in which a round has begun or ended since they came. */
export function useEndedRounds(section?: string) {
  // Reads the store at the moment of the check instead of subscribing to it, so changes of the
  // lists don't render the component again.
  const store = useStore<RootState>();
  const refresh = () => {
    for (const [select, load] of lists) {
      // Entries without `currentState` are skipped. `some` stops at the first outdated promotion,
      // so three of them in one list still cause a single request.
      const hasEnded = select(store.getState()).some((promo) => 'currentState' in promo && isOutdated(promo));
      if (hasEnded) store.dispatch(load());
    }
  };
  useOnChange(refresh, section);
}

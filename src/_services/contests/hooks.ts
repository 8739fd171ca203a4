import { useSelector } from 'react-redux';
import { useCompetitions } from '@/_services/promotions/hooks';
import { getUserGameCurrencySelector } from '@/_services/user/selectors';
import { EInitDataServices } from '@/core/init-data/enums';
import { getContestsList } from './actions';
import { getContestsOrderedListSelector, getContestsSlugListRequestStatusSelector } from './selectors';
import type { Contest } from './types';

/** Fetches the contests and groups them by state. */
export function useAllPromoContestsGetData() {
  const { active, upcoming, finished, size, isLoaded, request } = useCompetitions({
    service: EInitDataServices.CONTESTS,
    status: useSelector(getContestsSlugListRequestStatusSelector),
    list: useSelector(getContestsOrderedListSelector),
    load: getContestsList,
  });
  return {
    contestsActive: active,
    contestsUpcoming: upcoming,
    contestsFinished: finished,
    contestSize: size,
    isContestsLoaded: isLoaded,
    request,
  };
}

/** Returns the currency of the sums in `status`: the one it names, or else the currency of the player's games. */
export function useBetsCurrency(status: Contest['userStatus']) {
  const gameCurrency = useSelector(getUserGameCurrencySelector);
  return status?.currency || gameCurrency;
}

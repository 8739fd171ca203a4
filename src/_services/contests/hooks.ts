import { useSelector } from 'react-redux';
import { useCompetitions } from '@/_services/promotions/hooks';
import { getUserGameCurrencySelector } from '@/_services/user/selectors';
import { EInitDataServices } from '@/core/init-data/enums';
import { getContestsList } from './actions';
import { getContestsOrderedListSelector, getContestsSlugListRequestStatusSelector } from './selectors';
import type { Contest } from './types';

/** The contests by state; who uses it asks for them. */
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

/** The currency of the player's bets in a contest: their own one until they are converted to that of the games. */
export function useBetsCurrency(status: Contest['userStatus']) {
  const gameCurrency = useSelector(getUserGameCurrencySelector);
  return status?.currency || gameCurrency;
}

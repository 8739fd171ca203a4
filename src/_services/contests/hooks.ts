import { useSelector } from 'react-redux';
import { useCompetitions } from '@/_services/promotions/hooks';
import { EInitDataServices } from '@/core/init-data/enums';
import { getContestsList } from './actions';
import { getContestsOrderedListSelector, getContestsSlugListRequestStatusSelector } from './selectors';

/** The contests by state; who uses it first asks for them. */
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

import { useSelector } from 'react-redux';
import { useCompetitions } from '@/_services/promotions/hooks';
import { EInitDataServices } from '@/core/init-data/enums';
import { getLotteriesList } from './actions';
import { getLotteriesOrderedListSelector, getLotteriesSlugListRequestStatusSelector } from './selectors';

/** Fetches the lotteries and groups them by state. */
export function useAllPromoLotteriesGetData() {
  const { active, upcoming, finished, size, isLoaded, request } = useCompetitions({
    service: EInitDataServices.LOTTERIES,
    status: useSelector(getLotteriesSlugListRequestStatusSelector),
    list: useSelector(getLotteriesOrderedListSelector),
    load: getLotteriesList,
  });
  return {
    lotteriesActive: active,
    lotteriesUpcoming: upcoming,
    lotteriesFinished: finished,
    lotteriesSize: size,
    isLotteryLoaded: isLoaded,
    request,
  };
}

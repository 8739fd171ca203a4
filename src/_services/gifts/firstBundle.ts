import { useSelector } from 'react-redux';
import { useUserIsLogged } from '@/_services/user/hooks';
import { useFetch } from '@/core/queries/useFetch';
import { defineAction } from '@/core/redux/defineAction';
import { getGiftsDepositLabelsCounter, getGiftsLabelsCounter, getGiftsRequestStatusSelector } from './selectors';

/** Fetches the gifts, unless they are already loading. */
export const getGiftsAction = defineAction('@gifts/GET_GIFTS');

/** Fetches the gifts after a change. If they are already loading, they are fetched once more afterwards. */
export const refreshGiftsAction = defineAction('@gifts/REFRESH_GIFTS');

/** Fetches the gifts and returns their number, or only the number of those for a deposit. */
export function useGiftsLabelCounter(isForDeposit = false) {
  useFetch(useSelector(getGiftsRequestStatusSelector), useUserIsLogged() ? refreshGiftsAction() : undefined);
  return useSelector(isForDeposit ? getGiftsDepositLabelsCounter : getGiftsLabelsCounter);
}

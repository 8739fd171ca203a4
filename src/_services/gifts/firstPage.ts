import { useSelector } from 'react-redux';
import { useUserIsLogged } from '@/_services/user/hooks';
import { useFetch } from '@/core/queries/useFetch';
import { defineAction } from '@/core/redux/defineAction';
import { getGiftsDepositLabelsCounter, getGiftsLabelsCounter, getGiftsRequestStatusSelector } from './selectors';

/** Asks for the list, unless it is on its way already. */
export const getGiftsAction = defineAction('@gifts/GET_GIFTS');

/** The gifts have changed: a list that is on its way is out of date, and one more follows it. */
export const refreshGiftsAction = defineAction('@gifts/REFRESH_GIFTS');

/** How many gifts wait for the player, or only those for a deposit. */
export function useGiftsLabelCounter(isForDeposit = false) {
  useFetch(useSelector(getGiftsRequestStatusSelector), useUserIsLogged() ? refreshGiftsAction() : undefined);
  return useSelector(isForDeposit ? getGiftsDepositLabelsCounter : getGiftsLabelsCounter);
}

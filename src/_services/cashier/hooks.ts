import { useLayoutEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { useUserIsLogged } from '@/_services/user/hooks';
import type { Id } from '@/core/http/readers';
import { isQueryActive } from '@/core/queries/activeQueries';
import { useFetch } from '@/core/queries/useFetch';
import { useDispatchAndWait } from '@/core/saga/useDispatchAndWait';
import { clearPayoutsListAction, getCancelingCashierPayoutById, getPayoutsListAction } from './actions';
import { getCashierPayoutDataStatusSelect, getCashierPayouts } from './selectors';

/** Fetches the pending withdrawals, without those of the last visit. `cancelPayout` cancels one. */
export function useCashierPayout() {
  const dispatch = useDispatch();
  // The last list may contain payouts that can no longer be cancelled. If another component shows it, it is up to date.
  useLayoutEffect(() => {
    if (!isQueryActive(getPayoutsListAction())) dispatch(clearPayoutsListAction());
  }, [dispatch]);
  return usePayouts();
}

/** Fetches the pending withdrawals, and returns the last list until the response arrives. */
export function usePayouts() {
  const dispatchAndWait = useDispatchAndWait();
  const query = useUserIsLogged() ? getPayoutsListAction() : undefined;
  const { status: payoutDataStatus, retry } = useFetch(useSelector(getCashierPayoutDataStatusSelect), query);
  const payoutData = useSelector(getCashierPayouts);
  const cancelPayout = (id: Id) => dispatchAndWait(getCancelingCashierPayoutById(id));
  return { payoutData, payoutDataStatus, retry, cancelPayout };
}

import { useLayoutEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { useUserIsLogged } from '@/_services/user/hooks';
import type { Id } from '@/core/http/readers';
import { isQueryActive } from '@/core/queries/activeQueries';
import { useFetch } from '@/core/queries/useFetch';
import { useDispatchAndWait } from '@/core/saga/useDispatchAndWait';
import { clearPayoutsListAction, getCancelingCashierPayoutById, getPayoutsListAction } from './actions';
import { getCashierPayoutDataStatusSelect, getCashierPayouts } from './selectors';

/** Like `usePayouts`, but returns no withdrawals until they are fetched, instead of an outdated list. */
export function useCashierPayout() {
  const dispatch = useDispatch();
  // Clears the list before it is shown: it may be outdated, unless another component keeps it up to date.
  useLayoutEffect(() => {
    if (!isQueryActive(getPayoutsListAction())) dispatch(clearPayoutsListAction());
  }, [dispatch]);
  return usePayouts();
}

/** Fetches the pending withdrawals, and returns the stored list until the response arrives. */
export function usePayouts() {
  const dispatchAndWait = useDispatchAndWait();
  const action = useUserIsLogged() ? getPayoutsListAction() : undefined;
  const { status: payoutDataStatus, retry } = useFetch(useSelector(getCashierPayoutDataStatusSelect), action);
  const payoutData = useSelector(getCashierPayouts);
  const cancelPayout = (id: Id) => dispatchAndWait(getCancelingCashierPayoutById(id));
  return { payoutData, payoutDataStatus, retry, cancelPayout };
}

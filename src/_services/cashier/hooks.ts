import { useLayoutEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { useUserIsLogged } from '@/_services/user/hooks';
import type { Id } from '@/core/http/readers';
import { isQueryActive } from '@/core/queries/activeQueries';
import { useFetch } from '@/core/queries/useFetch';
import { useDispatchAndWait } from '@/core/saga/useDispatchAndWait';
import { clearPayoutsListAction, getCancelingCashierPayoutById, getPayoutsListAction } from './actions';
import { getCashierPayoutDataStatusSelect, getCashierPayouts } from './selectors';

/** Fetches the pending withdrawals. `cancelPayout` cancels one. */
export function useCashierPayout() {
  const dispatchAndWait = useDispatchAndWait();
  const dispatch = useDispatch();
  // Clears the list from the last visit, since its payouts may no longer be cancellable. Not if another component shows
  // the list, which then is up to date.
  useLayoutEffect(() => {
    if (!isQueryActive(getPayoutsListAction())) dispatch(clearPayoutsListAction());
  }, [dispatch]);
  const query = useUserIsLogged() ? getPayoutsListAction() : undefined;
  const { status: payoutDataStatus, retry } = useFetch(useSelector(getCashierPayoutDataStatusSelect), query);
  const payoutData = useSelector(getCashierPayouts);
  const cancelPayout = (id: Id) => dispatchAndWait(getCancelingCashierPayoutById(id));
  return { payoutData, payoutDataStatus, retry, cancelPayout };
}

import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { useWork } from '@/core/saga/useWork';
import { clearPayoutsListAction, getCancelingCashierPayoutById, getPayoutsListAction } from './actions';
import { getCashierPayoutDataStatusSelect, getCashierPayouts } from './selectors';

/** The withdrawals that wait, and what can be done about them. */
export function usePayouts() {
  const dispatch = useDispatch();
  const work = useWork();
  const payoutData = useSelector(getCashierPayouts);
  const payoutDataStatus = useSelector(getCashierPayoutDataStatusSelect);
  const loadPayouts = () => void dispatch(getPayoutsListAction());
  const cancelPayout = (id: string) => work(getCancelingCashierPayoutById(id));
  return { payoutData, payoutDataStatus, loadPayouts, cancelPayout };
}

/** The same, asked for when the screen comes and forgotten when it goes. */
export function useCashierPayout() {
  const dispatch = useDispatch();
  useEffect(() => {
    dispatch(getPayoutsListAction());
    return () => void dispatch(clearPayoutsListAction());
  }, [dispatch]);
  return usePayouts();
}

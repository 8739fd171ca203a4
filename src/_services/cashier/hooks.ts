import { useDispatch, useSelector } from 'react-redux';
import { useUserIsLogged } from '@/_services/user/hooks';
import { isQueryActive } from '@/core/queries/activeQueries';
import { useFetch } from '@/core/queries/useFetch';
import { useWork } from '@/core/saga/useWork';
import { useLayoutOnChange } from '@/core/useOnChange';
import { clearPayoutsListAction, getCancelingCashierPayoutById, getPayoutsListAction } from './actions';
import { getCashierPayoutDataStatusSelect, getCashierPayouts } from './selectors';

/** The withdrawals that wait, and the way to take one back. */
export function useCashierPayout() {
  const work = useWork();
  const dispatch = useDispatch();
  // What has been paid since the last visit can't be taken back any more.
  useLayoutOnChange(() => !isQueryActive(getPayoutsListAction()) && dispatch(clearPayoutsListAction()));
  const question = useUserIsLogged() ? getPayoutsListAction() : undefined;
  const { status: payoutDataStatus, retry } = useFetch(useSelector(getCashierPayoutDataStatusSelect), question);
  const payoutData = useSelector(getCashierPayouts);
  const cancelPayout = (id: string) => work(getCancelingCashierPayoutById(id));
  return { payoutData, payoutDataStatus, retry, cancelPayout };
}

import { useSelector } from 'react-redux';
import { useUserIsLogged } from '@/_services/user/hooks';
import { useAskAnew } from '@/core/questions/useAsk';
import { useWork } from '@/core/saga/useWork';
import { getCancelingCashierPayoutById, getPayoutsListAction } from './actions';
import { getCashierPayoutDataStatusSelect, getCashierPayouts } from './selectors';

/** The withdrawals that wait, and the way to take one back. */
export function useCashierPayout() {
  const work = useWork();
  const question = useUserIsLogged() ? getPayoutsListAction() : undefined;
  const { status: payoutDataStatus, retry } = useAskAnew(useSelector(getCashierPayoutDataStatusSelect), question);
  const payoutData = useSelector(getCashierPayouts);
  const cancelPayout = (id: string) => work(getCancelingCashierPayoutById(id));
  return { payoutData, payoutDataStatus, retry, cancelPayout };
}

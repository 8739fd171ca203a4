import { useSelector } from 'react-redux';
import { useUserField } from '@/_services/user/hooks';
import { useSilentFetch } from '@/core/queries/useFetch';
import { useDispatchAndWait } from '@/core/saga/useDispatchAndWait';
import { acceptRebateAction, getRebateAvailableStatusAction } from './actions';
import { getRebateAvailableSelector } from './selectors';

/** The rebate on the player's bets, and whether it can be collected. */
export function useRebate() {
  const dispatchAndWait = useDispatchAndWait();
  const rebate = useUserField('bet_cashback') ?? 0;
  const isAvailable = useSelector(getRebateAvailableSelector);
  const query = rebate ? getRebateAvailableStatusAction() : undefined;
  // Until the rebate can be collected, checks again whenever it has changed.
  useSilentFetch(query, isAvailable ? undefined : rebate);
  return { rebate, isAvailable: isAvailable && rebate > 0, collect: () => dispatchAndWait(acceptRebateAction()) };
}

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
  // Until it can be collected, checks again whenever the rebate has changed.
  useSilentFetch(query, isAvailable || rebate);
  return { rebate, isAvailable: isAvailable && rebate > 0, collect: () => dispatchAndWait(acceptRebateAction()) };
}

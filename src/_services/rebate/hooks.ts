import { useSelector } from 'react-redux';
import { useUserField } from '@/_services/user/hooks';
import { useFetch } from '@/core/queries/useFetch';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { useWork } from '@/core/saga/useWork';
import { acceptRebateAction, getRebateAvailableStatusAction } from './actions';
import { getRebateAvailableSelector } from './selectors';

/** What has come back of the player's bets, and whether it can be turned into money. */
export function useRebate() {
  const work = useWork();
  const rebate = useUserField('bet_cashback') ?? 0;
  const isAvailable = useSelector(getRebateAvailableSelector);
  const question = rebate ? getRebateAvailableStatusAction() : undefined;
  // Until it can, each bet may have brought what was missing.
  useFetch(ERequestStatus.FULFILLED, question, isAvailable || rebate);
  return { rebate, isAvailable: isAvailable && rebate > 0, collect: () => work(acceptRebateAction()) };
}

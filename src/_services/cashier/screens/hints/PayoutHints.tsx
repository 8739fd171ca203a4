import { useEffect } from 'react';
import { View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { getUserBalanceState } from '@/_services/user/selectors';
import { useFetch } from '@/core/queries/useFetch';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { useOnChange } from '@/core/useOnChange';
import { clearPayoutHintAction, getPayoutHintAction } from '../../actions';
import { ECashierModalNames, useCashierModal } from '../../modals';
import { getCashierPayoutHintDateSelector, getCashierPayoutHintGiftsToCancelSelector } from '../../selectors';
import { Hint } from './Hint';
import { HINT_HEIGHT } from './HintMessage';
import { usePayoutHintError, usePayoutHintSuccess, usePayoutHintWarning } from './usePayoutHint';

/** One card at most, by the first thing that the player should know before a payout. */
export function PayoutHints() {
  usePayoutHintRequest();
  const isAnswered = useSelector(getCashierPayoutHintDateSelector) !== undefined;
  const giftsToCancel = useSelector(getCashierPayoutHintGiftsToCancelSelector);
  const showGifts = useCashierModal(ECashierModalNames.cashierPayoutUnusedBonus);
  const titles = giftsToCancel?.map(({ title }) => title).join('\n');
  // Each list is told of once.
  useOnChange(() => {
    if (giftsToCancel?.length) showGifts({ giftsToCancel });
  }, titles);

  const error = usePayoutHintError();
  const warning = usePayoutHintWarning();
  const success = usePayoutHintSuccess();
  const hint = error ?? warning ?? success;
  if (hint) return <Hint {...hint} />;
  // Its room is kept, so that the cashier's page doesn't move under the finger.
  return !isAnswered && <View style={{ height: HINT_HEIGHT }} />;
}

/** A payout, and whatever else changes the balance, changes what the next one needs. */
function usePayoutHintRequest() {
  const dispatch = useDispatch();
  useFetch(ERequestStatus.FULFILLED, getPayoutHintAction(), useSelector(getUserBalanceState));
  useEffect(() => () => void dispatch(clearPayoutHintAction()), [dispatch]);
}

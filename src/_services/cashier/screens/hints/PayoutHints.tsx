import { useEffect, useEffectEvent } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { clearPayoutHintAction, getPayoutHintAction } from '../../actions';
import { ECashierModalNames, useCashierModal } from '../../modals';
import { getCashierPayoutHintGiftsToCancelSelector } from '../../selectors';
import { Hint } from './Hint';
import { usePayoutHintError, usePayoutHintSuccess, usePayoutHintWarning } from './usePayoutHint';

/** One card at most, by the first thing that the player should know before a payout. */
export function PayoutHints() {
  const dispatch = useDispatch();
  useEffect(() => {
    dispatch(getPayoutHintAction());
    return () => void dispatch(clearPayoutHintAction());
  }, [dispatch]);

  const giftsToCancel = useSelector(getCashierPayoutHintGiftsToCancelSelector);
  const showGifts = useCashierModal(ECashierModalNames.cashierPayoutUnusedBonus);
  const warn = useEffectEvent(() => {
    if (giftsToCancel?.length) showGifts({ giftsToCancel });
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: each list is told of once
  useEffect(() => warn(), [giftsToCancel]);

  const error = usePayoutHintError();
  const warning = usePayoutHintWarning();
  const success = usePayoutHintSuccess();
  const hint = error ?? warning ?? success;
  return hint && <Hint {...hint} />;
}

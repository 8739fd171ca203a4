import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { useUserCurrency, useUserField } from '@/_services/user/hooks';
import { getUserBalanceState } from '@/_services/user/selectors';
import { useSilentFetch } from '@/core/queries/useFetch';
import { useEffectOn } from '@/core/useEffectOn';
import { clearPayoutHintAction, getPayoutHintAction } from '../../actions';
import { ECashierModalNames, useCashierModal } from '../../modals';
import { getCashierPayoutHintDateSelector, getCashierPayoutHintGiftsToCancelSelector } from '../../selectors';
import { Hint } from './Hint';
import { MIN_HINT_HEIGHT } from './HintMessage';
import { usePayoutHintError, usePayoutHintSuccess, usePayoutHintWarning } from './usePayoutHint';

/** Shows at most one card about the next payout: an error, else a warning, else the available amount. */
export function PayoutHints() {
  usePayoutHintRequest();
  const isLoaded = useSelector(getCashierPayoutHintDateSelector) !== undefined;
  const giftsToCancel = useSelector(getCashierPayoutHintGiftsToCancelSelector);
  const showGifts = useCashierModal(ECashierModalNames.cashierPayoutUnusedBonus);
  const currency = useUserCurrency();
  const [initialCurrency] = useState(currency);
  const giftTitles = giftsToCancel?.map(({ title }) => title).join('\n');
  useEffectOn(() => {
    // After a change of currency, the cashier page reloads and shows the deposit form.
    const isLeavingPayout = currency !== initialCurrency;
    if (giftsToCancel?.length && !isLeavingPayout) showGifts({ giftsToCancel });
  }, giftTitles);

  const error = usePayoutHintError();
  const warning = usePayoutHintWarning();
  const success = usePayoutHintSuccess();
  const hint = error ?? warning ?? success;
  if (hint) return <Hint {...hint} />;
  // Reserves the space, so that the cashier page doesn't jump.
  return !isLoaded && <View style={{ height: MIN_HINT_HEIGHT }} />;
}

function usePayoutHintRequest() {
  const dispatch = useDispatch();
  useSilentFetch(getPayoutHintAction(), useSelector(getUserBalanceState), useUserField('personality_confirmed'));
  useEffect(() => () => void dispatch(clearPayoutHintAction()), [dispatch]);
}

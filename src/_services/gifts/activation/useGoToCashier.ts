import { useDispatch, useSelector } from 'react-redux';
import { getOnboardingRegistrationState } from '@/_services/gifts/onboarding/selectors';
import { EOnboardingHintTypes } from '@/_services/gifts/onboarding/types';
import { go } from '@/core/routing/history';
import { removeAllModal } from '@/system/modals/actions';

/** Leaves all windows behind and opens the cashier. */
export function useGoToCashier() {
  const dispatch = useDispatch();
  return () => {
    dispatch(removeAllModal());
    go('/account/cashier');
  };
}

/**
 * For a window that the cashier itself may have opened: then the player stays there, and while the cashier's hint about
 * gifts is up, only the window `hide` goes.
 */
export function useGoOnToCashier(hide: () => void, stayOnPage = false) {
  const dispatch = useDispatch();
  const hint = useSelector(getOnboardingRegistrationState);
  return () => {
    if (hint === EOnboardingHintTypes.CASHIER_GIFT_HINT) hide();
    else dispatch(removeAllModal());
    if (!stayOnPage) go('/account/cashier');
  };
}

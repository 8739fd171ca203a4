import { useDispatch, useSelector } from 'react-redux';
import { go } from '@/core/routing/history';
import { removeAllModal } from '@/system/modals/actions';
import { getOnboardingRegistrationState } from '../onboarding/selectors';
import { EOnboardingHintTypes } from '../onboarding/types';

/** Returns a function that closes all modals and opens the cashier. */
export function useGoToCashier() {
  const dispatch = useDispatch();
  return () => {
    dispatch(removeAllModal());
    go('/account/cashier');
  };
}

/** Like `useGoToCashier`, for the modal with a gift's details. With `stayOnPage`, the cashier isn't opened. */
export function useLeaveGiftDetails(closeDetails: () => void, stayOnPage = false) {
  const dispatch = useDispatch();
  const shownHint = useSelector(getOnboardingRegistrationState);
  return () => {
    // This hint points at the modal below, where bonuses are selected. So only the details close.
    if (shownHint === EOnboardingHintTypes.CASHIER_GIFT_HINT) closeDetails();
    else dispatch(removeAllModal());
    if (!stayOnPage) go('/account/cashier');
  };
}

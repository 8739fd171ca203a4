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

/**
 * Like `useGoToCashier`, for the modal with a gift's details, which `hide` closes. With `stayOnPage`, the cashier isn't
 * opened.
 */
export function useLeaveGiftDetails(hide: () => void, stayOnPage = false) {
  const dispatch = useDispatch();
  const hint = useSelector(getOnboardingRegistrationState);
  return () => {
    // The cashier's onboarding explains the modal below the details. That modal stays open, so only the details close.
    if (hint === EOnboardingHintTypes.CASHIER_GIFT_HINT) hide();
    else dispatch(removeAllModal());
    if (!stayOnPage) go('/account/cashier');
  };
}

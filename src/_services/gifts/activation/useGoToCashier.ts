import { useDispatch, useSelector } from 'react-redux';
import { go } from '@/core/routing/history';
import { removeAllModal } from '@/system/modals/actions';
import { getOnboardingRegistrationState } from '../onboarding/selectors';
import { EOnboardingHintTypes } from '../onboarding/types';

/** Closes all modals and opens the cashier. */
export function useGoToCashier() {
  const dispatch = useDispatch();
  return () => {
    dispatch(removeAllModal());
    go('/account/cashier');
  };
}

/**
 * For modals that may have been opened on the cashier page. `stayOnPage` keeps the player there. During the cashier's
 * onboarding only this modal is closed.
 */
export function useReturnToCashier(hide: () => void, stayOnPage = false) {
  const dispatch = useDispatch();
  const hint = useSelector(getOnboardingRegistrationState);
  return () => {
    if (hint === EOnboardingHintTypes.CASHIER_GIFT_HINT) hide();
    else dispatch(removeAllModal());
    if (!stayOnPage) go('/account/cashier');
  };
}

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
 * Returns a function that closes all modals and opens the cashier. `stayOnPage` prevents the navigation, for modals on
 * the cashier page. During the cashier's onboarding only the current modal closes, by `hide`.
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

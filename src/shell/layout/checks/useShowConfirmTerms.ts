import { useEffect, useRef } from 'react';
import { useSelector } from 'react-redux';
import {
  getUserPrivacyPolicyAcceptedSelector,
  getUserTerms,
  getUserTermsAcceptedSelector,
} from '@/_services/user/selectors';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { useLocation } from '@/core/routing/Router';
import { useIsOfflineScreenShown } from '@/platform/reachability';
import { isModalExist } from '@/system/modals/selectors';
import { EPrivacyAndTerms, ESystemModalNames, useSystemModal, useSystemModalClose } from '@/system/modals/system';
import { isAlwaysAccessible } from '../../isAlwaysAccessible';
import { useGetCurrentRoute } from '../../routes/hooks';

export function useShowConfirmTerms() {
  useAcceptanceModal(useSelector(getUserTermsAcceptedSelector), EPrivacyAndTerms.termsAndConditions);
}

/** Call this after `useShowConfirmTerms`, so that players accept changed terms first. */
export function useShowConfirmLicenseModal() {
  useAcceptanceModal(useSelector(getUserPrivacyPolicyAcceptedSelector), EPrivacyAndTerms.privacyPolicy);
}

function useAcceptanceModal(isAccepted: unknown, mode: EPrivacyAndTerms) {
  const show = useSystemModal(ESystemModalNames.confirmLicenseModal);
  const hide = useSystemModalClose(ESystemModalNames.confirmLicenseModal);

  // Rerenders when the modal closes.
  useSelector(isModalExist(ESystemModalNames.confirmLicenseModal));
  const { key } = useLocation();
  const getCurrentRoute = useGetCurrentRoute();
  const hasLoadingFailed = useSelector(getUserTerms).status === ERequestStatus.REJECTED;
  const isOffline = useIsOfflineScreenShown();
  const shownForKey = useRef<string>(undefined);

  // Runs after every render: a modal that was closed without accepting opens again.
  useEffect(() => {
    if (isAccepted !== false) return;
    const route = getCurrentRoute();
    // The form for missing fields may contain the consent itself, and the modal would cover it.
    if (route.screen === 'FillRequiredFieldsPage') {
      hide();
      return;
    }
    if (isAlwaysAccessible(route)) return;
    if (isOffline) {
      shownForKey.current = undefined;
      return;
    }
    // After the terms failed to load, the modal opens again only on the next page, or after the offline screen.
    if (hasLoadingFailed && shownForKey.current === key) return;
    shownForKey.current = key;
    show({ mode });
  });
}

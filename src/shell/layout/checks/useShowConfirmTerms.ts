import { useEffect, useRef } from 'react';
import { useSelector } from 'react-redux';
import {
  getUserPrivacyPolicyAcceptedSelector,
  getUserTerms,
  getUserTermsAcceptedSelector,
} from '@/_services/user/selectors';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { history } from '@/core/routing/history';
import { useLocation } from '@/core/routing/Router';
import { EPrivacyAndTerms, ESystemModalNames, useSystemModal, useSystemModalClose } from '@/system/modals/system';
import { isAlwaysAccessible } from '../../isAlwaysAccessible';
import { REQUIRED_FIELDS_PAGE } from '../../useMissingField';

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

  const { key } = useLocation();
  const hasLoadingFailed = useSelector(getUserTerms).status === ERequestStatus.REJECTED;
  const shownForKey = useRef<string>(undefined);

  // Runs after every render: a modal that was closed without accepting opens again.
  useEffect(() => {
    if (isAccepted !== false) return;
    // Not from `useLocation`: another check may have redirected since the render.
    const { pathname } = history.location;
    // The form for missing fields may contain the consent itself, and the modal would cover it.
    if (pathname.includes(REQUIRED_FIELDS_PAGE)) {
      hide();
      return;
    }
    if (isAlwaysAccessible(pathname)) return;
    // After the terms failed to load, the modal opens again only on the next page.
    if (hasLoadingFailed && shownForKey.current === key) return;
    shownForKey.current = key;
    show({ mode });
  });
}

import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import { getTermsData } from '@/_services/user/actions';
import {
  getUserPrivacyPolicyAcceptedSelector,
  getUserTerms,
  getUserTermsAcceptedSelector,
  isAcceptanceMissingSelector,
} from '@/_services/user/selectors';
import { useFetch } from '@/core/queries/useFetch';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { useLocation } from '@/core/routing/Router';
import { isModalExist } from '@/system/modals/selectors';
import { EPrivacyAndTerms, ESystemModalNames, useSystemModal, useSystemModalClose } from '@/system/modals/system';
import { isAlwaysAccessible } from '../../isAlwaysAccessible';
import { useGetCurrentRoute } from '../../routes/hooks';

export function useShowConfirmTerms() {
  const isAccepted = useSelector(getUserTermsAcceptedSelector);
  const isPrivacyAccepted = useSelector(getUserPrivacyPolicyAcceptedSelector);
  const isAcceptanceMissing = useSelector(isAcceptanceMissingSelector);
  // Here and not in the modal, since a failed request is repeated while the modal is closed. After an acceptance, the
  // terms are fetched again if another one is missing.
  const { status } = useSelector(getUserTerms);
  useFetch(status, isAcceptanceMissing ? getTermsData() : undefined, isAccepted, isPrivacyAccepted);
  useAcceptanceModal(isAccepted, EPrivacyAndTerms.termsAndConditions);
}

/** Call this after `useShowConfirmTerms`, so that players accept changed terms first. */
export function useShowConfirmLicenseModal() {
  useAcceptanceModal(useSelector(getUserPrivacyPolicyAcceptedSelector), EPrivacyAndTerms.privacyPolicy);
}

function useAcceptanceModal(isAccepted: unknown, mode: EPrivacyAndTerms) {
  const show = useSystemModal(ESystemModalNames.confirmLicenseModal);
  const hide = useSystemModalClose(ESystemModalNames.confirmLicenseModal);

  // Rerenders when the modal closes, and on every page.
  useSelector(isModalExist(ESystemModalNames.confirmLicenseModal));
  useLocation();
  const getCurrentRoute = useGetCurrentRoute();
  const hasLoadingFailed = useSelector(getUserTerms).status === ERequestStatus.REJECTED;

  // Runs after every render: a modal that was closed without accepting opens again.
  useEffect(() => {
    if (isAccepted !== false) return;
    const route = getCurrentRoute();
    // The form for missing fields may contain the consent itself, and the modal would cover it.
    if (route.screen === 'FillRequiredFieldsPage') hide();
    // Without the terms, the player could neither accept them nor leave the modal. It opens when they have loaded.
    else if (!hasLoadingFailed && !isAlwaysAccessible(route)) show({ mode });
  });
}

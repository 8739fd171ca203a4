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
import { REQUIRED_FIELDS_PAGE } from '../../useMissingField';

/** The player accepts changed terms before playing on; the documents themselves stay readable. */
export function useShowConfirmTerms() {
  useAcceptance(useSelector(getUserTermsAcceptedSelector), EPrivacyAndTerms.termsAndConditions, [
    'termsandconditions',
    'dataprotectionpolicy',
  ]);
}

/** Both share one modal, so the privacy policy follows once the terms are accepted. */
export function useShowConfirmLicenseModal() {
  useAcceptance(useSelector(getUserPrivacyPolicyAcceptedSelector), EPrivacyAndTerms.privacyPolicy, ['privacypolicy']);
}

function useAcceptance(isAccepted: unknown, mode: EPrivacyAndTerms, documents: string[]) {
  const show = useSystemModal(ESystemModalNames.confirmLicenseModal);
  const hide = useSystemModalClose(ESystemModalNames.confirmLicenseModal);

  const { key } = useLocation();
  const areTermsMissing = useSelector(getUserTerms).status === ERequestStatus.REJECTED;
  const shownAt = useRef<string>(undefined);

  // Without a list of dependencies: a modal that was closed without an answer comes back with the next change.
  useEffect(() => {
    if (isAccepted !== false) return;
    const { pathname } = history.location;
    if (pathname.includes(REQUIRED_FIELDS_PAGE)) hide();
    else if (!documents.some((document) => pathname.includes(document))) {
      // What couldn't be asked for here is asked for again on the next page, not with every change of the balance.
      if (areTermsMissing && shownAt.current === key) return;
      shownAt.current = key;
      show({ mode });
    }
  });
}

import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import { getUserWealthDeclarationSelector } from '@/_services/user/selectors';
import { go } from '@/core/routing/history';
import { useGetLocation } from '@/core/routing/hooks';
import { useLocation } from '@/core/routing/Router';
import { isLegalDocument } from '../../isLegalDocument';
import { useIsFieldMissing } from '../../useMissingField';

/** Redirects to the source-of-wealth declaration until it is sent. Missing account details come first. */
export function useShowSourceOfWealth() {
  const { pathname } = useLocation();
  const { getLocationWithoutLang } = useGetLocation();
  const isRequired = useSelector(getUserWealthDeclarationSelector) === 'required';
  const isFieldMissing = useIsFieldMissing();

  useEffect(() => {
    const isOpen = getLocationWithoutLang(pathname).startsWith('/source-of-wealth');
    if (isRequired && !isFieldMissing && !isOpen && !isLegalDocument(pathname))
      go('/source-of-wealth', { replace: true });
  }, [isRequired, isFieldMissing, pathname, getLocationWithoutLang]);
}

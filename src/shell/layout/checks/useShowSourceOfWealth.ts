import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import { getUserWealthDeclarationSelector } from '@/_services/user/selectors';
import { go } from '@/core/routing/history';
import { useGetLocation } from '@/core/routing/hooks';
import { useLocation } from '@/core/routing/Router';
import { isAlwaysAccessible } from '../../isAlwaysAccessible';
import { useIsFieldMissing } from '../../useMissingField';

/** Redirects to the source-of-wealth declaration until it is sent. */
export function useShowSourceOfWealth() {
  const { pathname } = useLocation();
  const { getLocationWithoutLang } = useGetLocation();
  const isRequired = useSelector(getUserWealthDeclarationSelector) === 'required';
  const isFieldMissing = useIsFieldMissing();

  useEffect(() => {
    const path = getLocationWithoutLang(pathname);
    // The password page opens only once, after the sign-in: a player sent away wouldn't get back to it.
    const mayStay = ['/source-of-wealth', '/create-password'].some((start) => path.startsWith(start));
    if (isRequired && !isFieldMissing && !mayStay && !isAlwaysAccessible(pathname))
      go('/source-of-wealth', { replace: true });
  }, [isRequired, isFieldMissing, pathname, getLocationWithoutLang]);
}

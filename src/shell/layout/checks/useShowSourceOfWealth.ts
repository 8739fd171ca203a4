import { useSelector } from 'react-redux';
import { getUserWealthDeclarationSelector } from '@/_services/user/selectors';
import { go } from '@/core/routing/history';
import { useLocation } from '@/core/routing/Router';
import { useEffectOn } from '@/core/useEffectOn';
import { isAlwaysAccessible } from '../../isAlwaysAccessible';
import { useGetCurrentRoute } from '../../routes/hooks';
import { useIsFieldMissing } from '../../useMissingField';

/** Redirects to the source-of-wealth declaration until it is sent. */
export function useShowSourceOfWealth() {
  const getCurrentRoute = useGetCurrentRoute();
  const isRequired = useSelector(getUserWealthDeclarationSelector) === 'required';
  const isFieldMissing = useIsFieldMissing();

  const openDeclaration = () => {
    const route = getCurrentRoute();
    const mayStay =
      route.screen === 'SourceOfWealth' ||
      // The password page opens only once, after the sign-in: a player sent away wouldn't get back to it.
      route.screen === 'CreateNewPasswordPage' ||
      isAlwaysAccessible(route);
    if (isRequired && !isFieldMissing && !mayStay) go('/source-of-wealth', { replace: true });
  };
  useEffectOn(openDeclaration, isRequired, isFieldMissing, useLocation().pathname);
}

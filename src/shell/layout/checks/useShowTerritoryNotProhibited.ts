import { useLayoutEffect } from 'react';
import { useSelector } from 'react-redux';
import { getInitDataDisabledLoginSelector, getInitDataDisabledRegistrationSelector } from '@/core/init-data/selectors';
import { useGetLocation } from '@/core/routing/hooks';
import { useLocation } from '@/core/routing/Router';
import { ESystemModalNames, useSystemModal } from '@/system/modals/system';

/** Shows a modal on the pages for sign-in and registration if these are disabled for the country. */
export function useShowTerritoryNotProhibited() {
  const { pathname } = useLocation();
  const { getLocationWithoutLang } = useGetLocation();
  const isLoginBarred = useSelector(getInitDataDisabledLoginSelector);
  const isRegistrationBarred = useSelector(getInitDataDisabledRegistrationSelector);
  const show = useSystemModal(ESystemModalNames.territoryNotProhibitedModal);

  const path = getLocationWithoutLang(pathname);
  const isLogin = path.startsWith('/login');
  const isBarred = (isLoginBarred && isLogin) || (isRegistrationBarred && path.startsWith('/registration'));
  // A layout effect runs before the other checks, so this modal opens first.
  useLayoutEffect(() => {
    if (isBarred) show({ isLogin });
  });
}

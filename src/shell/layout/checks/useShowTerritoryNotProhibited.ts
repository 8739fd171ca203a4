import { useLayoutEffect } from 'react';
import { useSelector } from 'react-redux';
import { getInitDataDisabledLoginSelector, getInitDataDisabledRegistrationSelector } from '@/core/init-data/selectors';
import { useGetLocation } from '@/core/routing/hooks';
import { useLocation } from '@/core/routing/Router';
import { ESystemModalNames, useSystemModal } from '@/system/modals/system';

/** Sign-in and registration can be barred for a country. */
export function useShowTerritoryNotProhibited() {
  const { pathname } = useLocation();
  const { getLocationWithoutLang } = useGetLocation();
  const isLoginBarred = useSelector(getInitDataDisabledLoginSelector);
  const isRegistrationBarred = useSelector(getInitDataDisabledRegistrationSelector);
  const show = useSystemModal(ESystemModalNames.territoryNotProhibitedModal);

  const path = getLocationWithoutLang(pathname);
  const isLogin = path.startsWith('/login');
  const isBarred = (isLoginBarred && isLogin) || (isRegistrationBarred && path.startsWith('/registration'));
  // Before the other checks, so that this modal stands in front of theirs.
  useLayoutEffect(() => {
    if (isBarred) show({ isLogin });
  });
}

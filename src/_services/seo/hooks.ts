/*
 * Gives components the SEO data in the store, either by just reading it or by also requesting it
 * for the present path. Both hooks return null while the SEO service is disabled.
 */
import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { useUserIsLogged } from '@/_services/user/hooks';
import { EInitDataServices } from '@/core/init-data/enums';
import { getIsServiceEnabledSelector } from '@/core/init-data/selectors';
import { useLang } from '@/core/language/hooks';
import { useGetLocation } from '@/core/routing/hooks';
import { useLocation } from '@/core/routing/Router';
import { getSEODataAction } from './actions';
import { getSEODataSelector } from './selectors';

/** What the server says about the present page, or null. */
export function useSeoData() {
  const isEnabled = useSelector(getIsServiceEnabledSelector(EInitDataServices.SEO));
  const data = useSelector(getSEODataSelector);
  return isEnabled ? data : null;
}

/** As `useSeoData`, and asks for it; the server has it for visitors only. */
export function useGetSeoData() {
  const dispatch = useDispatch();
  const isLogged = useUserIsLogged();
  // Concerns the request only. The hook's result does not depend on the login, so data already in
  // the store is still returned to a logged-in player.
  const isAsked = useSelector(getIsServiceEnabledSelector(EInitDataServices.SEO)) && !isLogged;
  const lang = useLang() ?? '';
  const { pathname } = useLocation();
  const url = useGetLocation().getLocationWithoutLang(pathname, true);

  // Asks again when the path or the language changes, and also after a logout, when `isAsked`
  // becomes true.
  useEffect(() => {
    if (isAsked) dispatch(getSEODataAction({ url, lang }));
  }, [isAsked, url, lang, dispatch]);

  return useSeoData();
}

import { useSelector } from 'react-redux';
import { useUserIsLogged } from '@/_services/user/hooks';
import { EInitDataServices } from '@/core/init-data/enums';
import { getIsServiceEnabledSelector } from '@/core/init-data/selectors';
import { useLang } from '@/core/language/hooks';
import { useSilentFetch } from '@/core/queries/useFetch';
import { useGetLocation } from '@/core/routing/hooks';
import { useLocation } from '@/core/routing/Router';
import { getSEODataAction } from './actions';
import { getSEODataSelector } from './selectors';

/** Returns the last loaded page metadata for search engines, or null. */
export function useSeoData() {
  const isEnabled = useSelector(getIsServiceEnabledSelector(EInitDataServices.SEO));
  const data = useSelector(getSEODataSelector);
  return isEnabled ? data : null;
}

/** @public Like `useSeoData`. If nobody is signed in, also loads the current page's metadata. */
export function useGetSeoData() {
  const isEnabled = useSelector(getIsServiceEnabledSelector(EInitDataServices.SEO));
  const isLogged = useUserIsLogged();
  const lang = useLang() ?? '';
  const { pathname } = useLocation();
  const url = useGetLocation().getLocationWithoutLang(pathname);

  useSilentFetch(isEnabled && !isLogged ? getSEODataAction({ url, lang }) : undefined);
  return useSeoData();
}

import { useSelector } from 'react-redux';
import { getInitDataFinanceServiceSelector, getInitDataSportServiceSelector } from '@/core/init-data/selectors';
import { useGetLocation } from '@/core/routing/hooks';
import { useLocation } from '@/core/routing/Router';

/** Returns whether the current path starts with one of `paths`, or is in the sport or finance section. */
export function useIsAtPath(paths: string[]) {
  const { pathname } = useLocation();
  const { getLocationWithoutLang } = useGetLocation();
  const sport = useSelector(getInitDataSportServiceSelector)?.url;
  const finance = useSelector(getInitDataFinanceServiceSelector)?.url;

  const path = getLocationWithoutLang(pathname);
  return [sport, finance, ...paths].some((start) => start && path.startsWith(start));
}

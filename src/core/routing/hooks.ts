import { useCallback, useMemo } from 'react';
import { useSelector } from 'react-redux';
import { getInitDataLangSettingsSelector } from '@/core/init-data/selectors';
import { LocationManager } from './LocationManager';
import { useLocation } from './Router';

export function useGetLocation() {
  const langSettings = useSelector(getInitDataLangSettingsSelector);

  const getLocationWithoutLang = useCallback(
    (location?: string, withoutSearch?: boolean, withoutFirstSeparator?: boolean, addSeparatorToEnd?: boolean) =>
      LocationManager.getLocationWithoutLang({
        location,
        withoutSearch,
        withoutFirstSeparator,
        addSeparatorToEnd,
        langSettings,
      }),
    [langSettings],
  );
  return { getLocationWithoutLang };
}

/** The play-game page, which has no header and no tab bar, writes its games into the query as "gId0" to "gId3". */
export const useIsPlaying = () => useLocation().search.includes('gId');

/** The query of the current place; the same object until its text changes. */
export function useQuery() {
  const { search } = useLocation();
  return useMemo(() => new URLSearchParams(search), [search]);
}

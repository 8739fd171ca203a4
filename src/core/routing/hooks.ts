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

/** Whether the play-game page is open. Its query contains the games as "gId0" to "gId3". */
export const useIsPlaying = () => useLocation().search.includes('gId');

/** Returns the current query. The object changes only with the query. */
export function useQuery() {
  const { search } = useLocation();
  return useMemo(() => new URLSearchParams(search), [search]);
}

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

/** The query of the current place; the same object until its text changes. */
export function useQuery() {
  const { search } = useLocation();
  return useMemo(() => new URLSearchParams(search), [search]);
}

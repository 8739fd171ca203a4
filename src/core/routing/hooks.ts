import { useCallback, useMemo } from 'react';
import { useSelector } from 'react-redux';
import { getInitDataLangSettingsSelector, getInitDataRootLanguageSelector } from '@/core/init-data/selectors';
import { useLang } from '@/core/language/hooks';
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

interface PlaceInLanguage {
  to?: string;
  lang?: string;
}

/**
 * @public Whole paths of the app, in the player's language or another. Whoever only moves or links to a page needs none:
 * the history writes the language.
 */
export function useMakeUrl() {
  const current = useLang();
  const rootLang = useSelector(getInitDataRootLanguageSelector);
  const langSettings = useSelector(getInitDataLangSettingsSelector);

  const makeUrl = useCallback(
    ({ to, lang }: PlaceInLanguage) => LocationManager.makeUrl({ to, lang: lang || current, rootLang }),
    [current, rootLang],
  );
  /** For a path that may begin with a language already. */
  const makeUrlWithNewLang = useCallback(
    ({ to = '/', lang }: PlaceInLanguage) =>
      LocationManager.getLocationWithNewLang(to, lang || current, rootLang, langSettings),
    [current, rootLang, langSettings],
  );
  return { makeUrl, makeUrlWithNewLang };
}

/** The play-game page, which has no header and no tab bar, writes its games into the query as "gId0" to "gId3". */
export const useIsPlaying = () => useLocation().search.includes('gId');

/** The query of the current place; the same object until its text changes. */
export function useQuery() {
  const { search } = useLocation();
  return useMemo(() => new URLSearchParams(search), [search]);
}

/*
 * Gives components the query of the current location, and path functions of `LocationManager` that
 * are already bound to the language data in the store. The functions are memoised, so they change
 * when that language data does, not at each render.
 */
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
  // This object is new at each call. Dependency lists need the function in it, which stays the
  // same while the settings do.
  return { getLocationWithoutLang };
}

/** The query of the play-game page contains the games as "gId0" to "gId3". */
export const useIsPlaying = () => /[?&]gId[0-3]=/.test(useLocation().search);

export function useQuery() {
  const { search } = useLocation();
  // Renders with the same query share this object, so a change made to it would still be there at
  // the next render.
  return useMemo(() => new URLSearchParams(search), [search]);
}

interface LocalizedPath {
  to?: string;
  lang?: string;
}

/** @public Not needed for links and navigation, where the history adds the language. */
export function useMakeUrl() {
  const current = useLang();
  const rootLang = useSelector(getInitDataRootLanguageSelector);
  const langSettings = useSelector(getInitDataLangSettingsSelector);

  // An empty `lang` also falls back to the current language.
  const makeUrl = useCallback(
    ({ to, lang }: LocalizedPath) => LocationManager.makeUrl({ to, lang: lang || current, rootLang }),
    [current, rootLang],
  );
  /** For a path that may already contain a language. */
  const makeUrlWithNewLang = useCallback(
    ({ to = '/', lang }: LocalizedPath) =>
      LocationManager.getLocationWithNewLang(to, lang || current, rootLang, langSettings),
    [current, rootLang, langSettings],
  );
  return { makeUrl, makeUrlWithNewLang };
}

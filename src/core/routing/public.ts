import { useCallback } from 'react';
import { useSelector } from 'react-redux';
import { getInitDataLangSettingsSelector, getInitDataRootLanguageSelector } from '@/core/init-data/selectors';
import { useLang } from '@/core/language/hooks';
import { LocationManager } from './LocationManager';

// What the platform names and no screen uses yet. The first page loads the other hooks, so these stand apart.

interface PlaceInLanguage {
  to?: string;
  lang?: string;
}

/**
 * Whole paths of the app, in the player's language or another. Whoever only moves or links to a page needs none:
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

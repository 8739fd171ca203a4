import { useCallback } from 'react';
import { useSelector } from 'react-redux';
import { getInitDataLangSettingsSelector, getInitDataRootLanguageSelector } from '@/core/init-data/selectors';
import { useLang } from '@/core/language/hooks';
import { LocationManager } from './LocationManager';

// A hook that the platform specifies and no screen uses yet. The separate file keeps it out of the first bundle.

interface LocalizedPath {
  to?: string;
  lang?: string;
}

/** Creates complete paths with a language. Not needed for links and navigation: the history adds the language. */
export function useMakeUrl() {
  const current = useLang();
  const rootLang = useSelector(getInitDataRootLanguageSelector);
  const langSettings = useSelector(getInitDataLangSettingsSelector);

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

import { useCallback, useMemo } from 'react';
import { useSelector } from 'react-redux';
import {
  getInitDataLangSettingsSelector,
  getInitDataLanguageSelector,
  getInitDataRootLanguageSelector,
} from '@/core/init-data/selectors';
import { type GoOptions, history } from './history';
import { LocationManager } from './LocationManager';
import { useLocation } from './Router';

interface Target {
  to: string;
  /** The current language when it is not given. */
  lang?: string;
}

/** Builds in-app paths in the player's language. Effects may depend on both functions. */
export function useMakeUrl() {
  const current = useSelector(getInitDataLanguageSelector);
  const rootLang = useSelector(getInitDataRootLanguageSelector);
  const langSettings = useSelector(getInitDataLangSettingsSelector);

  const makeUrl = useCallback(
    ({ to, lang }: Target) => LocationManager.makeUrl({ to, lang: lang || current, rootLang }),
    [current, rootLang],
  );
  const makeUrlWithNewLang = useCallback(
    ({ to, lang }: Target) => LocationManager.getLocationWithNewLang(to, lang || current, rootLang, langSettings),
    [current, rootLang, langSettings],
  );
  return { makeUrl, makeUrlWithNewLang };
}

/** `const go = useGo(); go('/account/cashier');` moves to a path in the player's language. Effects may depend on it. */
export function useGo() {
  const { makeUrl } = useMakeUrl();
  return useCallback(
    (to: string, { replace, state }: GoOptions = {}) => history[replace ? 'replace' : 'push'](makeUrl({ to }), state),
    [makeUrl],
  );
}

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

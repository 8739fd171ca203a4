/*
 * Supplies the props that tab bar items get from their named behaviour: language, support, logout
 * and search. Each hook reads the location, the store or the translations and returns a press
 * handler, with an active state, icon, title or content where needed. `useSpecs` collects the
 * results by name. Navigation reads `historyInstance.instance` at the time of the press, not
 * during rendering.
 */
import { useTranslation } from 'react-i18next';
import { useDispatch, useSelector } from 'react-redux';
import { useLocation } from 'react-router';
import { userAuthLogout } from '@/_services/auth/authentication/actions';
import { ENavigationSpec } from '@/core/init-data/enums';
import { getInitDataLangSettingsBySlug, getInitDataMediaUrlSelector } from '@/core/init-data/selectors';
import { historyInstance } from '@/core/routing/history';
import { useGetLocation, useMakeUrl } from '@/core/routing/hooks';
import { SearchBox } from './SearchBox';
import type { SpecProps } from './types';

/**
 * Without a current language the result has no `iconSvg` key, so spreading it leaves an existing
 * icon alone.
 */
function useLangSpec(): SpecProps {
  const { pathname } = useLocation();
  const { makeUrl } = useMakeUrl();
  const { getLocationWithoutLang } = useGetLocation();
  const language = useSelector(getInitDataLangSettingsBySlug);
  const url = useSelector(getInitDataMediaUrlSelector);

  const path = getLocationWithoutLang(pathname);
  return {
    isActive: path === '/language',
    // The current path goes along as `nextPathName` in the history state, without its language
    // part and without the query.
    onClick: () => historyInstance.instance.push(makeUrl({ to: '/language' }), { nextPathName: path }),
    ...(language && { iconSvg: { name: language.icon, url, isPicture: true } }),
  };
}

/**
 * Extends `useLangSpec` by a title such as "Language: English", or just "Language" while no
 * current language is known.
 */
function useLangFullSpec(): SpecProps {
  const { t } = useTranslation();
  const language = useSelector(getInitDataLangSettingsBySlug);
  return { ...useLangSpec(), title: [t('Language'), language?.label].filter(Boolean).join(': ') };
}

function useSupportSpec(): SpecProps {
  const { pathname } = useLocation();
  return {
    isActive: pathname === '/support',
    onClick: () => historyInstance.instance.push('/support'),
  };
}

function useLogoutSpec(): SpecProps {
  const dispatch = useDispatch();
  const { makeUrl } = useMakeUrl();
  return {
    // The move to "/" is handed to the logout action as its `callback` and isn't started here.
    onClick: () =>
      dispatch(userAuthLogout({ goToUrl: '/', callback: () => historyInstance.instance.push(makeUrl({ to: '/' })) })),
  };
}

function useSearchSpec(): SpecProps {
  const { pathname } = useLocation();
  const { makeUrl } = useMakeUrl();
  const { getLocationWithoutLang } = useGetLocation();

  // Any path containing "live-casino" searches that section, and all others fall back to "casino",
  // even outside both: "/promo" leads to "/search/casino".
  const section = getLocationWithoutLang(pathname).includes('live-casino') ? 'live-casino' : 'casino';
  return {
    onClick: () => historyInstance.instance.push(makeUrl({ to: `/search/${section}` })),
    children: <SearchBox />,
  };
}

/** The behaviour that an item of the server's lists can name. */
export function useSpecs(): Partial<Record<ENavigationSpec, SpecProps>> {
  // All hooks run on every render in this fixed order, as React requires, even if no item uses
  // them. `useLangSpec` runs twice, since `useLangFullSpec` calls it as well.
  return {
    [ENavigationSpec.LANG]: useLangSpec(),
    [ENavigationSpec.LANG_FULL]: useLangFullSpec(),
    [ENavigationSpec.SUPPORT]: useSupportSpec(),
    [ENavigationSpec.LOGOUT]: useLogoutSpec(),
    [ENavigationSpec.SEARCH]: useSearchSpec(),
  };
}

import type { Path } from 'history';
import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import { getInitDataLangSettingsSelector, getInitDataRootLanguageSelector } from '@/core/init-data/selectors';
import { useLang } from '@/core/language/hooks';
import { cookieManager } from '@/core/storage/cookieManager';
import { ECookiesNames } from '@/core/storage/keys';
import { history } from './history';
import { LocationManager } from './LocationManager';
import { useLocation } from './Router';

/** Redirects visitors to the sign-in page, or to registration if nobody has ever signed in on this phone. */
export function RedirectNotLoggedUser() {
  const lang = useLang();
  const rootLang = useSelector(getInitDataRootLanguageSelector);
  const langSettings = useSelector(getInitDataLangSettingsSelector);
  const { key } = useLocation();

  useEffect(() => {
    getRedirectNotLoggedUserParams(lang, rootLang, langSettings).then(({ pathname, nextPathName }) => {
      if (history.location.key !== key) return;
      // If the player has just gone back from the sign-in page, goes back once more instead of showing it again.
      const isGoingBack = history.index > 0 && history.hasComeBackFrom(pathname);
      // Needed even before going back: the previous page may also call `hasComeBackFrom`.
      history.replace(pathname, { nextPathName });
      if (isGoingBack) history.goBack();
    });
  }, [key, lang, rootLang, langSettings]);

  return null;
}

export async function getRedirectNotLoggedUserParams(
  lang: string | undefined,
  rootLang: string | undefined,
  langSettings: readonly { slug: string }[] | undefined,
  location: Pick<Path, 'pathname' | 'search'> = history.location,
) {
  /** Whether somebody has signed in on this phone before. */
  const isTutorPassed = Boolean(await cookieManager.getValue(ECookiesNames.TUTOR_PASSED));
  return {
    pathname: LocationManager.makeUrl({ to: isTutorPassed ? '/login' : '/registration', lang, rootLang }),
    nextPathName: LocationManager.getLocationWithoutLang({
      location: location.pathname + location.search,
      langSettings,
    }),
    isTutorPassed,
  };
}

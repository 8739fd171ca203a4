import { useEffectEvent } from 'react';
import { useSelector } from 'react-redux';
import { useUserIsLogged } from '@/_services/user/hooks';
import {
  getInitDataMainSectionSelector,
  getInitDataSectionDefaultSelector,
  getInitDataServicesSelector,
} from '@/core/init-data/selectors';
import { useTranslation } from '@/core/language/useTranslation';
import { logFailure } from '@/core/log';
import { go, history } from '@/core/routing/history';
import { useGetLocation } from '@/core/routing/hooks';
import { getCurrentSection, getRawLocationSectionUrl } from '@/core/routing/lastLocation';
import { useLocation } from '@/core/routing/Router';
import { useEffectOn } from '@/core/useEffectOn';

/** Sections that can be the start page. "finance" is the trading page. */
const SECTIONS: string[] = ['casino', 'livedealers', 'sport', 'finance'];

/** Returns the landing page's tiles, and redirects to another start page if there is one. */
export function useSuperMain() {
  const { t } = useTranslation();
  const isLogged = useUserIsLogged();
  const enabledServices = useSelector(getInitDataServicesSelector) ?? {};
  const mainSection = useSelector(getInitDataMainSectionSelector);
  const defaultUrl = useSelector(getInitDataSectionDefaultSelector);
  const path = useGetLocation().getLocationWithoutLang(useLocation().pathname);

  const findStartUrl = useEffectEvent((lastSectionUrl = '') => {
    const { casino, livedealers, sport, finance } = enabledServices;
    const enabledSectionUrl = getCurrentSection(lastSectionUrl, enabledServices);
    if (!casino && !livedealers && sport) return sport.url || enabledSectionUrl || defaultUrl;

    // The trading page redirects to "/" if the player may not use it. Redirecting back would cause a loop.
    const isBackFromTrading = history.action === 'REPLACE' && finance?.url && enabledSectionUrl?.includes(finance.url);
    if (isLogged && path === '/' && mainSection && SECTIONS.includes(mainSection) && !isBackFromTrading) {
      // For signed-in players, "/" shows the home page instead of this one.
      return enabledSectionUrl || enabledServices[mainSection]?.url || '/';
    }
  });

  const openStartPage = () => {
    let isCancelled = false;
    // Delayed, so that several changes in a row cause only one redirect.
    const timer = setTimeout(() => {
      getRawLocationSectionUrl()
        .then((lastSectionUrl) => {
          if (isCancelled) return;
          const url = findStartUrl(lastSectionUrl);
          if (url) go(url, { replace: true });
        })
        .catch(logFailure);
    });
    return () => {
      isCancelled = true;
      clearTimeout(timer);
    };
  };
  useEffectOn(openStartPage, history.action, enabledServices, isLogged, path, mainSection);

  const tiles = [
    { type: 'sport', link: '/sports', title: t('Sports'), kind: 'gradient-1' },
    { type: 'livedealers', link: '/live-casino', title: t('Live Dealers'), kind: 'gradient-2' },
    { type: 'casino', link: '/casino', title: t('Casino'), kind: 'gradient-3' },
    { type: 'bonuses', link: '/statuses', title: t('Bonuses'), kind: 'gradient-4' },
  ] as const;
  return { tiles, isLogged, enabledServices };
}

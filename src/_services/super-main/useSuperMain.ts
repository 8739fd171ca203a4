import { useEffectEvent } from 'react';
import { useSelector } from 'react-redux';
import { useUserIsLogged } from '@/_services/user/hooks';
import { useTranslation } from '@/core/i18n/useTranslation';
import {
  getInitDataMainSectionSelector,
  getInitDataSectionDefaultSelector,
  getInitDataServicesSelector,
} from '@/core/init-data/selectors';
import { logFailure } from '@/core/log';
import { go, history } from '@/core/routing/history';
import { useGetLocation } from '@/core/routing/hooks';
import { getRawLocationSectionUrl } from '@/core/routing/lastLocation';
import { useLocation } from '@/core/routing/Router';
import { useOnChange } from '@/core/useOnChange';

const SECTIONS: (string | null)[] = ['casino', 'livedealers', 'sport', 'finance'];

/** The landing page's tiles; sends on who has a better place to begin. */
export function useSuperMain() {
  const { t } = useTranslation();
  const isLogged = useUserIsLogged();
  const enabledServices = useSelector(getInitDataServicesSelector) ?? {};
  const mainSection = useSelector(getInitDataMainSectionSelector);
  const defaultUrl = useSelector(getInitDataSectionDefaultSelector);
  const path = useGetLocation().getLocationWithoutLang(useLocation().pathname, true);

  const findPlace = useEffectEvent((last?: string) => {
    const { casino, livedealers, sport, finance } = enabledServices;
    if (!casino && !livedealers && sport) return sport.url || last || defaultUrl;
    const hasLeftTrading = history.action === 'REPLACE' && finance?.url && last?.includes(finance.url);
    if (isLogged && path === '/' && mainSection && SECTIONS.includes(mainSection) && !hasLeftTrading) {
      return last || enabledServices[mainSection]?.url || '/';
    }
  });

  const leadOn = () => {
    let isHere = true;
    const timer = setTimeout(() => {
      getRawLocationSectionUrl()
        .then((last) => {
          const place = isHere && findPlace(last);
          if (place) go(place, { replace: true });
        })
        .catch(logFailure);
    });
    return () => {
      isHere = false;
      clearTimeout(timer);
    };
  };
  useOnChange(leadOn, history.action, enabledServices, isLogged, path, mainSection);

  const tiles = [
    { type: 'sport', link: '/sports', title: t('Sports'), kind: 'gradient-1' },
    { type: 'livedealers', link: '/live-casino', title: t('Live Dealers'), kind: 'gradient-2' },
    { type: 'casino', link: '/casino', title: t('Casino'), kind: 'gradient-3' },
    { type: 'bonuses', link: '/statuses', title: t('Bonuses'), kind: 'gradient-4' },
  ] as const;
  return { tiles, isLogged, enabledServices };
}

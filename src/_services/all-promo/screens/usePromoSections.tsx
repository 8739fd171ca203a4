/*
 * Combines the data of five services into the six sections of the promotions page; the widgets
 * feed two of them. The menu offers the enabled sections with a size above zero. The page looks up
 * a section by its name, waits while it is enabled but not loaded, and then renders its `Body` or
 * redirects.
 */
import type { ComponentType } from 'react';
import { useSelector } from 'react-redux';
import { useAllPromoContestsGetData } from '@/_services/contests/hooks';
import { Contests } from '@/_services/contests/screens/Contests';
import { useFreeMoneyGetData } from '@/_services/free-money/hooks';
import { FreeMoney } from '@/_services/free-money/screens/FreeMoney';
import { useAllPromoLotteriesGetData } from '@/_services/lotteries/hooks';
import { Lotteries } from '@/_services/lotteries/screens/Lotteries';
import { usePromotionsWidgetsGetData } from '@/_services/promotions/hooks';
import { PromotionsWidgets } from '@/_services/promotions/screens/PromotionsWidgets';
import { useAllPromoTournamentsGetData } from '@/_services/tournaments/hooks';
import { Tournaments } from '@/_services/tournaments/screens/Tournaments';
import { EInitDataServices } from '@/core/init-data/enums';
import { getInitDataServicesSelector } from '@/core/init-data/selectors';
import { useTranslation } from '@/core/language/useTranslation';
import type { AsyncContentProps } from '@/ui/feedback';
import type { IconName } from '@/ui/icon';

export interface PromoSection {
  /** Name in the URL. */
  name: string;
  icon: IconName;
  title: string;
  /**
   * If false, the section is missing from the menu and its URL leads to the 404 page, whatever the
   * other fields say.
   */
  isEnabled: boolean;
  /**
   * While this is false for an enabled section, the page waits, so a `size` of 0 doesn't cause a
   * redirect too early.
   */
  isLoaded: boolean;
  /**
   * Spread into `AsyncContent` while the page waits for the section.
   */
  request: Pick<AsyncContentProps, 'status' | 'retry'>;
  /** Number of promotions. */
  size: number;
  /**
   * Rendered without props, so a variant of a component needs a wrapper such as `SportPromotions`.
   */
  Body: ComponentType;
}

/** Fetches the promotions of all sections. */
export function usePromoSections(): PromoSection[] {
  const { t } = useTranslation();
  // Without init data the fallback makes every section disabled instead of failing on the lookups
  // below.
  const services = useSelector(getInitDataServicesSelector) ?? {};
  // All five hooks run whichever section is open: the menu needs every size, and React requires
  // the same hooks in the same order at each render.
  const widgets = usePromotionsWidgetsGetData();
  const freeMoney = useFreeMoneyGetData();
  const tournaments = useAllPromoTournamentsGetData();
  const contests = useAllPromoContestsGetData();
  const lotteries = useAllPromoLotteriesGetData();
  const { PROMOTIONS, FREE_MONEY, TOURNAMENTS, CONTESTS, LOTTERIES } = EInitDataServices;

  // The menu keeps this order. Each `name` is also the last part of the path `/casino-promo/…`, so
  // renaming one changes its URL.
  return [
    {
      name: 'all-promo',
      icon: 'all-promo',
      title: t('Promotions'),
      isEnabled: Boolean(services[PROMOTIONS]),
      isLoaded: widgets.isPromotionsLoaded,
      request: widgets.request,
      size: widgets.promotionsWidgetSize,
      Body: PromotionsWidgets,
    },
    {
      name: 'free-money',
      icon: 'free-money',
      title: t('Free Money'),
      isEnabled: Boolean(services[FREE_MONEY]),
      isLoaded: freeMoney.isFreeMoneyLoaded,
      request: freeMoney.request,
      size: freeMoney.freeMoneyWidgetsSize,
      Body: FreeMoney,
    },
    {
      name: 'sport-promo',
      icon: 'all-promo-sport',
      title: t('Sport Promo'),
      isEnabled: Boolean(services[PROMOTIONS]),
      isLoaded: widgets.isPromotionsLoaded,
      request: widgets.request,
      size: widgets.promotionsSportWidgetSize,
      Body: SportPromotions,
    },
    {
      name: 'tournaments',
      icon: 'tournament',
      title: t('Tournaments'),
      isEnabled: Boolean(services[TOURNAMENTS]),
      isLoaded: tournaments.isTournamentsLoaded,
      request: tournaments.request,
      size: tournaments.tournamentsSize,
      Body: Tournaments,
    },
    {
      name: 'contests',
      icon: 'contests',
      title: t('Contests'),
      isEnabled: Boolean(services[CONTESTS]),
      isLoaded: contests.isContestsLoaded,
      request: contests.request,
      size: contests.contestSize,
      Body: Contests,
    },
    {
      name: 'lotteries',
      icon: 'lottery',
      title: t('Lotteries'),
      isEnabled: Boolean(services[LOTTERIES]),
      isLoaded: lotteries.isLotteryLoaded,
      request: lotteries.request,
      size: lotteries.lotteriesSize,
      Body: Lotteries,
    },
  ];
}

/**
 * Defined outside the hook to remain the same component between renders. A function created inside
 * would make React mount the section anew each time.
 */
const SportPromotions = () => <PromotionsWidgets isPromotionsSport />;

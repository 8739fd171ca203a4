/*
 * Joins the stored references with the slices that hold the promotions, so the result keeps the
 * server's order and shows live changes to competitions.
 */
import { createSelector } from '@reduxjs/toolkit';
import { getContests } from '@/_services/contests/selectors';
import { getLotteries } from '@/_services/lotteries/selectors';
import { EAllPromoType } from '@/_services/promotions/enums';
import { getTournaments } from '@/_services/tournaments/selectors';
import type { RootState } from '@/app/state';
import type { FreeMoneyWidget } from './types';

/** Creates a new selector per call, so components memoize it. Leaves out widgets whose `enabled` excludes `lang`. */
export const getFreeMoneyWidgetsSelector = (lang: string) =>
  createSelector(
    [
      (state: RootState) => state.freeMoney.freeMoneySlugs.items,
      (state: RootState) => state.freeMoney.freeMoneyWidgets,
      getContests,
      getTournaments,
      getLotteries,
    ],
    (items, widgets, contests, tournaments, lotteries) => {
      const competitions: Partial<Record<EAllPromoType, Record<string, FreeMoneyWidget>>> = {
        [EAllPromoType.CONTEST]: contests,
        [EAllPromoType.TOURNAMENT]: tournaments,
        [EAllPromoType.LOTTERY]: lotteries,
      };
      return items.flatMap(({ promo_type, key }) => {
        // A contest with key `cup` is read from `contests.cup`. A type missing from the table,
        // such as `news`, falls back to the widgets.
        const promo = (competitions[promo_type] ?? widgets)[key];
        // The referenced promotion may not be in its slice, so the entry is left out.
        if (!promo) return [];
        // `{ de: true }` hides a widget for `en`. Without `enabled`, it shows in every language.
        const isDisabled = 'enabled' in promo && promo.enabled && !promo.enabled[lang];
        return isDisabled ? [] : promo;
      });
    },
  );

export const getFreeMoneyRequestStatusSelector = (state: RootState) => state.freeMoney.freeMoneySlugs.requestStatus;

/*
 * Reads promotions from the store, where records are kept by id and separate id lists hold the
 * order and the request status. The list selectors walk the ids and look up the records, so an id
 * without a record is left out. Widgets must also be enabled for the language, and the section
 * selectors filter that result once more.
 */
import { createSelector } from '@reduxjs/toolkit';
import type { RootState } from '@/app/state';
import type { PromotionsWidget } from './types';

/** All stored widgets by id. The promotions page shows only those in `promotionsWidgetsIds`. */
export const getPromotionsWidgets = (state: RootState) => state.promotions.promotionsWidgets;

export const getPromotionsSlugListRequestStatusSelector = (state: RootState) =>
  state.promotions.promotionsWidgetsIds.requestStatus;

// Functions that take `lang` create a new selector on each call, so components memoize it.
export const getPromotionsAllPromoSelector = (lang: string) =>
  createSelector(
    [(state: RootState) => state.promotions.promotionsWidgetsIds.items, getPromotionsWidgets],
    (ids, all) => ids.flatMap((id) => (all[id]?.enabled?.[lang] ? all[id] : [])),
  );
/**
 * A widget that refers to both casino and sports appears in both lists.
 */
export const getPromotionsWidgetsCasino = (lang: string) => createSectionSelector(lang, ['casino', 'live_dealers']);
export const getPromotionsWidgetsSport = (lang: string) => createSectionSelector(lang, ['sports']);

const createSectionSelector = (lang: string, sections: PromotionsWidget['refers_to']) =>
  createSelector([getPromotionsAllPromoSelector(lang)], (widgets) =>
    widgets.filter(({ refers_to }) => sections.some((section) => refers_to.includes(section))),
  );

export const getSportQuests = (state: RootState) => state.promotions.promotionsSportQuests;

export const getSportQuestRequestStatusSelector = (state: RootState) =>
  state.promotions.promotionsSportQuestsIds.requestStatus;

/**
 * The result stays the same array until the ids or the records change, which spares components
 * needless renders.
 */
export const getSportQuestsSelector = createSelector(
  [(state: RootState) => state.promotions.promotionsSportQuestsIds.items, getSportQuests],
  (ids, quests) => ids.flatMap((id) => quests[id] ?? []),
);

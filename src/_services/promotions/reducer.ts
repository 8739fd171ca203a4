/*
 * Stores widgets and sport quests, each as a record by id plus a list of ids that holds the order
 * and the request status. A request action sets the status to pending, and the action with the
 * results fills both parts and sets it to fulfilled. Failures are kept apart in `failedRequests`,
 * by query key. Realtime progress changes a stored quest in place without touching the list.
 */
import { createReducer } from '@reduxjs/toolkit';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { keepState } from '@/core/redux/reset';
import {
  getPromotionsSportQuest,
  getPromotionsWidgetsList,
  setPromotionsRequestFailed,
  setPromotionsSportQuest,
  setPromotionsWidgets,
  setPromotionsWidgetsList,
  wsSportQuestsUpdateProgressBar,
} from './actions';
import type { PromotionsState, PromotionsWidget } from './types';

// Widgets are kept after a sign-out, since they also contain the texts for visitors.
keepState('promotions', { onSignOut: ['promotionsWidgets', 'promotionsWidgetsIds'] });

const initialState: PromotionsState = {
  promotionsWidgets: {},
  promotionsWidgetsIds: { items: [], requestStatus: ERequestStatus.INIT },
  promotionsSportQuests: {},
  promotionsSportQuestsIds: { items: [], requestStatus: ERequestStatus.INIT },
  failedRequests: [],
};

export const promotions = createReducer(initialState, (builder) =>
  builder
    .addCase(getPromotionsWidgetsList, (state) => {
      // Only the status changes, so the earlier items stay available during a reload.
      state.promotionsWidgetsIds.requestStatus = ERequestStatus.PENDING;
    })
    .addCase(getPromotionsSportQuest, (state) => {
      state.promotionsSportQuestsIds.requestStatus = ERequestStatus.PENDING;
    })
    .addCase(setPromotionsSportQuest, (state, { promotionsSportQuests }) => {
      for (const quest of promotionsSportQuests) state.promotionsSportQuests[quest.id] = quest;
      // The ids are replaced, not merged. A quest that is missing from the new answer leaves the
      // list, although its entry in the record remains.
      state.promotionsSportQuestsIds = {
        items: promotionsSportQuests.map(({ id }) => id),
        requestStatus: ERequestStatus.FULFILLED,
      };
    })
    // A list's `requestStatus` stays "pending" after a failure. So failures are stored here.
    .addCase(setPromotionsRequestFailed, (state, { queryKey, hasFailed }) => {
      // The key is removed first in both cases, so it is never stored twice. With ["a", "b"], a
      // new failure of "a" gives ["b", "a"], and a cleared one gives ["b"].
      const others = state.failedRequests.filter((other) => other !== queryKey);
      state.failedRequests = hasFailed ? [...others, queryKey] : others;
    })
    .addCase(wsSportQuestsUpdateProgressBar, (state, { data }) => {
      const quest = state.promotionsSportQuests[data.id];
      // Progress for a quest that isn't loaded is ignored, since there is no target to show it
      // against.
      if (quest) quest.progress.current = data.progress.current;
    })
    .addCase(setPromotionsWidgetsList, (state, { promotionsWidgets }) => {
      state.promotionsWidgetsIds = {
        items: promotionsWidgets.map(({ _id }) => _id),
        requestStatus: ERequestStatus.FULFILLED,
      };
      storeWidgets(state, promotionsWidgets);
    })
    .addCase(setPromotionsWidgets, (state, { promotionsWidgets }) => storeWidgets(state, promotionsWidgets)),
);

/**
 * Adds or overwrites by id and leaves other widgets alone, so `setPromotionsWidgets` can update
 * some widgets without changing the list's ids or status.
 */
function storeWidgets(state: PromotionsState, widgets: PromotionsWidget[]) {
  for (const widget of widgets) state.promotionsWidgets[widget._id] = widget;
}

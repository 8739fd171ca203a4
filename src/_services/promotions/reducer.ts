import { createReducer } from '@reduxjs/toolkit';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { beginsSession } from '@/core/session/playerSession';
import {
  getPromotionsSportQuest,
  getPromotionsWidgetsList,
  setPromotionsRequestFailed,
  setPromotionsSportQuest,
  setPromotionsWidgets,
  wsSportQuestsUpdateProgressBar,
} from './actions';
import type { PromotionsState } from './types';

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
      state.promotionsWidgetsIds.requestStatus = ERequestStatus.PENDING;
    })
    .addCase(getPromotionsSportQuest, (state) => {
      state.promotionsSportQuestsIds.requestStatus = ERequestStatus.PENDING;
    })
    .addCase(setPromotionsSportQuest, (state, { promotionsSportQuests }) => {
      for (const quest of promotionsSportQuests) state.promotionsSportQuests[quest.id] = quest;
      state.promotionsSportQuestsIds = {
        items: promotionsSportQuests.map(({ id }) => id),
        requestStatus: ERequestStatus.FULFILLED,
      };
    })
    .addCase(setPromotionsRequestFailed, (state, { request, hasFailed }) => {
      const others = state.failedRequests.filter((other) => other !== request);
      state.failedRequests = hasFailed ? [...others, request] : others;
    })
    .addCase(wsSportQuestsUpdateProgressBar, (state, { data }) => {
      const quest = state.promotionsSportQuests[data.id];
      if (quest) quest.progress.current = data.progress.current;
    })
    .addCase(setPromotionsWidgets, (state, { promotionsWidgets }) => {
      for (const widget of promotionsWidgets) state.promotionsWidgets[widget._id] = widget;
      state.promotionsWidgetsIds = {
        items: promotionsWidgets.map(({ _id }) => _id),
        requestStatus: ERequestStatus.FULFILLED,
      };
    })
    .addMatcher(beginsSession, ({ promotionsWidgetsIds: list }) => {
      // The widgets stay, but an answer that was still due is dropped with the session.
      if (list.requestStatus === ERequestStatus.PENDING) list.requestStatus = ERequestStatus.INIT;
    }),
);

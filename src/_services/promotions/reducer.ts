import { createReducer } from '@reduxjs/toolkit';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { setPromotionsWidgets } from './actions';
import type { PromotionsState } from './types';

const initialState: PromotionsState = {
  promotionsWidgets: {},
  promotionsWidgetsIds: { items: [], requestStatus: ERequestStatus.INIT },
  promotionsSportQuests: {},
  promotionsSportQuestsIds: { items: [], requestStatus: ERequestStatus.INIT },
};

export const promotions = createReducer(initialState, (builder) =>
  builder.addCase(setPromotionsWidgets, (state, { promotionsWidgets }) => {
    for (const widget of promotionsWidgets) state.promotionsWidgets[widget._id] = widget;
    state.promotionsWidgetsIds = {
      items: promotionsWidgets.map(({ _id }) => _id),
      requestStatus: ERequestStatus.FULFILLED,
    };
  }),
);

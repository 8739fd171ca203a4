/*
 * Stores the order of the promotions as references, and the content of widgets only.
 */
import { createReducer } from '@reduxjs/toolkit';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { getFreeMoneyWidgets, setFreeMoneyWidgets } from './actions';
import { freeMoneyState } from './types';

export const freeMoneyReducer = createReducer(freeMoneyState, (builder) =>
  builder
    .addCase(getFreeMoneyWidgets, (state) => {
      // Changes the status alone, so a reload keeps the earlier items.
      state.freeMoneySlugs.requestStatus = ERequestStatus.PENDING;
    })
    .addCase(setFreeMoneyWidgets, (state, { widgets }) => {
      const items = widgets.map((widget) => {
        const { promo_type } = widget;
        // Only widgets have a `customId`. The server may send them with a slug.
        if (!('customId' in widget)) return { promo_type, key: widget.slug };
        // Adds or overwrites by `_id`. Widgets from earlier loads stay in the map, but without a
        // reference they are not listed.
        state.freeMoneyWidgets[widget._id] = widget;
        return { promo_type, key: widget._id };
      });
      state.freeMoneySlugs = { items, requestStatus: ERequestStatus.FULFILLED };
    }),
);

import { createReducer } from '@reduxjs/toolkit';
import { gameLeft } from '@/_services/games/actions';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { getFreeMoneyWidgets, setFreeMoneyWidgets } from './actions';
import { type FreeMoneyWidget, freeMoneyState } from './types';

// The records carry the player's standings, so they leave with the player.
export const freeMoneyReducer = createReducer(freeMoneyState, (builder) =>
  builder
    .addCase(getFreeMoneyWidgets, (state) => {
      state.freeMoneySlugs.requestStatus = ERequestStatus.PENDING;
    })
    .addCase(setFreeMoneyWidgets, (state, { widgets }) => {
      for (const widget of widgets) state.freeMoneyWidgets[keyOf(widget)] = widget;
      state.freeMoneySlugs = { items: widgets.map(keyOf), requestStatus: ERequestStatus.FULFILLED };
    })
    .addCase(gameLeft, ({ freeMoneySlugs: list }) => {
      // Those standings may have changed: the next screen with the list asks for it anew.
      if (list.requestStatus === ERequestStatus.FULFILLED) list.requestStatus = ERequestStatus.INIT;
    }),
);

const keyOf = (widget: FreeMoneyWidget) => ('_id' in widget ? widget._id : widget.slug);

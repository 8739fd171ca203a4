import { createReducer } from '@reduxjs/toolkit';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { setJackpots, setJackpotsStatus } from './actions';
import type { JackpotsState } from './types';

const initialState: JackpotsState = {
  jackpotTotal: {
    currency: undefined,
    currentValue: 0,
    difference: 0,
    filteredValue: 0,
    localValue: 0,
    updated: 0,
  },
  jackpots: undefined,
  widgets: [],
  requestStatus: ERequestStatus.INIT,
};

/** The house's jackpots are the same for everyone: no sign-in or sign-out empties them. */
export const jackpotsReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(setJackpots, (state, { jackpots: { jackpotTotal, jackpots }, widgets = [] }) => {
      Object.assign(state, { jackpotTotal, jackpots, widgets, requestStatus: ERequestStatus.FULFILLED });
    })
    .addCase(setJackpotsStatus, (state, { status }) => {
      state.requestStatus = status;
    }),
);

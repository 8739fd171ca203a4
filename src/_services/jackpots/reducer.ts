import { createReducer } from '@reduxjs/toolkit';
import { keep } from '@/core/redux/lasting';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { setJackpots, setJackpotsStatus } from './actions';
import { jackpotsState } from './types';

// The house's jackpots are the same for everyone, and each names its currency.
keep('jackpots');

export const jackpotsReducer = createReducer(jackpotsState, (builder) =>
  builder
    .addCase(setJackpots, (state, { jackpots: { jackpotTotal, jackpots }, widgets, since }) => {
      Object.assign(state, { jackpotTotal, jackpots, widgets, since, requestStatus: ERequestStatus.FULFILLED });
    })
    .addCase(setJackpotsStatus, (state, { status }) => {
      state.requestStatus = status;
    }),
);

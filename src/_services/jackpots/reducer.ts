import { createReducer } from '@reduxjs/toolkit';
import { preserve } from '@/core/redux/preserve';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { setJackpots, setJackpotsStatus } from './actions';
import { jackpotsState } from './types';

// The house's jackpots are the same for everyone, and each names its currency.
preserve('jackpots');

export const jackpotsReducer = createReducer(jackpotsState, (builder) =>
  builder
    .addCase(setJackpots, (state, { jackpots: { jackpotTotal, jackpots }, widgets, since }) => {
      Object.assign(state, { jackpotTotal, jackpots, widgets, since, requestStatus: ERequestStatus.FULFILLED });
    })
    .addCase(setJackpotsStatus, (state, { status }) => {
      state.requestStatus = status;
    }),
);

import { createReducer } from '@reduxjs/toolkit';
import { preserve } from '@/core/redux/preserve';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { setJackpots, setJackpotsStatus } from './actions';
import { jackpotsState } from './types';

// Jackpots don't depend on the player, and each record contains its currency.
preserve('jackpots', 'onAnySessionChange');

export const jackpotsReducer = createReducer(jackpotsState, (builder) =>
  builder
    .addCase(setJackpots, (state, { jackpots: { jackpotTotal, jackpots }, widgets, receivedAt }) => {
      Object.assign(state, { jackpotTotal, jackpots, widgets, receivedAt, requestStatus: ERequestStatus.FULFILLED });
    })
    .addCase(setJackpotsStatus, (state, { status }) => {
      state.requestStatus = status;
    }),
);

/*
 * Stores each finished load as a whole, or changes just the status of the request.
 */
import { createReducer } from '@reduxjs/toolkit';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { keepState } from '@/core/redux/reset';
import { setJackpots, setJackpotsStatus } from './actions';
import { jackpotsState } from './types';

// Jackpots don't depend on the player, and each record contains its currency.
keepState('jackpots', 'onAnySessionChange');

export const jackpotsReducer = createReducer(jackpotsState, (builder) =>
  builder
    .addCase(setJackpots, (state, { jackpots: { jackpotTotal, jackpots }, widgets, receivedAt }) => {
      // One action sets the amounts together with their `receivedAt`, since growth computed from a
      // mismatched pair would be wrong.
      Object.assign(state, { jackpotTotal, jackpots, widgets, receivedAt, requestStatus: ERequestStatus.FULFILLED });
    })
    .addCase(setJackpotsStatus, (state, { status }) => {
      // Leaves the loaded jackpots alone, so they stay visible during a reload and after a
      // failure.
      state.requestStatus = status;
    }),
);

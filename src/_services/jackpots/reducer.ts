import { createReducer } from '@reduxjs/toolkit';
import { keep } from '@/core/redux/lasting';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { setJackpots, setJackpotsStatus } from './actions';
import { jackpotsState } from './types';

// Everybody's, but counted in one currency.
keep('jackpots', { atSignIn: true, atSignOut: true });

/** The house's jackpots are the same for everyone: no sign-in or sign-out empties them. */
export const jackpotsReducer = createReducer(jackpotsState, (builder) =>
  builder
    .addCase(setJackpots, (state, { jackpots: { jackpotTotal, jackpots }, widgets, since }) => {
      Object.assign(state, { jackpotTotal, jackpots, widgets, since, requestStatus: ERequestStatus.FULFILLED });
    })
    .addCase(setJackpotsStatus, (state, { status }) => {
      state.requestStatus = status;
    }),
);

/*
 * Keeps whether the rebate can be collected, from explicit checks and from balance events.
 */
import { createReducer } from '@reduxjs/toolkit';
import { wsUserBalance } from '@/_services/user/actions';
import { setRebateAvailableStatusAction } from './actions';
import { rebateState } from './types';

export const rebateReducer = createReducer(rebateState, (builder) =>
  builder
    .addCase(setRebateAvailableStatusAction, (state, { isAvailable }) => {
      state.available = isAvailable;
    })
    .addCase(wsUserBalance, (state, { data: { bet_cashback_available: isAvailable } }) => {
      // Null means no news and leaves the value alone. Undefined passes this test and becomes
      // false.
      if (isAvailable !== null) state.available = Boolean(isAvailable);
    }),
);

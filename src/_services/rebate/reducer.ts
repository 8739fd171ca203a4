import { createReducer } from '@reduxjs/toolkit';
import { setRebateAvailableStatusAction } from './actions';
import { rebateState } from './types';

export const rebateReducer = createReducer(rebateState, (builder) =>
  builder.addCase(setRebateAvailableStatusAction, (state, { isAvailable }) => {
    state.available = isAvailable;
  }),
);

import { createReducer } from '@reduxjs/toolkit';
import { ERequestStatus } from '@/core/redux/requestStatus';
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

export const jackpotsReducer = createReducer(initialState, () => {});

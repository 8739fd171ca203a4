import { createReducer } from '@reduxjs/toolkit';
import { ERequestStatus } from '@/core/redux/requestStatus';
import type { PromoActiveBonusesState } from './types';

const initialState: PromoActiveBonusesState = {
  data: [],
  requestStatus: ERequestStatus.INIT,
};

export const activeBonusesReducers = createReducer(initialState, () => {});

import { createReducer } from '@reduxjs/toolkit';
import type { SportState } from './types';

const initialState: SportState = {
  betsTotal: 0,
  betslipOpen: false,
  sportBanners: undefined,
  sportData: undefined,
};

export const sportReducer = createReducer(initialState, () => {});

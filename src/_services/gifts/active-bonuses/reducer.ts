import { createReducer } from '@reduxjs/toolkit';
import { promoActiveBonusesState } from './types';

export const activeBonusesReducers = createReducer(promoActiveBonusesState, () => {});

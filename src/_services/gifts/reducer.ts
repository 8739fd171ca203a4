import { createReducer } from '@reduxjs/toolkit';
import { promoGiftsState } from './types';

export const giftsReducers = createReducer(promoGiftsState, () => {});

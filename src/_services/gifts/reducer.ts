import { createReducer } from '@reduxjs/toolkit';
import { ERequestStatus } from '@/core/redux/requestStatus';
import type { PromoGiftsState } from './types';

const initialState: PromoGiftsState = {
  requestStatus: ERequestStatus.INIT,
  giftsCount: 0,
  data: [],
  cartDepositGiftStatus: ERequestStatus.INIT,
  allowPresents: true,
};

export const giftsReducers = createReducer(initialState, () => {});

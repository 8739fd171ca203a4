import { createReducer } from '@reduxjs/toolkit';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { setShopListAction, setShopListRequestStatusAction } from './actions';
import type { ShopState } from './types';

const initialState: ShopState = {
  requestStatus: ERequestStatus.INIT,
  data: [],
};

export const shopReducers = createReducer(initialState, (builder) =>
  builder
    .addCase(setShopListRequestStatusAction, (state, { status }) => {
      state.requestStatus = status;
    })
    .addCase(setShopListAction, (_, { list }) => ({ requestStatus: ERequestStatus.FULFILLED, data: list })),
);

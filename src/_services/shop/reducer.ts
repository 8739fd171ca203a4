import { createReducer } from '@reduxjs/toolkit';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { setShopListAction, setShopListRequestStatusAction } from './actions';
import { shopState } from './types';

export const shopReducers = createReducer(shopState, (builder) =>
  builder
    .addCase(setShopListRequestStatusAction, (state, { status }) => {
      state.requestStatus = status;
    })
    .addCase(setShopListAction, (_, { list }) => ({ requestStatus: ERequestStatus.FULFILLED, data: list })),
);

import { createReducer } from '@reduxjs/toolkit';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { setShopListAction, setShopListRequestStatusAction, setShopPurchaseStatusAction } from './actions';
import { shopState } from './types';

export const shopReducers = createReducer(shopState, (builder) =>
  builder
    .addCase(setShopListRequestStatusAction, (state, { status }) => {
      state.requestStatus = status;
    })
    .addCase(setShopListAction, (state, { list }) => {
      state.requestStatus = ERequestStatus.FULFILLED;
      state.data = list;
    })
    .addCase(setShopPurchaseStatusAction, (state, { productId, status }) => {
      state.purchases[productId] = status;
    }),
);

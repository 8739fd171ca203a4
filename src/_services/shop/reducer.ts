/*
 * Stores the products, the status of loading them and the status of each purchase by product id.
 * Sagas supply all three through actions.
 */
import { createReducer } from '@reduxjs/toolkit';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { keepState } from '@/core/redux/reset';
import { setShopListAction, setShopListRequestStatusAction, setShopPurchaseStatusAction } from './actions';
import { shopState } from './types';

// The products (`data`) are the same for all players. Their prices depend on the currency.
keepState('promoShop', {
  onSignIn: ['data', 'requestStatus'],
  onSignOut: ['data', 'requestStatus'],
  onCurrencyOrLanguageChange: ['purchases'],
});

export const shopReducers = createReducer(shopState, (builder) =>
  builder
    .addCase(setShopListRequestStatusAction, (state, { status }) => {
      state.requestStatus = status;
    })
    .addCase(setShopListAction, (state, { list }) => {
      // Status and products change in one action, so no component sees `FULFILLED` together with
      // the previous list.
      state.requestStatus = ERequestStatus.FULFILLED;
      state.data = list;
    })
    .addCase(setShopPurchaseStatusAction, (state, { productId, status }) => {
      state.purchases[productId] = status;
    }),
);

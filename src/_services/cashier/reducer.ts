import { createReducer } from '@reduxjs/toolkit';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { setCashierIframeAction, setMobileCardBonusAction } from './actions';
import { cashierState } from './types';

export const cashierReducers = createReducer(cashierState, (builder) =>
  builder
    .addCase(setCashierIframeAction, (state, { data }) => {
      Object.assign(state.cashierIframeUrl, data);
      state.cashierIframeUrlStatus = ERequestStatus.FULFILLED;
    })
    .addCase(setMobileCardBonusAction, (state, { isMobileCardBonusOpen }) => {
      state.isMobileCardBonusOpen = isMobileCardBonusOpen;
    }),
);

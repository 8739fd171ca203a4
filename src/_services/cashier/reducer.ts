import { createReducer } from '@reduxjs/toolkit';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { setCashierIframeAction, setMobileCardBonusAction } from './actions';
import type { CashierState } from './types';

const initialState: CashierState = {
  cashierIframeUrl: {},
  cashierIframeUrlError: false,
  cashierIframeUrlStatus: ERequestStatus.INIT,
  cashierIframeUpdateData: {
    amount: null,
    amount_button_index: null,
    currency: null,
    custom_amount: null,
    height: 218,
    interface_mode: null,
    net_account: null,
    offset_top: 0,
    payment_system: 0,
    premium_sms: null,
    purse: null,
    remember_purse: null,
    select_menu: 'deposit',
    stored_purses: null,
    width: 660,
    wm_is_invoice: null,
    wm_purse_prefix: null,
    wmid: null,
  },
  cashierSettings: {
    cashierLoadStart: 0,
    cashierLoadedSuccess: null,
    cashierLoadingTimeOver: false,
    cashierLoadingTimeout: null,
    isUrlFetching: false,
  },
  cashierPayout: [],
  cashierPayoutStatus: ERequestStatus.INIT,
  cashierInvoices: [],
  cashierPendingInvoices: [],
  cashierTransactionHistoryStatus: ERequestStatus.INIT,
  cashierTransactionHistoryCacheRequestDate: { dateFrom: undefined, dateTo: undefined },
  cashierIframeStatus: ERequestStatus.INIT,
  cashierLowMoney: false,
  cashierPayoutHint: undefined,
  availableScratchcards: undefined,
  cashierNoOneClickFound: false,
  cryptoPaymentData: null,
  isMobileCardBonusOpen: false,
};

export const cashierReducers = createReducer(initialState, (builder) =>
  builder
    .addCase(setCashierIframeAction, (state, { data }) => {
      Object.assign(state.cashierIframeUrl, data);
      state.cashierIframeUrlStatus = ERequestStatus.FULFILLED;
    })
    .addCase(setMobileCardBonusAction, (state, { isMobileCardBonusOpen }) => {
      state.isMobileCardBonusOpen = isMobileCardBonusOpen;
    }),
);

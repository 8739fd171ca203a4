/*
 * Holds the cashier's state: the page's URL and status, the payout and transaction lists, the
 * payout hint and the crypto payment. Sagas load the data and put actions, and the cases here
 * store the results; they may assign to `state` because `createReducer` hands them an Immer draft.
 * The history case also stores the requested dates, which the history saga then reads back from
 * the state. Separately, `keepState` decides which fields outlive a change of player, currency or
 * language.
 */
import { createReducer } from '@reduxjs/toolkit';
import { isSameId } from '@/core/http/readers';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { keepState } from '@/core/redux/reset';
import {
  clearCashierIframeAction,
  clearCashierIframeDataAction,
  clearCryptoPaymentDataAction,
  clearPayoutHintAction,
  clearPayoutsListAction,
  clearTrustlyUserIdAction,
  getTransactionsHistoryAction,
  setAvailableScratchCardsAction,
  setCancelingCashierPayoutById,
  setCashierIframeInitStatusAction,
  setCashierIframeStatusAction,
  setCashierIframeUrlErrorAction,
  setCashierNoOneClickFoundAction,
  setCashierSettingsAction,
  setCryptoPaymentDataAction,
  setFalseCashierLowMoney,
  setPayoutHintAction,
  setPayoutsListAction,
  setPayoutsListStatusAction,
  setTransactionsHistoryAction,
  setTransactionsHistoryStatus,
  updateCashierIframeAction,
  wsCashierLowMoney,
} from './actions';
import { setCashierIframeAction, setMobileCardBonusAction } from './firstBundle';
import { type CashierState, cashierState } from './types';

/** Fields that survive a sign-in, a sign-out and a change of currency or language. */
const alwaysPreserved = [
  // A sign-out has already stored the visitors' URL. A sign-in may bring no new one.
  'cashierIframeUrl',
  'cashierIframeUrlStatus',
  // Depends on the open page, not on the player.
  'isMobileCardBonusOpen',
] as const;
// A field in none of the lists, such as `cashierPayoutHint` or `cashierLowMoney`, survives none of
// these events.
keepState('cashier', {
  // A sign-out clears the player's id, so here it can only belong to the same player.
  onSignIn: [...alwaysPreserved, 'cashierIframeUrlPlayer'],
  onSignOut: [...alwaysPreserved],
  // The page stays open, since a payment may be in progress on it.
  onCurrencyOrLanguageChange: [
    ...alwaysPreserved,
    'cashierIframeStatus',
    'cashierIframeUpdateData',
    'cashierIframeUrlError',
    'cashierIframeUrlPlayer',
    'cashierInvoices',
    'cashierPayout',
    'cashierPayoutStatus',
    'cashierPendingInvoices',
    'cashierSettings',
    'cashierTransactionHistoryCacheRequestDate',
    'cashierTransactionHistoryStatus',
    'cryptoPaymentData',
  ],
});

export const cashierReducers = createReducer(cashierState, (builder) =>
  builder
    .addCase(setCashierIframeAction, (state, { data, playerId }) => {
      // Merges, so fields that `data` lacks keep their stored values, and an undefined `data`
      // changes nothing.
      Object.assign(state.cashierIframeUrl, data);
      // Without a new URL, the stored one may still be the previous player's.
      if (data?.cash_url && playerId) state.cashierIframeUrlPlayer = playerId;
      state.cashierIframeUrlStatus = ERequestStatus.FULFILLED;
    })
    .addCase(setCashierIframeUrlErrorAction, (state, { status }) => {
      state.cashierIframeUrlError = status;
    })
    .addCase(setCashierIframeStatusAction, (state, { status }) => {
      state.cashierIframeUrlStatus = status;
    })
    .addCase(clearCashierIframeAction, resetPage)
    .addCase(clearTrustlyUserIdAction, resetPage)
    .addCase(setCashierIframeInitStatusAction, (state, { status }) => {
      state.cashierIframeStatus = status;
    })
    .addCase(updateCashierIframeAction, (state, { data }) => {
      state.cashierIframeUpdateData = data;
    })
    .addCase(clearCashierIframeDataAction, (state) => {
      state.cashierIframeUpdateData = cashierState.cashierIframeUpdateData;
    })
    .addCase(setCashierNoOneClickFoundAction, (state, { status }) => {
      state.cashierNoOneClickFound = status;
    })
    .addCase(setCashierSettingsAction, (state, { settings }) => {
      // Merges, so the load measurement can set one field, such as `cashierLoadingTimeOver`,
      // without losing the start time.
      Object.assign(state.cashierSettings, settings);
    })
    .addCase(setPayoutsListAction, (state, { invoices }) => {
      state.cashierPayout = invoices;
      state.cashierPayoutStatus = ERequestStatus.FULFILLED;
    })
    .addCase(setPayoutsListStatusAction, (state, { status }) => {
      // Once there is a list, it stays visible during a refetch.
      if (state.cashierPayoutStatus !== ERequestStatus.FULFILLED) state.cashierPayoutStatus = status;
    })
    .addCase(clearPayoutsListAction, (state) => {
      // The status has to go back to `INIT` as well, since the case above ignores new statuses
      // while it is `FULFILLED`.
      state.cashierPayout = [];
      state.cashierPayoutStatus = ERequestStatus.INIT;
    })
    .addCase(setCancelingCashierPayoutById, (state, { id }) => {
      // The payout may be in both lists, so it leaves both, without waiting for a reload.
      state.cashierPayout = state.cashierPayout.filter(({ _id }) => !isSameId(_id, id));
      state.cashierPendingInvoices = state.cashierPendingInvoices.filter(({ _id }) => !isSameId(_id, id));
    })
    .addCase(getTransactionsHistoryAction, (state, { dateFrom, dateTo }) => {
      state.cashierTransactionHistoryStatus = ERequestStatus.PENDING;
      // Without both dates the stored range stays, and the saga loads that one again.
      if (!dateFrom || !dateTo) return;
      // Must be read before the next line replaces it.
      const previous = state.cashierTransactionHistoryCacheRequestDate;
      state.cashierTransactionHistoryCacheRequestDate = { dateFrom, dateTo };
      // A reload of the same range keeps the old lists visible until the answer comes. Changing
      // `dateTo` alone is enough to empty them, so that transactions of the old range don't show
      // under the new dates.
      if (previous.dateFrom === dateFrom && previous.dateTo === dateTo) return;
      state.cashierInvoices = [];
      state.cashierPendingInvoices = [];
    })
    .addCase(setTransactionsHistoryAction, (state, { invoices, pendingInvoices }) => {
      state.cashierInvoices = invoices;
      state.cashierPendingInvoices = pendingInvoices;
      state.cashierTransactionHistoryStatus = ERequestStatus.FULFILLED;
    })
    .addCase(setTransactionsHistoryStatus, (state, { status }) => {
      state.cashierTransactionHistoryStatus = status;
    })
    .addCase(wsCashierLowMoney, (state) => {
      state.cashierLowMoney = true;
    })
    .addCase(setFalseCashierLowMoney, (state) => {
      // The flag stays set until this action, however many low-money events come.
      state.cashierLowMoney = false;
    })
    .addCase(setPayoutHintAction, (state, { data }) => {
      state.cashierPayoutHint = data;
    })
    .addCase(clearPayoutHintAction, (state) => {
      state.cashierPayoutHint = undefined;
    })
    .addCase(setAvailableScratchCardsAction, (state, { data }) => {
      state.availableScratchcards = data;
    })
    .addCase(setCryptoPaymentDataAction, (state, { type, ...payment }) => {
      // Leaves out the action's own `type`, so the state holds only the payment's fields.
      state.cryptoPaymentData = payment;
    })
    .addCase(clearCryptoPaymentDataAction, (state) => {
      state.cryptoPaymentData = null;
    })
    .addCase(setMobileCardBonusAction, (state, { isMobileCardBonusOpen }) => {
      state.isMobileCardBonusOpen = isMobileCardBonusOpen;
    }),
);

/**
 * Serves both clear actions: the page's fields go back to their initial values, while the rest of
 * the cashier, such as the lists, stays.
 */
function resetPage(state: CashierState) {
  const { cashierIframeUrl, cashierIframeUrlPlayer, cashierIframeUrlError, cashierIframeStatus } = cashierState;
  // The state now refers to the initial state's own `cashierIframeUrl` object. Immer copies it
  // when a later action merges a new URL, so the initial values don't change.
  Object.assign(state, { cashierIframeUrl, cashierIframeUrlPlayer, cashierIframeUrlError, cashierIframeStatus });
  // `null` means that no result has been reported. While it is `true`, `cashierIframeMetricaSaga`
  // reports no load time.
  state.cashierSettings.cashierLoadedSuccess = null;
}

import { getLoggedUserCurrency, getUserId } from '@/_services/user/selectors';
import type { RootState } from '@/app/state';
import { isSameId } from '@/core/http/readers';
import { getInitDataCurrencySelector } from '@/core/init-data/selectors';

// The cashier page in the web view
export const getCashierIframeUrlSelect = (state: RootState) => state.cashier.cashierIframeUrl;
/** Whether the stored URL belongs to the signed-in player. Another player's cashier must not be shown. */
export const getIsCashierUrlForCurrentPlayer = (state: RootState) =>
  isSameId(state.cashier.cashierIframeUrlPlayer, getUserId(state) || undefined);
export const getCashierIframeUrlErrorSelector = (state: RootState) => state.cashier.cashierIframeUrlError;
export const getCashierIframeUrlStatus = (state: RootState) => state.cashier.cashierIframeUrlStatus;
/** "fulfilled" once the page has reported that it is ready. */
export const getCashierIframeInitStatus = (state: RootState) => state.cashier.cashierIframeStatus;
/** Whether the player has no saved payment method for 1-click payments. */
export const getCashierNoOneClickFoundSelector = (state: RootState) => state.cashier.cashierNoOneClickFound;
export const getCashierSettingsSelect = (state: RootState) => state.cashier.cashierSettings;
export const getCashierLoaded = (state: RootState) => state.cashier.cashierSettings.cashierLoadedSuccess;

// The page's form
export const getCashierIframeUpdateDataSelect = (state: RootState) => state.cashier.cashierIframeUpdateData;
/** The typed amount in whole units. Undefined while the page's currency differs from the wallet's. */
export const getCashierIframeDepositAmount = (state: RootState) => {
  const { amount, currency } = getCashierIframeUpdateDataSelect(state);
  const pageCurrency = currency || getCashierIframeUrlSelect(state).chosen_currency;
  return !pageCurrency || pageCurrency === getLoggedUserCurrency(state) ? amount : undefined;
};
export const getCashierIframeSelectMenu = (state: RootState) => getCashierIframeUpdateDataSelect(state).select_menu;
/** @public The currency of the page's form. */
export const getCashierIframeSelectedCurrencySelector = (state: RootState) =>
  getCashierIframeUpdateDataSelect(state).currency;

// Payouts and history
export const getCashierPayouts = (state: RootState) => state.cashier.cashierPayout;
/** @public @alias A second name for the same selector. */
export const getCashierPayoutDataSelect = getCashierPayouts;
export const getCashierPayoutDataStatusSelect = (state: RootState) => state.cashier.cashierPayoutStatus;
export const getCashierPendingInvoices = (state: RootState) => state.cashier.cashierPendingInvoices;
export const getCashierInvoices = (state: RootState) => state.cashier.cashierInvoices;
export const getCashierTransitionHistoryStatus = (state: RootState) => state.cashier.cashierTransactionHistoryStatus;
export const getCashierTransactionHistoryCacheRequestDateSelect = (state: RootState) =>
  state.cashier.cashierTransactionHistoryCacheRequestDate;

// The payout hint: what blocks the next payout, warnings about it, and the available amount
export const getCashierPayoutHintDateSelector = (state: RootState) => state.cashier.cashierPayoutHint;
export const getCashierPayoutHintDateErrorsSelector = (state: RootState) => state.cashier.cashierPayoutHint?.errors;
export const getCashierPayoutHintDateWarningsSelector = (state: RootState) => state.cashier.cashierPayoutHint?.warnings;
export const getCashierPayoutHintDateSuccessSelector = (state: RootState) => state.cashier.cashierPayoutHint?.success;
export const getCashierPayoutHintCurrencySelector = (state: RootState) =>
  state.cashier.cashierPayoutHint?.currency || getInitDataCurrencySelector(state);
export const getCashierPayoutHintGiftsToCancelSelector = (state: RootState) =>
  state.cashier.cashierPayoutHint?.gifts_to_cancel;

export const getCashierLowMoney = (state: RootState) => state.cashier.cashierLowMoney;
/** @public Not used yet. */
export const getAvailableScratchcardsSelector = (state: RootState) => state.cashier.availableScratchcards;
/** @public Not used yet. */
export const getCryptoPaymentDataSelector = (state: RootState) => state.cashier.cryptoPaymentData;
export const getMobileCardBonusOpenSelector = (state: RootState) => state.cashier.isMobileCardBonusOpen;

import { getLoggedUserCurrency, getUserGameCurrencySelector } from '@/_services/user/selectors';
import type { RootState } from '@/app/state';
import { ERequestStatus } from '@/core/redux/requestStatus';

export const getShopGiftsListSelector = (state: RootState) => state.promoShop.data;
export const getShopGiftsListStatusSelector = (state: RootState) => state.promoShop.requestStatus;
/** Whoever closes a product's window and comes back finds its purchase still under way. */
export const getShopPurchaseStatusSelector = (productId: string) => (state: RootState) =>
  state.promoShop.purchases[productId] ?? ERequestStatus.INIT;

/** What every request to the shop names. */
export const getShopCurrencies = (state: RootState) => ({
  chosenCurrency: getLoggedUserCurrency(state),
  gameCurrency: getUserGameCurrencySelector(state),
});

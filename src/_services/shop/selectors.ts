import { getLoggedUserCurrency, getUserGameCurrencySelector } from '@/_services/user/selectors';
import type { RootState } from '@/app/state';
import { ERequestStatus } from '@/core/redux/requestStatus';

export const getShopGiftsListSelector = (state: RootState) => state.promoShop.data;
export const getShopGiftsListStatusSelector = (state: RootState) => state.promoShop.requestStatus;
/** Status of a product's purchase. Kept when the product's modal is closed and opened again. */
export const getShopPurchaseStatusSelector = (productId: string) => (state: RootState) =>
  state.promoShop.purchases[productId] ?? ERequestStatus.INIT;

/** Parameters of all requests to the shop. */
export const getShopCurrencies = (state: RootState) => ({
  chosenCurrency: getLoggedUserCurrency(state),
  gameCurrency: getUserGameCurrencySelector(state),
});

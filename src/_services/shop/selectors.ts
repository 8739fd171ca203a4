import { getLoggedUserCurrency, getUserGameCurrencySelector } from '@/_services/user/selectors';
import type { RootState } from '@/app/state';

export const getShopGiftsListSelector = (state: RootState) => state.promoShop.data;
export const getShopGiftsListStatusSelector = (state: RootState) => state.promoShop.requestStatus;

/** What every request to the shop names. */
export const getShopCurrencies = (state: RootState) => ({
  chosenCurrency: getLoggedUserCurrency(state),
  gameCurrency: getUserGameCurrencySelector(state),
});

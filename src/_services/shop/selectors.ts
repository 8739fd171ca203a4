import { createSelector } from 'reselect';
import { getLoggedUserCurrency, getUserGameCurrencySelector } from '@/_services/user/selectors';
import type { RootState } from '@/app/reducers';

export const getShopGiftsListSelector = (state: RootState) => state.promoShop.data;
export const getShopGiftsListStatusSelector = (state: RootState) => state.promoShop.requestStatus;

/** Every request to the shop names both. */
export const getShopCurrencies = createSelector(
  [getLoggedUserCurrency, getUserGameCurrencySelector],
  (chosenCurrency, gameCurrency) => ({ chosenCurrency, gameCurrency }),
);

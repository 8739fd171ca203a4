/*
 * Checks `usePrizeText` with the real reducers, in English and with euros as the site's currency.
 * Each case pairs one form of a prize with the text expected for it.
 */
import { configureStore } from '@reduxjs/toolkit';
import { renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { userReducer } from '@/_services/user/reducer';
import { systemExchangeRatesReducers } from '@/core/exchange-rates/reducer';
import { setInitDataAction } from '@/core/init-data/actions';
import { initDataReducer } from '@/core/init-data/reducer';
import { usePrizeText } from './PrizeView';

// The number 5000 counts hundredths and becomes €50.00, while the string '5000' stays unchanged,
// even under a language key. In `amount`, however, a string of digits is converted too, so '5000'
// with USD gives $50.00.
it.each([
  [5000, '€50.00'],
  ['5000', '5000'],
  [{ de: '50 Freispiele', 'en-int': '50 free spins' }, '50 free spins'],
  [{ en: 5000 }, '€50.00'],
  [{ en: '5000' }, '5000'],
  [{ amount: '5000', currency: 'USD' }, '$50.00'],
  [{ text: 'Trips to Lisbon' }, 'Trips to Lisbon'],
  [undefined, ''],
])('shows the prize %j as “%s”', (prize, expected) => {
  const store = configureStore({
    reducer: { initData: initDataReducer, user: userReducer, systemExchangeRates: systemExchangeRatesReducers },
  });
  const currency_settings = { EUR: { minor_units: 2, symbol: '€' }, USD: { minor_units: 2, symbol: '$' } };
  store.dispatch(setInitDataAction({ LANG: 'en', CURRENCY: 'EUR', currency_settings }, true));
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
  expect(renderHook(() => usePrizeText(prize), { wrapper }).result.current).toBe(expected);
});

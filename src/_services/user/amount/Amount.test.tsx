/*
 * Checks that displayed amounts follow the Redux store. Each test gets a new store from `start`,
 * renders or calls the formatter inside its `Provider`, then dispatches an action and expects the
 * text or the function to react. Amounts go in as hundredths, so 1050 is shown as 10.50.
 */
import { configureStore } from '@reduxjs/toolkit';
import { act, renderHook, screen } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { setExchangeRatesAction } from '@/core/exchange-rates/actions';
import { systemExchangeRatesReducers } from '@/core/exchange-rates/reducer';
import { setInitDataAction } from '@/core/init-data/actions';
import { initDataReducer } from '@/core/init-data/reducer';
import { renderWithProviders } from '@/testing/renderWithProviders';
import { Typography } from '@/ui/typography';
import { setUserLogged } from '../actions';
import { userReducer } from '../reducer';
import { Amount, AmountWithExchange, useAmount } from '.';

function start() {
  const store = configureStore({
    reducer: { initData: initDataReducer, user: userReducer, systemExchangeRates: systemExchangeRatesReducers },
  });
  // Both currencies need settings here, because the tests switch from one symbol to the other.
  const currency_settings = { EUR: { minor_units: 2, symbol: '€' }, USD: { minor_units: 2, symbol: '$' } };
  const setLanguage = (LANG: string) =>
    store.dispatch(setInitDataAction({ LANG, CURRENCY: 'EUR', currency_settings }, true));
  // Dispatched before anything renders, so that the first render already has a language, a
  // currency and its settings.
  setLanguage('en');
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
  return { ...store, setLanguage, wrapper };
}

it('shows amounts in the visitor’s currency, and after a sign-in in the player’s', () => {
  const { dispatch, wrapper: Wrapper } = start();
  renderWithProviders(
    <Wrapper>
      <Typography>
        <Amount value={1050} />
      </Typography>
    </Wrapper>,
  );
  screen.getByText('€10.50');
  // `void` keeps the dispatched action from becoming the result of the `act` callback.
  act(() => void dispatch(setUserLogged({ _id: 'player', currency: 'USD' })));
  screen.getByText('$10.50');
});

it('converts amounts at the current exchange rate, and shows nothing without one', () => {
  const { dispatch, wrapper: Wrapper } = start();
  renderWithProviders(
    <Wrapper>
      <AmountWithExchange value={1000} sourceCurrency="USD" />
    </Wrapper>,
  );
  // The pattern matches any non-empty text, so not even a zero amount may appear.
  expect(screen.queryByText(/./)).toBeNull();
  // 1000 hundredths of a dollar times 0.9 gives 900 hundredths of a euro, hence €9.00.
  act(() => void dispatch(setExchangeRatesAction({ base: 'EUR', rates: { USD: 0.9 } })));
  screen.getByText('€9.00');
});

it('returns the same function until the currency or the language changes', () => {
  const { dispatch, setLanguage, wrapper } = start();
  const { result } = renderHook(useAmount, { wrapper });
  const { getAmount } = result.current;
  // Missing, null and empty arguments all fall back: to zero, the visitor's currency and the
  // current language.
  expect([getAmount({}), getAmount({ value: null, currency: '', lang: '' })]).toEqual(['€0.00', '€0.00']);

  // Changes the store, but none of the values that the function depends on.
  act(() => void dispatch(setExchangeRatesAction({ rates: {} })));
  expect(result.current.getAmount).toBe(getAmount);
  act(() => void setLanguage('de'));
  expect(result.current.getAmount({ value: 5 })).toBe('0,05€');
});

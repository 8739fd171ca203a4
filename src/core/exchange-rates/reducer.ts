/*
 * Stores the exchange rates, merging each update into the previous state.
 */
import { createReducer } from '@reduxjs/toolkit';
import { keepState } from '@/core/redux/reset';
import { setExchangeRatesAction } from './actions';
import type { ExchangeRates } from './types';

keepState('systemExchangeRates', 'onAnySessionChange');

/** Without rates, conversions return `NaN`, and no amount is shown. */
const initialState: ExchangeRates = { base: '', multiplier: 1, rates: {} };

export const systemExchangeRatesReducers = createReducer(initialState, (builder) =>
  builder.addCase(setExchangeRatesAction, (state, { data }) => {
    // A shallow merge: `rates` is replaced whole, so currencies missing from the update are gone.
    // Undefined `data` changes nothing.
    Object.assign(state, data);
  }),
);

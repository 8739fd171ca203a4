import { defineAction } from '@/core/redux/defineAction';
import type { ExchangeRates } from './types';

export enum ESystemExchangeRates {
  SET_EXCHANGE_RATES = '@exchangeRates/SET_EXCHANGE_RATES',
  WS_UPDATE_EXCHANGE_RATES = '@exchangeRates/WS_UPDATE_EXCHANGE_RATES',
}

export const setExchangeRatesAction = defineAction(
  ESystemExchangeRates.SET_EXCHANGE_RATES,
  (data?: Partial<ExchangeRates>) => ({
    data,
  }),
  // Stays applied even if the response to an earlier request arrives later.
  { reapplyAfterOlderResponses: true },
);

/** Dispatched for the realtime event with new rates. */
export const wsUpdateExchangeRatesAction = defineAction(
  ESystemExchangeRates.WS_UPDATE_EXCHANGE_RATES,
  (data: { exchange_rates?: Partial<ExchangeRates> }) => ({ data }),
);

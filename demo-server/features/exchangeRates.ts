/*
 * Keeps the exchange rates in memory, puts them in the initial data, and every 5 seconds nudges
 * them and emits the full set to a room.
 */
import type { Feature } from '../feature';
import { baseCurrency, currencies } from './site/currencies';

export const exchangeRates: Feature = ({ initData, every, emit, situations }) => {
  let rates = Object.fromEntries(currencies.map(({ code, rate }) => [code, rate]));
  const record = () => ({ exchange_rates: { base: baseCurrency, multiplier: 1, rates } });

  initData(() => ({ EXCHANGE_RATES: record().exchange_rates }));

  every(5_000, () => {
    rates = Object.fromEntries(Object.entries(rates).map(([code, rate]) => [code, drift(code, rate)]));
    emit('exchange_rates_updated', record(), { room: 'exchange_rates' });
  });

  situations('Market', [{ title: 'Exchange rates', event: 'exchange_rates_updated', data: record }]);
};

/**
 * One step changes a rate by at most 0.1%, so 100 lands between 99.9 and 100.1.
 */
const drift = (code: string, rate: number) =>
  code === baseCurrency ? 1 : Number((rate * (1 + (Math.random() - 0.5) / 500)).toPrecision(7));

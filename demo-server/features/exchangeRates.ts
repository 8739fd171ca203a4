import type { Feature } from '../feature';

/** What one unit of each currency is worth in the base currency, before the market moves. */
const start = { EUR: 1, USD: 0.92, GBP: 1.17, CAD: 0.68, BRL: 0.17, JPY: 0.0061, BTC: 58_000, ETH: 3_100, USDT: 0.92 };

export const exchangeRates: Feature = ({ initData, every, emit }) => {
  let rates: Record<string, number> = start;
  const record = () => ({ base: 'EUR', multiplier: 1, rates });

  initData(() => ({ EXCHANGE_RATES: record() }));

  every(5_000, () => {
    rates = Object.fromEntries(Object.entries(rates).map(([code, rate]) => [code, code === 'EUR' ? 1 : drift(rate)]));
    emit('exchange_rates_updated', { exchange_rates: record() }, { room: 'exchange_rates' });
  });
};

const drift = (rate: number) => Number((rate * (1 + (Math.random() - 0.5) / 500)).toPrecision(7));

interface Currency {
  code: string;
  /** Initial exchange rate: the value of one unit in euros. */
  rate: number;
  decimals: number;
  symbol?: string;
}

export const baseCurrency = 'EUR';

export const currencies: Currency[] = [
  { code: 'EUR', rate: 1, decimals: 2, symbol: '€' },
  { code: 'USD', rate: 0.92, decimals: 2, symbol: '$' },
  { code: 'GBP', rate: 1.17, decimals: 2, symbol: '£' },
  { code: 'CAD', rate: 0.68, decimals: 2, symbol: 'C$' },
  { code: 'NZD', rate: 0.56, decimals: 2, symbol: 'NZ$' },
  { code: 'BRL', rate: 0.17, decimals: 2, symbol: 'R$' },
  { code: 'JPY', rate: 0.0061, decimals: 0, symbol: '¥' },
  { code: 'BTC', rate: 58_000, decimals: 8 },
  { code: 'ETH', rate: 3_100, decimals: 6 },
  { code: 'USDT', rate: 0.92, decimals: 2 },
];

/** The app's settings for each currency. */
export const currencySettings = Object.fromEntries(
  currencies.map(({ code, decimals, symbol }) => [
    code,
    {
      label: code,
      symbol,
      minor_units: decimals,
      multiplier: 1,
      icon: `currency-${code.toLowerCase()}.svg`,
      in_game: true,
      in_wallet: true,
    },
  ]),
);

/** Converts euros to a round amount in another currency. For prices and conditions. */
export function inCurrency(euros: number, code: string) {
  const rate = currencies.find((one) => one.code === code)?.rate ?? 1;
  // Similar currencies use the same amounts.
  return rate > 0.5 && rate < 2 ? euros : Number((euros / rate).toPrecision(1));
}

/** Converts euros exactly to another currency. For payments and balances. */
export const inWallet = (euros: number, code: string) => toCoins(exchange(euros, baseCurrency, code), code);

export const decimalsOf = (code: string) => currencies.find((one) => one.code === code)?.decimals ?? 2;

/** Rounds an amount to the currency's smallest unit. Amounts are always in hundredths of the currency. */
export function toCoins(amount: number, code: string, round = Math.round) {
  // Relative to hundredths: -2 for yen, which have no fractions, and 6 for bitcoin.
  const places = decimalsOf(code) - 2;
  // Removes floating-point errors before rounding. The exponent notation avoids new ones.
  const coins = Number((amount * 10 ** places).toPrecision(15));
  return Number(`${round(coins)}e${-places}`);
}

/** Converts an amount to another currency without rounding. */
export function exchange(amount: number, from: string, to: string) {
  const rateOf = (code: string) => currencies.find((one) => one.code === code)?.rate ?? 1;
  return from === to ? amount : (amount * rateOf(from)) / rateOf(to);
}

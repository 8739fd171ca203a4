interface Currency {
  code: string;
  /** What one unit is worth in euros, before the market moves. */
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

/** How the app shows each of them. */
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

/** A price or a condition in euros as one of like worth in another currency, in round figures. */
export function inCurrency(euros: number, code: string) {
  const rate = currencies.find((one) => one.code === code)?.rate ?? 1;
  // A little over one unit each, they are taken as equal.
  return rate > 0.5 && rate < 2 ? euros : Number((euros / rate).toPrecision(1));
}

/** An amount in euros, converted to the smallest coin of another currency: what is paid out, and what a wallet holds. */
export const inWallet = (euros: number, code: string) => toCoins(exchange(euros, baseCurrency, code), code);

export const decimalsOf = (code: string) => currencies.find((one) => one.code === code)?.decimals ?? 2;

/** An amount to the smallest coin of its currency. */
export function toCoins(amount: number, code: string, round = Math.round) {
  // The amounts are hundredths already: a yen has a hundred of them, and the smallest part of a bitcoin is far less.
  const places = decimalsOf(code) - 2;
  // A sum of fractions is a hair off, which mustn't cost a coin. Written as text, the result is exactly the decimal.
  const coins = Number((amount * 10 ** places).toPrecision(15));
  return Number(`${round(coins)}e${-places}`);
}

/** An amount of one currency in another, to the last fraction. */
export function exchange(amount: number, from: string, to: string) {
  const rateOf = (code: string) => currencies.find((one) => one.code === code)?.rate ?? 1;
  return from === to ? amount : (amount * rateOf(from)) / rateOf(to);
}

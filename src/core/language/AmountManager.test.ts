import { type AmountFormat, AmountManager, allowBreakBeforeCurrency } from './AmountManager';

const currencySettings = {
  EUR: { minor_units: 2, symbol: '€' },
  USDT: { minor_units: 2 },
  DOGE: { minor_units: 2, symbol: 'Ð' },
  SHIBA: { minor_units: 2, label: 'SHIB' },
  GBP: { minor_units: 2, label: 'Pounds' },
  BRL: { minor_units: 2, symbol: 'R$' },
  BTC: { minor_units: 3, label: 'mBTC', multiplier: 1000 },
};

const write = (value: AmountFormat['value'], options: Omit<AmountFormat, 'value'> = {}) =>
  AmountManager.getIntNumberFormat({ value, currency: 'EUR', lang: 'en', currencySettings, ...options }).replace(
    /\s/g,
    ' ',
  );

it.each<[AmountFormat['value'], Omit<AmountFormat, 'value'>, string]>([
  [1000, {}, '€10.00'],
  ['1000.5 and more', {}, '€10.01'],
  [-123456, {}, '-€1,234.56'],
  [-0.1, {}, '€0.00'],
  [1050, { hideCoins: true }, '€10'],
  [999, { hideCoins: true }, '€9'],
  [50, { hideCoins: true }, '€0.00'],
  [1050, { onlyValue: true }, '10.50'],
  [1250, { isCompact: true }, '€12.5'],
  [100000, { isCompact: true }, '€1K'],
  [100, { isCompact: true }, '€1'],
  [0, { isCompact: true }, '€0'],
  [50, { isCompact: true }, '€0.50'],
  [1000000, { isCompact: true, lang: 'de' }, '€10.000'],
  [-1000000, { isCompact: true, lang: 'de' }, '€-10.000'],
  [150000, { isCompact: true, currency: 'GBP' }, 'Pounds1.5K'],
  [150000, { isCompact: true, onlyValue: true }, '1.5K'],
  [1000, { lang: 'de' }, '10,00€'],
  [123456789, { lang: 'fr' }, '1 234 567,89€'],
  [1000, { lang: 'en-int' }, '€10.00'],
  [1000, { currency: 'BRL', lang: 'pt' }, 'R$ 10,00'],
  [1000, { currency: 'CHF' }, 'CHF 10'],
  [115, { currency: 'BTC' }, 'mBTC 1,150.000'],
  [115, { currency: 'BTC', isCompact: true }, 'mBTC1.2K'],
  [0.115, { currency: 'BTC', hideCoins: true }, 'mBTC 1'],
  [0.05, { currency: 'BTC', hideCoins: true }, 'mBTC 0.500'],
  [1000, { currency: 'USDT' }, 'USD₮ 10.00'],
  [1000, { currency: 'DOGE' }, 'Ð 10.00'],
  [1000, { currency: 'SHIBA' }, 'SHIB 10.00'],
  [1000, { currency: 'SHIBA', onlyValue: true }, '10.00'],
  [150000, { currency: 'USDT', isCompact: true }, 'USDT1.5K'],
  [1000, { currency: undefined }, '10'],
  ['a lot', {}, ''],
  [Number.NaN, {}, ''],
  [Number.POSITIVE_INFINITY, {}, ''],
])('writes %s with %j as %s', (value, options, text) => {
  expect(write(value, options)).toBe(text);
});

it('uses known symbols on engines without `narrowSymbol`', () => {
  const { NumberFormat } = Intl;
  jest.spyOn(Intl, 'NumberFormat').mockImplementation((locale, options) => {
    if (options?.currencyDisplay === 'narrowSymbol') throw new RangeError('Value narrowSymbol out of range');
    return new NumberFormat(locale, { ...options, currencyDisplay: 'code' });
  });
  expect([write(1000), write(1000, { currency: 'BRL' }), write(1000, { currency: 'GBP' })]).toEqual([
    '€10.00',
    'R$ 10.00',
    'Pounds 10.00',
  ]);
  jest.restoreAllMocks();
});

it('lets a long amount wrap only beside its symbol', () => {
  const amount = AmountManager.getIntNumberFormat({ value: 123456789, currency: 'SEK', lang: 'sv' });
  expect(allowBreakBeforeCurrency(amount)).toBe('1\xa0234\xa0568 kr');
});

/*
 * Checks both directions of the amount transforms: typed text to stored hundredths, and stored
 * hundredths to text. The currencies cover whole units, many decimals and a smaller display unit,
 * while the languages vary separators and digits.
 */
import type { CurrencySettings } from '@/core/init-data/records';
import { createAmountTransforms } from './typedAmount';

/**
 * Spread into the first two parameters of `createAmountTransforms`; the language follows as the
 * third.
 */
type Currency = [code: string, settings: Partial<CurrencySettings>];

const euro: Currency = ['EUR', { minor_units: 2 }];
const real: Currency = ['BRL', { minor_units: 2 }];
const krone: Currency = ['DKK', { minor_units: 2 }];
const franc: Currency = ['CHF', { minor_units: 2 }];
const tether: Currency = ['USDT', { minor_units: 2, label: 'USD₮' }];
const bitcoin: Currency = ['BTC', { minor_units: 8 }];
/**
 * More than two minor units switch to exact reading, so decimals count here and "1,000" is
 * ambiguous in English.
 */
const dinar: Currency = ['KWD', { minor_units: 3 }];
/**
 * 1000 display units make one whole unit: "5 mBTC" is stored as 500 / 1000 = 0.5.
 */
const thousandths: Currency = ['BTC', { minor_units: 3, multiplier: 1000, symbol: 'mBTC' }];

// Each row holds the text, the currency, the language and the result. A number is the amount in
// hundredths; a string means that the text was unreadable and came back unchanged. In euros,
// "50.50" gives 5000 because decimals are dropped, but "0.5" stays text, as it would otherwise
// become 0.
it.each<[string, Currency, string, number | string]>([
  ['50', euro, 'en', 5000],
  ['50.50', euro, 'en', 5000],
  ['50,50', euro, 'de', 5000],
  ['1,000', euro, 'en', 100_000],
  ['1.', euro, 'en', 100],
  ['1.000', euro, 'en', '1.000'],
  ['1,000', euro, 'de', '1,000'],
  ['1.234,56', euro, 'en', '1.234,56'],
  ['1,234.56', euro, 'en', 123_400],
  ['1,00,000', euro, 'en', 10_000_000],
  ['.50', euro, 'en', '.50'],
  ['10k', euro, 'en', '10k'],
  ['1.000,50', euro, 'de', 100_000],
  ['1.500', euro, 'de-at', 150_000],
  ['1 000 €', euro, 'fr', 100_000],
  ['€50', euro, 'en', 5000],
  ['50 EUR', euro, 'en', 5000],
  ['R$100', real, 'pt', 10_000],
  ['R$100', euro, 'pt', 'R$100'],
  ['$50', euro, 'en', '$50'],
  ['CHF 1,128.00', franc, 'en', 112_800],
  ['16 kr.', krone, 'da', 1600],
  ['USD₮ 20', tether, 'en', 2000],
  ['', euro, 'en', ''],
  ['0', euro, 'en', 0],
  ['5０', euro, 'en', 5000],
  ['١٬٠٠٠', euro, 'ar', 100_000],
  ['९९', euro, 'hi', 9900],
  ['𝟟', euro, 'en', 700],
  ['9999999999999', euro, 'en', 999_999_999_999_900],
  ['a lot', euro, 'en', 'a lot'],
  ['0.5', euro, 'en', '0.5'],
  ['-50', euro, 'en', '-50'],
  ['0.0005', bitcoin, 'en', 0.05],
  ['0,0005', bitcoin, 'de', 0.05],
  ['٠٫٥', bitcoin, 'ar', 50],
  ['₿0.5', bitcoin, 'en', 50],
  ['€800', bitcoin, 'en', '€800'],
  ['5 mBTC', thousandths, 'en', 0.5],
  ['5 BTC', thousandths, 'en', '5 BTC'],
  ['0.', bitcoin, 'en', 0],
  ['.5', bitcoin, 'en', 50],
  ['0.0.5', bitcoin, 'en', '0.0.5'],
  ['1,000.5', bitcoin, 'en', '1,000.5'],
  ['0.00000001', bitcoin, 'en', 0.000001],
  ['0.000000001', bitcoin, 'en', '0.000000001'],
  ['5.5', thousandths, 'en', 0.55],
  ['1,000', dinar, 'en', '1,000'],
  ['1.000', dinar, 'de', '1.000'],
  ['1.500', dinar, 'en', 150],
  ['0,005', dinar, 'en', 0.5],
])('parses "%s"', (text, currency, lang, amount) => {
  // `toBe` allows no rounding difference, so floating-point errors would fail here.
  expect(createAmountTransforms(...currency, lang).transformAmountOutput(text)).toBe(amount);
});

it('formats stored amounts as plain numbers', () => {
  const show = (currency: Currency, amounts: (number | string)[]) =>
    amounts.map(createAmountTransforms(...currency).transformAmountInput);
  expect(show(euro, [0, 5000, 5050, 100_000, 'a lot'])).toEqual(['0', '50', '50.5', '1000', 'a lot']);
  // 8196721 hundredths are 81967.21, shown without decimals. The zeros of 80000 must survive, as
  // only those after a decimal point are dropped.
  expect(show(['JPY', { minor_units: 0 }], [8_196_721, 8_000_000])).toEqual(['81967', '80000']);
  // Small amounts must not appear in exponent form, such as 1e-8.
  expect(show(bitcoin, [0.05, 0.000001, 100])).toEqual(['0.0005', '0.00000001', '1']);
  expect(show(thousandths, [0.55])).toEqual(['5.5']);
  // 123.4 hundredths are 1.234, written with the German decimal comma.
  expect(createAmountTransforms(...dinar, 'de').transformAmountInput(123.4)).toBe('1,234');
});

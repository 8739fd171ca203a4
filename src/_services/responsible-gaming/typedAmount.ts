import type { CurrencySettings } from '@/core/init-data/records';
import { cryptoCurrencySymbols, fiatCurrencySymbols } from '@/core/language/currencySymbols';
import { LocaleManager } from '@/core/language/LocaleManager';
import { toLatinDigits } from '@/core/language/toLatinDigits';

/** Creates the transforms between the text of an input and the limit that the form stores, in hundredths. */
export function createAmountTransforms(
  currency = '',
  { minor_units = 2, multiplier, label, symbol }: Partial<CurrencySettings> = {},
  lang?: string,
) {
  // `multiplier` is set if the currency is shown in a smaller unit: 1000 for millibitcoins.
  const unitMultiplier = multiplier || 1;
  // Players type whole units, except in currencies such as bitcoin.
  const isExact = minor_units > 2;
  const [group = ',', decimal = '.'] = getSeparators(lang);
  const readUnits = isExact ? readExact(minor_units, decimal) : readWhole(group, decimal);
  // These stand for the whole unit: 5 BTC aren't 5 mBTC.
  const unitMarks = [fiatCurrencySymbols[currency], cryptoCurrencySymbols[currency], currency];
  const marks = [symbol, label, ...(unitMultiplier === 1 ? unitMarks : [])];
  return {
    amountInputMode: isExact ? ('decimal' as const) : ('numeric' as const),
    transformAmountInput: (amount: unknown) => {
      if (typeof amount !== 'number') return String(amount);
      return dropZeros(((amount / 100) * unitMultiplier).toFixed(minor_units)).replace('.', decimal);
    },
    transformAmountOutput: (text: string) => {
      const typed = removeMark(toLatinDigits(text).trim(), marks);
      const units = readUnits(typed);
      // Storing 0 removes the player's limit. So an amount that was rounded down to 0 counts as unreadable.
      const isTooSmall = Number(units) === 0 && /[1-9]/.test(typed);
      // Unreadable text is stored as typed, so that the form's validation rejects it.
      // "e2" multiplies by 100 without a floating-point error.
      return units && !isTooSmall ? Number(`${units}e2`) / unitMultiplier : text;
    },
  };
}

/** Removes the code or sign of the player's currency. With another one, the amount is unreadable: R$ 800 aren't €800. */
function removeMark(text: string, marks: (string | undefined)[]) {
  for (const mark of marks) {
    if (mark && text.startsWith(mark)) return text.slice(mark.length).trim();
    if (mark && text.endsWith(mark)) return text.slice(0, -mark.length).trim();
  }
  return text;
}

const dropZeros = (number: string) => (number.includes('.') ? number.replace(/\.?0+$/, '') : number);

/** Returns the separators of amounts of money. Austrians write €1.000, but 1 000 people. */
function getSeparators(lang?: string) {
  const money = new Intl.NumberFormat(LocaleManager.getIntlLocale(lang), { style: 'currency', currency: 'EUR' });
  return [1_000_000, 1.5].map((amount) => money.format(amount).match(/\p{Nd}(\P{Nd})/u)?.[1]);
}

/** Accepts a point or a comma as the decimal separator, as keyboards may offer either in any language. */
const readExact = (maxDecimals: number, decimal: string) => (text: string) => {
  const [, whole = '', separator, decimals = ''] = /^(\d*)(?:([.,٫])(\d*))?$/.exec(text) ?? [];
  if (!whole && !decimals) return undefined;
  const isTooExact = decimals.replace(/0+$/, '').length > maxDecimals;
  // "1,000" may be a thousand or 1, unless the language's decimal separator is a comma.
  const isAmbiguous = separator !== decimal && /^[1-9]\d{0,2}[.,]\d{3}$/.test(`${whole}${separator}${decimals}`);
  return isTooExact || isAmbiguous ? undefined : `${whole || 0}.${decimals || 0}`;
};

/** Points and commas must be used as in the language: 1.000 is a thousand in German and one in English. */
function readWhole(group: string, decimal: string) {
  // Groups may have two digits, as in India: 1,00,000.
  const pattern = new RegExp(
    `^(\\d+|\\d{1,3}(?:[\\s٬${group}]\\d{2,3})*[\\s٬${group}]\\d{3})(?:[٫${decimal}]\\d{0,2})?$`,
  );
  return (text: string) => pattern.exec(text)?.[1]?.replace(/\D/g, '');
}

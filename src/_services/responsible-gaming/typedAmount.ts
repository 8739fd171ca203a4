import type { CurrencySettings } from '@/core/init-data/types';
import { LocaleManager } from '@/core/locale/LocaleManager';

/**
 * How players type the amounts that the form holds in hundredths: in whole units, or exactly where one unit is worth
 * more than most limits, as of a currency with many decimals. What can't be read stays in the form as it was typed.
 */
export function typedAmount({ minor_units = 2, multiplier }: CurrencySettings = {}, lang?: string) {
  const shownInOne = multiplier || 1;
  const isExact = minor_units > 2;
  const readUnits = isExact ? readExact(minor_units) : readWhole(lang);
  return {
    amountInputMode: isExact ? ('decimal' as const) : ('numeric' as const),
    transformAmountInput: (amount: unknown) =>
      typeof amount === 'number' ? dropZeros(((amount / 100) * shownInOne).toFixed(minor_units)) : String(amount),
    transformAmountOutput: (text: string) => {
      const typed = toLatinDigits(text);
      const units = readUnits(typed);
      // No limit is what a player asks for by a plain zero, and never by what is too small to count.
      const isTooSmall = Number(units) === 0 && /[1-9]/.test(typed);
      // Moved in the text the point leaves every digit as it is.
      return units && !isTooSmall ? Number(`${units}e2`) / shownInOne : text;
    },
  };
}

export const toLatinDigits = (text: string) => text.replace(/\p{Nd}/gu, readDigit);

/** Every script has its digits in rows of ten. */
function readDigit(digit: string) {
  const place = digit.codePointAt(0) ?? 0;
  let first = place;
  while (/\p{Nd}/u.test(String.fromCodePoint(first - 1))) first -= 1;
  return String((place - first) % 10);
}

const dropZeros = (number: string) => (number.includes('.') ? number.replace(/\.?0+$/, '') : number);

/** The only number in the text. Keyboards offer either decimal sign, whatever the language. */
const readExact = (decimals: number) => (text: string) => {
  const [, whole = '', part = ''] = /^[^\d-]*?(\d*)(?:[.,٫](\d+))?[^\d-]*$/.exec(text) ?? [];
  const isCounted = part.replace(/0+$/, '').length <= decimals;
  return (whole || part) && isCounted ? `${whole || 0}.${part || 0}` : undefined;
};

/** The first whole number. Where the language writes 1.000 for a thousand, that is one. */
function readWhole(lang?: string) {
  const million = new Intl.NumberFormat(LocaleManager.getCorrectLocale(lang)).format(1_000_000);
  const groupSign = million.match(/\P{Nd}/u)?.[0];
  const whole = new RegExp(`^[^\\d-]*(\\d{1,3}(?:[\\s٬${groupSign}]\\d{3})+(?!\\d)|\\d+)`);
  return (text: string) => whole.exec(text)?.[1]?.replace(/\D/g, '');
}

import type { CurrencySettings } from '@/core/init-data/records';
import { LocaleManager } from '@/core/locale/LocaleManager';
import { toLatinDigits } from '@/core/locale/toLatinDigits';

/**
 * How players type the amounts that the form holds in hundredths: in whole units, or exactly where one unit is worth
 * more than most limits, as of a currency with many decimals. What can't be read stays in the form as it was typed.
 */
export function typedAmount({ minor_units = 2, multiplier }: Partial<CurrencySettings> = {}, lang?: string) {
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

const dropZeros = (number: string) => (number.includes('.') ? number.replace(/\.?0+$/, '') : number);

/** The only number in the text. Keyboards offer either decimal sign, whatever the language. */
const readExact = (decimals: number) => (text: string) => {
  const [, whole = '', part = ''] = /^[^\d-]*?(\d*)(?:[.,٫](\d+))?[^\d-]*$/.exec(text) ?? [];
  const isCounted = part.replace(/0+$/, '').length <= decimals;
  return (whole || part) && isCounted ? `${whole || 0}.${part || 0}` : undefined;
};

/**
 * The whole units of the only number in the text. Its separators must be those of the language: 1.000 is a thousand in
 * one and a single unit in another.
 */
function readWhole(lang?: string) {
  const [group, decimal] = [1_000_000, 1.5].map(
    (number) => new Intl.NumberFormat(LocaleManager.getIntlLocale(lang)).format(number).match(/\P{Nd}/u)?.[0],
  );
  const whole = new RegExp(
    `^[\\s\\p{Sc}]*(\\d+|\\d{1,3}(?:[\\s٬${group}]\\d{2,3})*[\\s٬${group}]\\d{3})(?:[٫${decimal}]\\d{0,2})?[\\s\\p{Sc}]*$`,
    'u',
  );
  return (text: string) => whole.exec(text)?.[1]?.replace(/\D/g, '');
}

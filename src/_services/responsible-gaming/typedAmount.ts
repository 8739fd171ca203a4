import type { CurrencySettings } from '@/core/init-data/types';
import { toHundredths } from '@/core/locale/hundredths';
import { LocaleManager } from '@/core/locale/LocaleManager';

/**
 * How players type the amounts that the form holds in hundredths: in whole units, or exactly where one unit is worth
 * more than most limits, as of a currency with many decimals.
 */
export function typedAmount({ minor_units = 0, multiplier }: CurrencySettings = {}, lang?: string) {
  const shownInOne = multiplier || 1;
  const isExact = minor_units > 2;
  const readUnits = isExact ? readExact : readWhole(lang);
  return {
    amountInputMode: isExact ? ('decimal' as const) : ('numeric' as const),
    transformAmountInput: (amount: unknown) =>
      amount === ''
        ? ''
        : ((Number(amount) / 100) * shownInOne).toFixed(Math.max(minor_units, 2)).replace(/\.?0+$/, ''),
    // Who has only emptied the field doesn't ask for no limit.
    transformAmountOutput: (text: string) => text && toHundredths(readUnits(text) / shownInOne),
  };
}

/** Keyboards offer either decimal sign, whatever the language. */
const readExact = (text: string) => Number(text.match(/\d*[.,]?\d+/)?.[0].replace(',', '.') ?? 0);

/** The first whole number. Where the language writes 1.000 for a thousand, that is one. */
function readWhole(lang?: string) {
  const groupSign = new Intl.NumberFormat(LocaleManager.getCorrectLocale(lang)).format(1_000_000).match(/\D/)?.[0];
  const whole = new RegExp(`\\d{1,3}([\\s${groupSign}]\\d{3})+(?!\\d)|\\d+`);
  return (text: string) => Number(text.match(whole)?.[0].replace(/\D/g, '') ?? 0);
}

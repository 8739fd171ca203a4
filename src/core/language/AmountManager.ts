import type { CurrencySettings } from '@/core/init-data/records';
import { cryptoCurrencySymbols, fiatCurrencySymbols } from './currencySymbols';
import { LocaleManager } from './LocaleManager';

export { cryptoCurrencySymbols, fiatCurrencySymbols };

export interface AmountFormat {
  /** In hundredths of the currency's unit, even if the currency has other subunits. */
  value?: number | string | null;
  currency?: string;
  lang?: string;
  currencySettings?: Record<string, CurrencySettings>;
  /** Shows whole units only, rounded down. */
  hideCoins?: boolean;
  /** Omits the currency symbol. */
  onlyValue?: boolean;
  /** 1.5K instead of 1,500. */
  isCompact?: boolean;
}

type NumberOptions = Pick<
  Intl.NumberFormatOptions,
  'style' | 'notation' | 'minimumFractionDigits' | 'maximumFractionDigits'
>;

export const AmountManager = { getIntNumberFormat };

function getIntNumberFormat({
  value = 0,
  currency = '',
  lang,
  currencySettings,
  hideCoins = false,
  onlyValue = false,
  isCompact = false,
}: AmountFormat) {
  const settings = currencySettings?.[currency];
  // Some currencies are shown in smaller units: `multiplier` is 1000 for thousandths of a bitcoin.
  const units = (Number.parseFloat(String(value)) * (settings?.multiplier || 1)) / 100;
  if (!Number.isFinite(units)) return '';

  const label = settings?.label || currency;
  const symbol = settings?.symbol || undefined;
  const minorUnits = settings?.minor_units || 0;
  // A fraction of a bitcoin is worth too much to be shown as 0.
  const amount = hideCoins && (units >= 1 || minorUnits <= 2) ? Math.floor(units) : units;
  const locale = LocaleManager.getIntlLocale(lang) || undefined;
  const usesCurrencyStyle = !isCompact && !onlyValue;
  const prefix = isCompact && !onlyValue ? (symbol ?? label) : '';
  const options: NumberOptions = {
    style: usesCurrencyStyle ? 'currency' : 'decimal',
    notation: isCompact ? 'compact' : 'standard',
    ...getFractionDigits(amount, minorUnits, hideCoins, isCompact),
  };

  if (!isIntlCurrency(currency)) {
    // Any code that `Intl` accepts. Its symbol is replaced below.
    const text = formatNumber(amount, locale, options, { currency: 'ETH' });
    const ownSymbol = symbol ?? cryptoCurrencySymbols[currency] ?? label;
    return (prefix + (usesCurrencyStyle ? replaceSymbol(text, ownSymbol) : text)).trim();
  }

  // `Intl` writes the code of a currency that has no symbol.
  const replaceCode = (text: string) => text.replace(currency, () => label);
  try {
    const text = formatNumber(amount, locale, options, { currency, currencyDisplay: 'narrowSymbol' });
    const withSymbol = usesCurrencyStyle && symbol ? replaceSymbol(text, symbol) : text;
    // A symbol of one character stands directly beside the number, as in "10€".
    const isShort = symbol?.length === 1;
    return prefix + replaceCode(isShort ? removeSpaceBesideNumber(withSymbol) : withSymbol);
  } catch {
    // This engine doesn't support `narrowSymbol`, and may write only currency codes.
    const text = formatNumber(amount, locale, options, { currency });
    return prefix + replaceFiatCode(replaceCode(text));
  }
}

/** @public Replaces some codes that `Intl.NumberFormat` rejects. */
export function safeCurrencyForIntl(code: string) {
  return ['USDT', 'USDC', 'DOGE'].includes(code) ? 'ETH' : code;
}

/** `Intl.NumberFormat` accepts only codes of three letters. */
const isIntlCurrency = (code: string) => /^[a-z]{3}$/i.test(code);

function getFractionDigits(amount: number, minorUnits: number, hideCoins: boolean, isCompact: boolean) {
  if (amount >= 1 && hideCoins) return { minimumFractionDigits: 0, maximumFractionDigits: 0 };
  if (amount >= 1 && isCompact) return { minimumFractionDigits: 0, maximumFractionDigits: 1 };
  // Amounts below 1 get all decimals: "€0.00" if `hideCoins` has rounded €0.50 down.
  return { minimumFractionDigits: minorUnits, maximumFractionDigits: minorUnits };
}

const formatters = new Map<string, Intl.NumberFormat>();

/** Caches formatters: creating one is slow, and growing jackpots need the same one every second. */
function getFormatter(locale: string | undefined, options: Intl.NumberFormatOptions) {
  const key = `${locale} ${JSON.stringify(options)}`;
  const formatter = formatters.get(key) ?? new Intl.NumberFormat(locale, options);
  formatters.set(key, formatter);
  return formatter;
}

/** The digit 0 in the scripts of all locales. */
const ZEROS = '0٠۰०০၀';

function formatNumber(
  amount: number,
  locale: string | undefined,
  { minimumFractionDigits = 0, ...options }: NumberOptions,
  currency: Pick<Intl.NumberFormatOptions, 'currency' | 'currencyDisplay'>,
) {
  // `Intl` would write "-0" for a negative amount that it rounds to 0.
  const isZero = Number(amount.toFixed(options.maximumFractionDigits)) === 0;
  const text = getFormatter(locale, { ...options, ...currency, minimumFractionDigits }).format(isZero ? 0 : amount);
  if (options.notation !== 'compact' || !minimumFractionDigits) return text;
  // Writes compact amounts without a fraction of zeros: "0", not "0.00".
  return text.replace(new RegExp(`\\P{Nd}[${ZEROS}]{${minimumFractionDigits}}(?=\\P{Nd}*$)`, 'u'), '');
}

/** The text before the first digit and after the last one. Not all phones support `formatToParts`. */
const AROUND_NUMBER = /^\P{Nd}+|\P{Nd}+$/gu;
/** A currency symbol: anything but spaces, minus signs and direction marks. */
const SYMBOL = /[^\s\-\u2212\u061c\u200e\u200f]+/;

const replaceSymbol = (text: string, symbol: string) =>
  text.replace(AROUND_NUMBER, (around) => around.replace(SYMBOL, () => symbol));

const removeSpaceBesideNumber = (text: string) => text.replace(AROUND_NUMBER, (around) => around.replace(/\s/g, ''));

/** Lets a long amount wrap between number and symbol, where `Intl` writes a non-breaking space. */
export const allowBreakBeforeCurrency = (amount: string) =>
  amount.replace(AROUND_NUMBER, (around) => around.replace(/\s/g, ' '));

function replaceFiatCode(text: string) {
  const [code, symbol] = Object.entries(fiatCurrencySymbols).find(([key]) => text.includes(key)) ?? [];
  if (!code || !symbol) return text;
  const withSymbol = text.split(code).join(symbol);
  // A symbol of one character removes all spaces, even between thousands.
  return symbol.length === 1 ? withSymbol.replace(/\s/g, '') : withSymbol;
}

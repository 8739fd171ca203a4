import type { CurrencySettings } from '@/core/init-data/records';
import { cryptoCurrencySymbols, fiatCurrencySymbols } from './currencySymbols';
import { LocaleManager } from './LocaleManager';

export { cryptoCurrencySymbols, fiatCurrencySymbols };

export interface AmountFormat {
  /** In hundredths of the currency's unit, even if the currency has other subunits. */
  value?: number | string | null;
  currency?: string;
  /** The language's slug. */
  lang?: string;
  currencySettings?: Record<string, CurrencySettings>;
  /** Whole units only, rounded down. */
  hideCoins?: boolean;
  /** Omits the currency symbol. */
  onlyValue?: boolean;
  /** 1.5K instead of 1,500. */
  isCompact?: boolean;
}

type Layout = Pick<Intl.NumberFormatOptions, 'style' | 'notation' | 'minimumFractionDigits' | 'maximumFractionDigits'>;

/** Formats amounts of money. */
export const AmountManager = { getIntNumberFormat };

/** Formats an amount. Returns an empty text if the value isn't a number. */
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
  const label = settings?.label || currency;
  const symbol = settings?.symbol || undefined;
  const units = (Number.parseFloat(String(value)) * (settings?.multiplier || 1)) / 100;
  if (!Number.isFinite(units)) return '';

  const amount = hideCoins ? Math.floor(units) : units;
  const layout: Layout = {
    style: isCompact || onlyValue ? 'decimal' : 'currency',
    notation: isCompact ? 'compact' : 'standard',
    ...fractionDigits(amount, settings?.minor_units || 0, hideCoins, isCompact),
  };
  const locale = LocaleManager.getIntlLocale(lang) || undefined;
  const showsSymbol = layout.style === 'currency';
  const prefix = isCompact && !onlyValue ? (symbol ?? label) : '';

  if (!isFormattable(currency)) {
    const sign = symbol ?? cryptoCurrencySymbols[currency] ?? label;
    const text = format(amount, locale, layout, { currency: cryptoForIntl(currency) });
    return (prefix + (showsSymbol ? replaceSymbol(text, sign) : text)).trim();
  }

  try {
    const text = format(amount, locale, layout, { currency, currencyDisplay: 'narrowSymbol' });
    const signed = prefix + (showsSymbol && symbol ? replaceSymbol(text, symbol) : text);
    return (symbol?.length === 1 ? closeUp(signed) : signed).replace(currency, () => label);
  } catch {
    // This engine doesn't support `narrowSymbol`.
    const text = format(amount, locale, layout, { currency });
    return prefix + writeFiatSymbol(text.replace(currency, () => label));
  }
}

/** Replaces currency codes that `Intl.NumberFormat` rejects. */
export function safeCurrencyForIntl(code: string) {
  return ['USDT', 'USDC', 'DOGE'].includes(code) ? 'ETH' : code;
}

/** `Intl.NumberFormat` accepts only codes of three letters, even if it doesn't print them. */
const isFormattable = (code: string) => /^[a-z]{3}$/i.test(code);

function cryptoForIntl(code: string) {
  const safe = safeCurrencyForIntl(code);
  return isFormattable(safe) ? safe : 'ETH';
}

function fractionDigits(amount: number, digits: number, hideCoins: boolean, isCompact: boolean) {
  if (amount >= 1 && hideCoins) return { minimumFractionDigits: 0, maximumFractionDigits: 0 };
  if (amount >= 1 && isCompact) return { minimumFractionDigits: 0, maximumFractionDigits: 1 };
  return { minimumFractionDigits: digits, maximumFractionDigits: digits };
}

/*
 * Not all phones support `formatToParts` and `trailingZeroDisplay`. So the parts are found in the formatted text: the
 * number reaches from its first digit to its last.
 */
const AROUND_NUMBER = /^\P{Nd}+|\P{Nd}+$/gu;
const ZEROS = '0٠۰०০၀';
/** A currency symbol: anything but spaces, minus signs and direction marks. */
const SIGN = /[^\s\-\u2212\u061c\u200e\u200f]+/;

const formatters = new Map<string, Intl.NumberFormat>();

/** Creating a formatter is slow, and running amounts need the same one ten times a second. */
function getFormatter(locale: string | undefined, options: Intl.NumberFormatOptions) {
  const key = `${locale} ${JSON.stringify(options)}`;
  const formatter = formatters.get(key) ?? new Intl.NumberFormat(locale, options);
  formatters.set(key, formatter);
  return formatter;
}

function format(
  amount: number,
  locale: string | undefined,
  { minimumFractionDigits: digits = 0, ...layout }: Layout,
  currency: Pick<Intl.NumberFormatOptions, 'currency' | 'currencyDisplay'>,
) {
  const text = getFormatter(locale, { ...layout, ...currency, minimumFractionDigits: digits }).format(amount);
  if (layout.notation !== 'compact' || !digits) return text;
  return text.replace(new RegExp(`\\P{Nd}[${ZEROS}]{${digits}}(?=\\P{Nd}*$)`, 'u'), '');
}

const replaceSymbol = (text: string, sign: string) =>
  text.replace(AROUND_NUMBER, (around) => around.replace(SIGN, () => sign));

/** Removes the space between number and symbol, for symbols of one character. */
const closeUp = (text: string) => text.replace(AROUND_NUMBER, (around) => around.replace(/\s/g, ''));

/** For narrow places: lets a long amount wrap between number and symbol, but not within the number. */
export const allowBreakBeforeCurrency = (amount: string) =>
  amount.replace(AROUND_NUMBER, (around) => around.replace(/\s/g, ' '));

function writeFiatSymbol(text: string) {
  const [code, symbol] = Object.entries(fiatCurrencySymbols).find(([key]) => text.includes(key)) ?? [];
  if (!code || !symbol) return text;
  const written = text.split(code).join(symbol);
  return symbol.length === 1 ? written.replace(/\s/g, '') : written;
}

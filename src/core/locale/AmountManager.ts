import type { CurrencySettings } from '@/core/init-data/records';
import { cryptoCurrencySymbols, fiatCurrencySymbols } from './currencySymbols';
import { LocaleManager } from './LocaleManager';

export { cryptoCurrencySymbols, fiatCurrencySymbols };

export interface AmountFormat {
  /** In hundredths of the currency's unit, whatever its decimals. */
  value?: number | string | null;
  currency?: string;
  /** The language's slug. */
  lang?: string;
  currencySettings?: Record<string, CurrencySettings>;
  /** Whole units only, rounded down. */
  hideCoins?: boolean;
  /** The number without any sign of the currency. */
  onlyValue?: boolean;
  /** 1.5K instead of 1,500. */
  isCompact?: boolean;
}

type Layout = Pick<Intl.NumberFormatOptions, 'style' | 'notation' | 'minimumFractionDigits' | 'maximumFractionDigits'>;

/** Writes amounts of money. */
export const AmountManager = { getIntNumberFormat };

/** The text of an amount; nothing when the value is no number. */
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
  const showsSign = layout.style === 'currency';
  const prefix = isCompact && !onlyValue ? (symbol ?? label) : '';

  if (!isFormattable(currency)) {
    const sign = symbol ?? cryptoCurrencySymbols[currency] ?? label;
    const text = format(amount, locale, layout, { currency: cryptoForIntl(currency) });
    return (prefix + (showsSign ? writeSign(text, sign) : text)).trim();
  }

  try {
    const text = format(amount, locale, layout, { currency, currencyDisplay: 'narrowSymbol' });
    const signed = prefix + (showsSign && symbol ? writeSign(text, symbol) : text);
    return (symbol?.length === 1 ? closeUp(signed) : signed).replace(currency, () => label);
  } catch {
    // An engine without narrow signs.
    const text = format(amount, locale, layout, { currency });
    return prefix + writeFiatSymbol(text.replace(currency, () => label));
  }
}

/** A code that the formatter takes in the place of one that it refuses. */
export function safeCurrencyForIntl(code: string) {
  return ['USDT', 'USDC', 'DOGE'].includes(code) ? 'ETH' : code;
}

/** The formatter refuses every code that isn't of three letters, also where it wouldn't write it. */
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
 * The phone's engine can't hand out a formatted number in parts on every system, nor drop the zeros of a whole one.
 * So the parts are found in the text, on all engines alike: the number reaches from its first digit to its last.
 */
const AROUND_NUMBER = /^\P{Nd}+|\P{Nd}+$/gu;
const ZEROS = '0٠۰०০၀';
/** Neither space, nor minus, nor a mark of the writing direction. */
const SIGN = /[^\s\-\u2212\u061c\u200e\u200f]+/;

const formatters = new Map<string, Intl.NumberFormat>();

/** To make one takes longer than to use it, and a running figure uses the same one ten times a second. */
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

const writeSign = (text: string, sign: string) =>
  text.replace(AROUND_NUMBER, (around) => around.replace(SIGN, () => sign));

/** A sign of one character stands directly against the number. */
const closeUp = (text: string) => text.replace(AROUND_NUMBER, (around) => around.replace(/\s/g, ''));

/** For narrow places: an amount that is too long for its line breaks beside its sign, and not within the number. */
export const breakAtSign = (amount: string) => amount.replace(AROUND_NUMBER, (around) => around.replace(/\s/g, ' '));

function writeFiatSymbol(text: string) {
  const [code, symbol] = Object.entries(fiatCurrencySymbols).find(([key]) => text.includes(key)) ?? [];
  if (!code || !symbol) return text;
  const written = text.split(code).join(symbol);
  return symbol.length === 1 ? written.replace(/\s/g, '') : written;
}

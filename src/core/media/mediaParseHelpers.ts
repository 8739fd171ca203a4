import type { ExchangeRates } from '@/core/exchange-rates/types';
import type { ByLang, ThumbImage } from './types';
import { unescapeHtml } from './unescapeHtml';

/** Returns the URLs of a picture in a size such as "384x448". */
export function parseImage(file: string | null | undefined, size: string, mediaUrl: string): ThumbImage {
  if (!file) return { original: '' };

  const thumbs = `${mediaUrl}/media/n_thumbs/${size}`;
  return {
    original: `${thumbs}/${file}`,
    avif: `${thumbs}/quality/50/format/avif/${file}`,
    webp: `${thumbs}/quality/50/format/webp/${file}`,
  };
}

export function parseImageByLang(
  files: ByLang<string | null | undefined> | null | undefined,
  size: string,
  mediaUrl: string,
): ByLang<ThumbImage> {
  return mapByLang(files, (file) => parseImage(file, size, mediaUrl));
}

/** Leaves out languages without a path, so that another language's URL is used. */
export function parseMediaByLang(
  paths: ByLang<string | null | undefined> | null | undefined,
  mediaUrl: string,
): ByLang<string> {
  const entries = Object.entries(paths ?? {}).filter(([, path]) => path);
  return Object.fromEntries(entries.map(([lang, path]) => [lang, `${mediaUrl}${path}`]));
}

export function parseTextByLang(texts: ByLang<string | null | undefined> | null | undefined): ByLang<string> {
  return mapByLang(texts, unescapeHtml);
}

function mapByLang<From, To>(values: ByLang<From> | null | undefined, map: (value: From) => To): ByLang<To> {
  const result: ByLang<To> = {};
  for (const lang in values) result[lang] = map(values[lang] as From);
  return result;
}

/** Returns the record without its undefined fields, so that merging it doesn't clear stored ones. */
export function removeUndefinedKeysHelper<Data extends object>(record: Data): Data {
  // A copy, because an object becomes much slower once a field has been deleted.
  const defined = {} as Data;
  for (const key of Object.keys(record) as (keyof Data)[]) {
    if (record[key] !== undefined) defined[key] = record[key];
  }
  return defined;
}

interface Conversion extends ExchangeRates {
  /** In hundredths of the unit of `source`. */
  amount: number;
  source: string;
  destination: string;
}

/** Converts an amount to hundredths of the currency `destination`, unrounded. Returns `NaN` if there is no rate. */
export function toUserCurrency({ amount, base, source, destination, multiplier, rates }: Conversion) {
  if (source === destination) return amount;

  const getRate = (currency: string) => rates?.[currency] || Number.NaN;
  // Intended: both steps multiply by `multiplier`.
  const inBase = source === base ? amount : amount * getRate(source) * multiplier;
  return destination === base ? inBase : (inBase / getRate(destination)) * multiplier;
}

import type { ExchangeRates } from '@/core/exchange-rates/types';
import type { ByLang, ThumbImage } from './types';
import { unescapeHtml } from './unescapeHtml';

/** The addresses of one picture at a size such as "384x448". */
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

/** The server's media paths begin with a slash; a language without a path is left out. */
export function parseMediaByLang(
  paths: ByLang<string | null | undefined> | null | undefined,
  mediaUrl: string,
): ByLang<string> {
  const set = Object.entries(paths ?? {}).filter(([, path]) => path);
  return Object.fromEntries(set.map(([lang, path]) => [lang, `${mediaUrl}${path}`]));
}

export function parseTextByLang(texts: ByLang<string | null | undefined> | null | undefined): ByLang<string> {
  return mapByLang(texts, unescapeHtml);
}

function mapByLang<From, To>(values: ByLang<From> | null | undefined, map: (value: From) => To): ByLang<To> {
  return Object.fromEntries(Object.entries(values ?? {}).map(([lang, value]) => [lang, map(value)]));
}

/** Drops what the server didn't send, so that merging a newer record never blanks a stored field. */
export function removeUndefinedKeysHelper<Data extends object>(record: Data): Data {
  for (const key of Object.keys(record) as (keyof Data)[]) {
    if (record[key] === undefined) delete record[key];
  }
  return record;
}

interface Conversion extends ExchangeRates {
  /** In hundredths of the unit of `source`. */
  amount: number;
  source: string;
  destination: string;
}

/** The amount in hundredths of the unit of `destination`, not rounded; `NaN` without a rate, or with one of 0. */
export function toUserCurrency({ amount, base, source, destination, multiplier, rates }: Conversion) {
  if (source === destination) return amount;

  // The server may send its record without the table.
  const rate = (currency: string) => rates?.[currency] || Number.NaN;
  if (base === source) return (amount / 100 / rate(destination)) * multiplier * 100;
  if (base === destination) return (amount / 100) * rate(source) * multiplier * 100;
  return ((rate(source) * multiplier) / rate(destination)) * multiplier * (amount / 100) * 100;
}

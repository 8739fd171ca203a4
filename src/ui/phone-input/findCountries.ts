import { LocaleManager } from '@/core/language/LocaleManager';
import { simplify } from '@/core/language/simplify';
import type { PhoneCountry } from './countryList';

export interface LocalizedCountry extends PhoneCountry {
  /** Name in the player's language. */
  title: string;
}

export function localizeCountries(
  countries: PhoneCountry[],
  t: (name: string) => string,
  language?: string,
): LocalizedCountry[] {
  const locale = LocaleManager.getIntlLocale(language);
  return countries
    .map((country) => ({ ...country, title: t(country.name) }))
    .sort((a, b) => a.title.localeCompare(b.title, locale));
}

/** Common abbreviations that aren't ISO codes. */
const ABBREVIATIONS: Record<string, string> = { ae: 'UAE', gb: 'UK', us: 'USA' };

export function findCountries(countries: LocalizedCountry[], text: string) {
  // A dialling code may start with "00" instead of "+".
  const query = normalize(text.replace(/^\s*00/, ''));
  return countries.filter(({ title, name, iso2, dialCode }) =>
    normalize(`${title} ${name} ${iso2} ${ABBREVIATIONS[iso2] ?? ''} ${dialCode}`).includes(query),
  );
}

/** Puts a space before each word, so that a query matches only the start of words. */
const normalize = (text: string) =>
  ` ${simplify(text)
    .replace(/[^\p{L}\p{N}]+/gu, ' ')
    .trim()}`;

import { LocaleManager } from '@/core/locale/LocaleManager';
import type { PhoneCountry } from './countryList';

export interface NamedCountry extends PhoneCountry {
  /** In the player's language. */
  title: string;
}

/** The countries with their names in the player's language, in its order. */
export function nameCountries(
  countries: PhoneCountry[],
  t: (name: string) => string,
  language?: string,
): NamedCountry[] {
  const locale = LocaleManager.getIntlLocale(language);
  return countries
    .map((country) => ({ ...country, title: t(country.name) }))
    .sort((a, b) => a.title.localeCompare(b.title, locale));
}

/** Those of which a word of the name, the code or the dialling code begins as the text does. */
export function findCountries(countries: NamedCountry[], text: string) {
  const wanted = plain(text);
  return countries.filter(({ title, name, iso2, dialCode }) =>
    plain(`${title} ${name} ${iso2} ${dialCode}`).includes(wanted),
  );
}

/** Words without accents and signs, each after a space. */
const plain = (text: string) =>
  ` ${text
    .normalize('NFD')
    .replace(/\p{M}/gu, '')
    .toLowerCase()
    .replace(/[^\p{L}\p{N}]+/gu, ' ')
    .trim()}`;

type ByLanguage<Value> = Readonly<Record<string, Value | undefined>>;

const correctLocales: ByLanguage<string> = { 'en-int': 'en', 'ru-ra': 'ru' };

/** Finds what belongs to a language. */
export const LocaleManager = { getCorrectLocale, getIntlLocale, getFieldDataByLang, getPictureFieldDataByLang };

/** The standard code of a language slug. */
function getCorrectLocale(lang: string): string;
function getCorrectLocale(lang: string | undefined): string | undefined;
function getCorrectLocale(lang: string | undefined) {
  return lang && (correctLocales[lang] ?? lang);
}

/** The locale of a language slug for `Intl`, which throws for what is no standard code: English then. */
function getIntlLocale(lang: string): string;
function getIntlLocale(lang: string | undefined): string | undefined;
function getIntlLocale(lang: string | undefined) {
  const locale = getCorrectLocale(lang);
  try {
    return locale && Intl.getCanonicalLocales(locale)[0];
  } catch {
    return 'en';
  }
}

/** The text for the player out of those that the server gives, one a language. */
function getFieldDataByLang(defaultLang: string | undefined, field: ByLanguage<string> | undefined, lang?: string) {
  return field?.[lang ?? ''] || field?.en || field?.['en-int'] || field?.[defaultLang ?? ''] || '';
}

/** The picture for the player, likewise. A language that has none comes with an empty address. */
function getPictureFieldDataByLang<Picture extends { original: string }>(
  defaultLang: string | undefined,
  field: ByLanguage<Picture> | undefined,
  lang?: string,
): Picture | { original: string } {
  const pictures = [lang, 'en', defaultLang].map((one) => field?.[one ?? '']);
  return pictures.find((picture) => picture?.original) ?? { original: '' };
}

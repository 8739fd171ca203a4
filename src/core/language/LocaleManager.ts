type ByLanguage<Value> = Readonly<Record<string, Value | undefined>>;

const correctLocales: ByLanguage<string> = { 'en-int': 'en', 'ru-ra': 'ru' };

/** The slugs of countries. Read as languages, "ca" would be Catalan and "br" Breton. */
const countryLocales: ByLanguage<string> = { br: 'pt-BR', ca: 'en-CA', nz: 'en-NZ' };

export const LocaleManager = { getCorrectLocale, getIntlLocale, getFieldDataByLang, getPictureFieldDataByLang };

/** Converts a language slug of the server to a standard code. */
function getCorrectLocale(lang: string): string;
function getCorrectLocale(lang: string | undefined): string | undefined;
function getCorrectLocale(lang: string | undefined) {
  return lang && (correctLocales[lang] ?? lang);
}

function getIntlLocale(lang: string): string;
function getIntlLocale(lang: string | undefined): string | undefined;
function getIntlLocale(lang: string | undefined) {
  const locale = countryLocales[lang ?? ''] ?? getCorrectLocale(lang);
  try {
    return locale && Intl.getCanonicalLocales(locale)[0];
  } catch {
    return 'en';
  }
}

/** Returns the text in the given language, or else in English or the default language. */
function getFieldDataByLang<Value extends string | number = string>(
  defaultLang: string | undefined,
  field: ByLanguage<Value> | undefined,
  lang?: string,
): Value | '' {
  return field?.[lang ?? ''] || field?.en || field?.['en-int'] || field?.[defaultLang ?? ''] || '';
}

function getPictureFieldDataByLang<Picture extends { original: string }>(
  defaultLang: string | undefined,
  field: ByLanguage<Picture> | undefined,
  lang?: string,
): Picture | { original: string } {
  const pictures = [lang, 'en', defaultLang].map((one) => field?.[one ?? '']);
  return pictures.find((picture) => picture?.original) ?? { original: '' };
}

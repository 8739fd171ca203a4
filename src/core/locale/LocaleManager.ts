type ByLanguage<Value> = Readonly<Record<string, Value | undefined>>;

const CORRECT_LOCALES: ByLanguage<string> = { 'en-int': 'en', 'ru-ra': 'ru' };

/** Finds what belongs to a language. */
export class LocaleManager {
  /** The standard code of a language slug. */
  static getCorrectLocale(lang: string): string;
  static getCorrectLocale(lang: string | undefined): string | undefined;
  static getCorrectLocale(lang: string | undefined) {
    return lang && (CORRECT_LOCALES[lang] ?? lang);
  }

  /** A text that the server gives in several languages. */
  static getFieldDataByLang(defaultLang: string | undefined, field: ByLanguage<string> | undefined, lang?: string) {
    return field?.[lang ?? ''] || field?.en || field?.['en-int'] || field?.[defaultLang ?? ''] || '';
  }

  /** A picture that the server gives in several languages. */
  static getPictureFieldDataByLang<Picture extends { original: string }>(
    defaultLang: string | undefined,
    field: ByLanguage<Picture> | undefined,
    lang?: string,
  ): Picture | { original: string } {
    return field?.[lang ?? ''] || field?.en || field?.[defaultLang ?? ''] || { original: '' };
  }
}

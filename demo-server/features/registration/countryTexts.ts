/*
 * Builds the translations of country names from the Intl data, keyed by the app's own names, which
 * also serve as the fallback.
 */
import { countries } from '@/core/global/countries';
import type { Translations } from '../../feature';

const languages = ['de', 'es', 'pt-br', 'ja'] as const;
/**
 * Parallel to languages: the same index selects the language and its names.
 */
const namesIn = languages.map((language) => new Intl.DisplayNames(language, { type: 'region' }));

/** The names of all countries, which Node.js knows. */
export const countryTexts = Object.fromEntries(
  countries.map(({ name, code }) => [
    name,
    Object.fromEntries(languages.map((language, index) => [language, namesIn[index]?.of(code) ?? name])),
  ]),
) as Translations;

import { de } from './de';
import { es } from './es';

const translations: Record<string, Record<string, string>> = { de, es };

/** The texts of a language by their English wording; what it lacks shows in English. */
export const translationsOf = (language: string) => translations[language] ?? {};

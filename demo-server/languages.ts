import type { Call } from './feature';
import type { Session } from './sessions';

export const rootLanguage = 'en';

/** The site's languages. `pictures/flags.ts` draws their icons. */
export const languages = [
  { slug: 'en', label: 'English', icon: 'flag-en.svg' },
  { slug: 'de', label: 'Deutsch', icon: 'flag-de.svg' },
  { slug: 'es', label: 'Español', icon: 'flag-es.svg' },
  { slug: 'pt-br', label: 'Português (Brasil)', icon: 'flag-pt-br.svg' },
  { slug: 'ja', label: '日本語', icon: 'flag-ja.svg' },
];

/** Creates an object with a value for each language. */
export const byLanguage = <Value>(create: (language: string) => Value) =>
  Object.fromEntries(languages.map(({ slug }) => [slug, create(slug)]));

const isLanguage = (slug: unknown): slug is string => languages.some((language) => language.slug === slug);

/** Returns the language of the request header, or else of the session. */
export function languageOf(header: unknown, session: Session) {
  return isLanguage(header) ? header : (session.lang ?? rootLanguage);
}

/** Returns the call with another language and its translations. */
export const withLanguage = (call: Call, lang: string, texts: Record<string, string>): Call => ({
  ...call,
  lang,
  t: (text) => texts[text] ?? text,
});

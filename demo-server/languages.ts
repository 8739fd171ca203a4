import type { Call } from './feature';
import type { Session } from './sessions';

export const rootLanguage = 'en';

/** The languages of the site, as the app lists them; `icon` is drawn by `pictures/flags.ts`. */
export const languages = [
  { slug: 'en', label: 'English', icon: 'flag-en.svg' },
  { slug: 'de', label: 'Deutsch', icon: 'flag-de.svg' },
  { slug: 'es', label: 'Español', icon: 'flag-es.svg' },
  { slug: 'pt-br', label: 'Português (Brasil)', icon: 'flag-pt-br.svg' },
  { slug: 'ja', label: '日本語', icon: 'flag-ja.svg' },
];

/** What the platform sends by language: a value for each slug of `languages`. */
export const byLanguage = <Value>(create: (language: string) => Value) =>
  Object.fromEntries(languages.map(({ slug }) => [slug, create(slug)]));

const isLanguage = (slug: unknown): slug is string => languages.some((language) => language.slug === slug);

/** The language that the app names, else that of the session. */
export function languageOf(header: unknown, session: Session) {
  return isLanguage(header) ? header : (session.lang ?? rootLanguage);
}

/** The same call, answered to someone who reads these texts. */
export const withLanguage = (call: Call, lang: string, texts: Record<string, string>): Call => ({
  ...call,
  lang,
  t: (text) => texts[text] ?? text,
});

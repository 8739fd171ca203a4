/*
 * Sets the global locale of dayjs to match a language, loading the locale's module on demand. A
 * request first picks a name from the table, records it in the shared `wanted`, then waits for
 * `loadPart`, which keeps retrying a failed import. The locale is applied only if no later call
 * has asked for another one meanwhile.
 */
import dayjs from 'dayjs';
import { loadPart } from '@/core/lazyPart';

/** The languages in which dates can be written; English is always there. */
const locales: Record<string, () => Promise<unknown>> = {
  // Importing one of these modules registers the locale with dayjs but doesn't activate it.
  ar: () => import('dayjs/locale/ar'),
  az: () => import('dayjs/locale/az'),
  bg: () => import('dayjs/locale/bg'),
  cs: () => import('dayjs/locale/cs'),
  da: () => import('dayjs/locale/da'),
  de: () => import('dayjs/locale/de'),
  el: () => import('dayjs/locale/el'),
  es: () => import('dayjs/locale/es'),
  et: () => import('dayjs/locale/et'),
  fi: () => import('dayjs/locale/fi'),
  fr: () => import('dayjs/locale/fr'),
  he: () => import('dayjs/locale/he'),
  hi: () => import('dayjs/locale/hi'),
  hr: () => import('dayjs/locale/hr'),
  hu: () => import('dayjs/locale/hu'),
  id: () => import('dayjs/locale/id'),
  it: () => import('dayjs/locale/it'),
  ja: () => import('dayjs/locale/ja'),
  ka: () => import('dayjs/locale/ka'),
  kk: () => import('dayjs/locale/kk'),
  ko: () => import('dayjs/locale/ko'),
  lt: () => import('dayjs/locale/lt'),
  lv: () => import('dayjs/locale/lv'),
  nb: () => import('dayjs/locale/nb'),
  nl: () => import('dayjs/locale/nl'),
  pl: () => import('dayjs/locale/pl'),
  pt: () => import('dayjs/locale/pt'),
  'pt-br': () => import('dayjs/locale/pt-br'),
  ro: () => import('dayjs/locale/ro'),
  ru: () => import('dayjs/locale/ru'),
  sk: () => import('dayjs/locale/sk'),
  sl: () => import('dayjs/locale/sl'),
  sr: () => import('dayjs/locale/sr'),
  sv: () => import('dayjs/locale/sv'),
  th: () => import('dayjs/locale/th'),
  tr: () => import('dayjs/locale/tr'),
  uk: () => import('dayjs/locale/uk'),
  uz: () => import('dayjs/locale/uz'),
  vi: () => import('dayjs/locale/vi'),
  zh: () => import('dayjs/locale/zh'),
};

let wanted = 'en';

/** Writes dates in a language, or in English where there is no locale for it. The newest call wins. */
export async function switchDateLocale(language: string) {
  // The full name is tried before its base: `pt-br` has its own entry, while `de-at` falls back to
  // `de`. Names are case-sensitive, so `pt-BR` would find only `pt`.
  const [base = ''] = language.split('-');
  const locale = [language, base].find((name) => name in locales) ?? 'en';

  // Must be set before the wait, so that an older call still loading can see that it is outdated.
  wanted = locale;
  const load = locales[locale];
  if (load) await loadPart(load);
  // If German is still loading when English is requested, English applies at once because it has
  // no loader, and German is then skipped here.
  if (wanted === locale) dayjs.locale(locale);
}

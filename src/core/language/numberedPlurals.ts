import type { I18nFormatModule } from 'i18next';

type PluralRule = (count: number) => number;

const isOne = (count: number) => count % 10 === 1 && count % 100 !== 11;
const isFew = (count: number) => count % 10 >= 2 && count % 10 <= 4 && (count % 100 < 10 || count % 100 >= 20);

const noPlural: PluralRule = () => 0;
const russian: PluralRule = (count) => (isOne(count) ? 0 : isFew(count) ? 1 : 2);
const czech: PluralRule = (count) => (count === 1 ? 0 : count >= 2 && count <= 4 ? 1 : 2);

/** The index of the plural form for a count, in languages with more or fewer than two forms. */
const rules: Record<string, PluralRule> = {
  ...Object.fromEntries(
    ['fa', 'id', 'ja', 'ka', 'km', 'ko', 'ky', 'lo', 'ms', 'th', 'vi', 'zh'].map((language) => [language, noPlural]),
  ),
  ...Object.fromEntries(['be', 'bs', 'hr', 'ru', 'sr', 'uk'].map((language) => [language, russian])),
  cs: czech,
  sk: czech,
  pl: (count) => (count === 1 ? 0 : isFew(count) ? 1 : 2),
  lt: (count) => (isOne(count) ? 0 : count % 10 >= 2 && (count % 100 < 10 || count % 100 >= 20) ? 1 : 2),
  lv: (count) => (isOne(count) ? 0 : count !== 0 ? 1 : 2),
  ro: (count) => (count === 1 ? 0 : count === 0 || (count % 100 > 0 && count % 100 < 20) ? 1 : 2),
  // In Slovenian, form 0 is the plural for 0, 5, 6 and so on.
  sl: (count) => [0, 1, 2, 3, 3][count % 100] ?? 0,
  he: (count) => (count === 1 ? 0 : count === 2 ? 1 : count > 10 && count % 10 === 0 ? 2 : 3),
  ar: (count) => (count < 3 ? count : count % 100 >= 3 && count % 100 <= 10 ? 3 : count % 100 >= 11 ? 4 : 5),
};

const singularBelowTwo = ['am', 'br', 'fil', 'fr', 'pt', 'tg', 'tr', 'uz'];

/**
 * Looks up plurals by the keys of our translation files, such as "hour_plural" or "hour_1". The default keys of i18next
 * need `Intl.PluralRules`, which the phone's JavaScript engine lacks.
 */
export const numberedPlurals: I18nFormatModule & { addLookupKeys: typeof addLookupKeys } = {
  type: 'i18nFormat',
  addLookupKeys,
};

function addLookupKeys(keys: string[], key: string, code: string, _namespace: string, { count }: { count?: unknown }) {
  // i18next tries the last key first.
  if (typeof count === 'number') keys.push(key + getSuffix(code, Math.abs(count)));
}

function getSuffix(code: string, count: number) {
  const [language = ''] = code.split('-');
  const rule = rules[language];
  if (rule) return `_${rule(count)}`;
  return count === 1 || (count < 2 && singularBelowTwo.includes(language)) ? '' : '_plural';
}

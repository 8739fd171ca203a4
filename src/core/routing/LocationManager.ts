/*
 * Converts between paths with and without a language prefix, and reads query strings, by plain
 * string operations on its arguments. To change the language, the old prefix is removed first and
 * the new one is added by `makeUrl`. Removal recognises only the slugs in `langSettings`, so any
 * other first segment stays, and a new prefix goes before it.
 */
import { decodeValue } from '@/platform/decodeValue';

interface MakeUrlOptions {
  to?: string;
  lang?: string;
  rootLang?: string;
}

export type LangSettings = readonly { slug: string }[];

interface WithoutLangOptions {
  location?: string;
  withoutSearch?: boolean;
  withoutFirstSeparator?: boolean;
  addSeparatorToEnd?: boolean;
  langSettings?: LangSettings;
}

/** Paths in the app begin with the language, as in "/ru/casino", unless it is the root language. */
export const LocationManager = { makeUrl, getLocationWithoutLang, getLocationWithNewLang, locationSearchToQuery };

function makeUrl({ to = '/', lang, rootLang }: MakeUrlOptions) {
  const prefix = lang && lang !== rootLang ? `/${lang}` : '';
  // Changes the path, but not the query and the hash.
  return to.replace(/^[^?#]*/, (path) => {
    // Without its final slash the root path is empty, so "/" becomes "/ru" with a prefix, and
    // needs the fallback below without one.
    const newPath = prefix + joinSlashes(path).replace(/\/$/, '');
    return newPath || '/';
  });
}

function getLocationWithoutLang({
  location = '',
  withoutSearch = false,
  withoutFirstSeparator = false,
  addSeparatorToEnd = false,
  langSettings = [],
}: WithoutLangOptions) {
  const [path = '', query] = location.split('?');
  const search = withoutSearch || !query ? '' : `?${query}`;

  // `joinSlashes` guarantees exactly one leading slash, which `slice` removes. So "/ru/casino"
  // gives "ru" and ["casino"], and an empty path gives "" as its first segment.
  const [first, ...others] = joinSlashes(path).slice(1).split('/');
  const hasLanguage = langSettings.some(({ slug }) => slug.toLowerCase() === first?.toLowerCase());
  const newPath = (withoutFirstSeparator ? '' : '/') + (hasLanguage ? others : [first, ...others]).join('/');

  // The slash is added only if the result has no query: "/casino" becomes "/casino/", but
  // "/casino?x=1" stays.
  return newPath + (addSeparatorToEnd && !search && !newPath.endsWith('/') ? '/' : '') + search;
}

function getLocationWithNewLang(location: string, lang?: string, rootLang?: string, langSettings?: LangSettings) {
  return makeUrl({ to: getLocationWithoutLang({ location, langSettings }), lang, rootLang });
}

function locationSearchToQuery(search: string | undefined, key: string): string | undefined;
function locationSearchToQuery(search: string | undefined): Record<string, string> | '';
function locationSearchToQuery(search: string | undefined, key?: string) {
  // An empty search gives '' even when a key is passed, while a key missing from a non-empty one
  // gives undefined.
  if (!search) return '';

  const pieces = search.replace(/^\?/, '').split('&');
  const query: Record<string, string> = Object.fromEntries(
    pieces.map((piece) => {
      // Only the first "=" separates name and value. The others are put back by `join`, so
      // "c=p+q=r" gives "p+q=r".
      const [name = '', ...value] = piece.split('=');
      return [name, decodeValue(value.join('='))];
    }),
  );
  return key === undefined ? query : query[key];
}

/** Adds a leading "/", and removes duplicate ones. */
function joinSlashes(path: string) {
  return `/${path}`.replace(/\/+/g, '/');
}

/*
 * Pins down how paths gain, lose and swap their language prefix, and how query strings are read.
 * The tables hold the edge cases: doubled slashes, the bare root, and a query that contains
 * slashes itself.
 */
import { LocationManager } from './LocationManager';

const langSettings = [{ slug: 'en' }, { slug: 'ru' }];

it.each([
  ['/', 'ru', '/ru'],
  ['login', 'ru', '/ru/login'],
  ['casino/', 'en', '/casino'],
  ['//casino//top//', 'ru', '/ru/casino/top'],
  ['/', 'en', '/'],
  ['casino', undefined, '/casino'],
  ['/casino?x=1', 'ru', '/ru/casino?x=1'],
  ['/?back=https://a.example/', 'ru', '/ru?back=https://a.example/'],
  ['/?x=1', 'en', '/?x=1'],
])('creates the URL of %s in %s: %s', (to, lang, url) => {
  expect(LocationManager.makeUrl({ to, lang, rootLang: 'en' })).toBe(url);
});

it.each([
  ['/ru/casino/top?x=1', {}, '/casino/top?x=1'],
  ['/ru/casino/top?x=1', { withoutSearch: true }, '/casino/top'],
  ['/ru/casino/top?x=1', { withoutFirstSeparator: true }, 'casino/top?x=1'],
  ['/RU/casino', {}, '/casino'],
  ['/ru', {}, '/'],
  ['/ru/', {}, '/'],
  [undefined, {}, '/'],
  ['/casino', { addSeparatorToEnd: true }, '/casino/'],
  ['/casino?x=1', { addSeparatorToEnd: true }, '/casino?x=1'],
  ['/ru?x=1', {}, '/?x=1'],
  ['/xx/casino', {}, '/xx/casino'],
  ['/a?b?c', {}, '/a?b'],
])('removes the language from %s with %j: %s', (location, options, path) => {
  // "/xx/casino" keeps its first segment because `langSettings` lacks "xx". In "/a?b?c", whatever
  // follows the second "?" is dropped.
  expect(LocationManager.getLocationWithoutLang({ location, langSettings, ...options })).toBe(path);
});

it('replaces the language of a path', () => {
  expect(LocationManager.getLocationWithNewLang('/ru/casino?x=1', 'en', 'en', langSettings)).toBe('/casino?x=1');
  expect(LocationManager.getLocationWithNewLang('/casino?x=1', 'ru', 'en', langSettings)).toBe('/ru/casino?x=1');
});

it('parses a query string', () => {
  // Covers a repeated name, where the last value wins, a value that contains "=", a name without a
  // value, and a "%" that can't be decoded and stays as it is.
  const search = '?a=1&b=x%3Dy&a=2&c=p+q=r&d&e=100%';
  expect(LocationManager.locationSearchToQuery(search)).toEqual({ a: '2', b: 'x=y', c: 'p+q=r', d: '', e: '100%' });
  expect(LocationManager.locationSearchToQuery(search, 'b')).toBe('x=y');
  expect(LocationManager.locationSearchToQuery(search, 'f')).toBeUndefined();
  expect(LocationManager.locationSearchToQuery('', 'a')).toBe('');
});

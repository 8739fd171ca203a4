import { readdirSync, readFileSync } from 'node:fs';

const defined = /const (\w+) = define(?:Action|Patch)\b/g;
const markedPublic = /@public[^;]*\*\/\s*export const (\w+) = define(?:Action|Patch)\b/g;

/** Files that define, handle or describe actions without dispatching them. */
const unsent =
  /^import [^;]*;|const \w+ = define\w+|typeof \w+|\w+\.(type|match)\b|(addCase|isAnyOf|take\w*)\((\[[^\]]*|[\w\s,]*)|until: \[[^\]]*/gm;

it('marks exactly those actions as public that are never dispatched', () => {
  const sources = readdirSync('src', { recursive: true, encoding: 'utf8' })
    .filter((path) => /\.tsx?$/.test(path) && !/\.test\.|\/samples\.ts$/.test(path))
    .map((path) => readFileSync(`src/${path}`, 'utf8'));
  const find = (pattern: RegExp) =>
    sources.flatMap((source) => Array.from(source.matchAll(pattern), ([, name = '']) => name)).sort();
  const sent = new Set(sources.flatMap((source) => source.replace(unsent, '').match(/\w+/g) ?? []));
  expect(find(markedPublic)).toEqual(find(defined).filter((name) => !sent.has(name)));
});

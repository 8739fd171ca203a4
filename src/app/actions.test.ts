import { readdirSync, readFileSync } from 'node:fs';

const defined = /const (\w+) = define(?:Action|Change)\b/g;
const markedPublic = /@public[^;]*\*\/\s*export const (\w+) = define(?:Action|Change)\b/g;

/** Where an action is only defined, heard or described. */
const unsent =
  /^import [^;]*;|const \w+ = define\w+|typeof \w+|\w+\.(type|match)\b|(addCase|isAnyOf|take\w*)\((\[[^\]]*|[\w\s,]*)|until: \[[^\]]*/gm;

it('marks as public just those actions that nobody sends yet', () => {
  const sources = readdirSync('src', { recursive: true, encoding: 'utf8' })
    .filter((path) => /\.tsx?$/.test(path) && !/\.test\.|\/samples\.ts$/.test(path))
    .map((path) => readFileSync(`src/${path}`, 'utf8'));
  const find = (pattern: RegExp) =>
    sources.flatMap((source) => Array.from(source.matchAll(pattern), ([, name = '']) => name)).sort();
  const sent = new Set(sources.flatMap((source) => source.replace(unsent, '').match(/\w+/g) ?? []));
  expect(find(markedPublic)).toEqual(find(defined).filter((name) => !sent.has(name)));
});

import { readdirSync, readFileSync } from 'node:fs';

const defined = /const (\w+) = define(?:Action|Patch)\b/g;
const markedPublic = /@public[^;]*\*\/\s*export const (\w+) = define(?:Action|Patch)\b/g;

/** Files that define, handle or describe actions without dispatching them. */
const unsent =
  /^import [^;]*;|const \w+ = define\w+|typeof \w+|\w+\.(type|match)\b|(addCase|isAnyOf|take\w*)\((\[[^\]]*|[\w\s,]*)|until: \[[^\]]*/gm;

const sources = readdirSync('src', { recursive: true, encoding: 'utf8' })
  .filter((path) => /\.tsx?$/.test(path) && !/\.test\.|\/samples\.ts$/.test(path))
  .map((path) => readFileSync(`src/${path}`, 'utf8'));
const find = (pattern: RegExp) =>
  sources.flatMap((source) => Array.from(source.matchAll(pattern), ([, name = '']) => name));
const sent = new Set(sources.flatMap((source) => source.replace(unsent, '').match(/\w+/g) ?? []));
const publicActions = new Set(find(markedPublic));

// The status of a load is dispatched by its watcher: `takeNewest(load, saga, { storeStatus: setStatus })`. An action that
// others rely on, and that nothing dispatches yet, is marked `@public`.
it('dispatches every action, for example the status of a load by `storeStatus`', () => {
  expect(find(defined).filter((name) => !sent.has(name) && !publicActions.has(name))).toEqual([]);
});

it('marks no action as `@public` that the app dispatches', () => {
  expect([...publicActions].filter((name) => sent.has(name))).toEqual([]);
});

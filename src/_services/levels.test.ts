/*
 * Checks the folder structure against the architecture document. The names in the document's table
 * become one flat list, whose order is the ranking of the features. The first test compares that
 * list with the real folders, and the second compares the imports found in the sources with the
 * ranking.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { dirname, join } from 'node:path';

const read = (path: string) => readFileSync(join(__dirname, path), 'utf8');

/** The table of features in the documentation: each row is a level. */
const [, table = ''] = read('../../docs/architecture.md').split('| Level');
/**
 * The table ends at the first blank line. Names are taken from backticks, so a row with `lobby`
 * and `games` gives ['lobby', 'games'], and lines without backticks, such as the separator, drop
 * out.
 */
const levels = (table.split('\n\n')[0] ?? '')
  .split('\n')
  .map((line) => [...line.matchAll(/`([^`]+)`/g)].map(([, feature = '']) => feature))
  .filter((features) => features.length);
/**
 * The position is the rank: a smaller index is a higher level, or further left in the same row.
 */
const features = levels.flat();

test('each feature is listed in the table', () => {
  const folders = readdirSync(__dirname, { withFileTypes: true }).filter((entry) => entry.isDirectory());
  expect([...features].sort()).toEqual(folders.map(({ name }) => name).sort());
});

test('a feature imports only from levels below it, or further right in its own row, and from itself by relative paths', () => {
  const files = readdirSync(__dirname, { recursive: true, encoding: 'utf8' });
  // Test files are exempt. Relative paths are resolved against the importing file, so
  // '../CardPlaceholder' in lobby/live becomes lobby/CardPlaceholder and its first part is again a
  // feature.
  const imports = files
    .filter((file) => /(?<!\.test)\.tsx?$/.test(file))
    .flatMap((file) =>
      [...read(file).matchAll(/(?:from|import\(|import) ?'(@\/_services|\.\.?)\/([^']+)'/g)].map(
        ([, start = '', path = '']) => ({
          file,
          isAlias: start.startsWith('@'),
          path: start.startsWith('@') ? path : join(dirname(file), start, path),
        }),
      ),
    );
  // A folder that the table lacks gives -1, so an import of it from a listed feature counts as a
  // fault.
  const levelOf = (path: string) => features.indexOf(path.split('/')[0] ?? '');
  const faults = imports.flatMap(({ file, path, isAlias }) => {
    if (levelOf(path) < levelOf(file)) return `${file} imports ${path}, which is on a higher level`;
    return isAlias && levelOf(path) === levelOf(file) ? `${file} should import ${path} by a relative path` : [];
  });
  // Without this, a pattern that matches nothing would leave the list of faults empty and the test
  // would pass.
  expect(imports.length).toBeGreaterThan(1000);
  expect(faults).toEqual([]);
});

import { readdirSync, readFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { overrides } from '../../biome.json';

const read = (path: string) => readFileSync(join(__dirname, path), 'utf8');

/** The table of features in the documentation: each row is a level. */
const [, table = ''] = read('../../docs/architecture.md').split('| Level');
const levels = (table.split('\n\n')[0] ?? '')
  .split('\n')
  .map((line) => [...line.matchAll(/`([^`]+)`/g)].map(([, feature = '']) => feature))
  .filter((features) => features.length);
const features = levels.flat();

test('each feature is listed in the table', () => {
  const folders = readdirSync(__dirname, { withFileTypes: true }).filter((entry) => entry.isDirectory());
  expect([...features].sort()).toEqual(folders.map(({ name }) => name).sort());
});

test('a feature imports only from levels below it, or further right in its own row, and from itself by relative paths', () => {
  const files = readdirSync(__dirname, { recursive: true, encoding: 'utf8' });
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
  const isOwnByAlias = ({ file, path, isAlias }: (typeof imports)[number]) =>
    isAlias && path.split('/')[0] === file.split('/')[0];
  const levelOf = (path: string) => features.indexOf(path.split('/')[0] ?? '');
  expect(imports.length).toBeGreaterThan(1000);
  expect(imports.filter(({ file, path }) => levelOf(path) < levelOf(file))).toEqual([]);
  expect(imports.filter(isOwnByAlias)).toEqual([]);
});

test('the linter has the same levels', () => {
  const group = (names: string[]) => `_services/{${names}}/**`;
  const levelRules = overrides.filter(({ includes }) => includes[0]?.startsWith('src/_services/{'));
  expect(
    levelRules.map(({ includes, linter }) => [
      includes[0]?.replace('src/', ''),
      ...(JSON.stringify(linter).match(/_services\/\{.*?\*\*/g) ?? []),
    ]),
  ).toEqual(levels.slice(1).map((own, above) => [own, ...levels.slice(0, above + 1)].map(group)));
});

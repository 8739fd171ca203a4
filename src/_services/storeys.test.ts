import { readdirSync, readFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { overrides } from '../../biome.json';

const read = (path: string) => readFileSync(join(__dirname, path), 'utf8');

/** The features as the map shows them: each line is a storey. */
const [, map = ''] = read('../../docs/architecture.md').split('| Storey');
const storeys = (map.split('\n\n')[0] ?? '')
  .split('\n')
  .map((line) => [...line.matchAll(/`([^`]+)`/g)].map(([, feature = '']) => feature))
  .filter((features) => features.length);
const features = storeys.flat();

test('each feature has its place on the map', () => {
  const folders = readdirSync(__dirname, { withFileTypes: true }).filter((entry) => entry.isDirectory());
  expect([...features].sort()).toEqual(folders.map(({ name }) => name).sort());
});

test('a feature imports only what stands below it, or further right on its own line', () => {
  const files = readdirSync(__dirname, { recursive: true, encoding: 'utf8' });
  const imports = files
    .filter((file) => /(?<!\.test)\.tsx?$/.test(file))
    .flatMap((file) =>
      [...read(file).matchAll(/(?:from|import\(|import) ?'(@\/_services|\.\.?)\/([^']+)'/g)].map(
        ([, start = '', path = '']) => ({
          file,
          path: start.startsWith('@') ? path : join(dirname(file), start, path),
        }),
      ),
    );
  const place = (path: string) => features.indexOf(path.split('/')[0] ?? '');
  expect(imports.length).toBeGreaterThan(1000);
  expect(imports.filter(({ file, path }) => place(path) < place(file))).toEqual([]);
});

test('the linter has the same storeys', () => {
  const group = (names: string[]) => `_services/{${names}}/**`;
  const kept = overrides.filter(({ includes }) => includes[0]?.startsWith('src/_services/{'));
  expect(
    kept.map(({ includes, linter }) => [
      includes[0]?.replace('src/', ''),
      ...(JSON.stringify(linter).match(/_services\/\{.*?\*\*/g) ?? []),
    ]),
  ).toEqual(storeys.slice(1).map((own, above) => [own, ...storeys.slice(0, above + 1)].map(group)));
});

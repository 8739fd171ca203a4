import { createHash } from 'node:crypto';
import { existsSync, readdirSync, readFileSync, statSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { run } from './run.mjs';

process.chdir(join(import.meta.dirname, '..'));

const { node } = process.versions;
const major = Number.parseInt(node, 10);
/** The first suitable version of each line, as in package.json. */
const first = { 20: '20.19.4', 22: '22.13.0', 24: '24.3.0' }[major];
if (major < 25 && !(first && node.localeCompare(first, 'en', { numeric: true }) >= 0)) {
  console.error(`Velmora needs Node.js 20 (from 20.19.4), 22 (from 22.13), or 24.3 and later; this is ${node}.`);
  process.exit(1);
}

/** Environment of Expo's commands: no prompts and no network. */
const expo = { CI: '1', EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1' };

/** Installs packages, unless those of the current lock file and patches are installed. */
export async function install() {
  const mark = 'node_modules/.velmora';
  const wanted = digest(['package.json', 'package-lock.json', 'patches']);
  if (read(mark) === wanted) return;
  console.log('Installing packages …');
  await run('npm', ['ci', '--no-audit', '--no-fund', '--loglevel=error']);
  writeFileSync(mark, wanted);
}

/** Returns the environment of a build. Without a certificate in it, the app gets that of the local server. */
export async function buildSettings() {
  if (process.env.EXPO_PUBLIC_MIRROR_CERTIFICATE) return expo;
  await run('npx', ['tsx', 'demo-server/keys.ts'], { quiet: true });
  return { ...expo, EXPO_PUBLIC_MIRROR_CERTIFICATE: readFileSync('.local/mirror-certificate.pem', 'utf8') };
}

/** Builds the app for browsers into `dist`. */
export const buildForBrowser = () =>
  buildOnce('dist', 'Building the app …', ['export', '-p', 'web', '--output-dir', 'dist']);

/** Builds the UI kit's gallery for the local server's console, as a separate bundle. */
export const buildGallery = () =>
  buildOnce('.local/gallery', "Building the kit's gallery …", [
    'export:embed',
    ...['--platform', 'web', '--dev', 'false'],
    ...['--entry-file', 'src/gallery/start.tsx', '--bundle-output', '.local/gallery/gallery.js'],
  ]);

/** Runs an Expo build, unless the folder has a build of the same files and settings. */
async function buildOnce(folder, title, args) {
  const env = await buildSettings();
  const mark = `${folder}/.built`;
  const wanted = digest(
    [
      ...['src', 'packages', 'assets', 'public', 'patches'],
      ...['app.config.ts', 'babel.config.js', 'metro.config.js', 'package-lock.json'],
    ],
    JSON.stringify({ ...settingsOf(process.env), ...settingsOf(env) }),
  );
  if (read(mark) === wanted) return;
  console.log(title);
  await run('npx', ['expo', ...args], { env, quiet: true });
  writeFileSync(mark, wanted);
}

/** Builds the Android bundle and compiles it with Hermes, which reports syntax that browsers accept and phones don't. */
export async function bundleForAndroid() {
  const script = '.local/android/app.js';
  await buildOnce('.local/android', 'Building the app for Android …', [
    'export:embed',
    ...['--platform', 'android', '--dev', 'false', '--minify', 'false'],
    ...['--entry-file', 'src/app/index.ts', '--bundle-output', script],
  ]);
  const compiler = { darwin: 'osx-bin/hermesc', win32: 'win64-bin/hermesc.exe' }[process.platform];
  await run(`node_modules/hermes-compiler/hermesc/${compiler ?? 'linux64-bin/hermesc'}`, [
    ...['-w', '-O0', '-emit-binary', '-out', '.local/android/app.hbc', script],
  ]);
}

/** Builds the empty app that `npm run bench` compares with. */
export async function buildEmptyApp() {
  await run('npx', ['expo', 'export', '-p', 'web', '--output-dir', '../../.local/empty-app'], {
    cwd: 'scripts/empty-app',
    env: expo,
    quiet: true,
  });
}

const settingsOf = (env) => Object.fromEntries(Object.entries(env).filter(([name]) => name.startsWith('EXPO_PUBLIC_')));

const read = (path) => (existsSync(path) ? readFileSync(path, 'utf8') : undefined);

/** Returns a hash of all files (folders include their content) and texts. */
function digest(paths, ...texts) {
  const hash = createHash('sha1');
  const files = paths.filter(existsSync).flatMap(filesIn);
  for (const file of files.filter((name) => !name.includes('.test.'))) hash.update(file).update(readFileSync(file));
  for (const text of texts) hash.update(text);
  return hash.digest('hex');
}

/** Lists all files of a folder, recursively. A file returns itself. */
function filesIn(path) {
  if (!statSync(path).isDirectory()) return [path];
  return readdirSync(path, { recursive: true, withFileTypes: true })
    .filter((entry) => entry.isFile())
    .map((entry) => join(entry.parentPath, entry.name))
    .sort();
}

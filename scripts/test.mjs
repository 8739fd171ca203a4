/*
 * Runs the project's checks one after another and exits with 1 if any of them fails. The words of
 * the command line choose the steps: without words all run, otherwise only the matching tests and
 * their builds. A failing step is recorded and doesn't end the run, so the summary can list the
 * failures with commands that repeat them.
 */
import { mkdirSync, readdirSync, readFileSync, rmSync } from 'node:fs';
import { relative } from 'node:path';
import { ensureChromium } from './chromium.mjs';
import { buildForBrowser, buildGallery, bundleForAndroid, install } from './prepare.mjs';
import { run } from './run.mjs';

await install();

let passed = 0;
/** Failed checks, each with its test file or the command that repeats it. */
const failures = [];

/** `npm test -- shop` runs only tests with "shop" in their path, and the builds that they need. */
const words = process.argv.slice(2);
const runsAll = words.length === 0;
/**
 * The `e2e/` prefix lets the paths that the summary prints, such as `e2e/shop.test.ts`, match when
 * they are passed back as words.
 */
const browserTests = readdirSync('e2e', { recursive: true }).filter(
  (file) => file.endsWith('.test.ts') && (runsAll || new RegExp(words.join('|'), 'i').test(`e2e/${file}`)),
);
/** Includes the project's own folder, whose path may contain the word, too. */
const patterns = words.map((word) => `${process.cwd().replace(/\W/g, '\\$&')}.*${word}`);
const opensGallery = (file) => readFileSync(`e2e/${file}`, 'utf8').includes('/console/gallery/');

if (runsAll) {
  await check('Types', 'npx tsc --noEmit');
  await check('Lint', 'npx biome check --error-on-warnings .');
  await check('Unused code', 'npx knip');
  await check('Translations', 'npx tsx demo-server/translations/check.ts');
}
await step('Unit tests', () => jest('unit', patterns));
if (runsAll || browserTests.some((file) => file.startsWith('android'))) await step('Android bundle', bundleForAndroid);
if (browserTests.length) {
  await step('Browser build', buildForBrowser);
  if (browserTests.some(opensGallery)) await step('Gallery', buildGallery);
  await step('Browser tests', async () => {
    await ensureChromium();
    return jest('browser', ['--config', 'e2e/jest.config.js', ...patterns]);
  });
}

if (!passed && !failures.length) {
  console.error(`No tests match "${words.join(' ')}".`);
  process.exit(1);
}
if (failures.length) {
  console.log('\nFailed:');
  for (const { name } of failures) console.log(`  ${name}`);
  // An entry has either a `file` or a `command`, and `?? []` drops the missing one. Two failed
  // tests of one file name it once.
  const files = failures.flatMap(({ file }) => file ?? []);
  const commands = failures.flatMap(({ command }) => command ?? []);
  if (files.length) commands.push(`npm test -- ${[...new Set(files)].join(' ')}`);
  console.log(`\nTo repeat only these: ${commands.join(' && ')}`);
}
console.log(`\n${passed} passed, ${failures.length} failed`);
process.exit(failures.length ? 1 : 0);

/** Runs a step and counts it as one passed check, unless `work` returns a number. */
async function step(name, work, command = 'npm test') {
  const start = Date.now();
  console.log(`\n— ${name}`);
  try {
    // `??` keeps a count of 0, which `||` would turn into 1. `passed` is read before the wait, so
    // steps must not run in parallel.
    passed += (await work()) ?? 1;
  } catch (error) {
    console.error(error.message);
    failures.push({ name, command });
  }
  console.log(`  ${((Date.now() - start) / 1000).toFixed(1)} s`);
}

function check(name, command) {
  const [program, ...args] = command.split(' ');
  return step(name, () => run(program, args), command);
}

async function jest(name, args) {
  const report = `.local/${name}-tests.json`;
  mkdirSync('.local', { recursive: true });
  // Otherwise, if Jest ended before writing its report, the results of the previous run would be
  // counted.
  rmSync(report, { force: true });
  // Jest also ends with an error when tests merely fail, so the error is kept until the report
  // shows whether failed tests explain it.
  const error = await run(
    'npx',
    ['jest', '--ci', '--silent', '--forceExit', '--passWithNoTests', '--json', `--outputFile=${report}`, ...args],
    { minutes: 60 },
  ).catch((reason) => reason);

  const { numPassedTests, testResults } = JSON.parse(readFileSync(report, 'utf8'));
  const before = failures.length;
  for (const { name: path, status, assertionResults } of testResults) {
    const file = relative('', path);
    const failed = assertionResults
      .filter((test) => test.status === 'failed')
      .map((test) => `${file}: ${test.fullName}`);
    // A file that fails to load has no failed tests.
    if (status === 'failed' && !failed.length) failed.push(file);
    failures.push(...failed.map((name) => ({ name, file })));
  }
  // No failed test or file explains the error, which may be the time limit, so `step` records it
  // as the failure.
  if (error && failures.length === before) throw error;
  return numPassedTests;
}

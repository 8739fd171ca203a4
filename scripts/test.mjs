import { readdirSync, readFileSync, rmSync } from 'node:fs';
import { ensureChromium } from './chromium.mjs';
import { buildForBrowser, buildGallery, bundleForAndroid, install } from './prepare.mjs';
import { run } from './run.mjs';

await install();

const total = { passed: 0, failed: 0 };

/** `npm test -- shop` runs only the tests whose path has the word in it, with the builds that they need. */
const words = process.argv.slice(2);
const isWhole = words.length === 0;
const browserTests = readdirSync('e2e', { recursive: true }).filter(
  (file) => file.endsWith('.test.ts') && (isWhole || new RegExp(words.join('|'), 'i').test(`e2e/${file}`)),
);
const opensGallery = (file) => readFileSync(`e2e/${file}`, 'utf8').includes('/console/gallery/');

if (isWhole) {
  await step('Types', () => run('npx', ['tsc', '--noEmit']));
  await step('Lint', () => run('npx', ['biome', 'check', '--error-on-warnings', '.']));
  await step('Unused code', () => run('npx', ['knip']));
  await step('Translations', () => run('npx', ['tsx', 'demo-server/translations/check.ts']));
}
await step('Unit tests', () => jest('unit', words));
if (isWhole || browserTests.some((file) => file.startsWith('android'))) await step('Android bundle', bundleForAndroid);
if (browserTests.length) {
  await step('Browser build', buildForBrowser);
  if (browserTests.some(opensGallery)) await step('Gallery', buildGallery);
  await step('Browser tests', async () => {
    await ensureChromium();
    return jest('browser', ['--config', 'e2e/jest.config.js', ...words]);
  });
}

if (!total.passed && !total.failed) {
  console.error(`No test belongs to "${words.join(' ')}".`);
  process.exit(1);
}
console.log(`\n${total.passed} passed, ${total.failed} failed`);
process.exit(total.failed ? 1 : 0);

/** A step is one check, unless it says how many it has made. */
async function step(name, work) {
  const start = Date.now();
  console.log(`\n— ${name}`);
  const { passed, failed } = await work().then(
    (counts) => counts ?? { passed: 1, failed: 0 },
    (error) => {
      console.error(error.message);
      return { passed: 0, failed: 1 };
    },
  );
  total.passed += passed;
  total.failed += failed;
  console.log(`  ${((Date.now() - start) / 1000).toFixed(1)} s`);
}

async function jest(name, args) {
  const report = `.local/${name}-tests.json`;
  rmSync(report, { force: true });
  const error = await run(
    'npx',
    ['jest', '--ci', '--silent', '--forceExit', '--passWithNoTests', '--json', `--outputFile=${report}`, ...args],
    {
      minutes: 20,
    },
  ).catch((reason) => reason);
  const { numPassedTests: passed, numFailedTests: failed } = JSON.parse(readFileSync(report, 'utf8'));
  // A file that doesn't even load has no failed test in it.
  if (error instanceof Error && !failed) throw error;
  return { passed, failed };
}

import { gzipSync } from 'node:zlib';
import { chromium, type Locator, type Page } from 'playwright-core';
import { startServer } from '../demo-server/server';
import { findChromium } from './chromium.mjs';

const ROUNDS = 5;

const apps = [
  { name: 'Velmora', build: 'dist', ready: (page: Page) => page.locator('[role=button] img').first() },
  { name: 'an empty app', build: '.local/empty-app', ready: (page: Page) => page.getByText('Ready') },
];

async function measure({ build, ready }: (typeof apps)[number]) {
  const server = await startServer({ build });
  const browser = await chromium.launch({ executablePath: findChromium() });
  const rounds = [];
  for (let round = 0; round < ROUNDS; round += 1) {
    const context = await browser.newContext({ viewport: { width: 390, height: 844 } });
    rounds.push(await firstPage(await context.newPage(), server.address, ready));
    await context.close();
  }
  await browser.close();
  await server.close();
  return rounds.sort((a, b) => a.time - b.time)[Math.floor(ROUNDS / 2)];
}

/** How long until the first page shows, and the scripts that came before it, compressed alike for both apps. */
async function firstPage(page: Page, address: string, ready: (page: Page) => Locator) {
  const scripts: Promise<Buffer>[] = [];
  page.on('response', (response) => {
    if (response.request().resourceType() === 'script') scripts.push(response.body());
  });
  const start = performance.now();
  await page.goto(address, { waitUntil: 'commit' });
  await ready(page).waitFor();
  // The first page counts once the splash has uncovered it.
  await page.locator('video[src*=splashscreen]').waitFor({ state: 'detached' });
  const time = performance.now() - start;
  const bodies = await Promise.all([...scripts]);
  return { time, size: bodies.reduce((sum, body) => sum + gzipSync(body).length, 0) };
}

async function main() {
  console.log('Until the first page shows:');
  for (const app of apps) {
    const result = await measure(app);
    if (result) {
      console.log(
        `  ${app.name.padEnd(14)} ${(result.size / 1000).toFixed(0)} KB of script, ${result.time.toFixed(0)} ms`,
      );
    }
  }
}

main().then(
  () => process.exit(0),
  (error) => {
    console.error(error);
    process.exit(1);
  },
);

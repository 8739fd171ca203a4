import { type Browser, chromium } from 'playwright-core';
import { startServer } from '../demo-server/server';
import { findChromium } from './chromium.mjs';
import { crashReports, openFirstPage } from './firstPage';
import { catalogueFigures, measureCatalogue } from './measureCatalogue';

const ROUNDS = 9;
const LATENCIES = [0, 100];

const builds = [
  { name: 'Velmora', build: 'dist' },
  // An earlier build, whose folder BASE names: two builds compare only in turn.
  ...(process.env.BASE ? [{ name: 'Velmora before', build: process.env.BASE }] : []),
];
const emptyApp = { name: 'an empty app', build: '.local/empty-app', content: '#root [dir]' };

async function main() {
  const browser = await chromium.launch({ executablePath: findChromium() });
  for (const latency of LATENCIES) {
    const [empty, ...apps] = await measureStart(browser, latency);
    const aim = 2 * (empty?.time ?? 0) + 500;
    console.log(`Until the first page shows, with ${latency} ms of latency (aim: 388 KB, ${aim.toFixed(0)} ms):`);
    for (const { name, size, time } of [...apps, ...(empty ? [empty] : [])]) {
      console.log(`  ${name.padEnd(14)} ${size.toFixed(1)} KB of script, ${time.toFixed(0)} ms`);
    }
  }

  for (const { name, build } of builds) {
    const figures = await measureCatalogue(browser, build);
    console.log(`A category of 5,000 games, ${name}:`);
    for (const [figure, { title, digits }] of Object.entries(catalogueFigures)) {
      console.log(`  ${figures[figure as keyof typeof figures].toFixed(digits).padStart(6)} ${title}`);
    }
  }
  await browser.close();
}

/** Opens all apps in turn, so that whatever else the machine does slows all of them. */
async function measureStart(browser: Browser, latency: number) {
  const apps = await Promise.all(
    [emptyApp, ...builds].map(async (app) => ({
      content: undefined,
      ...app,
      server: await startServer({ build: app.build, extra: [crashReports] }),
      rounds: [] as { time: number; size: number }[],
    })),
  );
  for (let round = 0; round < ROUNDS; round += 1) {
    for (const { content, server, rounds } of apps) {
      const context = await browser.newContext({ viewport: { width: 390, height: 844 } });
      const page = await context.newPage();
      const devTools = await context.newCDPSession(page);
      await devTools.send('Network.emulateNetworkConditions', {
        offline: false,
        latency,
        downloadThroughput: -1,
        uploadThroughput: -1,
      });
      rounds.push(await openFirstPage(page, server.address, content));
      await context.close();
    }
  }
  await Promise.all(apps.map(({ server }) => server.close()));
  return apps.map(({ name, rounds }) => {
    const [middle = { time: 0, size: 0 }] = rounds.sort((a, b) => a.time - b.time).slice(Math.floor(ROUNDS / 2));
    return { name, ...middle };
  });
}

main().then(
  () => process.exit(0),
  (error) => {
    console.error(error);
    process.exit(1);
  },
);

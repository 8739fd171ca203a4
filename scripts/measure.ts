import { type Browser, chromium, type Page } from 'playwright-core';
import { startServer } from '../demo-server/server';
import { findChromium } from './chromium.mjs';
import { crashReports, openFirstPage } from './firstPage';

const ROUNDS = 9;
const LATENCIES = [0, 100];

const apps = [
  { name: 'Velmora', build: 'dist' },
  // An earlier build, whose folder BASE names: two builds compare only in turn.
  ...(process.env.BASE ? [{ name: 'Velmora before', build: process.env.BASE }] : []),
  { name: 'an empty app', build: '.local/empty-app', ready: (page: Page) => page.getByText('Ready') },
];

/** Opens all apps in turn, so that whatever else the machine does slows all of them. */
async function measure(browser: Browser, latency: number) {
  const servers = await Promise.all(apps.map(({ build }) => startServer({ build, extra: [crashReports] })));
  const rounds = apps.map((): { time: number; size: number }[] => []);
  for (let round = 0; round < ROUNDS; round += 1) {
    for (const [index, { ready }] of apps.entries()) {
      const context = await browser.newContext({ viewport: { width: 390, height: 844 } });
      const page = await context.newPage();
      const devTools = await context.newCDPSession(page);
      await devTools.send('Network.emulateNetworkConditions', {
        offline: false,
        latency,
        downloadThroughput: -1,
        uploadThroughput: -1,
      });
      rounds[index]?.push(await openFirstPage(page, servers[index]?.address ?? '', ready));
      await context.close();
    }
  }
  await Promise.all(servers.map((server) => server.close()));
  return rounds.map((results) => results.sort((a, b) => a.time - b.time)[Math.floor(ROUNDS / 2)]);
}

async function main() {
  const browser = await chromium.launch({ executablePath: findChromium() });
  for (const latency of LATENCIES) {
    console.log(`Until the first page shows, with ${latency} ms of latency:`);
    for (const [index, result] of (await measure(browser, latency)).entries()) {
      const { name = '' } = apps[index] ?? {};
      console.log(`  ${name.padEnd(14)} ${result?.size.toFixed(1)} KB of script, ${result?.time.toFixed(0)} ms`);
    }
  }
  await browser.close();
}

main().then(
  () => process.exit(0),
  (error) => {
    console.error(error);
    process.exit(1);
  },
);

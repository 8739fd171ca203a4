import { chromium } from 'playwright-core';
import { findChromium } from './chromium.mjs';
import { catalogueFigures, measureCatalogue } from './measureCatalogue';
import { measureStart } from './measureStart';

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
    const [empty, ...apps] = await measureStart(browser, [emptyApp, ...builds], latency);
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

main().then(
  () => process.exit(0),
  (error) => {
    console.error(error);
    process.exit(1);
  },
);

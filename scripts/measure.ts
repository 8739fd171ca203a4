import { chromium } from 'playwright-core';
import { findChromium } from './chromium.mjs';
import { SCRIPT_LIMIT } from './firstPage';
import { type CatalogueFigures, catalogueFigures, type Figure, measureCatalogue } from './measureCatalogue';
import { measureCrowd } from './measureCrowd';
import { measureLists } from './measureLists';
import { measureStart } from './measureStart';

const LATENCIES = [0, 100];

const builds = [
  { name: 'Velmora', build: 'dist' },
  // An earlier build to compare with, in the folder named by BASE. Alternating runs make the two comparable.
  ...(process.env.BASE ? [{ name: 'Velmora before', build: process.env.BASE }] : []),
];
const emptyApp = { name: 'an empty app', build: '.local/empty-app', content: '#root [dir]' };

/** Formats a figure and compares it with its target. */
function format(figure: number, digits: number, unit: string, aim?: number) {
  const text = figure.toFixed(digits);
  const isMet = aim === undefined || Number(text) <= aim;
  return `${text} ${unit}${aim === undefined ? '' : ` (aim: ${aim.toFixed(0)}, ${isMet ? 'met' : 'MISSED'})`}`;
}

async function main() {
  const browser = await chromium.launch({ executablePath: findChromium() });
  for (const latency of LATENCIES) {
    const [empty, ...apps] = await measureStart(browser, [emptyApp, ...builds], latency);
    const aim = 2 * (empty?.time ?? 0) + 500;
    console.log(`Until the first page shows, with ${latency} ms of latency:`);
    for (const { name, size, time } of apps) {
      console.log(`  ${name}: ${format(size, 1, 'KB of script', SCRIPT_LIMIT)}, ${format(time, 0, 'ms', aim)}`);
    }
    if (empty) console.log(`  ${empty.name}: ${format(empty.size, 1, 'KB of script')}, ${format(empty.time, 0, 'ms')}`);
  }

  for (const { name, build } of builds) {
    const figures = await measureCatalogue(browser, build);
    console.log(`A category of 5,000 games, ${name}:`);
    for (const [figure, { title, digits, aim }] of Object.entries<Figure>(catalogueFigures)) {
      console.log(`  ${format(figures[figure as keyof CatalogueFigures], digits, title, aim)}`);
    }
  }

  for (const { name, build } of builds) {
    const { path, pause } = await measureLists(browser, build);
    const title = `ms is the longest pause while scrolling, in ${path} on a processor 6 times slower`;
    console.log(`Lists of 300 records, ${name}:\n  ${format(pause, 0, title, 200)}`);
  }
  await browser.close();

  for (const { title, now, before } of measureCrowd()) {
    console.log(`10,000 phones after ${title}:`);
    console.log(`  ${format(now.worst, 0, 'requests in the worst second', before.worst / 5)}, ${now.total} in total`);
    console.log(`  before their delays were random: ${before.worst}, ${before.total} in total`);
  }
}

main().then(
  () => process.exit(0),
  (error) => {
    console.error(error);
    process.exit(1);
  },
);

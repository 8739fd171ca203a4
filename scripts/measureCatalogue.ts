import { type CDPSession, chromium, type Page } from 'playwright-core';
import { startServer } from '../demo-server/server';
import { findChromium } from './chromium.mjs';

/** How many times slower than here the processor is. */
const SLOWDOWN = 4;
const ROUNDS = 5;
const LONG_FRAME = 50;
/** The search begins when the player pauses for so long. */
const TYPING_PAUSE = 500;
const CARDS = [500, 1000, 1500, 2000];

/** Scrolls and searches a category of 5,000 games on a slow phone. */
async function main() {
  const server = await startServer({ build: process.env.BUILD });
  server.catalogue.isLarge = true;
  const browser = await chromium.launch({ executablePath: findChromium() });
  const context = await browser.newContext({ viewport: { width: 390, height: 844 }, hasTouch: true, isMobile: true });
  const page = await context.newPage();
  // The runner of this script names functions by it, also those that run in the page.
  await page.addInitScript('window.__name = (named) => named');
  const devTools = await context.newCDPSession(page);
  await devTools.send('Emulation.setCPUThrottlingRate', { rate: SLOWDOWN });
  // What other programs take from the processor doesn't count.
  await devTools.send('Performance.enable', { timeDomain: 'threadTicks' });

  await page.goto(`${server.address}/casino/all`);
  await page.locator('[role=button] img').first().waitFor();
  await page.locator('video').waitFor({ state: 'detached' });
  // The likely next screens load now.
  await page.waitForTimeout(10_000);

  console.log(`A category of 5,000 games, on a processor ${SLOWDOWN} times slower:`);
  const noise = await timeFrames(page, () => page.waitForTimeout(5000));
  console.log(`  at rest: ${noise.length} frames over ${LONG_FRAME} ms in 5 seconds`);

  const searches = [];
  for (let round = 0; round < ROUNDS; round += 1) searches.push(await timeSearch(page));
  const median = searches.sort((a, b) => a - b)[Math.floor(ROUNDS / 2)];
  console.log(`  from a key press to the new list: ${median?.toFixed(0)} ms beside the server's answer`);

  let shown = 0;
  for (const cards of CARDS) {
    const before = await metric(devTools, 'TaskDuration');
    const frames = await timeFrames(page, () => scrollTo(page, devTools, cards));
    const work = ((await metric(devTools, 'TaskDuration')) - before) * 1000;
    const rows = (cards - shown) / ROW.cards;
    shown = cards;
    const [first, later] = [frames.filter(({ at }) => at < 1000), frames.filter(({ at }) => at >= 1000)];
    const longest = Math.max(0, ...later.map(({ time }) => time));
    console.log(
      `  after ${cards} cards: ${first.length} frames over ${LONG_FRAME} ms in the first second, ${later.length} later` +
        ` (longest ${longest.toFixed(0)} ms); ${(work / rows).toFixed(0)} ms of work for each row;` +
        ` memory ${await memory(devTools)}`,
    );
  }
  await browser.close();
  await server.close();
}

/** The app's own share, without the pause that it waits for. */
async function timeSearch(page: Page) {
  const field = page.getByPlaceholder('Game Search');
  await field.fill('go');
  await page.waitForTimeout(2000);
  const shown = page.evaluate(
    () =>
      new Promise<{ pressed: number; shown: number }>((resolve) => {
        const firstCard = () => document.querySelector('[role=button]:has(img)')?.getAttribute('aria-label');
        const before = firstCard();
        let pressed = 0;
        document.addEventListener('keydown', ({ timeStamp }) => (pressed = timeStamp), { once: true, capture: true });
        const look = () => {
          if (firstCard() === before) requestAnimationFrame(look);
          else requestAnimationFrame(() => resolve({ pressed, shown: performance.now() }));
        };
        look();
      }),
  );
  await field.press('l');
  const times = await shown;
  const answer = await page.evaluate(() => {
    const searches = performance.getEntriesByType('resource').filter(({ name }) => name.endsWith('/games/search'));
    return Math.max(...searches.slice(-2).map(({ duration }) => duration));
  });
  await field.fill('');
  await page.waitForTimeout(1000);
  return times.shown - times.pressed - TYPING_PAUSE - answer;
}

/** The long frames, by when they came. */
async function timeFrames(page: Page, scroll: () => Promise<unknown>) {
  const frames = page.evaluate(
    (limit) =>
      new Promise<{ at: number; time: number }[]>((resolve) => {
        const long: { at: number; time: number }[] = [];
        const start = performance.now();
        let last = start;
        const look = (now: number) => {
          if (now - last > limit) long.push({ at: now - start, time: now - last });
          last = now;
          if ('scrolled' in window) {
            Reflect.deleteProperty(window, 'scrolled');
            resolve(long);
          } else requestAnimationFrame(look);
        };
        requestAnimationFrame(look);
      }),
    LONG_FRAME,
  );
  await scroll();
  await page.evaluate(() => Object.assign(window, { scrolled: true }) && undefined);
  return frames;
}

const ROW = { cards: 2, height: 220 };

/** As a finger does that swipes on and on, also when it has to wait for the next games. */
async function scrollTo(page: Page, devTools: CDPSession, cards: number) {
  const target = (cards / ROW.cards) * ROW.height;
  const offset = () =>
    page.evaluate(() => Math.max(...[...document.querySelectorAll('div')].map(({ scrollTop }) => scrollTop)));
  for (let top = await offset(); top < target; top = await offset()) {
    await devTools.send('Input.synthesizeScrollGesture', {
      x: 195,
      y: 500,
      yDistance: top - target,
      speed: 3000,
      gestureSourceType: 'mouse',
    });
  }
}

async function memory(devTools: CDPSession) {
  await devTools.send('HeapProfiler.collectGarbage');
  const [heap, elements] = [await metric(devTools, 'JSHeapUsedSize'), await metric(devTools, 'Nodes')];
  return `${(heap / 1e6).toFixed(1)} MB, ${elements} elements`;
}

async function metric(devTools: CDPSession, name: string) {
  const { metrics } = await devTools.send('Performance.getMetrics');
  return metrics.find((metric) => metric.name === name)?.value ?? 0;
}

main().then(
  () => process.exit(0),
  (error) => {
    console.error(error);
    process.exit(1);
  },
);

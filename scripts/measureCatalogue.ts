import { type Browser, type CDPSession, chromium, type Page } from 'playwright-core';
import { startServer } from '../demo-server/server';
import { findChromium } from './chromium.mjs';

/** How many times slower than here a cheap phone's processor is. */
const SLOWDOWN = 4;
const ROUNDS = 3;
const CARDS = 600;
const ROW = { cards: 2, height: 220 };
const REST_SECONDS = 10;
/** The search begins when the player pauses for so long. */
const TYPING_PAUSE = 500;

const apps = [
  { name: 'Velmora', build: 'dist' },
  // An earlier build, whose folder BASE names: two builds compare only in turn.
  ...(process.env.BASE ? [{ name: 'Velmora before', build: process.env.BASE }] : []),
];

const figures = {
  work: 'ms of work for each card that scrolls by',
  layouts: 'layouts for each card',
  elements: `elements after ${CARDS} cards`,
  memory: 'KB of memory for each game that has loaded',
  jackpots: `% of a processor ${SLOWDOWN} times slower, for six running jackpots`,
  search: 'ms from a key press to the new list, beside the pause and the answer',
};

type Figures = Record<keyof typeof figures, number>;

/** Scrolls and searches a category of 5,000 games. Only the work of the page's own thread counts, not what waits. */
async function measure(browser: Browser, build: string): Promise<Figures> {
  const server = await startServer({ build });
  server.catalogue.isLarge = true;
  const context = await browser.newContext({ viewport: { width: 390, height: 844 }, hasTouch: true, isMobile: true });
  const page = await context.newPage();
  // The runner of this script names functions by it, also those that run in the page.
  await page.addInitScript('window.__name = (named) => named');
  const devTools = await context.newCDPSession(page);
  await devTools.send('Performance.enable', { timeDomain: 'threadTicks' });
  const read = async () => {
    const { metrics } = await devTools.send('Performance.getMetrics');
    return (name: string) => metrics.find((metric) => metric.name === name)?.value ?? 0;
  };
  const open = async (path: string) => {
    await page.goto(server.address + path);
    await page.locator('[role=button] img').first().waitFor();
    // What loads after the first page is there by then.
    await page.waitForTimeout(8000);
  };

  /** The share of a second that a page works while nobody touches it. */
  const rest = async (path: string) => {
    await open(path);
    const before = await read();
    await page.waitForTimeout(REST_SECONDS * 1000);
    const after = await read();
    return (after('TaskDuration') - before('TaskDuration')) / REST_SECONDS;
  };

  // For visitors a light runs round "Sign up" all the time.
  await page.request.post(`${server.address}/console/session`, { data: { player: server.players[0]?.login } });
  const jackpots = ((await rest('/casino/jackpots')) - (await rest('/live-casino/all'))) * SLOWDOWN * 100;

  await open('/casino/all');
  const search = await timeSearch(page);
  await devTools.send('HeapProfiler.collectGarbage');
  const before = await read();
  await scrollTo(page, devTools, CARDS);
  let after = await read();
  const grown = (name: string) => (after(name) - before(name)) / CARDS;
  const [work, layouts] = [grown('TaskDuration') * 1000, grown('LayoutCount')];
  await devTools.send('HeapProfiler.collectGarbage');
  after = await read();

  await context.close();
  await server.close();
  return { work, layouts, elements: after('Nodes'), memory: grown('JSHeapUsedSize') / 1000, jackpots, search };
}

/** The app's own share, without the pause that it waits for. */
async function timeSearch(page: Page) {
  const field = page.getByPlaceholder('Game Search');
  await field.fill('go');
  await page.waitForTimeout(2000);
  const shown = page.evaluate(
    () =>
      new Promise<{ pressed: number; shown: number }>((resolve) => {
        const firstCard = () =>
          document.querySelector('[data-testid=page-area] [role=button]:has(img)')?.getAttribute('aria-label');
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

async function main() {
  const browser = await chromium.launch({ executablePath: findChromium() });
  const rounds = apps.map((): Figures[] => []);
  for (let round = 0; round < ROUNDS; round += 1) {
    for (const [index, { build }] of apps.entries()) rounds[index]?.push(await measure(browser, build));
  }
  await browser.close();

  for (const [index, { name }] of apps.entries()) {
    console.log(`A category of 5,000 games, ${name}:`);
    for (const [figure, title] of Object.entries(figures)) {
      const values = rounds[index]?.map((round) => round[figure as keyof Figures]).sort((a, b) => a - b) ?? [];
      console.log(`  ${values[Math.floor(ROUNDS / 2)]?.toFixed(1).padStart(7)} ${title}`);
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

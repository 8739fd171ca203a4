import type { Browser, CDPSession, Page } from 'playwright-core';
import { startServer } from '../demo-server/server';

/** How many times slower than here a cheap phone's processor is. */
const SLOWDOWN = 4;
const REST = { seconds: 5, times: 4 };
const PASS = { cards: 100, times: 8 };
/** By then there are as many cards above the window as below. */
const FIRST_GAMES = 100;
const GAMES = 3000;
/** Two cards stand in a row of 220 pixels. */
const PIXELS_PER_CARD = 110;

export interface Figure {
  title: string;
  digits: number;
  /** The most that it should be. */
  aim?: number;
}

export const catalogueFigures = {
  work: { title: 'ms of work for each card that scrolls by', digits: 1 },
  layouts: { title: 'layouts for each card', digits: 1, aim: 1 },
  elements: { title: `elements more after ${GAMES} cards (some cards have more than others)`, digits: 0, aim: 100 },
  memory: { title: 'KB of memory for each game that has loaded (its record has 1)', digits: 1, aim: 1 },
  jackpots: { title: `% of a processor ${SLOWDOWN} times slower, for six jackpots at rest`, digits: 1, aim: 5 },
} satisfies Record<string, Figure>;

export type CatalogueFigures = Record<keyof typeof catalogueFigures, number>;

/** Scrolls through 5,000 games, and watches jackpots run. Only the work of the page's own thread counts, not its waiting. */
export async function measureCatalogue(browser: Browser, build: string): Promise<CatalogueFigures> {
  const server = await startServer({ build });
  server.catalogue.isLarge = true;
  const context = await browser.newContext({ viewport: { width: 390, height: 844 }, hasTouch: true, isMobile: true });
  // For visitors a light runs round "Sign up" all the time.
  await context.request.post(`${server.address}/console/session`, { data: { player: server.players[0]?.login } });
  const page = await context.newPage();
  const devTools = await context.newCDPSession(page);
  await devTools.send('Performance.enable', { timeDomain: 'threadTicks' });
  const open = async (path: string) => {
    await page.goto(server.address + path);
    await page.locator('[role=button] img').first().waitFor();
    // What loads after the first page is there by then.
    await page.waitForTimeout(6000);
  };

  await open('/casino/jackpots');
  const rest = await leastOf(REST.times, devTools, () => page.waitForTimeout(REST.seconds * 1000));

  // Rolling digits would be counted in one run and not in the next.
  await page.emulateMedia({ reducedMotion: 'reduce' });
  await open('/casino/all');
  await scroll(page, { to: FIRST_GAMES, step: 8 });
  const before = await sizeOf(page, devTools);
  await scroll(page, { to: GAMES, step: 8 });
  const after = await sizeOf(page, devTools);

  // Its games have no jackpots, which would add their own work. Once they have loaded, each pass does the same.
  await open('/casino/megaways');
  await scroll(page, { to: PASS.cards, step: 8 });
  const pass = await leastOf(PASS.times, devTools, (index) =>
    scroll(page, { to: index % 2 === 0 ? 0 : PASS.cards, step: 1 }),
  );

  await context.close();
  await server.close();
  return {
    work: (pass.work * 1000) / PASS.cards,
    layouts: pass.layouts / PASS.cards,
    elements: after.elements - before.elements,
    memory: (after.memory - before.memory) / 1000 / (GAMES - FIRST_GAMES),
    jackpots: (rest.work / REST.seconds) * SLOWDOWN * 100,
  };
}

const read = async (devTools: CDPSession) => {
  const { metrics } = await devTools.send('Performance.getMetrics');
  return (name: string) => metrics.find((metric) => metric.name === name)?.value ?? 0;
};

/** What something takes when nothing else disturbs it: other programs, too, can only add to it. */
async function leastOf(times: number, devTools: CDPSession, act: (pass: number) => Promise<void>) {
  const least = { work: Number.POSITIVE_INFINITY, layouts: Number.POSITIVE_INFINITY };
  for (let pass = 0; pass < times; pass += 1) {
    const before = await read(devTools);
    await act(pass);
    const after = await read(devTools);
    least.work = Math.min(least.work, after('TaskDuration') - before('TaskDuration'));
    least.layouts = Math.min(least.layouts, after('LayoutCount') - before('LayoutCount'));
  }
  return least;
}

async function sizeOf(page: Page, devTools: CDPSession) {
  await page.waitForTimeout(1000);
  await devTools.send('HeapProfiler.collectGarbage');
  const after = await read(devTools);
  return { elements: await page.locator('*').count(), memory: after('JSHeapUsedSize') };
}

/** Up or down to a card, so many cards at a step. Each step has the time that it needs, so that two runs do the same. */
const scroll = (page: Page, { to, step }: { to: number; step: number }) =>
  page.evaluate(
    async ({ end, pixels }) => {
      const area = [...document.querySelectorAll('div')].reduce((most, next) =>
        next.scrollHeight - next.clientHeight > most.scrollHeight - most.clientHeight ? next : most,
      );
      const direction = Math.sign(end - area.scrollTop);
      // At the end of the list it waits for the next games.
      while ((end - area.scrollTop) * direction > 0) {
        area.scrollTop += pixels * direction;
        await new Promise(requestAnimationFrame);
        await new Promise(requestAnimationFrame);
      }
      // Where the list ended for a while, the steps were shorter.
      area.scrollTop = end;
    },
    { end: to * PIXELS_PER_CARD, pixels: step * PIXELS_PER_CARD },
  );

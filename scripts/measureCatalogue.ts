import type { Browser, CDPSession, Page } from 'playwright-core';
import { startServer } from '../demo-server/server';

/** How many times slower the processor of a cheap phone is. */
const SLOWDOWN = 4;
/** Measurement of the page without interaction. */
const IDLE = { seconds: 5, times: 4 };
/** Measurement of scrolling. */
const SCROLLING = { cards: 100, times: 8 };
/** Number of games after which as many cards are rendered above the visible area as below. */
const FIRST_GAMES = 100;
const GAMES = 3000;
/** Two cards share a row of 220 pixels. */
const PIXELS_PER_CARD = 110;

export interface Figure {
  title: string;
  digits: number;
  /** Maximum value. */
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

/** Measures scrolling through 5,000 games and running jackpots. Only counts work of the main thread, not waiting. */
export async function measureCatalogue(browser: Browser, build: string): Promise<CatalogueFigures> {
  const server = await startServer({ build });
  server.catalogue.isLarge = true;
  const context = await browser.newContext({ viewport: { width: 390, height: 844 }, hasTouch: true, isMobile: true });
  // Signed in, since visitors see an animated "Sign up" button.
  await context.request.post(`${server.address}/console/session`, { data: { player: server.players[0]?.login } });
  const page = await context.newPage();
  const devTools = await context.newCDPSession(page);
  await devTools.send('Performance.enable', { timeDomain: 'threadTicks' });
  const open = async (path: string) => {
    await page.goto(server.address + path);
    await page.locator('[role=button] img').first().waitFor();
    // Waits until the rest of the app has loaded.
    await page.waitForTimeout(6000);
  };

  await open('/casino/jackpots');
  const idle = await findMinimum(IDLE.times, devTools, () => page.waitForTimeout(IDLE.seconds * 1000));

  // Without animations, whose number would differ between runs.
  await page.emulateMedia({ reducedMotion: 'reduce' });
  await open('/casino/all');
  await scroll(page, { to: FIRST_GAMES, step: 8 });
  const before = await sizeOf(page, devTools);
  await scroll(page, { to: GAMES, step: 8 });
  const after = await sizeOf(page, devTools);

  // A category without jackpots, which would add work. All games are loaded first, so that each run does the same.
  await open('/casino/megaways');
  await scroll(page, { to: SCROLLING.cards, step: 8 });
  const scrolling = await findMinimum(SCROLLING.times, devTools, (index) =>
    scroll(page, { to: index % 2 === 0 ? 0 : SCROLLING.cards, step: 1 }),
  );

  await context.close();
  await server.close();
  return {
    work: (scrolling.work * 1000) / SCROLLING.cards,
    layouts: scrolling.layouts / SCROLLING.cards,
    elements: after.elements - before.elements,
    memory: (after.memory - before.memory) / 1000 / (GAMES - FIRST_GAMES),
    jackpots: (idle.work / IDLE.seconds) * SLOWDOWN * 100,
  };
}

const read = async (devTools: CDPSession) => {
  const { metrics } = await devTools.send('Performance.getMetrics');
  return (name: string) => metrics.find((metric) => metric.name === name)?.value ?? 0;
};

/** Repeats an action and returns the lowest figures, since other programs can only increase them. */
async function findMinimum(times: number, devTools: CDPSession, act: (pass: number) => Promise<void>) {
  const minimum = { work: Number.POSITIVE_INFINITY, layouts: Number.POSITIVE_INFINITY };
  for (let pass = 0; pass < times; pass += 1) {
    const before = await read(devTools);
    await act(pass);
    const after = await read(devTools);
    minimum.work = Math.min(minimum.work, after('TaskDuration') - before('TaskDuration'));
    minimum.layouts = Math.min(minimum.layouts, after('LayoutCount') - before('LayoutCount'));
  }
  return minimum;
}

async function sizeOf(page: Page, devTools: CDPSession) {
  await page.waitForTimeout(1000);
  await devTools.send('HeapProfiler.collectGarbage');
  const after = await read(devTools);
  return { elements: await page.locator('*').count(), memory: after('JSHeapUsedSize') };
}

/** Scrolls to a card, a number of cards per step. Waits between the steps, so that all runs do the same work. */
export const scroll = (page: Page, { to, step }: { to: number; step: number }) =>
  page.evaluate(
    async ({ end, pixels }) => {
      const area = [...document.querySelectorAll('div')].reduce((most, next) =>
        next.scrollHeight - next.clientHeight > most.scrollHeight - most.clientHeight ? next : most,
      );
      const direction = Math.sign(end - area.scrollTop);
      // Pauses at the end of the list until more games have loaded.
      while ((end - area.scrollTop) * direction > 0) {
        area.scrollTop += pixels * direction;
        await new Promise(requestAnimationFrame);
        await new Promise(requestAnimationFrame);
      }
      // Corrects steps that were cut short at the end of the list.
      area.scrollTop = end;
    },
    { end: to * PIXELS_PER_CARD, pixels: step * PIXELS_PER_CARD },
  );

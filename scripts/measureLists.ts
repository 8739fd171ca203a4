import type { Browser, Page } from 'playwright-core';
import type { Data, Feature } from '../demo-server/feature';
import { startServer } from '../demo-server/server';
import { scroll } from './measureCatalogue';

/** How many times slower the processor of a cheap phone is. */
const SLOWDOWN = 6;
/** Number of records in each list. */
const RECORDS = 300;
/** Distance of each measurement, in cards of the catalogue. */
const DISTANCE = 100;

/** Pages whose lists the server sends in one response, and the path of that request. */
const lists = {
  '/account/promo/achievements': '/jsapi/user/promo/achievements',
  '/account/promo/promotions': '/jsapi/v2/user/promo/gifts',
  '/account/promo/shop': '/jsapi/v2/user/promo/shop',
  '/account/profile/history/notifications': '/jsapi/user/notifications/list',
  '/casino-promo/free-money': '/jsapi/free_money',
  '/casino-promo/tournaments': '/jsapi/tournaments',
};

/** Scrolls through long lists. Returns the one that blocks its page longest, and the length of that pause in ms. */
export async function measureLists(browser: Browser, build: string) {
  const server = await startServer({ build, extra: [withManyRecords], isStill: true });
  const context = await browser.newContext({ viewport: { width: 390, height: 844 }, hasTouch: true, isMobile: true });
  await context.request.post(`${server.address}/console/session`, { data: { player: server.players[0]?.login } });

  let worst = { path: '', pause: 0 };
  for (const path of Object.keys(lists)) {
    const page = await context.newPage();
    await page.goto(server.address + path);
    // The app connects after everything else has loaded.
    while (!server.rooms().length) await page.waitForTimeout(100);
    // And then renders the page.
    await page.waitForTimeout(6000);
    const pause = await findLongestTask(browser, page, () => scroll(page, { to: DISTANCE, step: 0.5 }));
    if (pause > worst.pause) worst = { path, pause };
    await page.close();
    while (server.rooms().length) await new Promise((resolve) => setTimeout(resolve, 100));
  }

  await context.close();
  await server.close();
  return worst;
}

/** Returns the longest time that the page's main thread works without a break. Waiting for other programs isn't counted. */
async function findLongestTask(browser: Browser, page: Page, act: () => Promise<unknown>) {
  const categories = ['disabled-by-default-devtools.timeline', 'blink.user_timing'];
  await browser.startTracing(page, { categories });
  await page.evaluate(() => performance.mark('scroll'));
  await act();
  const { traceEvents }: { traceEvents: TraceEvent[] } = JSON.parse((await browser.stopTracing()).toString());
  // The browser has other threads, and other pages.
  const mark = traceEvents.find(({ name }) => name === 'scroll');
  const tasks = traceEvents.filter(({ name, pid, tid }) => name === 'RunTask' && pid === mark?.pid && tid === mark.tid);
  return (Math.max(...tasks.map(({ tdur = 0 }) => tdur)) / 1000) * SLOWDOWN;
}

interface TraceEvent {
  name: string;
  pid: number;
  tid: number;
  /** Processor time in microseconds. */
  tdur?: number;
}

const withManyRecords: Feature = ({ http }) => {
  http.addHook('onSend', async ({ url }, _, body) => {
    const isList = typeof body === 'string' && Object.values(lists).includes(url.split('?')[0] ?? '');
    return isList ? JSON.stringify(extendLists(JSON.parse(body))) : body;
  });
};

/** Repeats the records of all lists, with new ids. */
function extendLists(value: unknown): unknown {
  if (Array.isArray(value)) {
    const isList = typeof value[0] === 'object';
    return isList ? Array.from({ length: RECORDS }, (_, index) => copy(value[index % value.length], index)) : value;
  }
  if (typeof value !== 'object' || value === null) return value;
  return Object.fromEntries(Object.entries(value).map(([name, field]) => [name, extendLists(field)]));
}

const copy = (record: Data, index: number): Data =>
  Object.fromEntries(
    Object.entries(record).map(([name, value]) => [name, /^_?id$|slug$/.test(name) ? `${value}-${index}` : value]),
  );

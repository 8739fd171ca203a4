import type { Browser } from 'playwright-core';
import type { Feature } from '../demo-server/feature';
import { startServer } from '../demo-server/server';
import { CARD, crashReports, markFirstPage, measureScripts } from './firstPage';

const ROUNDS = 9;
const WINDOW = { width: 390, height: 844 };
/** An empty page opened first, so that the browser's work for a new window isn't measured. */
const BLANK_PAGE = `<script>setTimeout(() => location.replace('/'), 500)</script>`;

export interface App {
  name: string;
  /** Folder of the build. */
  build: string;
  /** Selector of an element of the first page. */
  content?: string;
}

/** Measures the start of several apps. They take turns, so that other load on the machine affects all of them. */
export async function measureStart(browser: Browser, apps: App[], latency: number) {
  const starts = await Promise.all(apps.map((app) => prepareMeasurement(browser, app, latency)));
  for (let round = 0; round < ROUNDS; round += 1) {
    for (const start of starts) await start.measure();
  }
  return Promise.all(starts.map((start) => start.end()));
}

async function prepareMeasurement(browser: Browser, { name, build, content = CARD }: App, latency: number) {
  const times: number[] = [];
  let report = (_time: number) => {};

  /** Adds a script by which the page reports its time. The browser's developer tools would slow down requests. */
  const reporter: Feature = ({ http }) => {
    http.addHook('onRequest', () => new Promise((resolve) => setTimeout(resolve, latency)));
    http.addHook('onSend', async (_, _reply, page) =>
      typeof page === 'string'
        ? page.replace('</head>', `<script>(${markFirstPage})('${content}');${REPORT}</script></head>`)
        : page,
    );
    http.get('/first-page', (_, reply) => reply.type('text/html').send(BLANK_PAGE));
    http.get<{ Params: { time: string } }>('/first-page/:time', async ({ params }) => report(Number(params.time)));
  };
  const server = await startServer({ build, extra: [crashReports, reporter] });
  const devTools = await browser.newBrowserCDPSession();

  return {
    async measure() {
      const { browserContextId } = await devTools.send('Target.createBrowserContext');
      const time = new Promise<number>((resolve) => {
        report = resolve;
      });
      await devTools.send('Target.createTarget', { ...WINDOW, browserContextId, url: `${server.address}/first-page` });
      times.push(await time);
      await devTools.send('Target.disposeBrowserContext', { browserContextId });
    },
    async end() {
      const page = await browser.newPage({ viewport: WINDOW });
      const size = await measureScripts(page, server.address, content);
      await page.close();
      await server.close();
      return { name, size, time: times.sort((a, b) => a - b)[Math.floor(ROUNDS / 2)] ?? 0 };
    },
  };
}

const REPORT = `new PerformanceObserver((marks, observer) => {
  const [shown] = marks.getEntriesByName('shown');
  if (!shown) return;
  observer.disconnect();
  fetch('/first-page/' + shown.startTime);
}).observe({ type: 'mark' })`;

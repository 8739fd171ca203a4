import { gzipSync } from 'node:zlib';
import type { Page, Request } from 'playwright-core';
import type { Feature } from '../demo-server/feature';

/** Makes the local server name a service for crash reports, as every other server does: their client is large. */
export const crashReports: Feature = ({ initData }) =>
  initData(() => ({ sentry_config: { key: 'key', host: 'reports.invalid', project: '1' } }));

const CARD = '[role=button] img';

/** Milliseconds until the first page shows, and the kilobytes of script, compressed, that were asked for until then. */
export async function openFirstPage(page: Page, address: string, content = CARD) {
  // The page notes the times itself: whoever watches it may be late.
  await page.addInitScript((content) => {
    let isCovered = false;
    new MutationObserver(() => {
      const wasCovered = isCovered;
      isCovered = document.querySelector('video[src*=splashscreen]') !== null;
      if (wasCovered && !isCovered) performance.mark('uncovered');
      if (!isCovered && document.querySelector(content)) performance.mark('shown');
    }).observe(document, { childList: true, subtree: true });
  }, content);

  const scripts: Request[] = [];
  const note = (request: Request) => request.resourceType() === 'script' && scripts.push(request);
  page.on('request', note);
  await page.goto(address, { waitUntil: 'commit' });
  await page.waitForFunction(() => performance.getEntriesByName('shown').length > 0);
  page.off('request', note);
  await Promise.all(scripts.map(async (script) => (await script.response())?.finished()));

  const { time, early } = await page.evaluate(() => {
    const time = performance.getEntriesByName('shown')[0]?.startTime ?? 0;
    const end = performance.getEntriesByName('uncovered')[0]?.startTime ?? time;
    const loaded = performance.getEntriesByType('resource').filter(({ startTime }) => startTime < end);
    return { time, early: loaded.map(({ name }) => name) };
  });
  const files = scripts.map((script) => script.url()).filter((url) => early.includes(url));
  const answers = await Promise.all(files.map((url) => page.request.get(url)));
  const sizes = await Promise.all(answers.map(async (answer) => gzipSync(await answer.body()).length));
  return { time, size: sizes.reduce((sum, size) => sum + size, 0) / 1000 };
}

import { gzipSync } from 'node:zlib';
import type { Page, Request } from 'playwright-core';
import type { Feature } from '../demo-server/feature';

/** Makes the local server name a service for crash reports, as every other server does: their client is large. */
export const crashReports: Feature = ({ initData }) =>
  initData(() => ({ sentry_config: { key: 'key', host: 'reports.invalid', project: '1' } }));

/** How much script the first page may load, in compressed kilobytes: what it doesn't need belongs into `app/afterStart`. */
export const SCRIPT_LIMIT = 385;

export const CARD = '[role=button] img';

/** Runs in the page: whoever watches it may be late. */
export function markFirstPage(content: string) {
  let isCovered = false;
  new MutationObserver(() => {
    const wasCovered = isCovered;
    isCovered = document.querySelector('video[src*=splashscreen]') !== null;
    if (wasCovered && !isCovered) performance.mark('uncovered');
    if (!isCovered && document.querySelector(content)) performance.mark('shown');
  }).observe(document, { childList: true, subtree: true });
}

/** The kilobytes of script, compressed, that are asked for until the first page shows. */
export async function weighFirstPage(page: Page, address: string, content = CARD) {
  await page.addInitScript(markFirstPage, content);
  const scripts: Request[] = [];
  const note = (request: Request) => request.resourceType() === 'script' && scripts.push(request);
  page.on('request', note);
  await page.goto(address, { waitUntil: 'commit' });
  await page.waitForFunction(() => performance.getEntriesByName('shown').length > 0);
  page.off('request', note);
  await Promise.all(scripts.map(async (script) => (await script.response())?.finished()));

  const early = await page.evaluate(() => {
    const [end] = [...performance.getEntriesByName('uncovered'), ...performance.getEntriesByName('shown')];
    const loaded = performance.getEntriesByType('resource');
    return loaded.filter(({ startTime }) => startTime < (end?.startTime ?? 0)).map(({ name }) => name);
  });
  const files = scripts.map((script) => script.url()).filter((url) => early.includes(url));
  const answers = await Promise.all(files.map((url) => page.request.get(url)));
  const sizes = await Promise.all(answers.map(async (answer) => gzipSync(await answer.body()).length));
  return sizes.reduce((sum, size) => sum + size, 0) / 1000;
}

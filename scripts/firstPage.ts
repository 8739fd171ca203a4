import { gzipSync } from 'node:zlib';
import type { Page, Request } from 'playwright-core';
import type { Feature } from '../demo-server/feature';

/**
 * Configures crash reports on the local server, like on every other one, so that their large client is measured, too.
 */
export const crashReports: Feature = ({ initData }) =>
  initData(() => ({ sentry_config: { key: 'key', host: 'reports.invalid', project: '1' } }));

/** Limit for the compressed scripts of the first page, in KB. Code that it doesn't need belongs in `app/afterStart`. */
export const SCRIPT_LIMIT = 393;

export const CARD = '[role=button] img';

/**
 * Sets performance marks when the first page is shown. Runs inside the page, since observing it from outside has a
 * delay.
 */
export function markFirstPage(content: string) {
  let isCovered = false;
  new MutationObserver(() => {
    const wasCovered = isCovered;
    isCovered = document.querySelector('video[src*=splashscreen]') !== null;
    if (wasCovered && !isCovered) performance.mark('uncovered');
    if (!isCovered && document.querySelector(content)) performance.mark('shown');
  }).observe(document, { childList: true, subtree: true });
}

/** Returns the compressed size of all scripts requested until the first page is shown, in KB. */
export async function measureScripts(page: Page, address: string, content = CARD) {
  await page.addInitScript(markFirstPage, content);
  const scripts: Request[] = [];
  const record = (request: Request) => request.resourceType() === 'script' && scripts.push(request);
  page.on('request', record);
  await page.goto(address, { waitUntil: 'commit' });
  await page.waitForFunction(() => performance.getEntriesByName('shown').length > 0);
  page.off('request', record);
  await Promise.all(scripts.map(async (script) => (await script.response())?.finished()));

  const early = await page.evaluate(() => {
    const [end] = [...performance.getEntriesByName('uncovered'), ...performance.getEntriesByName('shown')];
    const loaded = performance.getEntriesByType('resource');
    return loaded.filter(({ startTime }) => startTime < (end?.startTime ?? 0)).map(({ name }) => name);
  });
  const files = scripts.map((script) => script.url()).filter((url) => early.includes(url));
  const responses = await Promise.all(files.map((url) => page.request.get(url)));
  const sizes = await Promise.all(responses.map(async (response) => gzipSync(await response.body()).length));
  return sizes.reduce((sum, size) => sum + size, 0) / 1000;
}

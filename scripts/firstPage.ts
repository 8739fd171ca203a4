import { gzipSync } from 'node:zlib';
import type { Page } from 'playwright-core';
import type { Feature } from '../demo-server/feature';

/** Makes the local server name a service for crash reports, as every other server does: their client is large. */
export const crashReports: Feature = ({ initData }) =>
  initData(() => ({ sentry_config: { key: 'key', host: 'reports.invalid', project: '1' } }));

const lobby = (page: Page) => page.locator('[role=button] img').first();

/** Milliseconds until the first page shows, and the kilobytes of script, compressed, that were asked for until then. */
export async function openFirstPage(page: Page, address: string, ready = lobby) {
  const scripts: string[] = [];
  const note = (request: { url: () => string; resourceType: () => string }) => {
    if (request.resourceType() === 'script') scripts.push(request.url());
  };
  page.on('request', note);
  const start = performance.now();
  await page.goto(address, { waitUntil: 'commit' });
  await ready(page).waitFor();
  // The first page counts once the splash has uncovered it.
  await page.locator('video[src*=splashscreen]').waitFor({ state: 'detached' });
  const time = performance.now() - start;
  page.off('request', note);

  const answers = await Promise.all(scripts.map((url) => page.request.get(url)));
  const files = await Promise.all(answers.map((answer) => answer.body()));
  return { time, size: files.reduce((sum, file) => sum + gzipSync(file).length, 0) / 1000 };
}

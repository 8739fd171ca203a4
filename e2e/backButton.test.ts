/*
 * Presses back in a Chromium that runs a small extension, and checks where the presses lead:
 * through visited pages, out of games, and over a payment in a frame. Before a test, the hook
 * writes the extension to a temporary folder, starts a server and a browser, and opens
 * `/signature?other-website` as the entry before the app. The tests then navigate by taps, press
 * back through the extension's worker, and wait for the expected URL or element.
 */
import { mkdtempSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { type DemoServer, startServer } from '@demo/server';
import { type BrowserContext, chromium, type Page } from 'playwright-core';
import { findChromium } from '../scripts/chromium.mjs';
import { defaultTimeout, until } from './phone';

// Presses the browser's own back button. Unlike `history.back()`, it skips entries that a page has added without a press.
// Only an extension can press it.

jest.setTimeout(6 * defaultTimeout());

let server: DemoServer;
let context: BrowserContext;
let page: Page;

const button = (name: string) => page.getByRole('button', { name, exact: true }).first();
const tabBarItem = (name: string) => page.getByText(name, { exact: true }).last();

/**
 * Assigned to `self`, the function can be called from a string evaluated in the worker. The
 * pattern leaves out tabs that aren't on http, such as `about:blank`.
 */
const WORKER = `
  self.goBack = async () => {
    const [{ id }] = await chrome.tabs.query({ url: 'http://*/*' });
    await chrome.tabs.goBack(id);
  };
`;

/** Puts a page before a game that leads on to it, as many providers do. */
const addLaunchPage = () =>
  page.route(/\/game\/tomb-of-amentet\?(?!.*launched)/, (route) =>
    route.fulfill({
      contentType: 'text/html',
      body: '<script>onload = () => setTimeout(() => { location.href += "&launched"; }, 500);</script>',
    }),
  );

/**
 * Playwright waits for the promise that the worker returns, but not for the page to arrive, so the
 * tests wait for the outcome themselves. Without a worker nothing would be pressed, which is why
 * `beforeEach` waits for one.
 */
const goBack = () => context.serviceWorkers()[0]?.evaluate('self.goBack()');

beforeEach(async () => {
  const extension = mkdtempSync(join(tmpdir(), 'back-button-'));
  const manifest = { manifest_version: 3, name: 'Back', version: '1', permissions: ['tabs'] };
  const background = { service_worker: 'worker.js' };
  writeFileSync(join(extension, 'manifest.json'), JSON.stringify({ ...manifest, background }));
  writeFileSync(join(extension, 'worker.js'), WORKER);

  server = await startServer({ build: process.env.BUILD });
  // Chromium loads extensions only into a persistent context. The empty path makes Playwright
  // create a temporary profile, so no history carries over between tests.
  context = await chromium.launchPersistentContext('', {
    executablePath: findChromium(),
    // Extensions need the new headless mode.
    headless: false,
    args: ['--headless=new', `--disable-extensions-except=${extension}`, `--load-extension=${extension}`],
    viewport: { width: 390, height: 844 },
    hasTouch: true,
    isMobile: true,
  });
  context.setDefaultTimeout(defaultTimeout());
  // The worker may have started already. Then its event is over, and waiting for it would end in a
  // timeout.
  if (!context.serviceWorkers().length) await context.waitForEvent('serviceworker');
  page = context.pages()[0] ?? (await context.newPage());
  await page.goto(`${server.address}/signature?other-website`);
});
afterEach(async () => {
  await context.close();
  await server.close();
});

it('leads through the visited pages, also after a reload, and then to the website before', async () => {
  await page.goto(`${server.address}/casino#top`);
  await tabBarItem('Live').tap();
  // The hash belongs to the first page only.
  await page.waitForURL('**/live-casino');
  await tabBarItem('Casino').tap();
  await page.waitForURL('**/casino');

  await goBack();
  await page.waitForURL('**/live-casino');
  // A reload drops what the page holds in memory, so the next presses test what outlives it.
  await page.reload();
  await tabBarItem('Live').waitFor();
  await goBack();
  await page.waitForURL('**/casino');
  await goBack();
  await page.waitForURL('**/signature?other-website');
});

it.each([
  ['a game with a launch page', false],
  ['a game that still loads after its launch page', true],
])('leads from %s to the visited pages', async (_, isLoading) => {
  await page.request.post(`${server.address}/console/session`, { data: { player: 'emma@velmora.example' } });
  await addLaunchPage();
  await page.goto(`${server.address}/live-casino`);
  await tabBarItem('Casino').tap();
  await button('Tomb of Amentet').waitFor();
  // Without an answer, the game's pictures keep it loading.
  if (isLoading) await page.route('**/pictures/*', () => {});
  await button('Tomb of Amentet').tap();
  const spin = page.frameLocator('iframe').locator('#spin:enabled');
  await spin.waitFor();
  // The game's load event comes only if its pictures are answered, so the other case has to skip
  // this wait.
  if (!isLoading) await page.frame({ url: /launched/ })?.waitForLoadState();
  await spin.tap();

  // Checks only URLs from here on: to the browser, Playwright's locators count as presses.
  await goBack();
  await page.waitForURL('**/casino');
  await goBack();
  await page.waitForURL('**/live-casino');
});

it('leads from a game that a link has opened to the casino, and then to the website before', async () => {
  await page.request.post(`${server.address}/console/session`, { data: { player: 'emma@velmora.example' } });
  await addLaunchPage();
  await page.goto(`${server.address}/game/tomb-of-amentet`);
  const spin = page.frameLocator('iframe').locator('#spin:enabled');
  await spin.waitFor();
  await spin.tap();
  await goBack();
  // The link left no page of the app before the game, yet the first press has to stop at the start
  // page before the second one leaves the app.
  await page.waitForURL(`${server.address}/`);
  await goBack();
  await page.waitForURL('**/signature?other-website');
});

it('ends at the oldest entry after the pages of games have filled the browser’s history', async () => {
  await page.request.post(`${server.address}/console/session`, { data: { player: 'emma@velmora.example' } });
  let pages = 0;
  await page.route(/\/game\/tomb-of-amentet\?/, (route) => {
    pages += 1;
    // The first 25 requests get a page that moves on by itself after 150 ms, so the game comes
    // with the 26th, after at least 25 × 150 ms = 3.75 s.
    if (pages > 25) return route.continue();
    // Navigates after the load event, because a page that does so earlier replaces its history
    // entry instead of adding one.
    const body = '<script>onload = () => setTimeout(() => { location.href += "&next"; }, 150);</script>';
    return route.fulfill({ contentType: 'text/html', body });
  });
  await page.goto(`${server.address}/casino`);
  await button('Tomb of Amentet').tap();
  const spin = page.frameLocator('iframe').locator('#spin:enabled');
  await spin.waitFor();
  await spin.tap();
  await goBack();
  await page.waitForURL('**/casino');
  await goBack();
  // From there, a phone's back button closes the browser.
  await until(() => page.evaluate('navigation.currentEntry.index === 0'));
});

it('keeps a bank’s page below a modal, which it closes, and below the offline screen', async () => {
  await page.request.post(`${server.address}/console/session`, { data: { player: 'emma@velmora.example' } });
  await page.goto(`${server.address}/casino`);
  await button('Deposit').tap();
  const frame = page.frameLocator('iframe');
  // Playwright checks only within the frame whether a button is covered.
  await page.locator('iframe').hover({ trial: true });
  await frame.getByRole('button', { name: '€50', exact: true }).tap();
  await frame.getByRole('button', { name: 'Deposit €50' }).tap();
  const payment = frame.getByRole('button', { name: 'Confirm the payment' });
  await payment.waitFor();

  server.emit('user_gifts_updated', { present_ids: ['gift-spins'] });
  const modal = page.getByRole('dialog');
  await modal.waitFor();
  await goBack();
  await modal.waitFor({ state: 'detached' });
  // `isVisible` doesn't wait, so this fails if the press has also led the frame away from the
  // payment.
  expect(await payment.isVisible()).toBe(true);

  await context.setOffline(true);
  const refresh = button('Press to refresh');
  await refresh.waitFor();
  // No event tells that a press did nothing, so half a second gives an unwanted navigation time to
  // happen. The last line would then miss the payment.
  for (const _ of ['first press', 'second press']) {
    await goBack();
    await page.waitForTimeout(500);
  }
  await context.setOffline(false);
  await refresh.waitFor({ state: 'detached' });
  expect(await payment.isVisible()).toBe(true);
});

import { type DemoServer, startServer } from '@demo/server';
import { type Browser, type BrowserContext, chromium, type Page } from 'playwright-core';
import { findChromium } from '../scripts/chromium.mjs';

export interface Phone {
  page: Page;
  server: DemoServer;
  /** Opens the app at a path inside it. */
  open(path?: string): Promise<void>;
  close(): Promise<void>;
}

/** A phone-sized browser with a local server of its own. */
export async function startPhone({ width = 390, height = 844 } = {}): Promise<Phone> {
  const server = await startServer({ port: 0 });
  const browser: Browser = await chromium.launch({ executablePath: findChromium() });
  const context: BrowserContext = await browser.newContext({
    viewport: { width, height },
    hasTouch: true,
    isMobile: true,
    deviceScaleFactor: 2,
  });
  const page = await context.newPage();
  return {
    page,
    server,
    open: async (path = '/') => {
      await page.goto(server.address + path);
    },
    close: async () => {
      await browser.close();
      await server.close();
    },
  };
}

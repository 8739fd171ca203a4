import { type DemoServer, startServer } from '@demo/server';
import { type Browser, chromium, type Locator, type Page } from 'playwright-core';
import { findChromium } from '../scripts/chromium.mjs';

/** How long a test waits for anything on the page: long enough for a machine that builds something else meanwhile. */
const PATIENCE = 20_000;

/**
 * Gives every test of a file a phone-sized browser and a local server, both new:
 *
 *     const phone = startPhone();
 *
 *     it('opens a game', async () => {
 *       await phone.open('/casino');
 *       await phone.page.getByText('Neon Ronin').click();
 *     });
 *
 * An error that the page lets through fails the test.
 */
export function startPhone({ width = 390, height = 844 } = {}) {
  const phone = new Phone();
  let browser: Browser;

  // A busy machine can upset one run; a fault upsets the second as well. The first one's errors are printed.
  jest.retryTimes(1, { logErrorsBeforeRetry: true });

  beforeAll(async () => {
    browser = await chromium.launch({ executablePath: findChromium() });
  });
  beforeEach(async () => {
    const context = await browser.newContext({
      viewport: { width, height },
      hasTouch: true,
      isMobile: true,
      deviceScaleFactor: 2,
    });
    context.setDefaultTimeout(PATIENCE);
    await phone.start(await context.newPage());
  });
  afterEach(async () => {
    const errors = await phone.page.pageErrors();
    await phone.page.context().close();
    await phone.server.close();
    expect(errors).toEqual([]);
  });
  afterAll(() => browser.close());

  return phone;
}

class Phone {
  page!: Page;
  server!: DemoServer;
  /** The paths of all requests so far, without their queries. */
  asked: string[] = [];

  async start(page: Page) {
    this.page = page;
    this.server = await startServer({ build: process.env.BUILD, gallery: process.env.GALLERY });
    this.asked = [];
    page.on('request', (request) => this.asked.push(new URL(request.url()).pathname));
  }

  /** Opens the app at a path inside it. */
  async open(path = '/') {
    await this.page.goto(this.server.address + path);
  }

  /** Waits until the page shows a text. */
  says = (text: string | RegExp) => this.page.getByText(text).first().waitFor();

  /**
   * Taps on something in the embedded page. A tap finds out by itself whether its target can be reached, but only
   * within the frame: it doesn't see that the app still hides the frame, or has a window over it.
   */
  async tapInFrame(target: Locator) {
    await this.page.locator('iframe').tap({ trial: true });
    await target.tap();
  }

  /** Scrolls what lies under the middle of the screen, and waits until it rests. At its end nothing moves. */
  async scroll(distance: number) {
    await this.page.mouse.move(195, 500);
    const rest = this.page.evaluate(
      () =>
        new Promise<void>((resolve) => {
          addEventListener('scrollend', () => resolve(), { capture: true, once: true });
          setTimeout(resolve, 1_000);
        }),
    );
    await this.page.mouse.wheel(0, distance);
    await rest;
  }

  /** Waits until the app hears the server's events: its channel opens after the first page. */
  async hearing() {
    await until(() => this.server.rooms().includes('exchange_rates'));
  }

  /** Signs a player of the local server in, before the app opens. */
  async signIn(player = this.server.players[0]) {
    await this.page.request.post(`${this.server.address}/console/session`, { data: { player: player?.login } });
  }

  /** Presses a button of the console, for the player of this phone. */
  async situation(title: string) {
    const { request } = this.page;
    const { situations } = await (await request.get(`${this.server.address}/console/state`)).json();
    const index = situations.findIndex((situation: { title: string }) => situation.title === title);
    await request.post(`${this.server.address}/console/situation`, { data: { index } });
  }

  /** The characters of a captcha that takes the place of the one on the screen. */
  async readNewCaptcha() {
    const answer = await this.page.request.get(`${this.server.address}/jsapi/captcha/get`);
    const { data } = await answer.json();
    const drawing = Buffer.from(data.captcha_img.split(',')[1], 'base64').toString();
    return [...drawing.matchAll(/>(\w)<\/text>/g)].map(([, character]) => character).join('');
  }

  /** Stops the server, and starts one at the same address that knows nothing of the old one. */
  async restartServer() {
    const [port, outsidePort] = [this.server.address, this.server.outsideAddress].map((url) =>
      Number(new URL(url).port),
    );
    await this.server.close();
    this.server = await startServer({ port, outsidePort, build: process.env.BUILD });
  }
}

/** Presses twice before the page can answer, so that the second press can't reach what comes after the first. */
export async function pressTwice(target: Locator) {
  await target.click({ trial: true });
  await target.evaluate((button: HTMLElement) => {
    button.click();
    button.click();
  });
}

/** Waits for what no locator can tell. */
export async function until(condition: () => unknown) {
  const end = Date.now() + PATIENCE;
  while (!(await condition())) {
    if (Date.now() > end) throw new Error(`Waited in vain for ${condition}`);
    await new Promise((resolve) => setTimeout(resolve, 20));
  }
}

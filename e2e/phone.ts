import { type DemoServer, startServer } from '@demo/server';
import { type Browser, chromium, type Locator, type Page } from 'playwright-core';
import { load } from '@/testing/load';
import { findChromium } from '../scripts/chromium.mjs';

/** How long a test waits for anything on the page. */
export const patience = () => 20_000 * load();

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
  jest.setTimeout(6 * patience());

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
    context.setDefaultTimeout(patience());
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

/** A point of the screen. */
export interface Place {
  x: number;
  y: number;
}

class Phone {
  page!: Page;
  server!: DemoServer;
  /** The paths of all requests so far, without their queries. */
  asked: string[] = [];

  /** How many requests have gone to a path, or to one below it. */
  countAsked(path: string) {
    return this.asked.filter((asked) => asked.startsWith(path)).length;
  }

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

  /** Mends what keeps a part of the page from loading, and asks for it again, unless the app has been faster. */
  async tryAgain(mend: () => void) {
    const button = this.page.getByText('Try again').first();
    await button.waitFor();
    const isOver = button.waitFor({ state: 'detached' });
    mend();
    await Promise.race([button.tap(), isOver]);
    await isOver;
  }

  /**
   * Taps on something in the embedded page. A tap finds out by itself whether its target can be reached, but only
   * within the frame: it doesn't see that the app still hides the frame, or has a window over it. A tap on the frame
   * itself would reach what stands there, even as a trial.
   */
  async tapInFrame(target: Locator) {
    await this.page.locator('iframe').hover({ trial: true });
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

  /** Puts a finger down, moves it by so many pixels, and leaves it there until the answer is called. */
  async drag(from: Place, by: Partial<Place>) {
    const finger = await this.page.context().newCDPSession(this.page);
    const touch = (type: 'touchStart' | 'touchMove', way: number) =>
      finger.send('Input.dispatchTouchEvent', {
        type,
        touchPoints: [{ x: from.x + (by.x ?? 0) * way, y: from.y + (by.y ?? 0) * way }],
      });
    await touch('touchStart', 0);
    for (const way of [0.05, 0.2, 0.4, 0.6, 0.8, 1]) await touch('touchMove', way);
    return () => finger.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
  }

  /** Waits until the app hears the server's events: its channel opens after the first page. */
  async hearing() {
    await until(() => this.server.rooms().includes('exchange_rates'));
  }

  /** Signs a player of the local server in, before the app opens. */
  async signIn(name = 'emma') {
    const player = `${name}@velmora.example`;
    await this.page.request.post(`${this.server.address}/console/session`, { data: { player } });
  }

  /** Fills in the newest code that has gone to an address or number, which comes no later than its field. */
  async fillCode(field: Locator, to: string) {
    await field.waitFor();
    await field.fill(this.server.mailbox.codeOf(to) ?? '');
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
  const end = Date.now() + patience();
  while (!(await condition())) {
    if (Date.now() > end) throw new Error(`Waited in vain for ${condition}`);
    await new Promise((resolve) => setTimeout(resolve, 20));
  }
}

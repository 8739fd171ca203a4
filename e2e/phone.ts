import { type DemoServer, startServer } from '@demo/server';
import { type Browser, chromium, type Locator, type Page } from 'playwright-core';
import { machineLoad } from '@/testing/machineLoad';
import { findChromium } from '../scripts/chromium.mjs';

/** Default timeout for everything that a test waits for, in ms. Grows with the machine's load. */
export const defaultTimeout = () => 20_000 * machineLoad();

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
 * An uncaught error on the page fails the test.
 */
export function startPhone({ width = 390, height = 844 } = {}) {
  const phone = new Phone();
  let browser: Browser;

  // A failed test runs once more, since a busy machine can cause a failure. The errors of both runs are printed.
  jest.retryTimes(1, { logErrorsBeforeRetry: true });
  jest.setTimeout(6 * defaultTimeout());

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
    context.setDefaultTimeout(defaultTimeout());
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

/** A position on the screen, in pixels. */
export interface Point {
  x: number;
  y: number;
}

class Phone {
  page!: Page;
  server!: DemoServer;
  /** Paths of all requests so far, without query strings. */
  requestedPaths: string[] = [];

  /** Returns the number of requests whose path starts with `path`. */
  countRequests(path: string) {
    return this.requestedPaths.filter((requested) => requested.startsWith(path)).length;
  }

  async start(page: Page) {
    this.page = page;
    this.server = await startServer({ build: process.env.BUILD, gallery: process.env.GALLERY });
    this.requestedPaths = [];
    // Without random delays.
    await page.addInitScript(() => {
      globalThis.isSpreadOff = true;
    });
    page.on('request', (request) => this.requestedPaths.push(new URL(request.url()).pathname));
  }

  /** Loads the app at a path. */
  async open(path = '/') {
    await this.page.goto(this.server.address + path);
  }

  /** Waits until a text is on the page. */
  waitForText = (text: string | RegExp) => this.page.getByText(text).first().waitFor();

  /** Removes a server fault and presses "Try again". The app may also have retried by itself before the press. */
  async tryAgain(removeFault: () => void) {
    const button = this.page.getByText('Try again').first();
    await button.waitFor();
    const isGone = button.waitFor({ state: 'detached' });
    removeFault();
    await Promise.race([button.tap(), isGone]);
    await isGone;
  }

  /**
   * Taps an element inside the iframe. Playwright checks only within the frame whether the element is covered, so this
   * first waits until nothing of the app covers the frame itself.
   */
  async tapInFrame(target: Locator) {
    await this.page.locator('iframe').hover({ trial: true });
    await target.tap();
  }

  /** Scrolls the element in the middle of the screen, and waits for the end of the scrolling. */
  async scroll(distance: number) {
    await this.page.mouse.move(195, 500);
    const scrollEnd = this.page.evaluate(
      () =>
        new Promise<void>((resolve) => {
          addEventListener('scrollend', () => resolve(), { capture: true, once: true });
          // There is no event if the element can't scroll any further.
          let timer = setTimeout(resolve, 1_000);
          const waitForEnd = () => {
            clearTimeout(timer);
            timer = setTimeout(resolve, 1_000);
          };
          addEventListener('scroll', waitForEnd, { capture: true });
        }),
    );
    await this.page.mouse.wheel(0, distance);
    await scrollEnd;
  }

  /** Returns the page's scroll position. */
  scrollTop() {
    return this.page
      .getByTestId('page-area')
      .evaluate((area) => Math.max(...[...area.querySelectorAll('*')].map(({ scrollTop }) => scrollTop)));
  }

  /** Drags with one finger by a number of pixels. Returns a function that lifts the finger. */
  async drag(from: Point, by: Partial<Point>) {
    const finger = await this.page.context().newCDPSession(this.page);
    const touch = (type: 'touchStart' | 'touchMove', progress: number) =>
      finger.send('Input.dispatchTouchEvent', {
        type,
        touchPoints: [{ x: from.x + (by.x ?? 0) * progress, y: from.y + (by.y ?? 0) * progress }],
      });
    await touch('touchStart', 0);
    for (const progress of [0.05, 0.2, 0.4, 0.6, 0.8, 1]) await touch('touchMove', progress);
    return () => finger.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
  }

  /** Pauses the page's clock, so that a test isn't slower than the player. Call it on a loaded page. */
  async pauseClock() {
    const { clock } = this.page;
    await clock.install();
    await clock.pauseAt(Date.now() + 5_000);
  }

  /** Taps for 100 ms of the paused clock, as a finger does. Playwright's own taps take no time. */
  async tapAsFinger(target: Point) {
    const click = await this.page.evaluateHandle(() => ({
      isDone: new Promise<void>((resolve) => {
        addEventListener('click', () => resolve(), { capture: true, once: true });
      }),
    }));
    const lift = await this.drag(target, {});
    await this.page.clock.runFor(100);
    await lift();
    await click.evaluate(({ isDone }) => isDone);
  }

  /** Waits until the app receives realtime events. It connects after the first page has loaded. */
  async waitForRealtime() {
    await until(() => this.server.rooms().includes('exchange_rates'));
  }

  /** Signs in a player of the local server, such as "emma". Call this before `open`. */
  async signIn(name = 'emma') {
    const player = `${name}@velmora.example`;
    await this.page.request.post(`${this.server.address}/console/session`, { data: { player } });
  }

  /** Fills in the last code that was sent to an e-mail address or phone number. It's sent before the field shows. */
  async fillCode(field: Locator, to: string) {
    await field.waitFor();
    await field.fill(this.server.mailbox.codeOf(to) ?? '');
  }

  /** Triggers a situation of the local server's console by its title, for the current player. */
  async triggerSituation(title: string) {
    const { request } = this.page;
    const { situations } = await (await request.get(`${this.server.address}/console/state`)).json();
    const index = situations.findIndex((situation: { title: string }) => situation.title === title);
    await request.post(`${this.server.address}/console/situation`, { data: { index } });
  }

  /** Requests a new captcha, which replaces the one on the screen, and returns its characters. */
  async readNewCaptcha() {
    const answer = await this.page.request.get(`${this.server.address}/jsapi/captcha/get`);
    const { data } = await answer.json();
    const drawing = Buffer.from(data.captcha_img.split(',')[1], 'base64').toString();
    return [...drawing.matchAll(/>(\w)<\/text>/g)].map(([, character]) => character).join('');
  }

  /** Replaces the server by a new one at the same address, without the old one's state. */
  async restartServer() {
    const [port, outsidePort] = [this.server.address, this.server.outsideAddress].map((url) =>
      Number(new URL(url).port),
    );
    await this.server.close();
    this.server = await startServer({ port, outsidePort, build: process.env.BUILD });
  }
}

export async function middleOf(target: Locator): Promise<Point> {
  const box = await target.boundingBox();
  if (!box) throw new Error(`${target} isn't visible`);
  return { x: box.x + box.width / 2, y: box.y + box.height / 2 };
}

/** Clicks twice before the page can react to the first click. */
export async function pressTwice(target: Locator) {
  await target.click({ trial: true });
  await target.evaluate((button: HTMLElement) => {
    button.click();
    button.click();
  });
}

/** Waits for a condition that can't be expressed with a locator. */
export async function until(condition: () => unknown) {
  const end = Date.now() + defaultTimeout();
  while (!(await condition())) {
    if (Date.now() > end) throw new Error(`Timed out waiting for ${condition}`);
    await new Promise((resolve) => setTimeout(resolve, 20));
  }
}

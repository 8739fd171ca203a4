/*
 * Renders game covers, table pictures and banners to WebP files with a headless Chromium. Every
 * picture is first described by its size and a function for its HTML; the command line and the
 * files already on disk then decide which ones are drawn. Several workers take pictures from one
 * shared queue, and each opens a page, waits for fonts, fits the title and saves a screenshot.
 */
import { existsSync, mkdirSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { type Browser, chromium, type Page } from 'playwright-core';
import { catalogue } from '../../../demo-server/features/games/catalogue';
import { tables } from '../../../demo-server/features/games/tables';
import { findChromium } from '../../chromium.mjs';
import { bannerBoard, bannerPage, banners, squareBoard, squarePage } from './banner';
import { board } from './brush';
import { coverPage } from './cover';
import { tableBoard, tablePage } from './table';

/**
 * Draws missing pictures of the local server: `npx tsx scripts/art/demo/draw.ts`. Pass names to redraw these, or "all".
 */
const folder = join(__dirname, '../../../demo-server/art/pictures');

/**
 * The size is in drawing units, which are also the viewport's CSS pixels. A cover of 480 x 560 at
 * scale 0.8 is saved as 384 x 448 pixels.
 */
interface Picture {
  name: string;
  width: number;
  height: number;
  /** Pixels per unit of the drawing. */
  scale: number;
  /**
   * A function, so that HTML is built only for the pictures that are really drawn.
   */
  page(): string;
}

/**
 * Names become file names in one folder, so they must be unique across games, tables and banners.
 */
const all: Picture[] = [
  ...catalogue.map((game) => ({ name: game.slug, ...board, scale: 0.8, page: () => coverPage(game) })),
  ...tables.map((table) => ({ name: table.slug, ...tableBoard, scale: 0.9, page: () => tablePage(table) })),
  ...banners.map((banner) => ({
    name: banner.name,
    ...bannerBoard,
    scale: 0.7,
    page: () => bannerPage(banner),
  })),
  ...banners.map((banner) => ({
    name: `${banner.name}-square`,
    ...squareBoard,
    scale: 0.9,
    page: () => squarePage(banner),
  })),
];

async function draw() {
  const names = process.argv.slice(2);
  // Missing pictures are drawn even when names are passed; names only add existing ones to redraw.
  const pictures = all.filter(
    ({ name }) => names.includes('all') || names.includes(name) || !existsSync(join(folder, `${name}.webp`)),
  );
  mkdirSync(folder, { recursive: true });
  const browser = await chromium.launch({ executablePath: findChromium() });
  // The workers empty this copy, so `pictures` keeps its length for the final message.
  const queue = [...pictures];
  // Six workers can share the array because `shift` runs without interruption, so no picture is
  // taken twice.
  await Promise.all(Array.from({ length: 6 }, () => drawQueued(browser, queue)));
  await browser.close();
  console.log(`${pictures.length} drawn`);
}

/** Draws pictures from the queue until it is empty. Several of these run in parallel. */
async function drawQueued(browser: Browser, queue: Picture[]) {
  for (let picture = queue.shift(); picture; picture = queue.shift()) {
    const { name, width, height, scale, page: html } = picture;
    const page = await browser.newPage({ viewport: { width, height } });
    // The screenshot goes through the DevTools protocol because it can write WebP and scale the
    // clip. The transparent default background keeps areas transparent that the page leaves
    // unpainted.
    const devtools = await page.context().newCDPSession(page);
    await devtools.send('Emulation.setDefaultBackgroundColorOverride', { color: { r: 0, g: 0, b: 0, a: 0 } });
    await page.setContent(html());
    await page.evaluate(() => document.fonts.ready);
    // Must run before the screenshot, as the title group has no text until then.
    await fitTitle(page);
    const clip = { x: 0, y: 0, width, height, scale };
    const { data } = await devtools.send('Page.captureScreenshot', { format: 'webp', quality: 74, clip });
    writeFileSync(join(folder, `${name}.webp`), data, 'base64');
    await page.close();
  }
}

/** Scales each line of the title to the full width, like on a poster. */
async function fitTitle(page: Page) {
  await page.evaluate(async () => {
    const title = document.querySelector<SVGGElement>('#title');
    // Pages without a title element are left as they are.
    if (!title) return;
    const { lines = '[]', max, room: width, height, foot } = title.dataset;
    // The group is still empty, so no text has requested the font yet. Measuring without this load
    // would use a fallback font's widths.
    await document.fonts.load(`${title.getAttribute('font-weight')} 80px "${title.getAttribute('font-family')}"`);
    const room = { width: Number(width), height: Number(height), foot: Number(foot) };
    const middle = document.documentElement.clientWidth / 2;

    const texts = (JSON.parse(lines) as string[]).map((line) => {
      const text = document.createElementNS('http://www.w3.org/2000/svg', 'text');
      text.textContent = line;
      text.setAttribute('font-size', '100');
      title.append(text);
      return { text, size: Math.min(Number(max), (room.width / text.getComputedTextLength()) * 100) };
    });
    const total = texts.reduce((sum, { size }) => sum + size * 0.92, 0);
    // Lines that are too tall together shrink by a common factor; they are never enlarged to fill
    // the height.
    const scale = Math.min(1, room.height / total);
    // Starts at the top of the text block, centred in its box. With foot 514, height 156 and one
    // line of size 90, the block is 82.8 high and starts at 394.6; the baseline lands at 468.4.
    let y = room.foot - (room.height - total * scale) / 2 - total * scale;
    for (const { text, size } of texts) {
      y += size * scale * 0.92;
      text.setAttribute('x', String(middle));
      text.setAttribute('y', String(y - size * scale * 0.1));
      text.setAttribute('font-size', String(size * scale));
    }
  });
}

draw().catch((error) => {
  console.error(error);
  process.exit(1);
});

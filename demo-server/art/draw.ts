/*
 * Turns the pages of covers, tables and banners into WebP files by photographing them in a
 * headless Chromium. The list `all` is built on loading, with the HTML of every picture, and
 * `draw` then goes through the wanted ones in a single browser tab. For each it sets the content,
 * waits for the fonts, lets `fitTitle` lay out the title and only then takes the screenshot.
 */
import { existsSync, mkdirSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { chromium, type Page } from 'playwright-core';
import { findChromium } from '../../scripts/chromium.mjs';
import { catalogue } from '../features/games/catalogue';
import { tables } from '../features/games/tables';
import { bannerBoard, bannerPage, banners } from './banner';
import { board } from './brush';
import { coverPage } from './cover';
import { tableBoard, tablePage } from './table';

/**
 * Draws the pictures that are missing: `npx tsx demo-server/art/draw.ts`. With names it draws those anew, with "all"
 * everything.
 */
const folder = join(__dirname, 'pictures');

interface Picture {
  /**
   * The file's name without its ending, and the word that selects the picture on the command line.
   */
  name: string;
  width: number;
  height: number;
  page: string;
}

const all: Picture[] = [
  ...catalogue.map((game) => {
    // Counts the games of the same style before this one, so neighbours in style get different
    // palettes. A game inserted earlier shifts the later ones, which shows once they are drawn
    // anew.
    const variant = catalogue.filter(({ style }) => style === game.style).indexOf(game);
    return { name: game.slug, ...board, page: coverPage({ ...game, variant }) };
  }),
  ...tables.map((table) => ({ name: table.slug, ...tableBoard, page: tablePage(table) })),
  ...banners.map((banner) => ({ name: `banner-${banner.id}`, ...bannerBoard, page: bannerPage(banner) })),
];

async function draw() {
  const wanted = process.argv.slice(2);
  // Missing pictures are drawn even when names are given.
  const pictures = all.filter(
    ({ name }) => wanted.includes('all') || wanted.includes(name) || !existsSync(join(folder, `${name}.webp`)),
  );
  mkdirSync(folder, { recursive: true });
  const browser = await chromium.launch({ executablePath: findChromium() });
  const page = await browser.newPage();
  const devtools = await page.context().newCDPSession(page);
  // Without this the page would be white, and banners would lose their transparency.
  await devtools.send('Emulation.setDefaultBackgroundColorOverride', { color: { r: 0, g: 0, b: 0, a: 0 } });
  for (const { name, width, height, page: html } of pictures) {
    await page.setViewportSize({ width, height });
    await page.setContent(html);
    await page.evaluate(() => document.fonts.ready);
    await fitTitle(page);
    const { data } = await devtools.send('Page.captureScreenshot', { format: 'webp', quality: 82 });
    writeFileSync(join(folder, `${name}.webp`), data, 'base64');
  }
  await browser.close();
  console.log(`${pictures.length} drawn`);
}

/** Sets each line of the title as wide as the board allows, like a poster. */
async function fitTitle(page: Page) {
  await page.evaluate(async () => {
    const title = document.querySelector<SVGGElement>('#title');
    // Banners have no title.
    if (!title) return;
    const { lines = '[]', max, room: width, height = 164, foot = 526 } = title.dataset;
    // The group is still empty, so nothing has asked for the typeface yet. Without loading it
    // here, the widths would be those of a fallback font.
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
    const scale = Math.min(1, room.height / total);
    // Centres the block in the band above `foot`. One line of size 80 is 73.6 high, so with the
    // defaults it begins at 526 - 45.2 - 73.6 = 407.2.
    let y = room.foot - (room.height - total * scale) / 2 - total * scale;
    for (const { text, size } of texts) {
      y += size * scale * 0.92;
      text.setAttribute('x', String(middle));
      // Lifts the baseline a tenth of the size from the line's lower edge, to leave space for
      // descenders.
      text.setAttribute('y', String(y - size * scale * 0.1));
      text.setAttribute('font-size', String(size * scale));
    }
  });
}

draw().catch((error) => {
  console.error(error);
  process.exit(1);
});

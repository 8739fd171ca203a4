/*
 * Turns animated pages into short looping videos. For each film, a page is loaded once,
 * `showFrame` sets its elements to successive points of the loop, and each point is saved as a
 * JPEG in a temporary folder. ffmpeg then encodes the same frames twice, as MP4 and as WebM.
 */
import { execFileSync } from 'node:child_process';
import { mkdirSync, mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { chromium } from 'playwright-core';
import { findChromium } from '../../chromium.mjs';
import { raceBoard, racePage } from './race';
import { closeUpPage, tableBoard } from './table';

/**
 * Renders videos of the local server frame by frame: `npx tsx scripts/art/demo/film.ts`. Pass names to render only
 * these. Needs Chromium and ffmpeg.
 */
const folder = join(__dirname, '../../../demo-server/art/videos');
const frameRate = 18;
/**
 * Four seconds, which makes 72 frames.
 */
const frameCount = frameRate * 4;

const films = [
  { name: 'banner-race', ...raceBoard, scale: 1, page: racePage() },
  { name: 'table-roulette', ...tableBoard, scale: 0.75, page: closeUpPage('roulette', '#0d5c3f') },
  { name: 'table-tvshows', ...tableBoard, scale: 0.75, page: closeUpPage('tvshows', '#7b2a8c') },
  { name: 'table-cards', ...tableBoard, scale: 0.75, page: closeUpPage('baccarat', '#7a1d2c') },
];

async function film() {
  const names = process.argv.slice(2);
  mkdirSync(folder, { recursive: true });
  const browser = await chromium.launch({ executablePath: findChromium() });
  for (const { name, width, height, scale, page: html } of films) {
    if (names.length > 0 && !names.includes(name)) continue;
    const shots = mkdtempSync(join(tmpdir(), 'film-'));
    const page = await browser.newPage({ viewport: { width, height } });
    await page.setContent(html);
    await page.evaluate(() => document.fonts.ready);
    for (let index = 0; index < frameCount; index++) {
      // Time runs from 0 to 71/72 and never reaches 1, as that frame would equal the first and
      // make the loop stutter.
      await page.evaluate(showFrame, index / frameCount);
      // The three digits must match the `%03d` pattern that ffmpeg reads.
      await page.screenshot({ path: join(shots, `${String(index).padStart(3, '0')}.jpeg`), quality: 95 });
    }
    await page.close();
    // Rounds both sides to even numbers, which H.264 with yuv420p requires: 481 at scale 0.75 is
    // 360.75 and becomes 360.
    const size = `scale=${2 * Math.round((width * scale) / 2)}:${2 * Math.round((height * scale) / 2)}`;
    const input = ['-v', 'error', '-y', '-framerate', String(frameRate), '-i', join(shots, '%03d.jpeg'), '-vf', size];
    const phone = ['-c:v', 'libx264', '-crf', '27', '-preset', 'veryslow', '-pix_fmt', 'yuv420p'];
    // `+faststart` moves the index to the front of the file, so playback can begin before the
    // download ends.
    execFileSync('ffmpeg', [...input, ...phone, '-movflags', '+faststart', join(folder, `${name}.mp4`)]);
    execFileSync('ffmpeg', [...input, '-c:v', 'libvpx-vp9', '-crf', '50', '-b:v', '0', join(folder, `${name}.webm`)]);
    rmSync(shots, { recursive: true });
  }
  await browser.close();
}

/** Moves the page's elements to a point of the loop, from 0 to 1. Both ends look the same. */
function showFrame(time: number) {
  // Playwright sends this function to the page as source text, so it can't use constants or
  // imports of this module.
  const swing = Math.sin(time * 2 * Math.PI);
  // Each move completes whole cycles: `back` makes two turns and `ship` bobs eight times. `sway`
  // is left empty on pages that have a `spin` element.
  const moves = {
    spin: `rotate(${time * 360})`,
    back: `rotate(${-time * 720})`,
    sway: document.getElementById('spin') ? '' : `translate(0 ${-8 * Math.abs(swing)}) rotate(${swing * 2.5} 292 200)`,
    ship: `translate(${swing * 16} ${Math.sin(time * 16 * Math.PI) * 1.5}) rotate(${swing * 1.5} 344 170)`,
  };
  for (const [id, move] of Object.entries(moves)) document.getElementById(id)?.setAttribute('transform', move);
  document.querySelectorAll<SVGElement>('[data-road]').forEach((line) => {
    // Two whole passes per loop keep the ends equal. Cubing makes lines speed up as they come
    // nearer: depth 0.5 moves only 16.25 of the 130 units.
    const depth = (Number(line.dataset.road) + time * 2) % 1;
    line.setAttribute('transform', `translate(0 ${depth ** 3 * 130})`);
    line.setAttribute('opacity', String(0.25 + depth));
  });
  document.querySelectorAll<SVGElement>('[data-speed]').forEach((streak) => {
    // `data-laps` must be a whole number, or the streak would jump when the video repeats.
    const way = (Number(streak.dataset.speed) + time * Number(streak.dataset.laps)) % 1;
    streak.setAttribute(
      'transform',
      `translate(${Number(streak.dataset.side) * way ** 2 * 420} ${way ** 2 * 90}) scale(${0.2 + way * 1.6})`,
    );
  });
}

film().catch((error) => {
  console.error(error);
  process.exit(1);
});

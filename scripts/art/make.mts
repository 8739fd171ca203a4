/**
 * Makes the brand's pictures: `npx tsx scripts/art/make.mts`. It needs Chromium, and Debian's packages ffmpeg, gifsicle
 * and pngquant. The results are committed, so nobody else has to run it.
 */
import { execFileSync } from 'node:child_process';
import { mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { chromium } from 'playwright-core';
import { definitions, emblem, flatEmblem, logo, page } from './brand';
import { splashFrame, splashSeconds } from './splash';
import { tiles } from './tiles';

const root = fileURLToPath(new URL('../../', import.meta.url));
const theme = join(root, 'packages/native_tokens/src/themes/94');
const work = mkdtempSync(join(tmpdir(), 'art-'));

const browser = await chromium.launch({ executablePath: process.env.CHROMIUM ?? '/usr/bin/chromium' });
const sheet = await browser.newPage();
await sheet.setContent('<style>body { margin: 0 } svg { display: block }</style>');

interface Drawing {
  width: number;
  height: number;
  /** The part of the drawing's own grid that is shown. */
  viewBox: string;
  background?: string;
}

async function draw(file: string, content: string, { width, height, viewBox, background }: Drawing) {
  await sheet.setViewportSize({ width, height });
  await sheet.evaluate(
    (markup) => {
      document.body.innerHTML = markup;
    },
    `<svg width="${width}" height="${height}" viewBox="${viewBox}" style="background: ${background ?? 'none'}">
      ${definitions}${content}
    </svg>`,
  );
  await sheet.screenshot({ path: file, omitBackground: true });
}

/** A still picture; with a palette it takes a quarter of the room. */
async function picture(file: string, content: string, drawing: Drawing, colors = 256) {
  await draw(file, content, drawing);
  const few = colors < 256 ? ['--nofs'] : [];
  execFileSync('pngquant', ['--force', '--ext', '.png', '--speed', '1', '--strip', ...few, String(colors), file]);
}

async function frames(name: string, count: number, drawing: Drawing, frame: (time: number) => string) {
  for (let index = 0; index < count; index++) {
    await draw(join(work, `${name}-${String(index).padStart(3, '0')}.png`), frame(index / count), drawing);
  }
  return join(work, `${name}-%03d.png`);
}

/** A looping GIF. Its edges are mixed with the page's colour, since it knows no half-transparent ones. */
async function animation(name: string, count: number, rate: number, drawing: Drawing, frame: (time: number) => string) {
  const input = await frames(name, count, { ...drawing, background: page }, frame);
  const file = join(work, `${name}.gif`);
  const key = `colorkey=${page.replace('#', '0x')}:0.01:0`;
  const palette = 'split[a][b];[a]palettegen=reserve_transparent=1:max_colors=24[p];[b][p]paletteuse=dither=none';
  execFileSync('ffmpeg', ['-v', 'error', '-framerate', `${rate}`, '-i', input, '-vf', `${key},${palette}`, file]);
  execFileSync('gifsicle', ['--batch', '-O3', '--loopcount=forever', file]);
  return file;
}

const square = { viewBox: '0 0 100 100' };
const header = { width: 462, height: 113, viewBox: '0 0 462 113' };

// The four pictures of the theme are part of the app's first script, so each is as small as it can be.
await picture(join(work, 'logo.png'), logo(), header, 32);
await picture(join(work, 'logo-short.png'), emblem, { width: 48, height: 48, ...square }, 32);

/**
 * The emblem's colours rise in it from the tip, then it goes dark again. Each frame changes no more than one band, which
 * keeps the file small.
 */
function rising(time: number) {
  const peak = 5 / 6;
  const top = 88 - 76 * Math.min(1, time / peak);
  const bottom = 88 - 76 * Math.max(0, (time - peak) / (1 - peak));
  return `<clipPath id="lit"><path d="M0 ${top}H100V${bottom}H0Z"/></clipPath>
    <path d="M2 12H98L50 88Z" fill="#453F3C"/><g clip-path="url(#lit)">${flatEmblem}</g>`;
}

const spinner = await animation('spinner', 12, 12, { width: 500, height: 500, ...square }, (time) =>
  // It is shown at a tenth of its size, which softens its hard edges.
  rising(time).replaceAll('<path', '<path shape-rendering="crispEdges"'),
);
const preloader = await animation(
  'preloader',
  12,
  12,
  { width: 300, height: 134, viewBox: '-15 -51 492 219.8' },
  (time) => logo(rising(time)),
);

for (const { name, drawing } of tiles) {
  await picture(join(theme, `${name}.png`), drawing, { width: 609, height: 528, viewBox: '0 0 203 176' });
}

const address = (file: string) =>
  `data:image/${file.endsWith('gif') ? 'gif' : 'png'};base64,${readFileSync(file, 'base64')}`;
writeFileSync(
  join(theme, 'pictures.ts'),
  `// Written by scripts/art/make.mts.
export const Logo =
  '${address(join(work, 'logo.png'))}';
export const LogoShort =
  '${address(join(work, 'logo-short.png'))}';
export const spinner =
  '${address(spinner)}';
export const preloader =
  '${address(preloader)}';
`,
);

// The app's icon, and the emblem on the launch screen, with the room that Android's masks take.
const assets = join(root, 'assets');
const tile = `<rect x="-99" y="-99" width="299" height="299" fill="${page}"/>`;
await picture(join(assets, 'icon.png'), tile + emblem, { width: 1024, height: 1024, viewBox: '-25 -25 150 150' });
await picture(join(assets, 'icon-foreground.png'), emblem, { width: 1024, height: 1024, viewBox: '-55 -55 210 210' });
await picture(join(assets, 'splash.png'), emblem, { width: 480, height: 480, ...square });
await picture(join(assets, 'favicon.png'), emblem, { width: 64, height: 64, ...square });

const rate = 25;
const splash = await frames(
  'splash',
  splashSeconds * rate,
  { width: 390, height: 844, viewBox: '0 0 390 844', background: page },
  splashFrame,
);
execFileSync('ffmpeg', [
  ...['-v', 'error', '-y', '-framerate', `${rate}`, '-i', splash],
  // The matrix is named, so that the video's ground has the page's very colour.
  ...['-vf', 'scale=780:-2:out_color_matrix=bt709:out_range=tv,format=yuv420p'],
  ...['-c:v', 'libx264', '-preset', 'veryslow', '-crf', '20', '-movflags', '+faststart'],
  ...['-colorspace', 'bt709', '-color_primaries', 'bt709', '-color_trc', 'bt709'],
  join(assets, 'splashscreen.mp4'),
]);

await browser.close();
rmSync(work, { recursive: true });

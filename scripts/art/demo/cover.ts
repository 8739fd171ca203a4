/*
 * Builds a complete HTML page with one SVG that shows a game's cover. The style selects a look,
 * which supplies colours, font and background and may replace the central artwork; this code adds
 * the shared filters, coins, shading and an empty title group. Parts refer to each other by fixed
 * ids such as `metal` and `relief`, so they work only inside a page that defines them. The title's
 * lines are chosen here by character count, but their real size is measured later in the browser.
 */
import { readFileSync } from 'node:fs';
import type { CoverStyle } from '../../../demo-server/features/games/shelves';
import { type Random, seededRandom } from '../../../demo-server/seededRandom';
import { board, emblem, glow, gradient, times } from './brush';
import { type Look, looks, type Palette } from './looks';

const { width, height } = board;

/**
 * The name serves both as the title and as the random seed, so renaming a game also changes the
 * details of its artwork.
 */
export interface Cover {
  name: string;
  emblem: string;
  style: CoverStyle;
  /** Index of the game within its style. It selects the palette and the arrangement. */
  variant: number;
  /**
   * Only `jackpots` and `hold-and-win` affect the drawing.
   */
  categories: string[];
}

/** HTML page of a cover. `fitTitle` lays out the lines in `data-lines` once the font is loaded. */
export function coverPage({ name, emblem: icon, style, variant, categories }: Cover) {
  const look: Look = looks[style];
  // Variants beyond the last palette start over: with three palettes, variant 4 takes the second
  // one.
  const palette = look.palettes[variant % look.palettes.length] as Palette;
  // One generator serves background, artwork, coins and front, in the order the template calls
  // them. An extra draw in an early part changes all random details after it.
  const random = seededRandom(name);
  const title = look.isUpperCase ? name.toUpperCase() : name;
  // The app shows running jackpots over the bottom of the cover, so everything else is placed higher.
  const isJackpot = categories.includes('jackpots');
  // `foot` is the lower edge of the title's box. The box spans y 304 to 442 with jackpots and 358
  // to 514 without.
  const [foot, titleHeight] = isJackpot ? [442, 138] : [514, 156];

  // SVG paints in document order, so the title covers the coins and only the gloss lies over it.
  // The line data sits in a single-quoted attribute, which is why apostrophes are escaped;
  // otherwise one in a name would end the attribute early.
  return `<!doctype html><style>${fontFace(look.font, look.weight)}*{margin:0}svg{display:block}</style>
<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">
  <defs>
    ${gradient('sky', palette.sky)}
    ${gradient('metal', palette.emblem)}
    ${gradient('ink', palette.title)}
    ${gradient('foot', ['transparent', palette.outline])}
    ${gradient('gloss', ['rgba(255,255,255,.28)', 'rgba(255,255,255,0)'])}
    ${filters(palette)}
  </defs>
  <path fill="url(#sky)" d="M0 0h${width}v${height}H0z"/>
  ${look.back(palette, random)}
  <g transform="${isJackpot ? 'translate(36 2) scale(.85)' : ''}">
    ${look.stage?.(palette, random, icon) ?? arrangement(look, palette, random, icon, variant)}
  </g>
  <path fill="url(#foot)" opacity="${look.dusk ?? 0.85}" d="M0 330h${width}v230H0z"/>
  ${look.isGlowing ? '' : loot(random, categories)}
  ${look.front?.(palette, random, icon) ?? ''}
  <g transform="rotate(${look.tilt ?? 0} 240 ${foot - 80})">
    <g id="title" data-lines='${JSON.stringify(linesOf(title)).replaceAll("'", '&#39;')}' data-max="${look.maxSize ?? 90}" data-room="${look.room ?? 420}" data-foot="${foot}" data-height="${titleHeight}"
      font-family="${look.font}" font-weight="${look.weight ?? 400}" text-anchor="middle" fill="url(#ink)" filter="url(#${look.isGlowing ? 'sign' : 'cast'})"
      stroke="${palette.outline}" stroke-width="${look.isGlowing ? 3 : 13}" stroke-linejoin="round" paint-order="stroke"></g>
  </g>
  <path fill="url(#gloss)" d="M0 0h${width}v120Q240 190 0 120z" opacity=".5"/>
</svg>`;
}

const solid = 'fill="url(#metal)" filter="url(#relief)"';

/** The emblem alone, between two others, or in a ring of them. */
function arrangement({ isGlowing, company }: Look, { shade }: Palette, random: Random, icon: string, variant: number) {
  // Glowing looks get a lone emblem with a thick outline and the `tube` filter, whatever the
  // variant or company.
  if (isGlowing) {
    const tube = `fill="${shade}" fill-opacity=".8" stroke="url(#metal)" stroke-width="7" stroke-linejoin="round" filter="url(#tube)"`;
    return emblem(icon, { x: 240, y: 208, size: 296 }, tube);
  }
  // A single companion also stands in for the second, so a look may list just one.
  const [first = '', second = first] = company ?? [];
  // The other two arrangements need companion icons, so a look without them falls back to the lone
  // emblem.
  const kind = company ? variant % 3 : 0;
  if (kind === 1) {
    return `${emblem(first, { x: 84, y: 262, size: 132, turn: -16 }, solid)}${emblem(first, { x: 396, y: 262, size: 132, turn: 16 }, solid)}
      ${emblem(icon, { x: 240, y: 198, size: 288 }, solid)}`;
  }
  if (kind === 2) {
    // Nine icons form an arch rather than a closed circle, from about 167 to 373 degrees. The
    // middle one, i = 4, has an angle of 1.5π and sits at the top, at y = 50.
    const ring = times(9, (i) => {
      const angle = Math.PI * (1 + (i - 0.5) / 7);
      const place = { x: 240 + 196 * Math.cos(angle), y: 236 + 186 * Math.sin(angle), size: 54, turn: i * 40 };
      return emblem(second, place, solid);
    });
    return `${ring}${emblem(icon, { x: 240, y: 222, size: 272 }, solid)}`;
  }
  // With company the emblem leans up to 7 degrees either way. Without it, it stays upright and
  // takes no number from the generator.
  return emblem(icon, { x: 240, y: 208, size: 304, turn: company ? random() * 14 - 7 : 0 }, solid);
}

/**
 * Each gem colour is listed as light, body and dark, the order in which `loot` unpacks it.
 */
const cuts = [
  ['#ff6a8a', '#c8103a', '#7a0424'],
  ['#7ad8ff', '#1c7ae8', '#0a3a9a'],
  ['#8affb0', '#14a85a', '#06602c'],
  ['#e8a0ff', '#9a2ae0', '#520a8a'],
] as const;

/** A pile of coins. For jackpot games it is at the very bottom and contains gems. */
function loot(random: Random, categories: string[]) {
  const hasGems = categories.includes('jackpots');
  if (!hasGems && !categories.includes('hold-and-win')) return '';
  const piece = (i: number) => {
    // 167 shares no factor with 444, so the pieces scatter across the width without repeating an x
    // within one pile: 18, 185, 352, 75 and so on.
    const x = 18 + ((i * 167) % 444);
    // The sine raises the middle of the pile by 30 units and leaves its ends low, while the
    // remainder adds 0 to 33 units of unevenness.
    const y = (hasGems ? 522 : 356) - 30 * Math.sin((x / width) * Math.PI) + ((i * 13) % 34);
    const turn = random() * 80 - 40;
    const [light, body, dark] = cuts[i % cuts.length] ?? cuts[0];
    // In a jackpot pile every third piece is a gem. Their indexes 0, 3, 6 and 9 pick cuts 0, 3, 2
    // and 1, so all four colours appear. The remaining pieces are coins, whose `i % 4` varies how
    // flat they look.
    return hasGems && i % 3 === 0
      ? `<g transform="translate(${x} ${y - 6}) rotate(${turn}) scale(1.25)" stroke="${dark}" stroke-width="1.6" stroke-linejoin="round"><path fill="${body}" d="M-20-6-10-18h20L20-6 0 18z"/><path fill="${light}" d="M-20-6-10-18h20L20-6z"/><path fill="#fff" fill-opacity=".75" stroke="none" d="M-8-15h10l-5 8h-10z"/></g>`
      : `<g transform="translate(${x} ${y}) rotate(${turn})"><ellipse cy="5" rx="25" ry="${12 + (i % 4) * 3}" fill="#8a4a08"/><ellipse rx="25" ry="${12 + (i % 4) * 3}" fill="url(#coin)" stroke="#a86410" stroke-width="1.6"/><ellipse rx="16" ry="${7 + (i % 4) * 2}" fill="none" stroke="#b8741a" stroke-width="2"/><path d="M-17-5q7-6 17-6" fill="none" stroke="#fff" stroke-width="3" stroke-linecap="round"/></g>`;
  };
  // The `coin` gradient is defined along with the pile, so covers without coins don't carry it.
  return `<defs>${glow('coin', ['#fff6b8', '#ffcf3a', '#e8961c'], 'cx=".35" cy=".3" r=".9"')}</defs>${times(hasGems ? 48 : 30, piece)}`;
}

/** SVG filters for light, depth and texture, shared by all styles. */
export const filters = ({
  shade,
  outline,
  emblem: [, tone],
  light,
}: Pick<Palette, 'shade' | 'outline' | 'emblem' | 'light'>) => `
  <filter id="relief" x="-25%" y="-25%" width="150%" height="150%" color-interpolation-filters="sRGB">
    <feMorphology in="SourceAlpha" operator="dilate" radius="11" result="wide"/>
    <feMorphology in="wide" operator="erode" radius="7" result="whole"/>
    <feFlood flood-color="${shade}"/><feComposite in2="whole" operator="in" result="body"/>
    <feMorphology in="whole" operator="dilate" radius="4" result="rim"/>
    <feFlood flood-color="${outline}"/><feComposite in2="rim" operator="in" result="edge"/>
    <feGaussianBlur in="SourceAlpha" stdDeviation="3.5" result="bump"/>
    <feSpecularLighting in="bump" surfaceScale="7" specularConstant="1" specularExponent="18" lighting-color="#fff" result="shine">
      <feDistantLight azimuth="235" elevation="42"/>
    </feSpecularLighting>
    <feComposite in="shine" in2="SourceAlpha" operator="in" result="shineInside"/>
    <feGaussianBlur in="rim" stdDeviation="10"/><feOffset dy="12"/>
    <feComponentTransfer result="shadow"><feFuncA type="linear" slope=".6"/></feComponentTransfer>
    <feMerge><feMergeNode in="shadow"/><feMergeNode in="edge"/><feMergeNode in="body"/><feMergeNode in="SourceGraphic"/><feMergeNode in="shineInside"/></feMerge>
  </filter>
  <filter id="tube" x="-30%" y="-30%" width="160%" height="160%">
    <feGaussianBlur stdDeviation="14" result="far"/><feGaussianBlur in="SourceGraphic" stdDeviation="5" result="near"/>
    <feMerge><feMergeNode in="far"/><feMergeNode in="near"/><feMergeNode in="SourceGraphic"/></feMerge>
  </filter>
  <filter id="sign" x="-20%" y="-40%" width="140%" height="180%">
    <feDropShadow dx="0" dy="0" stdDeviation="4" flood-color="${outline}"/>
    <feDropShadow dx="0" dy="0" stdDeviation="14" flood-color="${light}" flood-opacity=".9"/>
  </filter>
  <filter id="cast" x="-20%" y="-40%" width="140%" height="180%">
    <feDropShadow dx="0" dy="5" stdDeviation="0" flood-color="${outline}"/>
    <feDropShadow dx="0" dy="8" stdDeviation="7" flood-color="#000" flood-opacity=".55"/>
    <feDropShadow dx="0" dy="0" stdDeviation="16" flood-color="${tone}" flood-opacity=".35"/>
  </filter>`;

/** Breaks the title into one to three lines of similar length. */
function linesOf(title: string) {
  const words = title.split(' ');
  const splits: string[][] = [];
  // `first` and `second` are the two break points. When they coincide or reach the end, a part is
  // empty and gets filtered out, so the same loops also yield one and two lines.
  for (let first = 1; first <= words.length; first++) {
    for (let second = first; second <= words.length; second++) {
      splits.push(
        [words.slice(0, first), words.slice(first, second), words.slice(second)]
          .map((line) => line.join(' '))
          .filter(Boolean),
      );
    }
  }
  // The longest line limits the font size, so it is the cost, and a third line must save more than
  // 6 characters to pay off. "Gold of the Sun" becomes "Gold of" and "the Sun" at cost 7, as
  // "Gold", "of the", "Sun" costs 6 + 6 = 12.
  const cost = (lines: string[]) => Math.max(...lines.map((line) => line.length)) + (lines.length > 2 ? 6 : 0);
  // On a tie the earlier split wins.
  return splits.reduce((best, lines) => (cost(lines) < cost(best) ? lines : best));
}

/**
 * Embeds the font in the page as base64, so the page loads no file of its own. The family must
 * match its package name once lowercased and hyphenated, and the package must contain the Latin
 * file of that weight; otherwise resolving throws.
 */
export function fontFace(family: string, weight = 400) {
  const id = family.toLowerCase().replaceAll(' ', '-');
  const file = require.resolve(`@fontsource/${id}/files/${id}-latin-${weight}-normal.woff2`);
  return `@font-face{font-family:'${family}';font-weight:${weight};src:url(data:font/woff2;base64,${readFileSync(file, 'base64')})}`;
}

/*
 * Builds the page for a game's cover as one SVG: sky, scenery, emblem, darkened foot, foreground,
 * title and a finish of gloss, frame and grain. The style picks the look in `styles.ts`, the
 * variant one of its palettes, and the name seeds the randomness, so the same game gives the same
 * page. The title's group leaves here empty. It only carries the lines from `linesOf` and their
 * limits, and `fitTitle` in `draw.ts` fills it in the browser, where text can be measured.
 */
import { readFileSync } from 'node:fs';
import { board, emblem, gradient, randomOf } from './brush';
import { type CoverStyle, looks, type Palette } from './styles';

const { width, height } = board;

export interface Cover {
  /**
   * The title, and also the seed: a renamed game gets other stars, bubbles or hills.
   */
  name: string;
  emblem: string;
  style: CoverStyle;
  /** Which of the style's palettes. */
  variant: number;
}

/** The page that shows one cover; `data-lines` are fitted by `fitTitle` once the typeface is there. */
export function coverPage({ name, emblem: icon, style, variant }: Cover) {
  const look = looks[style];
  // Wraps around, so any whole number from 0 works: with three palettes, variant 4 takes the one
  // at index 1.
  const palette = look.palettes[variant % look.palettes.length] as Palette;
  // One sequence for the whole cover. `back` draws from it before `front`, so one more call in
  // `back` shifts everything in `front`.
  const random = randomOf(name);
  const title = look.isUpperCase ? name.toUpperCase() : name;
  const place = { x: width / 2, y: 208, size: 296 };

  // The order of the elements is the order of the layers. The typeface is embedded as data, so the
  // page loads nothing from outside. `data-lines` stands in single quotes because JSON uses double
  // ones, so an apostrophe in a name is escaped or it would end the attribute.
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
  ${
    look.isGlowing
      ? emblem(
          icon,
          place,
          `fill="${palette.shade}" fill-opacity=".8" stroke="url(#metal)" stroke-width="7" stroke-linejoin="round" filter="url(#tube)"`,
        )
      : emblem(icon, place, 'fill="url(#metal)" filter="url(#relief)"')
  }
  <path fill="url(#foot)" opacity="${look.dusk ?? 0.85}" d="M0 330h${width}v230H0z"/>
  ${look.front?.(palette, random, icon) ?? ''}
  <g id="title" data-lines='${JSON.stringify(linesOf(title)).replaceAll("'", '&#39;')}' data-max="${look.maxSize ?? 90}" data-room="${look.room ?? 420}"
    font-family="${look.font}" font-weight="${look.weight ?? 400}" text-anchor="middle" fill="url(#ink)" filter="url(#${look.isGlowing ? 'sign' : 'cast'})"
    stroke="${palette.outline}" stroke-width="${look.isGlowing ? 3 : 13}" stroke-linejoin="round" paint-order="stroke"></g>
  <path fill="url(#gloss)" d="M0 0h${width}v120Q240 190 0 120z" opacity=".5"/>
  <rect x="2" y="2" width="${width - 4}" height="${height - 4}" fill="none" stroke="#fff" stroke-opacity=".22" stroke-width="4"/>
  <rect width="${width}" height="${height}" filter="url(#grain)" opacity=".07"/>
</svg>`;
}

/** Light, depth and texture, the same for all styles. */
export const filters = ({ shade, outline, emblem: [, tone], light }: Palette) => `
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
  </filter>
  <filter id="grain"><feTurbulence type="fractalNoise" baseFrequency=".9" numOctaves="2"/><feColorMatrix type="saturate" values="0"/></filter>`;

/** The words in one to three lines of like length. */
function linesOf(title: string) {
  // An empty title still gives one split, without lines, so `reduce` has something to start from.
  const words = title.split(' ');
  const splits: string[][] = [];
  // Tries every pair of cuts. Where `second` equals `first` or the number of words, a part is
  // empty and gets filtered out, which is how one and two lines arise. A single word gives just
  // one split.
  for (let first = 1; first <= words.length; first++) {
    for (let second = first; second <= words.length; second++) {
      splits.push(
        [words.slice(0, first), words.slice(first, second), words.slice(second)]
          .map((line) => line.join(' '))
          .filter(Boolean),
      );
    }
  }
  // The longest line counts, in letters, and a third line costs 6 more. "Book of Gold" costs 12 on
  // one line, 7 as "Book / of Gold" and 4 + 6 = 10 on three, so it gets two lines.
  const cost = (lines: string[]) => Math.max(...lines.map((line) => line.length)) + (lines.length > 2 ? 6 : 0);
  // On a tie the earlier split stays: "Book / of Gold" wins over "Book of / Gold", which also
  // costs 7.
  return splits.reduce((best, lines) => (cost(lines) < cost(best) ? lines : best));
}

/**
 * Returns the CSS rule with the font file inside it. "Cinzel Decorative" becomes
 * `cinzel-decorative` in the package's path.
 */
export function fontFace(family: string, weight = 400) {
  const id = family.toLowerCase().replaceAll(' ', '-');
  // Throws if the package isn't installed or lacks this weight. The file holds Latin letters only;
  // others would appear in a fallback font.
  const file = require.resolve(`@fontsource/${id}/files/${id}-latin-${weight}-normal.woff2`);
  return `@font-face{font-family:'${family}';font-weight:${weight};src:url(data:font/woff2;base64,${readFileSync(file, 'base64')})}`;
}

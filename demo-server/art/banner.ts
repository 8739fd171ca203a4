/*
 * Composes the page for the picture of one slide: a soft light, 22 small emblems scattered across
 * it, and three large ones in front. `draw.ts` takes each entry of `banners`, lets `bannerPage`
 * write the SVG and photographs it at the size of `bannerBoard`.
 */
import { emblem, glow, gradient, randomOf, times } from './brush';
import { filters } from './cover';

/** The picture at the top of a slide. It has no ground of its own: the slide's colours shine through. */
export const bannerBoard = { width: 1228, height: 400 };

interface Banner {
  /**
   * Names the picture's file and seeds the random numbers, so a new id also scatters the bits
   * anew.
   */
  id: string;
  icons: [left: string, middle: string, right: string];
  /**
   * Needs at least two tones: the second colours the bits, and `filters` reads it too.
   */
  metal: string[];
  shade: string;
  light: string;
  /** What flies around. */
  bits: string[];
}

export const banners: Banner[] = [
  {
    id: 'welcome',
    icons: ['slot-machine', 'open-treasure-chest', 'present'],
    metal: ['#fff3b8', '#ffb52e', '#c25a10'],
    shade: '#7a2c0c',
    light: '#ffe9a8',
    bits: ['two-coins', 'cut-diamond', 'flat-star'],
  },
  {
    id: 'tithe',
    icons: ['gold-stack', 'dragon-head', 'crown'],
    metal: ['#ffe7a0', '#ff8a24', '#b3200c'],
    shade: '#4f0c06',
    light: '#ffb067',
    bits: ['flame', 'two-coins', 'small-fire'],
  },
  {
    id: 'race',
    icons: ['laurels-trophy', 'trophy-cup', 'podium-winner'],
    metal: ['#fffbe0', '#ffd24a', '#a86c0c'],
    shade: '#1c4a38',
    light: '#d8ffe6',
    bits: ['flat-star', 'lightning-trio', 'two-coins'],
  },
  {
    id: 'salon',
    icons: ['poker-hand', 'queen-crown', 'martini'],
    metal: ['#fffbe0', '#ffcf5a', '#b06a18'],
    shade: '#4a1660',
    light: '#f7d9ff',
    bits: ['spades', 'hearts', 'diamonds', 'clubs'],
  },
  {
    id: 'wheel',
    icons: ['treasure-map', 'tarot-10-wheel-of-fortune', 'locked-chest'],
    metal: ['#fff0c8', '#f0a83c', '#8a4a10'],
    shade: '#4a2408',
    light: '#ffe0a0',
    bits: ['two-coins', 'compass', 'cut-diamond'],
  },
];

/**
 * `filters` expects a whole palette but doesn't read `sky` and `title`, so these stay empty.
 */
export function bannerPage({ id, icons: [left, middle, right], metal, shade, light, bits }: Banner) {
  const { width, height } = bannerBoard;
  const random = randomOf(id);
  const solid = 'fill="url(#metal)" filter="url(#relief)"';
  const bit = (index: number) => {
    // Spreads the bits evenly from 60 to 1168: index 0 gives 60, index 21 gives 60 + 1108.
    const x = 60 + (index * (width - 120)) / 21;
    const place = { x, y: 70 + random() * 240, size: 30 + random() * 44, turn: random() * 90 - 45 };
    return emblem(bits[index % bits.length] as string, place, `fill="${metal[1]}" opacity="${0.45 + random() * 0.5}"`);
  };
  // Later elements cover earlier ones, so the middle emblem comes last and overlaps its
  // neighbours.
  return `<!doctype html><style>*{margin:0}svg{display:block}</style>
<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">
  <defs>${gradient('metal', metal)}${glow('light', [light, `${light}00`])}
    ${filters({ sky: [], light, emblem: metal, shade, title: [], outline: shade })}</defs>
  <ellipse cx="614" cy="200" rx="560" ry="165" fill="url(#light)" opacity=".75"/>
  ${times(22, bit)}
  ${emblem(left, { x: 330, y: 210, size: 220, turn: -8 }, solid)}
  ${emblem(right, { x: 898, y: 210, size: 220, turn: 8 }, solid)}
  ${emblem(middle, { x: 614, y: 192, size: 296 }, solid)}
</svg>`;
}

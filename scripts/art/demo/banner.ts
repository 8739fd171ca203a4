/*
 * Describes the pictures of slides and promotions as data and turns each entry into an HTML page
 * with a single SVG. There are two layouts: a wide one with three large emblems among scattered
 * small ones, and a square one with the middle emblem alone. Both pass their drawing to the same
 * helper, which adds the gradients and filters in the entry's colours. The drawings refer to those
 * by id, so they only work inside that page.
 */
import { seededRandom } from '../../../demo-server/seededRandom';
import { emblem, glow, gradient, times } from './brush';
import { filters } from './cover';

/** Size of a slide's or promotion's picture. It is transparent, so that the slide's colours are visible. */
export const bannerBoard = { width: 1228, height: 400 };
/** Size for small slides, which only show the middle emblem. */
export const squareBoard = { width: 400, height: 400 };

/**
 * `metal` needs at least two colours, since the second one also fills the small emblems. `light`
 * has to be a hex colour of six digits, because two more are appended for its opacity.
 */
interface Banner {
  name: string;
  icons: [left: string, middle: string, right: string];
  metal: string[];
  shade: string;
  light: string;
  /** Small emblems scattered around. */
  bits: string[];
}

/**
 * The icons stand in the order left, middle, right, and the square picture shows the second alone.
 * The name also seeds the scattering of the small emblems, so it affects the picture.
 */
export const banners: Banner[] = [
  {
    name: 'banner-welcome',
    icons: ['slot-machine', 'open-treasure-chest', 'present'],
    metal: ['#fff3b8', '#ffb52e', '#c25a10'],
    shade: '#7a2c0c',
    light: '#ffe9a8',
    bits: ['two-coins', 'cut-diamond', 'flat-star'],
  },
  {
    name: 'banner-tithe',
    icons: ['gold-stack', 'dragon-head', 'crown'],
    metal: ['#ffe7a0', '#ff8a24', '#b3200c'],
    shade: '#4f0c06',
    light: '#ffb067',
    bits: ['flame', 'two-coins', 'small-fire'],
  },
  {
    name: 'banner-race',
    icons: ['laurels-trophy', 'trophy-cup', 'podium-winner'],
    metal: ['#fffbe0', '#ffd24a', '#a86c0c'],
    shade: '#1c4a38',
    light: '#d8ffe6',
    bits: ['flat-star', 'lightning-trio', 'two-coins'],
  },
  {
    name: 'banner-salon',
    icons: ['poker-hand', 'queen-crown', 'martini'],
    metal: ['#fffbe0', '#ffcf5a', '#b06a18'],
    shade: '#4a1660',
    light: '#f7d9ff',
    bits: ['spades', 'hearts', 'diamonds', 'clubs'],
  },
  {
    name: 'banner-wheel',
    icons: ['treasure-map', 'tarot-10-wheel-of-fortune', 'locked-chest'],
    metal: ['#fff0c8', '#f0a83c', '#8a4a10'],
    shade: '#4a2408',
    light: '#ffe0a0',
    bits: ['two-coins', 'compass', 'cut-diamond'],
  },
  {
    name: 'banner-jackpot',
    icons: ['gold-stack', 'crown-coin', 'gems'],
    metal: ['#fffbe0', '#ffd24a', '#a86c0c'],
    shade: '#5a2c0c',
    light: '#fff0b0',
    bits: ['cut-diamond', 'two-coins', 'flat-star'],
  },
  {
    name: 'banner-weekend',
    icons: ['champagne-cork', 'present', 'rolling-dices'],
    metal: ['#fff0f5', '#ff8ab8', '#a8205c'],
    shade: '#5c1038',
    light: '#ffd8ea',
    bits: ['balloons', 'flat-star', 'two-coins'],
  },
  {
    name: 'banner-reef',
    icons: ['fishing-pole', 'angler-fish', 'sea-star'],
    metal: ['#ffffff', '#a8e0ff', '#2c74b8'],
    shade: '#0c3a6a',
    light: '#c8f4ff',
    bits: ['bubbles', 'sea-star', 'two-coins'],
  },
  {
    name: 'banner-lotus',
    icons: ['asian-lantern', 'lotus-flower', 'poker-hand'],
    metal: ['#fff0d8', '#f0a05a', '#9a4a1c'],
    shade: '#5a1c10',
    light: '#ffe0b8',
    bits: ['spades', 'hearts', 'diamonds', 'clubs'],
  },
  {
    name: 'promo-midnight-race',
    icons: ['flat-star', 'trophy-cup', 'spaceship'],
    metal: ['#fffbe0', '#ffd24a', '#a86c0c'],
    shade: '#3a1c5a',
    light: '#ffe0ff',
    bits: ['flat-star', 'lightning-trio'],
  },
  {
    name: 'promo-live-masters',
    icons: ['card-ace-spades', 'laurels-trophy', 'cartwheel'],
    metal: ['#fff0d8', '#f0a05a', '#9a4a1c'],
    shade: '#4a1c10',
    light: '#ffe6c0',
    bits: ['spades', 'hearts', 'diamonds', 'clubs'],
  },
  {
    name: 'promo-ten-in-a-row',
    icons: ['rank-3', 'checked-shield', 'laurels'],
    metal: ['#fbffe0', '#b8e84a', '#4a8a14'],
    shade: '#1c4a14',
    light: '#f0ffc8',
    bits: ['flat-star', 'shamrock'],
  },
  {
    name: 'promo-friday-draw',
    icons: ['ticket', 'round-star', 'coins-pile'],
    metal: ['#fffbe0', '#ffd24a', '#a86c0c'],
    shade: '#5a240c',
    light: '#fff0b8',
    bits: ['ticket', 'two-coins'],
  },
  {
    name: 'promo-friends',
    icons: ['hearts', 'shaking-hands', 'present'],
    metal: ['#fff0f5', '#ff8ab8', '#a8205c'],
    shade: '#5a1034',
    light: '#ffdcec',
    bits: ['hearts', 'balloons'],
  },
  {
    name: 'promo-shop',
    icons: ['price-tag', 'shopping-bag', 'crown-coin'],
    metal: ['#ffffff', '#a8e0ff', '#2c74b8'],
    shade: '#10386a',
    light: '#d8f2ff',
    bits: ['two-coins', 'cut-diamond'],
  },
  {
    name: 'promo-rebate',
    icons: ['two-coins', 'piggy-bank', 'receive-money'],
    metal: ['#fbffe0', '#b8e84a', '#4a8a14'],
    shade: '#1c4a1c',
    light: '#f0ffd0',
    bits: ['two-coins', 'clover'],
  },
  {
    name: 'promo-derby',
    icons: ['soccer-kick', 'soccer-ball', 'trophy-cup'],
    metal: ['#ffffff', '#b8f0c8', '#2c8a4a'],
    shade: '#0c4a24',
    light: '#d8ffe0',
    bits: ['soccer-ball', 'whistle'],
  },
  {
    name: 'promo-match-point',
    icons: ['tennis-racket', 'tennis-ball', 'tennis-court'],
    metal: ['#fbffe0', '#d8f04a', '#7a8a14'],
    shade: '#2c4a14',
    light: '#f8ffc8',
    bits: ['tennis-ball', 'flat-star'],
  },
];

/**
 * Look of the large emblems. `metal` is the gradient that `sheet` defines from the entry's
 * colours, so the same attributes give each banner its own metal.
 */
const solid = 'fill="url(#metal)" filter="url(#relief)"';

/**
 * Wraps a drawing in a page without margins, so that the picture starts at the corner and has
 * exactly the board's size. The glow fades to its own colour at zero opacity: '#ffe9a8' becomes
 * '#ffe9a800'.
 */
const sheet = (
  { width, height }: typeof bannerBoard,
  { metal, shade, light }: Banner,
  drawing: string,
) => `<!doctype html>
<style>*{margin:0}svg{display:block}</style>
<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">
  <defs>${gradient('metal', metal)}${glow('light', [light, `${light}00`])}
    ${filters({ light, emblem: metal, shade, outline: shade })}</defs>
  ${drawing}
</svg>`;

export function bannerPage(banner: Banner) {
  const { width } = bannerBoard;
  const { name, icons, metal, bits } = banner;
  const [left, middle, right] = icons;
  // Seeding with the name ties the arrangement to the banner, so that drawing it again needn't
  // move anything.
  const random = seededRandom(name);
  // Each small emblem takes four random numbers, in the order height, size, turn, opacity. Another
  // call in between would shift the values of all that follow.
  const bit = (index: number) => {
    // Steps evenly across the board with 60 free at both ends: index 0 is at 60 and index 21 at
    // 1168. The 21 is one less than the number of emblems drawn below, so the two change together.
    const x = 60 + (index * (width - 120)) / 21;
    const place = { x, y: 70 + random() * 240, size: 30 + random() * 44, turn: random() * 90 - 45 };
    // The names are used in turn, so a banner with two of them alternates. An empty list would
    // give no name at all.
    return emblem(bits[index % bits.length] as string, place, `fill="${metal[1]}" opacity="${0.45 + random() * 0.5}"`);
  };
  // The glow lies at the bottom and the small emblems above it, where the large ones may cover
  // them. The outer two stand 284 to either side of the centre at 614 and lean away from it by 8
  // degrees.
  return sheet(
    bannerBoard,
    banner,
    `<ellipse cx="614" cy="200" rx="560" ry="165" fill="url(#light)" opacity=".75"/>
  ${times(22, bit)}
  ${emblem(left, { x: 330, y: 210, size: 220, turn: -8 }, solid)}
  ${emblem(right, { x: 898, y: 210, size: 220, turn: 8 }, solid)}
  ${emblem(middle, { x: 614, y: 192, size: 296 }, solid)}`,
  );
}

/**
 * Has its own coordinates instead of a cut from the wide picture, so the emblem can fill the
 * board: 312 of 400, against 296 in the banner. Nothing is scattered here, so no random numbers
 * are needed.
 */
export const squarePage = (banner: Banner) =>
  sheet(
    squareBoard,
    banner,
    `<circle cx="200" cy="200" r="196" fill="url(#light)" opacity=".75"/>
  ${emblem(banner.icons[1], { x: 200, y: 196, size: 312 }, solid)}`,
  );

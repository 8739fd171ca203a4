/*
 * Builds pages with one SVG each for live tables: tablePage makes the still picture with a dealer,
 * closeUpPage shows the game alone. Both begin with sheet, which opens the SVG and defines its
 * gradients and filters, and then get the game's objects from props by the table's kind. Those
 * objects refer to the definitions by id, such as #brass and #drop, so they depend on sheet being
 * there. The chance details of tablePage come from a sequence seeded with the slug.
 */
import type { Table, TableKind } from '../../../demo-server/features/games/tables';
import { type Random, seededRandom } from '../../../demo-server/seededRandom';
import { emblem, glow, gradient, times } from './brush';
import { filters, fontFace } from './cover';
import { dealer } from './dealer';

/** Size of a live table's picture: dealer, game and name. The app shows results and limits over its lower part. */
export const tableBoard = { width: 584, height: 512 };

const { width, height } = tableBoard;
const middle = width / 2;
/**
 * The red numbers. Zero isn't among them, and rouletteWheel tests for it first, since it would
 * otherwise come out black.
 */
const red = [1, 3, 5, 7, 9, 12, 14, 16, 18, 19, 21, 23, 25, 27, 30, 32, 34, 36];
/**
 * The pockets clockwise from the top, in the order of a wheel with a single zero. There are 37,
 * and rouletteWheel repeats that count as a literal in its angles.
 */
const wheel = [
  0, 32, 15, 19, 4, 21, 2, 25, 17, 34, 6, 27, 13, 36, 11, 30, 8, 23, 10, 5, 24, 16, 33, 1, 20, 14, 31, 9, 22, 18, 29, 7,
  28, 12, 35, 3, 26,
];

/**
 * A sector as path data, centred on index * step, with index 0 at the top and the rest clockwise.
 * For slice(144, 0, 24) the step is 15 degrees, so the arc runs from -18.8 -142.8 to 18.8 -142.8.
 * The arc's large flag is 0, so a sector has to stay under half a circle, which means a count of 3
 * or more.
 */
const slice = (radius: number, index: number, count: number) => {
  const at = (angle: number) => `${(radius * Math.sin(angle)).toFixed(1)} ${(-radius * Math.cos(angle)).toFixed(1)}`;
  const step = (2 * Math.PI) / count;
  return `M0 0L${at(step * (index - 0.5))}A${radius} ${radius} 0 0 1 ${at(step * (index + 0.5))}Z`;
};

/**
 * The squash to 0.62 is on the outer group and #spin is inside it, so the wheel turns as a true
 * circle and is flattened afterwards; the other way round, the ellipse itself would tumble. The
 * numbers are rotated by index * 360 / 37, the same angle as the middle of their slice. The ball
 * has its own group, so it can move apart from the wheel.
 */
const rouletteWheel = () => `
  <g transform="translate(${middle} 186) scale(1 .62)" filter="url(#drop)">
    <circle r="196" fill="url(#wood)"/><circle r="172" fill="#2a1406"/><circle r="168" fill="url(#rim)"/>
    <g id="spin">
    ${wheel.map((number, index) => `<path fill="${number === 0 ? '#12854c' : red.includes(number) ? '#b5121f' : '#15151a'}" stroke="#d9b25f" stroke-width="1.5" d="${slice(160, index, 37)}"/>`).join('')}
    ${wheel.map((number, index) => `<text fill="#fff" font-family="Cinzel" font-weight="900" font-size="15" text-anchor="middle" transform="rotate(${(index * 360) / 37}) translate(0 -141)">${number}</text>`).join('')}
    <circle r="124" fill="none" stroke="#e8c878" stroke-width="3"/>
    <circle r="98" fill="url(#wood)" stroke="#e8c878" stroke-width="4"/>
    ${times(4, (i) => `<g transform="rotate(${45 + i * 90})"><path fill="url(#brass)" d="M-7 0h14l-3-74h-8z"/><circle cy="-76" r="11" fill="url(#brass)"/></g>`)}
    <circle r="27" fill="url(#brass)" stroke="#7a4c12" stroke-width="2"/>
    </g>
    <g id="back"><circle cx="86" cy="-84" r="9" fill="#fff"/></g>
  </g>`;

/**
 * The card is drawn around 0 0, so x and y give its centre and turn rotates it in place.
 */
const card = (x: number, y: number, turn: number, rank: string, suit: string) => `
  <g transform="translate(${x} ${y}) rotate(${turn})" filter="url(#drop)">
    <rect x="-62" y="-88" width="124" height="176" rx="11" fill="url(#paper)"/>
    <g fill="${suit === 'hearts' || suit === 'diamonds' ? '#c3142a' : '#17171d'}">
      <text x="-50" y="-48" font-family="Cinzel" font-weight="900" font-size="40">${rank}</text>
      ${emblem(suit, { x: -36, y: -28, size: 26 })}${emblem(suit, { x: 6, y: 22, size: 92 })}
    </g>
  </g>`;

/**
 * Chip 0 lies at y and each next one 12 higher. Later chips are painted over earlier ones, so the
 * stack is seen from above: 5 chips from 272 end at 224.
 */
const chips = (x: number, y: number, count: number, color: string) =>
  times(
    count,
    (i) => `
    <g transform="translate(${x} ${y - i * 12})">
      <path fill="${color}" d="M-36 0v9a36 15 0 0 0 72 0V0z"/><path stroke="#fff" stroke-width="9" stroke-dasharray="11 17" fill="none" d="M-36 5a36 15 0 0 0 72 0"/>
      <ellipse rx="36" ry="15" fill="${color}"/><ellipse rx="25" ry="10" fill="none" stroke="#fff" stroke-opacity=".8" stroke-width="2"/>
    </g>`,
  );

/**
 * Six colours and eight prizes both divide 24, so the patterns close without a seam: slice 23 has
 * colour 5 next to colour 0, and 20 appears three times. The pegs are shifted by 0.13 radians,
 * about half a slice, which puts them on the borders. Hub, star and pointer are outside #spin and
 * stay still while it turns.
 */
const fortuneWheel = () => `
  <g transform="translate(${middle} 176)" filter="url(#drop)">
    <circle r="158" fill="url(#brass)"/>
    <g id="spin">
    ${times(24, (i) => `<path fill="${['#e23b4e', '#f2a71b', '#1c8fd6', '#7d3fc4', '#16a36b', '#ef6a26'][i % 6]}" stroke="#fff4cf" stroke-width="1.5" d="${slice(144, i, 24)}"/>`)}
    ${times(24, (i) => `<text fill="#fff" font-family="Lilita One" font-size="21" text-anchor="middle" transform="rotate(${i * 15}) translate(0 -116)">${[1, 2, 5, 1, 10, 2, 1, 20][i % 8]}</text>`)}
    ${times(24, (i) => `<circle cx="${151 * Math.sin((i * Math.PI) / 12 + 0.13)}" cy="${-151 * Math.cos((i * Math.PI) / 12 + 0.13)}" r="4" fill="#fffbe0"/>`)}
    </g>
    <circle r="44" fill="url(#brass)" stroke="#fff4cf" stroke-width="4"/>
    ${emblem('round-star', { x: 0, y: 0, size: 56 }, 'fill="#8a2a12"')}
    <path fill="#fff" stroke="#7a1d2c" stroke-width="4" d="M0-128-17-170h34z"/>
  </g>`;

/**
 * The Record type demands an entry for each kind, so a new TableKind fails to compile until it has
 * its objects here. The slug matters to other alone.
 */
const props: Record<TableKind, (slug: string) => string> = {
  roulette: rouletteWheel,
  blackjack: () =>
    `${chips(108, 272, 5, '#1d6fc4')}${chips(478, 268, 7, '#b5121f')}${card(242, 186, -13, 'A', 'spades')}${card(338, 180, 11, 'K', 'hearts')}`,
  // The middle card comes last, so it lies on top of the two outer ones.
  baccarat: () =>
    `${chips(88, 268, 4, '#16805a')}${chips(498, 268, 4, '#c48a1a')}${card(184, 190, -8, '9', 'diamonds')}${card(400, 190, 8, '8', 'clubs')}${card(292, 172, 0, 'Q', 'hearts')}`,
  tvshows: fortuneWheel,
  other: (slug) => {
    // The first word found anywhere in the slug decides, in the order in which others lists them;
    // a slug with none of them gets the golden poker hand. others is declared further down, which
    // works because this runs after the module has loaded.
    const [icon, color] = Object.entries(others).find(([word]) => slug.includes(word))?.[1] ?? [
      'poker-hand',
      '#f0d080',
    ];
    return `${chips(96, 272, 6, '#7d3fc4')}${chips(490, 272, 4, '#16805a')}${emblem(icon, { x: middle, y: 176, size: 256 }, `fill="${color}" filter="url(#relief)"`)}`;
  },
};

/**
 * Order matters where a slug holds two of the words: 'dragon-hold' gets the dragon, as that comes
 * before hold. Put a more specific word above a general one such as card.
 */
const others: Record<string, [string, string]> = {
  matchday: ['soccer-ball', '#ffffff'],
  craps: ['perspective-dice-six', '#ffe0d8'],
  andar: ['card-joker', '#fff1d0'],
  'fan-tan': ['yunluo', '#ffcf5a'],
  dragon: ['double-dragon', '#ffcf5a'],
  'sic-bo': ['rolling-dices', '#fff1d0'],
  card: ['poker-hand', '#fff1d0'],
  hold: ['card-ace-spades', '#fff8e8'],
};

/** Backgrounds behind the dealer. */
const backgrounds = [
  // Windows with a city at night.
  (random: Random) =>
    times(
      5,
      (i) =>
        `<g transform="translate(${14 + i * 114} 0)"><path fill="#0c1a3a" stroke="#c9964a" stroke-width="4" d="M0 220V30Q50-20 100 30v190z"/>${times(14, () => `<rect x="${10 + random() * 76}" y="${70 + random() * 140}" width="7" height="9" fill="#ffd98a" opacity="${0.3 + random() * 0.7}"/>`)}</g>`,
    ),
  // Curtains.
  () => times(19, (i) => `<path fill="url(#fold)" d="M${i * 32 - 10} 0h32v240h-32z"/>`),
  // Shelves with bottles.
  (random: Random) =>
    times(
      3,
      (row) =>
        `<path fill="#7a4a24" d="M0 ${66 + row * 66}h${width}v7H0z"/>${times(24, (i) => `<rect x="${i * 25 + 4}" y="${66 + row * 66 - 26 - random() * 20}" width="12" height="48" rx="4" fill="${['#d8862c', '#3a8a5c', '#b83a3a', '#d8c08a'][Math.floor(random() * 4)]}" opacity=".75"/>`)}`,
    ),
  // Rays of light.
  () =>
    times(
      17,
      (i) =>
        `<path stroke="#e8c070" stroke-opacity=".5" stroke-width="${i % 2 ? 1.5 : 4}" d="M${middle} 260L${middle + 600 * Math.cos((Math.PI * i) / 16)} ${260 - 600 * Math.sin((Math.PI * i) / 16)}"/>`,
    ),
  // Lanterns.
  () =>
    times(
      7,
      (i) =>
        `<g transform="translate(${30 + i * 88} ${30 + (i % 2) * 34})"><path stroke="#e8c070" stroke-width="2" d="M0-70v40"/><ellipse rx="27" ry="32" fill="#d8382c"/><ellipse rx="12" ry="32" fill="none" stroke="#ffb86a" stroke-width="2"/><path fill="#e8c070" d="M-12-34h24v6h-24zM-12 28h24v6h-24z"/></g>`,
    ),
];

/**
 * The SVG is left open after its definitions, so the caller adds the shapes and the closing tag.
 * The felt's colour goes into the hall, the curtain folds and the cloth, which gives the room the
 * table's tint. Both fonts of the wheels and cards are embedded here.
 */
const sheet = (
  felt: string,
) => `<!doctype html><style>${fontFace('Cinzel', 900)}${fontFace('Lilita One')}*{margin:0}svg{display:block}</style>
<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">
  <defs>
    ${gradient('hall', ['#2a1712', felt, '#0f0907'])}${gradient('fold', ['#14060a', felt, '#14060a'], 'x1="0" y1="0" x2="1" y2="0"')}
    ${glow('cloth', [felt, felt, '#07100c'], 'cx=".5" cy="0" r="1"')}
    ${glow('lamp', ['#ffe9b8', 'rgba(255,190,100,.35)', 'transparent'])}
    ${gradient('wood', ['#a5622c', '#4c2410'])}${gradient('brass', ['#fff1bd', '#d9a441', '#8a5a16'])}${gradient('rim', ['#e9c675', '#6e430f'])}
    ${gradient('paper', ['#ffffff', '#e9e2d6'])}${gradient('ink', ['#fffbe8', '#f3cf7f', '#c58e36'])}
    ${filters({ light: '#ffe9b8', emblem: ['#fff', '#d9a441'], shade: '#5a2c12', outline: '#1f0e06' })}
    <filter id="drop" x="-30%" y="-30%" width="160%" height="170%"><feDropShadow dx="0" dy="12" stdDeviation="11" flood-opacity=".6"/></filter>
    <filter id="far"><feGaussianBlur stdDeviation="2.500"/></filter>
  </defs>`;

/** A close-up of the game, for a video. It animates `#spin`, `#back` (in the opposite direction) and `#sway`. */
export const closeUpPage = (kind: TableKind, felt: string) => `${sheet(felt)}
  <path fill="url(#hall)" d="M0 0h${width}v${height}H0z"/><path fill="url(#cloth)" d="M0 0h${width}v${height}H0z"/>
  <ellipse cx="${middle}" cy="200" rx="380" ry="260" fill="url(#lamp)" opacity=".6"/>
  <g transform="translate(-102 -26) scale(1.35)"><g id="sway">${props[kind]('')}</g></g>
</svg>`;

/**
 * The dealer's name is renamed on the way in, because dealer is already the function that draws
 * the person.
 */
export function tablePage({ slug, name, kind, dealer: dealerName, language, felt }: Table) {
  const random = seededRandom(slug);
  // Index 4 is the lanterns, so the order of backgrounds counts. The other tables draw from 0 to
  // 3: 0.6 gives 2, the shelves. For lanterns the draw is skipped, so the lights further down
  // start from an earlier place in the sequence. The pattern looks at the name, not the slug, and
  // minds capitals.
  const background = language === 'ja' || /Jade|Dragon|Lotus|Fan Tan/.test(name) ? 4 : Math.floor(random() * 4);
  // The dealer is to the right of the game.
  const side = kind === 'tvshows' ? 424 : 404;
  // Painted from back to front: the table follows the dealer and covers the lower part of the
  // figure. Wood, brass and cloth are one shape started at 240, 260 and 265, which leaves a wooden
  // edge of 20 and a brass trim of 5. Scaling by .74 moves the middle of the objects to x 190,
  // left of the dealer. The title's group is empty and carries its text as JSON; apostrophes are
  // escaped because the attribute is quoted with them, so Queen's becomes Queen&#39;s.
  return `${sheet(felt)}
  <path fill="url(#hall)" d="M0 0h${width}v${height}H0z"/>
  <g filter="url(#far)" opacity=".85">${backgrounds[background]?.(random) ?? ''}</g>
  ${times(12, () => `<circle cx="${random() * width}" cy="${random() * 150}" r="${8 + random() * 22}" fill="#ffc46b" opacity="${0.06 + random() * 0.2}"/>`)}
  <ellipse cx="${side}" cy="120" rx="250" ry="190" fill="url(#lamp)" opacity=".75"/>
  <g transform="translate(${side} 102) scale(1.12)" filter="url(#drop)">${dealer(dealerName, felt)}</g>
  <path fill="url(#wood)" d="M-40 ${height}V240Q${middle} 192 ${width + 40} 240V${height}z"/>
  <path fill="url(#brass)" d="M-40 ${height}V260Q${middle} 212 ${width + 40} 260V${height}z"/>
  <path fill="url(#cloth)" d="M-40 ${height}V265Q${middle} 217 ${width + 40} 265V${height}z"/>
  <path fill="none" stroke="#fff" stroke-opacity=".28" stroke-width="3" d="M-20 462Q${middle} 392 ${width + 20} 462"/>
  <ellipse cx="${middle}" cy="280" rx="300" ry="110" fill="url(#lamp)" opacity=".35"/>
  <g transform="translate(-26 36) scale(.74)">${props[kind](slug)}</g>
  <g id="title" data-lines='${JSON.stringify([name]).replaceAll("'", '&#39;')}' data-max="50" data-room="488" data-foot="322" data-height="64"
    font-family="Cinzel" font-weight="900" text-anchor="middle" fill="url(#ink)" stroke="#1f0e06" stroke-width="10" stroke-linejoin="round" paint-order="stroke" filter="url(#cast)"></g>
</svg>`;
}

/*
 * Builds the picture of a live table as one HTML page that holds a 584 by 512 SVG. The page
 * function draws the hall, its lights and the curved table, then looks up the table's kind to get
 * the markup that goes on the cloth. The drawing helpers return plain strings of SVG and hold no
 * state, so a picture depends on the table's data and on the numbers derived from its slug. The
 * helpers refer to gradients and filters by id, such as brass or drop, so their markup works only
 * inside a page that defines those ids.
 */
import type { Table, TableKind } from '../features/games/tables';
import { emblem, glow, gradient, randomOf, times } from './brush';
import { filters, fontFace } from './cover';

/** The picture of a live table: its cloth, what is played on it, and its name. */
export const tableBoard = { width: 584, height: 512 };

const { width, height } = tableBoard;
const middle = width / 2;
const red = [1, 3, 5, 7, 9, 12, 14, 16, 18, 19, 21, 23, 25, 27, 30, 32, 34, 36];
/**
 * The pockets in clockwise order, starting at the top. A number's position here sets its angle,
 * and the 37 entries must match the 37 used for the slices and the labels.
 */
const wheel = [
  0, 32, 15, 19, 4, 21, 2, 25, 17, 34, 6, 27, 13, 36, 11, 30, 8, 23, 10, 5, 24, 16, 33, 1, 20, 14, 31, 9, 22, 18, 29, 7,
  28, 12, 35, 3, 26,
];

/**
 * Returns the path of one wheel slice, centred on its index, with angle 0 at the top and growing
 * clockwise because y is the negated cosine. With radius 144, index 0 and count 24 a step is 15
 * degrees, so the slice runs from -7.5 to 7.5 degrees, between the points -18.8 -142.8 and 18.8
 * -142.8. The arc flags ask for the short way round, which fits counts above 2.
 */
const slice = (radius: number, index: number, count: number) => {
  const at = (angle: number) => `${(radius * Math.sin(angle)).toFixed(1)} ${(-radius * Math.cos(angle)).toFixed(1)}`;
  const step = (2 * Math.PI) / count;
  return `M0 0L${at(step * (index - 0.5))}A${radius} ${radius} 0 0 1 ${at(step * (index + 0.5))}Z`;
};

/**
 * Later shapes cover earlier ones: the slices reach the centre, and the wooden hub of radius 98
 * hides their tips. The vertical scale of .62 makes the round wheel look tilted. Each label is
 * turned first and then moved 141 up, which puts it in its slice between the ring at 124 and the
 * edge at 160.
 */
const rouletteWheel = () => `
  <g transform="translate(${middle} 186) scale(1 .62)" filter="url(#drop)">
    <circle r="196" fill="url(#wood)"/><circle r="172" fill="#2a1406"/><circle r="168" fill="url(#rim)"/>
    ${wheel.map((number, index) => `<path fill="${number === 0 ? '#12854c' : red.includes(number) ? '#b5121f' : '#15151a'}" stroke="#d9b25f" stroke-width="1.5" d="${slice(160, index, 37)}"/>`).join('')}
    ${wheel.map((number, index) => `<text fill="#fff" font-family="Cinzel" font-weight="900" font-size="15" text-anchor="middle" transform="rotate(${(index * 360) / 37}) translate(0 -141)">${number}</text>`).join('')}
    <circle r="124" fill="none" stroke="#e8c878" stroke-width="3"/>
    <circle r="98" fill="url(#wood)" stroke="#e8c878" stroke-width="4"/>
    ${times(4, (i) => `<g transform="rotate(${45 + i * 90})"><path fill="url(#brass)" d="M-7 0h14l-3-74h-8z"/><circle cy="-76" r="11" fill="url(#brass)"/></g>`)}
    <circle r="27" fill="url(#brass)" stroke="#7a4c12" stroke-width="2"/>
    <circle cx="86" cy="-84" r="9" fill="#fff"/>
  </g>`;

/**
 * The point x, y is the centre of the card, since the sheet reaches 62 to each side and 88 up and
 * down, so the turn pivots there. A suit other than hearts or diamonds gets the dark colour.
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
 * Stacks upwards from y, 12 per chip, so chip 4 of a stack at 272 is drawn at 224. Each chip is
 * painted over the one below it, which leaves just that one's edge in view.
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
 * The 6 colours and 8 numbers both divide the 24 slices evenly, so the pattern closes without a
 * seam. The dots are offset by 0.13 radians, about half of a 15 degree slice, which puts them on
 * the borders. The pointer comes last to lie over the rim, with its tip at 128 above the centre.
 */
const fortuneWheel = () => `
  <g transform="translate(${middle} 176)" filter="url(#drop)">
    <circle r="158" fill="url(#brass)"/>
    ${times(24, (i) => `<path fill="${['#e23b4e', '#f2a71b', '#1c8fd6', '#7d3fc4', '#16a36b', '#ef6a26'][i % 6]}" stroke="#fff4cf" stroke-width="1.5" d="${slice(144, i, 24)}"/>`)}
    ${times(24, (i) => `<text fill="#fff" font-family="Lilita One" font-size="21" text-anchor="middle" transform="rotate(${i * 15}) translate(0 -116)">${[1, 2, 5, 1, 10, 2, 1, 20][i % 8]}</text>`)}
    ${times(24, (i) => `<circle cx="${151 * Math.sin((i * Math.PI) / 12 + 0.13)}" cy="${-151 * Math.cos((i * Math.PI) / 12 + 0.13)}" r="4" fill="#fffbe0"/>`)}
    <circle r="44" fill="url(#brass)" stroke="#fff4cf" stroke-width="4"/>
    ${emblem('round-star', { x: 0, y: 0, size: 56 }, 'fill="#8a2a12"')}
    <path fill="#fff" stroke="#7a1d2c" stroke-width="4" d="M0-128-17-170h34z"/>
  </g>`;

const props: Record<TableKind, (slug: string) => string> = {
  roulette: rouletteWheel,
  blackjack: () =>
    `${chips(108, 272, 5, '#1d6fc4')}${chips(478, 268, 7, '#b5121f')}${card(242, 186, -13, 'A', 'spades')}${card(338, 180, 11, 'K', 'hearts')}`,
  // The queen is drawn last because its centre is 108 from both neighbours while a card is 124
  // wide, so it overlaps them.
  baccarat: () =>
    `${chips(88, 268, 4, '#16805a')}${chips(498, 268, 4, '#c48a1a')}${card(184, 190, -8, '9', 'diamonds')}${card(400, 190, 8, '8', 'clubs')}${card(292, 172, 0, 'Q', 'hearts')}`,
  tvshows: fortuneWheel,
  other: (slug) => {
    // Takes the first entry whose word occurs anywhere in the slug, or the poker hand in pale gold
    // if none does.
    const [icon, color] = Object.entries(others).find(([word]) => slug.includes(word))?.[1] ?? [
      'poker-hand',
      '#f0d080',
    ];
    return `${chips(96, 272, 6, '#7d3fc4')}${chips(490, 272, 4, '#16805a')}${emblem(icon, { x: middle, y: 176, size: 256 }, `fill="${color}" filter="url(#relief)"`)}`;
  },
};

/**
 * The order decides between matches: a slug with both "dragon" and "card" gets the dragon. A more
 * specific word must therefore stand before a more general one.
 */
const others: Record<string, [string, string]> = {
  dragon: ['double-dragon', '#ffcf5a'],
  'sic-bo': ['rolling-dices', '#fff1d0'],
  card: ['poker-hand', '#fff1d0'],
  hold: ['card-ace-spades', '#fff8e8'],
};

export function tablePage({ slug, name, kind, felt }: Table) {
  // One sequence of numbers feeds all the lights, four per light, so one more call in between
  // shifts every value after it.
  const random = randomOf(slug);
  // Wood, brass and cloth are the same curve starting at 236, 262 and 268, and each covers the one
  // before except for a strip of 26 and then 6. The title group stays empty here and carries the
  // name as a JSON list in a single-quoted attribute, which is why apostrophes are escaped.
  return `<!doctype html><style>${fontFace('Cinzel', 900)}${fontFace('Lilita One')}*{margin:0}svg{display:block}</style>
<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">
  <defs>
    ${gradient('hall', ['#1a0f0c', '#3a2018', '#0f0907'])}
    ${glow('cloth', [felt, felt, '#07100c'], 'cx=".5" cy="0" r="1"')}
    ${glow('lamp', ['#ffe9b8', 'rgba(255,190,100,.35)', 'transparent'])}
    ${gradient('wood', ['#a5622c', '#4c2410'])}${gradient('brass', ['#fff1bd', '#d9a441', '#8a5a16'])}${gradient('rim', ['#e9c675', '#6e430f'])}
    ${gradient('paper', ['#ffffff', '#e9e2d6'])}${gradient('ink', ['#fffbe8', '#f3cf7f', '#c58e36'])}
    ${filters({ sky: [], light: '#ffe9b8', emblem: ['#fff', '#d9a441'], shade: '#5a2c12', title: [], outline: '#1f0e06' })}
    <filter id="drop" x="-30%" y="-30%" width="160%" height="170%"><feDropShadow dx="0" dy="12" stdDeviation="11" flood-opacity=".6"/></filter>
  </defs>
  <path fill="url(#hall)" d="M0 0h${width}v${height}H0z"/>
  ${times(16, () => `<circle cx="${random() * width}" cy="${random() * 150}" r="${8 + random() * 26}" fill="#ffc46b" opacity="${0.06 + random() * 0.2}"/>`)}
  <ellipse cx="${middle}" cy="90" rx="380" ry="170" fill="url(#lamp)" opacity=".75"/>
  <path fill="url(#wood)" d="M-40 ${height}V236Q${middle} 168 ${width + 40} 236V${height}z"/>
  <path fill="url(#brass)" d="M-40 ${height}V262Q${middle} 194 ${width + 40} 262V${height}z"/>
  <path fill="url(#cloth)" d="M-40 ${height}V268Q${middle} 200 ${width + 40} 268V${height}z"/>
  <path fill="none" stroke="#fff" stroke-opacity=".28" stroke-width="3" d="M-20 452Q${middle} 372 ${width + 20} 452"/>
  <ellipse cx="${middle}" cy="260" rx="300" ry="120" fill="url(#lamp)" opacity=".4"/>
  ${props[kind](slug)}
  <g id="title" data-lines='${JSON.stringify([name]).replaceAll("'", '&#39;')}' data-max="50" data-room="500" data-foot="394" data-height="80"
    font-family="Cinzel" font-weight="900" text-anchor="middle" fill="url(#ink)" stroke="#1f0e06" stroke-width="10" stroke-linejoin="round" paint-order="stroke" filter="url(#cast)"></g>
  <rect width="${width}" height="${height}" filter="url(#grain)" opacity=".07"/>
</svg>`;
}

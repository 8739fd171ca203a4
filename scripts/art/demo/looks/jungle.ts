/*
 * Builds a jungle cover look: sunbeams over a stepped temple, a ridge and ferns behind, and large
 * leaves with bright specks in front. Back paints from far to near, so the ferns cover the
 * temple's foot and sides. Random varies the beams, ridge, fern tilt and specks, while the leaves
 * are placed by hand at the edges.
 */
import { board, emblem, glow, gradient, ridge, specks, times } from '../brush';
import type { Look } from './look';

const { width, height } = board;
const middle = width / 2;

export const jungle: Look = {
  font: 'Lilita One',
  maxSize: 92,
  isUpperCase: true,
  dusk: 0.75,
  company: ['totem-head', 'gold-nuggets'],
  palettes: [
    {
      sky: ['#f6ffb0', '#58b847', '#0b3d24'],
      light: '#fdffd0',
      emblem: ['#fff6b0', '#f8b62c', '#a5530c'],
      shade: '#4a2a08',
      title: ['#fffde0', '#ffe25a', '#f09a1c'],
      outline: '#0b2c18',
    },
    {
      sky: ['#ffe0a0', '#e0703a', '#3a1228'],
      light: '#fff1c9',
      emblem: ['#e9ffc2', '#7ccb3a', '#22701f'],
      shade: '#123a1c',
      title: ['#fffbe8', '#ffd9a0', '#ff9a4a'],
      outline: '#2c0d1c',
    },
    {
      sky: ['#c6fff4', '#1fa0a0', '#06303f'],
      light: '#effffb',
      emblem: ['#ffe3c9', '#ff7d4a', '#a5281c'],
      shade: '#4a140c',
      title: ['#ffffff', '#c9ffe2', '#5adba0'],
      outline: '#04242e',
    },
  ],
  // Beams start 44 apart but land 110 apart, so they fan out: the first goes from x 130 to -40,
  // the last from 350 to 510. The temple climbs three steps to y 242 and descends by the same
  // amounts. Ferns 0 to 4 stand on the left, the others mirror them, and the outermost are
  // highest: fern 7 sits at width - 48 and y 342, fern 0 at y 274.
  back: ({ sky, light }, random) => `
    <defs>${glow('sun', ['#fff', light, 'transparent'])}${gradient('beam', [light, 'transparent'])}</defs>
    <circle cx="${middle}" cy="190" r="250" fill="url(#sun)" opacity=".9"/>
    ${times(6, (i) => `<path fill="url(#beam)" opacity="${0.25 + random() * 0.25}" d="M${130 + i * 44} -10h26L${i * 110 - 40} 430h-${60 + random() * 30}z"/>`)}
    <path fill="${sky[1]}" d="M110 430v-60h24v-44h24v-44h24v-40h116v40h24v44h24v44h24v60z" opacity=".75"/>
    ${ridge(random, 425, 50, sky[2], 7, false)}
    ${times(10, (i) => emblem('fern', { x: i < 5 ? 8 + i * 20 : width - 8 - (i - 5) * 20, y: 410 - (4 - (i % 5)) * 34, size: 130, turn: (i < 5 ? 30 : -120) + random() * 30 }, `fill="${sky[2]}" opacity=".8"`))}`,
  // The const assertion keeps each row a tuple of four, so size and turn are known to be present.
  // Rows alternate between left and right, and the colour goes by index parity, so left leaves get
  // the fixed green and right ones the palette's last sky colour. Keep that alternation when
  // adding rows.
  front: ({ sky, outline }, random) => `
    ${(
      [
        [10, 66, 150, 100],
        [width - 6, 52, 150, 190],
        [-4, 470, 170, 20],
        [width + 6, 474, 170, -70],
        [62, 546, 150, -10],
        [width - 64, 550, 150, -50],
      ] as const
    )
      .map(([x, y, size, turn], index) =>
        emblem(
          'monstera-leaf',
          { x, y, size, turn },
          `fill="${index % 2 ? sky[2] : '#1f7a3a'}" stroke="${outline}" stroke-width="5" paint-order="stroke"`,
        ),
      )
      .join('')}
    ${specks(random, 30, { from: 100, to: height, size: [1, 4], fill: '#fff7a0' })}`,
};

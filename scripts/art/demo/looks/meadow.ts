/*
 * Builds a sunny meadow cover look: rays, a rainbow, a sun, clouds and three hills behind, with
 * grass and flowers along the bottom edge in front. The hills are painted from the palest to the
 * darkest, so the nearest one ends up on top. Both layers use random for small variations around
 * fixed positions.
 */
import { board, emblem, glow, rays, ridge, times } from '../brush';
import type { Look } from './look';

const { width, height } = board;
const middle = width / 2;

export const meadow: Look = {
  font: 'Chango',
  maxSize: 74,
  dusk: 0.35,
  company: ['shamrock', 'daisy'],
  palettes: [
    {
      sky: ['#4fb8f5', '#b8ecff', '#e8ffd0'],
      light: '#fffbc0',
      emblem: ['#fff3a0', '#ffb81c', '#d8620a'],
      shade: '#fff3cf',
      title: ['#ffffff', '#fff3a0'],
      outline: '#14602c',
    },
    {
      sky: ['#ff9a6a', '#ffd08a', '#fff5c9'],
      light: '#fffbe0',
      emblem: ['#e0ffb0', '#5fc43a', '#14742c'],
      shade: '#f4ffd8',
      title: ['#ffffff', '#ffe9c0'],
      outline: '#8a2c1c',
    },
    {
      sky: ['#8a7bf0', '#f0b8f0', '#ffe8d0'],
      light: '#fff5e8',
      emblem: ['#ffd8e0', '#ff5a7a', '#b0143c'],
      shade: '#fff0f2',
      title: ['#ffffff', '#ffe0f4'],
      outline: '#4a2490',
    },
  ],
  // Rainbow radii shrink by 13, the same as the stroke width, so the bands touch without
  // overlapping: 330 for the first, 265 for the sixth. Changing one number means changing the
  // other. Each cloud draws one scale from 0.7 to 1, applied before its move, so its listed
  // position holds.
  back: ({ light }, random) => `
    <defs>${glow('sun', ['#fff', light, 'transparent'])}</defs>
    ${rays(middle, 210, 16, light, 0.4)}
    <g fill="none" stroke-width="13" opacity=".75">${['#ff5a5a', '#ffa53a', '#ffe23a', '#5ad06a', '#4aa8ff', '#9a6af0'].map((color, i) => `<circle cx="${middle}" cy="400" r="${330 - i * 13}" stroke="${color}"/>`).join('')}</g>
    <circle cx="${middle}" cy="208" r="205" fill="url(#sun)"/>
    ${times(4, (i) => `<g fill="#fff" opacity=".95" transform="translate(${[-24, 366, 20, 352][i]} ${[60, 40, 210, 190][i]}) scale(${0.7 + random() * 0.3})"><circle cx="40" cy="34" r="26"/><circle cx="74" cy="22" r="32"/><circle cx="108" cy="36" r="24"/><path d="M22 34h104v26H22z"/></g>`)}
    ${ridge(random, 400, 46, '#8fd94a', 4, false)}${ridge(random, 430, 40, '#5cbc3a', 5, false)}${ridge(random, 470, 34, '#2f9a3a', 4, false)}`,
  // A blade rises 50 to 84 units and then always comes down 84, so its foot ends on or below the
  // bottom edge and never floats. The minus signs are part of the path, so the values after them
  // must be positive. Flower shape goes by i % 2 and colour by i % 3, which repeats after six:
  // flower 3 is a white daisy.
  front: (_, random) => `
    ${times(44, (i) => `<path fill="${i % 2 ? '#1f8a34' : '#2fa83e'}" d="M${i * 11 - 4} ${height}q${-6 + random() * 12}-${26 + random() * 30} ${-4 + random() * 10}-${50 + random() * 34}q6 40 6 84z"/>`)}
    ${times(9, (i) => emblem(i % 2 ? 'daisy' : 'twirly-flower', { x: 14 + i * 56 + random() * 16, y: height - 22 - random() * 20, size: 34 + random() * 14, turn: random() * 90 }, `fill="${['#ffffff', '#ffd23f', '#ff7ab0'][i % 3]}" stroke="#0f5a24" stroke-width="3" paint-order="stroke"`))}`,
};

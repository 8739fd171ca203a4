/*
 * Builds a juicy cover look: rays, a soft shine and round specks behind, and six tilted copies of
 * the cover's own icon scattered in front. It is the front layer that needs the icon name, so the
 * fruit shown there follows the game. Positions are fixed, while size and tilt come from random.
 */
import { board, emblem, glow, rays, specks } from '../brush';
import type { Look } from './look';

const middle = board.width / 2;

export const fruit: Look = {
  font: 'Lilita One',
  maxSize: 104,
  palettes: [
    {
      sky: ['#ffe45c', '#ffb11f', '#ff7a18'],
      light: '#fff6b8',
      emblem: ['#ff8f8f', '#f0203c', '#a3062a'],
      shade: '#ffd9a0',
      title: ['#ffffff', '#fff3b0'],
      outline: '#c2185b',
    },
    {
      sky: ['#c9f76f', '#5ed14a', '#0f9b58'],
      light: '#f4ffd0',
      emblem: ['#fff59a', '#ffc61a', '#f07c00'],
      shade: '#fff2c9',
      title: ['#ffffff', '#fff7b8'],
      outline: '#0b6b3a',
    },
    {
      sky: ['#ffb3d9', '#ff5fa2', '#d61c6f'],
      light: '#ffe8f4',
      emblem: ['#d8ff8a', '#5fcf3a', '#14803a'],
      shade: '#ffe0ee',
      title: ['#ffffff', '#ffe3f1'],
      outline: '#8c0f4c',
    },
    {
      sky: ['#9be8ff', '#2fb4f5', '#1766d1'],
      light: '#e8fbff',
      emblem: ['#ffd28a', '#ff8a1f', '#d94a00'],
      shade: '#fff0d6',
      title: ['#ffffff', '#e1f6ff'],
      outline: '#0d3f94',
    },
  ],
  back: ({ light }, random) => `
    ${rays(middle, 215, 18, light, 0.5)}
    <defs>${glow('shine', [light, 'transparent'])}</defs>
    <circle cx="${middle}" cy="215" r="250" fill="url(#shine)"/>
    ${specks(random, 26, { size: [4, 16], fill: light })}`,
  // Destructuring binds just tone, the first emblem colour, so emblem in the body is still the
  // imported function. The pairs are typed as number arrays, hence the defaults of 0, which no
  // listed pair needs. Each copy draws size, then turn: 0.25 twice gives 81.5 and -20 degrees.
  // Painting the stroke first keeps it from covering the fill.
  front: ({ emblem: [tone], outline }, random, icon) =>
    [
      [28, 300],
      [452, 330],
      [20, 452],
      [462, 478],
      [60, 545],
      [420, 552],
    ]
      .map(([x = 0, y = 0]) =>
        emblem(
          icon,
          { x, y, size: 74 + random() * 30, turn: random() * 80 - 40 },
          `fill="${tone}" stroke="${outline}" stroke-width="5" paint-order="stroke" stroke-linejoin="round" opacity=".92"`,
        ),
      )
      .join(''),
};

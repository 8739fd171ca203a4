/*
 * Paints a desert at dusk behind a wooden sign, as SVG text. Rocks, ground and boards have fixed
 * colours; in back the palette changes just the glow (light) and the cacti (outline). Shapes are
 * listed from far to near, with the boards last.
 */
import { board, emblem, glow, ridge, times } from '../brush';
import type { Look } from './look';

const { width } = board;
const middle = board.width / 2;

export const saloon: Look = {
  font: 'Rye',
  maxSize: 78,
  dusk: 0.25,
  palettes: [
    {
      sky: ['#35214d', '#d2553a', '#ffc65c'],
      light: '#ffe9a8',
      emblem: ['#fff0cf', '#d99a4e', '#7a3d14'],
      shade: '#3f1d10',
      title: ['#fff5da', '#f7cb7c', '#c47e2c'],
      outline: '#2c1208',
    },
    {
      sky: ['#12355b', '#4f8fb0', '#ffd9a0'],
      light: '#fff3d6',
      emblem: ['#ffe3c2', '#c9713a', '#6a2a10'],
      shade: '#3a1c10',
      title: ['#fffaf0', '#ffdca6', '#d08f44'],
      outline: '#2a1208',
    },
    {
      sky: ['#3d0f14', '#b53225', '#ff9b4a'],
      light: '#ffd79a',
      emblem: ['#fff4d6', '#e6b04c', '#85500f'],
      shade: '#4a170c',
      title: ['#fff7e0', '#ffcf78', '#cf7f28'],
      outline: '#2b0a05',
    },
  ],
  // The rocks keep to the outer 104 units on the left and 116 on the right, so the glow stays open
  // between them. The boards start 46 apart and are 44 high, which leaves a gap of 2, and each
  // nail sits at half height (388 + 22 = 410). Nails are inside the rotated group, so they tilt
  // with the wood. The mapped arrays are joined, since a template would otherwise put commas
  // between their items.
  back: ({ light, outline }, random) => `
    <defs>${glow('dusk', ['#fff', light, 'transparent'])}</defs>
    <circle cx="${middle}" cy="220" r="220" fill="url(#dusk)" opacity=".9"/>
    <path fill="#a2452c" d="M-10 400V300l20-8v-50h70v44l24 12v102zM${width + 10} 400V270l-22-6v-44h-84v60l-20 10v110z"/>
    <path fill="#6f2a1d" opacity=".6" d="M50 242h30v44l24 12v102H60zM440 220h18v44l22 6v130h-36z"/>
    ${ridge(random, 415, 22, '#8c3f22', 5, false)}
    ${[34, 446].map((x) => emblem('cactus', { x, y: 372, size: 96 }, `fill="${outline}" opacity=".85"`)).join('')}
    <g transform="rotate(-1.5 240 450)">
      ${times(3, (i) => `<path fill="${['#8a4f27', '#7c4421', '#6d3a1b'][i]}" d="M22 ${388 + i * 46}h436v44H22z"/><path fill="none" stroke="#4c2510" stroke-opacity=".5" d="M30 ${402 + i * 46}q100-8 210 2t210-4M30 ${418 + i * 46}q140 8 250-2t170 2"/>`)}
      ${[34, 446].map((x) => times(3, (i) => `<circle cx="${x}" cy="${410 + i * 46}" r="4" fill="#2a140a"/>`)).join('')}
    </g>`,
};

/*
 * Draws a slot machine that has just stopped on a winning row. back lays rays, a glow and specks
 * and defines the gradients win, drum and frame; stage then builds the cabinet with them, so both
 * results must end up in the same SVG, or the cabinet loses its fills. The symbols above and below
 * the row are picked at random from the list.
 */
import { board, emblem, glow, gradient, rays, specks, times } from '../brush';
import type { Look } from './look';

const { width } = board;
const middle = width / 2;
/**
 * Names go to emblem as they are. With as const the list is a tuple, so symbols[0] is known to
 * exist and can serve as the last fallback in stage.
 */
const symbols = [
  ['cherry', '#e0203c'],
  ['ringing-bell', '#e8a01c'],
  ['clover', '#1f9a4a'],
  ['gems', '#2a8cf0'],
  ['lemon', '#f0c81c'],
  ['plum', '#8a3ac8'],
  ['round-star', '#ff8a1c'],
  ['watermelon', '#d83a5a'],
] as const;

export const reels: Look = {
  font: 'Chango',
  maxSize: 74,
  dusk: 0.7,
  palettes: [
    {
      sky: ['#ff3a2a', '#a80f1c', '#3a0410'],
      light: '#ffd23a',
      emblem: ['#ff6a4a', '#e0142c', '#9a0424'],
      shade: '#ffe0c0',
      title: ['#fffbe0', '#ffd23a'],
      outline: '#4a0410',
    },
    {
      sky: ['#3a6aff', '#1c2aa8', '#0a0c4a'],
      light: '#5af0ff',
      emblem: ['#7ab8ff', '#1c62f0', '#0a2a9a'],
      shade: '#dff0ff',
      title: ['#ffffff', '#8af0ff'],
      outline: '#0a0c58',
    },
    {
      sky: ['#2ac86a', '#0f7a44', '#043a24'],
      light: '#f0ff5a',
      emblem: ['#6ae07a', '#149a44', '#06602c'],
      shade: '#e8ffe0',
      title: ['#ffffff', '#f0ff8a'],
      outline: '#03381f',
    },
    {
      sky: ['#c83af0', '#6a14a0', '#2a0450'],
      light: '#ff9af5',
      emblem: ['#f08aff', '#a02ad8', '#5a0a8a'],
      shade: '#fbe8ff',
      title: ['#ffffff', '#ffc0f5'],
      outline: '#2c0650',
    },
  ],
  back: ({ light }, random) => `
    ${rays(middle, 210, 26, light, 0.3)}
    <defs>${glow('win', ['#fff', light, 'transparent'])}${gradient('drum', ['#8a8a98', '#fff', '#fff', '#fff', '#8a8a98'])}${gradient('frame', ['#fff6c0', '#f0b62c', '#a0600a', '#ffe07a'])}</defs>
    <circle cx="${middle}" cy="210" r="250" fill="url(#win)" opacity=".8"/>
    ${specks(random, 30, { size: [2, 6], fill: light })}`,
  stage: ({ light, outline }, random, icon) => {
    // The winning icon is left out, so it appears in the middle row alone. An icon that isn't in
    // the list removes nothing, and all eight stay.
    const others = symbols.filter(([name]) => name !== icon);
    const other = (x: number, y: number) => {
      // At least seven entries remain, so a draw from 0 up to 1 finds one; the fallbacks satisfy
      // the type of an indexed access.
      const [name, color] = others[Math.floor(random() * others.length)] ?? others[0] ?? symbols[0];
      return emblem(name, { x, y, size: 84 }, `fill="${color}"`);
    };
    // The three drums, 132 wide around x 108, 240 and 372, fill the window from 42 to 438 exactly.
    // Each divider straddles a drum's right edge, and the next drum or the clip takes half of it.
    // The winning icons come after the clipped group, so the window doesn't crop them, and the
    // middle one is larger. Bulbs 0 to 10 run along the top and 11 to 21 along the bottom.
    return `
    <rect x="24" y="52" width="432" height="312" rx="30" fill="${outline}" opacity=".5" transform="translate(0 10)"/>
    <rect x="24" y="52" width="432" height="312" rx="30" fill="url(#frame)" stroke="${outline}" stroke-width="5"/>
    ${times(22, (i) => `<circle cx="${i < 11 ? 46 + i * 39 : 46 + (i - 11) * 39}" cy="${i < 11 ? 65 : 351}" r="5.5" fill="${i % 2 ? '#fff' : light}" stroke="#8a4a0a" stroke-width="1.5"/>`)}
    <clipPath id="window"><rect x="42" y="80" width="396" height="256" rx="14"/></clipPath>
    <g clip-path="url(#window)">
      ${times(3, (i) => {
        const x = 108 + i * 132;
        return `<path fill="url(#drum)" d="M${x - 66} 80h132v256h-132z"/>${other(x, 92)}${other(x, 324)}<path fill="${outline}" opacity=".7" d="M${x + 64} 80h4v256h-4z"/>`;
      })}
      <path fill="url(#win)" opacity=".55" d="M42 140h396v136H42z"/>
    </g>
    ${times(3, (i) => emblem(icon, { x: 108 + i * 132, y: 208, size: i === 1 ? 150 : 122 }, 'fill="url(#metal)" filter="url(#relief)"'))}`;
  },
};

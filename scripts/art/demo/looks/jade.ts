/*
 * Builds a cover look with a large gong on a field of scalloped waves, with four clouds around it.
 * Back takes no random and there is no front, so the picture depends on the palette alone. The
 * wave pattern and the gong's gradient are defined first, then filled in by id.
 */
import { board, glow } from '../brush';
import type { Look } from './look';

const { width, height } = board;
const middle = board.width / 2;

export const jade: Look = {
  font: 'Rakkas',
  maxSize: 104,
  palettes: [
    {
      sky: ['#c8102e', '#a00b24', '#5a0414'],
      light: '#ffd77a',
      emblem: ['#fff3bd', '#f5bd3d', '#a8620f'],
      shade: '#6e0a18',
      title: ['#fffbe0', '#ffd866', '#d8901c'],
      outline: '#420310',
    },
    {
      sky: ['#0fa37a', '#067056', '#02382c'],
      light: '#f7e08a',
      emblem: ['#fff8d0', '#f0cf57', '#9c7a14'],
      shade: '#04503c',
      title: ['#fffde8', '#f8e07a', '#c79a24'],
      outline: '#01281e',
    },
    {
      sky: ['#6a2fa0', '#431a75', '#1d0838'],
      light: '#ffcf8a',
      emblem: ['#fff0d8', '#f8b566', '#b05a1c'],
      shade: '#34135c',
      title: ['#fff8ea', '#ffcf8f', '#dc8436'],
      outline: '#150427',
    },
  ],
  // The wave tile is 60 by 30 and clips its contents, so the circles centred on its bottom edge
  // show as arches. Those at x 0 and 60 show half each and join up with the next tile. Discs of
  // 160 and 142 leave a gong rim 18 wide. Clouds are scaled before they are moved, so x and y are
  // plain board units: the point 10 44 of the first cloud lands at -7 407.2.
  back: ({ light, sky }) => `
    <defs><pattern id="waves" width="60" height="30" patternUnits="userSpaceOnUse"><g fill="none" stroke="${light}" stroke-width="1.6">
      ${[30, 21, 12].map((r) => `<circle cx="30" cy="30" r="${r}"/><circle cx="0" cy="45" r="${r}"/><circle cx="60" cy="45" r="${r}"/><circle cx="0" cy="15" r="${r}" opacity="0"/>`).join('')}
    </g></pattern>${glow('gong', ['#fff6cf', light, '#c07a1c'])}</defs>
    <path fill="url(#waves)" opacity=".26" d="M0 0h${width}v${height}H0z"/>
    <circle cx="${middle}" cy="212" r="168" fill="${sky[2]}" opacity=".55"/>
    <circle cx="${middle}" cy="212" r="160" fill="url(#gong)"/>
    <circle cx="${middle}" cy="212" r="142" fill="${sky[1]}"/>
    <g fill="${light}">${[
      [-20, 350],
      [330, 330],
      [-40, 90],
      [372, 70],
    ]
      .map(
        ([x, y]) =>
          `<path transform="translate(${x} ${y}) scale(1.3)" d="M10 44a14 14 0 0 1 8-26 22 22 0 0 1 42-6 16 16 0 0 1 26 10 12 12 0 0 1 6 22z" opacity=".92"/>`,
      )
      .join('')}</g>`,
};

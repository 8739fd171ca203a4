/*
 * Sets a theatre stage in SVG text. back hangs the rear curtain, crosses two cones of light and
 * lays the floor; front adds the side curtains, the swags and the footlights. front fills its
 * cloth with the pleat gradient that back defines, so the two belong in one SVG.
 */
import { board, glow, gradient, specks, times } from '../brush';
import type { Look } from './look';

const { width, height } = board;
const middle = width / 2;

export const theatre: Look = {
  font: 'Limelight',
  maxSize: 86,
  room: 400,
  dusk: 0.8,
  palettes: [
    {
      sky: ['#2a0408', '#7a0f1c', '#140204'],
      light: '#ffe2a0',
      emblem: ['#fff6cf', '#f5bd3d', '#a35c0f'],
      shade: '#4a0c12',
      title: ['#fffbe0', '#ffd866', '#e0901c'],
      outline: '#2a0308',
    },
    {
      sky: ['#0a0a30', '#24308a', '#050518'],
      light: '#ffd0e8',
      emblem: ['#fff0f8', '#ff8ac2', '#b01f6e'],
      shade: '#2a1050',
      title: ['#ffffff', '#ffd0ea', '#ff7ab8'],
      outline: '#0a0a38',
    },
    {
      sky: ['#04201c', '#0f6a50', '#02100c'],
      light: '#fff2b0',
      emblem: ['#fffde0', '#ffe05a', '#c08a10'],
      shade: '#0a3a2c',
      title: ['#ffffff', '#f8f0a0', '#e0b83a'],
      outline: '#022018',
    },
  ],
  // The cones end at x 90 to 330 and 150 to 390, so they overlap around the middle. The pleats
  // hang to 430 and the floor, painted later from 392, covers their hems. Its seams start 52 apart
  // and move 42 further apart over the next 170 units, which gives the boards their perspective.
  back: ({ sky, light }, random) => `
    <defs>${gradient('pleat', [sky[0], sky[1], sky[0]], 'x1="0" y1="0" x2="1" y2="0"')}${gradient('cone', [light, 'transparent'])}${glow('spot', ['#fff', light, 'transparent'])}</defs>
    <path fill="${sky[0]}" d="M0 0h${width}v${height}H0z"/>
    ${times(15, (i) => `<path fill="url(#pleat)" d="M${i * 32} 0h32v430h-32z"/>`)}
    <path fill="url(#cone)" opacity=".5" d="M40-10h60l230 420H90z"/><path fill="url(#cone)" opacity=".5" d="M${width - 40}-10h-60L150 410h240z"/>
    <circle cx="${middle}" cy="208" r="205" fill="url(#spot)" opacity=".75"/>
    <path fill="#6a3a18" d="M0 392h${width}v${height}H0z"/>${times(9, (i) => `<path stroke="#3a1c0a" stroke-width="3" d="M${middle + (i - 4) * 52} 392l${(i - 4) * 42} 170"/>`)}
    <ellipse cx="${middle}" cy="402" rx="190" ry="22" fill="${light}" opacity=".6"/>
    ${specks(random, 30, { to: 380, size: [1, 3], fill: light })}`,
  // One side curtain is described and the second is its mirror image: scale(-1 1) flips it and the
  // translation by the width brings it back onto the board. The widest fold reaches x 74 at the
  // top and narrows to 2 at y 560, so the middle stays open. The swags follow the curtains in
  // order to hide their tops.
  front: ({ sky, light }) => `
    ${[0, 1].map((side) => `<g transform="${side ? `translate(${width} 0) scale(-1 1)` : ''}">${times(3, (i) => `<path fill="url(#pleat)" stroke="${sky[0]}" stroke-width="2" d="M${i * 26 - 6} 0h28q8 210-${20 + i * 14} 330l-${8 + i * 8} 230H-30V0z" opacity="${1 - i * 0.04}"/>`)}</g>`).join('')}
    ${times(5, (i) => `<path fill="url(#pleat)" stroke="${light}" stroke-width="4" d="M${i * 96} -8h96q-6 64-48 66t-48-66z"/>`)}
    ${times(13, (i) => `<circle cx="${i * 40}" cy="${height - 10}" r="11" fill="${light}" opacity=".35"/><circle cx="${i * 40}" cy="${height - 10}" r="5.5" fill="#fffbe8"/>`)}`,
};

/*
 * Draws a synthwave scene as SVG text: specks, a striped sun, a floor grid in perspective and a
 * haze above the horizon. back takes one palette and returns shapes in painting order, so a later
 * one covers those before it. The sun's gradient and its mask are looked up by id within the same
 * markup.
 */
import { board, gradient, specks, times } from '../brush';
import type { Look } from './look';

const { width, height } = board;
const middle = board.width / 2;
/**
 * The sun reaches down to 250 + 165 = 415, so the ground, painted over it from here, hides its
 * lowest 43 units.
 */
const horizon = 372;

export const neon: Look = {
  font: 'Tilt Neon',
  maxSize: 92,
  isGlowing: true,
  palettes: [
    {
      sky: ['#12062e', '#3b0f6e', '#c42a8b'],
      light: '#ff5fa8',
      emblem: ['#7df9ff', '#2fd4ff'],
      shade: '#190a3a',
      title: ['#fff', '#ffc4f1'],
      outline: '#ff2fa8',
    },
    {
      sky: ['#030b26', '#0a2d6b', '#14a3a8'],
      light: '#3ef0c5',
      emblem: ['#ff9df5', '#ff4fd8'],
      shade: '#06122f',
      title: ['#fff', '#c9fff2'],
      outline: '#12d6b2',
    },
    {
      sky: ['#1b0526', '#5b1056', '#ff6a3d'],
      light: '#ffb03a',
      emblem: ['#fff59a', '#ffd23f'],
      shade: '#240a2c',
      title: ['#fff', '#ffe3b8'],
      outline: '#ff6a2b',
    },
    {
      sky: ['#05060f', '#1c1a5e', '#6a3df0'],
      light: '#8f7bff',
      emblem: ['#c6ff7a', '#7dff4f'],
      shade: '#0a0a24',
      title: ['#fff', '#dccfff'],
      outline: '#7b4dff',
    },
  ],
  // The mask's unfilled paths are black and cut gaps into the sun, 3 units high at the top and
  // thicker further down. Grid lines start 16 apart at the horizon and end 118 apart at the
  // bottom, and the cross lines follow squares (374, 377, 386 and so on), which makes the floor
  // recede.
  back: ({ sky, light }, random) => `
    ${specks(random, 70, { to: 250, size: [0.6, 2] })}
    <defs>${gradient('sun', ['#fff3b0', light, sky[1]])}${gradient('haze', ['transparent', light])}</defs>
    <circle cx="${middle}" cy="250" r="165" fill="url(#sun)" mask="url(#bands)"/>
    <mask id="bands"><path fill="#fff" d="M0 0h${width}v${height}H0z"/>${times(8, (i) => `<path d="M0 ${250 + i * 21}h${width}v${3 + i * 1.7}H0z"/>`)}</mask>
    <path fill="${sky[0]}" d="M0 ${horizon}h${width}v${height}H0z"/>
    <g stroke="${light}" stroke-width="2" opacity=".75">
      ${times(23, (i) => `<path d="M${middle + (i - 11) * 16} ${horizon}L${middle + (i - 11) * 118} ${height}"/>`)}
      ${times(9, (i) => `<path d="M0 ${horizon + 2 + i ** 2 * 3}h${width}"/>`)}
    </g>
    <path fill="url(#haze)" opacity=".45" d="M0 ${horizon - 60}h${width}v60H0z"/>`,
};

/*
 * Builds a sweet-shop cover look from three palettes and one layer of SVG markup returned as a
 * string. SVG paints in document order, so rays and clouds come first, two translucent discs then
 * brighten the middle, and the waves and confetti go over them. The confetti alone draws from
 * random; the rest follows from the palette.
 */
import { board, rays, times } from '../brush';
import type { Look } from './look';

const { width, height } = board;
const middle = board.width / 2;

export const candy: Look = {
  font: 'Chango',
  maxSize: 76,
  palettes: [
    {
      sky: ['#ffd1ec', '#ff9bd2', '#b77bff'],
      light: '#fff',
      emblem: ['#ffd1e8', '#ff4f9e', '#b5126b'],
      shade: '#fff0f8',
      title: ['#ffffff', '#ffd3ec'],
      outline: '#8a1c8c',
    },
    {
      sky: ['#c8fff1', '#7be3e8', '#5a9cff'],
      light: '#fff',
      emblem: ['#c9f4ff', '#2fa8f5', '#1451b8'],
      shade: '#f0fcff',
      title: ['#ffffff', '#cdf6ff'],
      outline: '#1a3f9c',
    },
    {
      sky: ['#fff3c2', '#ffc78a', '#ff7f9c'],
      light: '#fff',
      emblem: ['#ffe0a8', '#ff9a3d', '#c4450f'],
      shade: '#fff7e6',
      title: ['#ffffff', '#ffeac4'],
      outline: '#a8254f',
    },
  ],
  // The waves advance in four fixed steps of 120, reaching x 480 whatever width is. Each t mirrors
  // the previous control point, so crests near y 397 alternate with troughs near 443. A confetti
  // piece takes six draws: x, y, colour, angle and a separate pivot. As that pivot is not the
  // piece's own centre, the rotation also moves it away from its x and y.
  back: ({ light, sky }, random) => `
    ${rays(middle, 210, 14, light, 0.32)}
    ${times(4, (i) => `<g fill="${light}" opacity=".85" transform="translate(${[-30, 350, -10, 380][i]} ${[70, 110, 300, 330][i]})"><circle cx="40" cy="34" r="30"/><circle cx="76" cy="22" r="36"/><circle cx="112" cy="36" r="26"/><path d="M22 34h108v28H22z"/></g>`)}
    <circle cx="${middle}" cy="215" r="162" fill="${light}" opacity=".55"/>
    <circle cx="${middle}" cy="215" r="138" fill="${light}" opacity=".6"/>
    <path fill="${sky[2]}" d="M0 420q60-46 120 0t120 0 120 0 120 0v200H0z"/>
    <path fill="${light}" opacity=".35" d="M0 438q60-46 120 0t120 0 120 0 120 0v12q-60 44-120 0t-120 0-120 0-120 0z"/>
    ${times(40, () => `<rect x="${random() * width}" y="${random() * height}" width="15" height="5" rx="2.5" fill="${['#ff4f9e', '#ffd23f', '#37c8ff', '#7ddf64'][Math.floor(random() * 4)]}" transform="rotate(${random() * 180} ${random() * width} ${random() * height})"/>`)}`,
};

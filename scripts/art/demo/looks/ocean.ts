/*
 * Paints an underwater scene as SVG text: beams of light, a sea floor, weeds at both sides and
 * bubbles on top. The palettes run from a light sky[0] to a dark sky[2], and that darkest colour
 * serves for the floor and the weeds.
 */
import { board, gradient, ridge, times } from '../brush';
import type { Look } from './look';

const { width, height } = board;

export const ocean: Look = {
  font: 'Pirata One',
  maxSize: 104,
  palettes: [
    {
      sky: ['#7ff0e6', '#0d8fb0', '#052a55'],
      light: '#d8fff8',
      emblem: ['#fff3c0', '#f2b53a', '#a4560e'],
      shade: '#073a5c',
      title: ['#fffbe2', '#ffd978', '#d38a22'],
      outline: '#04203c',
    },
    {
      sky: ['#8fd3ff', '#2a5fc9', '#0c1646'],
      light: '#e5f5ff',
      emblem: ['#ffd6cf', '#f06a5a', '#96212c'],
      shade: '#101f5c',
      title: ['#ffffff', '#cfe9ff', '#86b6f0'],
      outline: '#080f33',
    },
    {
      sky: ['#b8ffce', '#1e9e83', '#06352f'],
      light: '#eafff0',
      emblem: ['#fdffff', '#a8dbe0', '#3f8291'],
      shade: '#074239',
      title: ['#fffff0', '#e6f59a', '#9cc04a'],
      outline: '#032620',
    },
  ],
  // Beams start 60 apart and end 96 apart, so they fan out. Weeds 0 to 4 grow from the left edge
  // inwards and 5 to 8 from the right one, which leaves the middle free. In their path, t mirrors
  // the random bend of q, so each stem curves back the other way without a kink.
  back: ({ light, sky }, random) => `
    <defs>${gradient('beam', [light, 'transparent'])}</defs>
    ${times(7, (i) => `<path fill="url(#beam)" opacity="${0.18 + random() * 0.25}" d="M${60 + i * 60} -10h${20 + random() * 30}L${i * 96 - 20} 480h-${50 + random() * 50}z"/>`)}
    ${ridge(random, 420, 70, sky[2], 7, false)}
    ${times(9, (i) => `<path fill="none" stroke="${sky[2]}" stroke-width="${9 + random() * 8}" stroke-linecap="round" d="M${(i < 5 ? i * 24 : width - (i - 5) * 26) + 4} ${height}q${-24 + random() * 48}-70 0-130t0-${60 + random() * 130}"/>`)}
    ${times(24, () => `<circle cx="${random() * width}" cy="${random() * 480}" r="${3 + random() * 12}" fill="${light}" fill-opacity=".14" stroke="${light}" stroke-opacity=".7" stroke-width="1.6"/>`)}`,
};

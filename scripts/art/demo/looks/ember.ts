/*
 * Builds a fiery cover look: a glowing core with rays, dark crags closing in from both sides, a
 * ridge and a bright jagged line, then sparks in front. The crags are painted after the core and
 * are slightly transparent, so some of its light shows through them.
 */
import { board, glow, rays, ridge, specks } from '../brush';
import type { Look } from './look';

const { width } = board;
const middle = board.width / 2;

export const ember: Look = {
  font: 'Metal Mania',
  maxSize: 98,
  palettes: [
    {
      sky: ['#120303', '#5c0f08', '#ff5a12'],
      light: '#ffb347',
      emblem: ['#fff0a8', '#ff9d1f', '#c2220a'],
      shade: '#3d0904',
      title: ['#fff7c9', '#ffc23a', '#f04a0c'],
      outline: '#250301',
    },
    {
      sky: ['#060714', '#2a1460', '#e0409c'],
      light: '#ff9ad5',
      emblem: ['#ffe3f5', '#ff6fbf', '#8f1a86'],
      shade: '#230c45',
      title: ['#fff', '#ffc4e6', '#f0559f'],
      outline: '#12052b',
    },
    {
      sky: ['#03100a', '#0d4a2c', '#a6e02a'],
      light: '#e8ff8a',
      emblem: ['#fbffd0', '#b8ea32', '#3f8c14'],
      shade: '#08331c',
      title: ['#fbffe0', '#d2f25a', '#6cb81c'],
      outline: '#021208',
    },
  ],
  // Closing the left crag returns the pen to 0 0, so the relative move that follows lands on the
  // top right corner. The right crag ends at a fixed x of 384, and the bright line's steps add up
  // to 480, so neither adapts fully to another width.
  back: ({ light, sky }, random) => `
    <defs>${glow('core', ['#fff', light, 'transparent'])}</defs>
    <circle cx="${middle}" cy="235" r="235" fill="url(#core)" opacity=".7"/>
    ${rays(middle, 235, 20, light, 0.12)}
    <path fill="${sky[0]}" d="M0 0v360l60-60 26 46 40-96L96 120l46-60L110 0zm${width} 0v350l-54-70-30 60-46-110 40-96-40-70L384 0z" opacity=".82"/>
    ${ridge(random, 430, 60, sky[0], 10)}
    <path fill="none" stroke="${light}" stroke-width="4" opacity=".9" d="M0 470l60-16 50 22 70-14 60 20 80-22 70 18 90-20"/>`,
  front: ({ light }, random) => specks(random, 90, { size: [0.8, 4.5], fill: light }),
};

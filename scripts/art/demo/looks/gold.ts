/*
 * Builds an ancient Egyptian cover look: a sun with rays above two pyramids and sand ridges, with
 * a column of symbols down each side in front. Back uses random for the ridges alone. Front is
 * fixed, and both columns are generated from the same list, so equal symbols face each other.
 */
import { board, emblem, glow, gradient, rays, ridge } from '../brush';
import type { Look } from './look';

const { width, height } = board;
const middle = board.width / 2;

/**
 * The front columns take 42 units on either side, so a larger room lets title lines come closer to
 * them.
 */
export const gold: Look = {
  font: 'Cinzel',
  weight: 900,
  maxSize: 84,
  room: 366,
  isUpperCase: true,
  palettes: [
    {
      sky: ['#2b1055', '#b0413e', '#ffb347'],
      light: '#ffe29a',
      emblem: ['#fff4b8', '#f3b52f', '#a35a0a'],
      shade: '#5b2a0a',
      title: ['#fffbe0', '#ffd45e', '#c77a12'],
      outline: '#3c1604',
    },
    {
      sky: ['#062c43', '#13707a', '#f4c95d'],
      light: '#fff0b0',
      emblem: ['#fff6c4', '#eebb3d', '#94600c'],
      shade: '#0c3f4d',
      title: ['#fffbe0', '#ffdb70', '#c98b1a'],
      outline: '#04202c',
    },
    {
      sky: ['#3a0a0a', '#9c2a14', '#f59a3c'],
      light: '#ffd98a',
      emblem: ['#fff0b5', '#f0a92a', '#8f4708'],
      shade: '#4a1407',
      title: ['#fff8dc', '#ffcb52', '#c26a0e'],
      outline: '#300a03',
    },
  ],
  // Each pyramid is a full triangle with a lighter one laid over it from the same tip, which reads
  // as the sunlit face. Coordinates without a letter after M are straight lines. The ridges come
  // last so that they paint over the pyramids.
  back: ({ light, sky }, random) => `
    <defs>${glow('ra', ['#fff', light, 'transparent'])}${gradient('lit', [light, sky[1]])}</defs>
    ${rays(middle, 220, 24, light, 0.16)}
    <circle cx="${middle}" cy="220" r="215" fill="url(#ra)" opacity=".85"/>
    <path fill="${sky[1]}" d="M-60 430 90 250 240 430z"/><path fill="url(#lit)" opacity=".6" d="M90 250 240 430H130z"/>
    <path fill="${sky[1]}" d="M250 430 400 230 560 430z"/><path fill="url(#lit)" opacity=".6" d="M400 230 560 430H440z"/>
    ${ridge(random, 440, 30, '#c9772a', 5, false)}
    ${ridge(random, 475, 26, '#8f4a17', 4, false)}`,
  // Runs once per column, with x as its left edge. The thin line belongs on the inner side: x 0
  // counts as false and puts it at 40, while the right column has it at x itself. Fourteen
  // symbols, 40 apart and centred 21 in, run from y 22 to 542, so a longer list reaches further
  // down.
  front: ({ light, outline }) => `
    ${[0, width - 42]
      .map(
        (x) => `
      <path fill="${outline}" opacity=".82" d="M${x} 0h42v${height}h-42z"/><path fill="${light}" d="M${x ? x : 40} 0h2v${height}h-2z"/>
      ${[
        'ankh',
        'eye-of-horus',
        'scarab-beetle',
        'pharoah',
        'djed-pillar',
        'ibis',
        'cobra',
        'ankh',
        'akhet',
        'horus',
        'egyptian-bird',
        'ankh',
        'eye-of-horus',
        'scarab-beetle',
      ]
        .map((name, index) => emblem(name, { x: x + 21, y: 22 + index * 40, size: 25 }, `fill="${light}" opacity=".8"`))
        .join('')}`,
      )
      .join('')}`,
};

/*
 * Paints a moonlit night as SVG text. back draws specks, a halo, a spotted moon and two ridges,
 * and front adds one nearer ridge. The ridges go from sky[2] at the far end to sky[0] at the near
 * one, from light to dark in these palettes, which is what gives the scene its depth.
 */
import { board, glow, ridge, specks, times } from '../brush';
import type { Look } from './look';

const middle = board.width / 2;

export const night: Look = {
  font: 'Cinzel Decorative',
  weight: 900,
  maxSize: 78,
  palettes: [
    {
      sky: ['#050a24', '#16306e', '#5a7fc2'],
      light: '#dfeaff',
      emblem: ['#fdfeff', '#b5cdf5', '#5673b8'],
      shade: '#122352',
      title: ['#ffffff', '#cfe0ff', '#86a5e6'],
      outline: '#0a1233',
    },
    {
      sky: ['#0b0524', '#3a1c72', '#a66ec6'],
      light: '#f7dcff',
      emblem: ['#fffaff', '#dfb9f5', '#8550b4'],
      shade: '#2a1259',
      title: ['#fff', '#efd3ff', '#b98ae0'],
      outline: '#160832',
    },
    {
      sky: ['#031a1f', '#0b4a50', '#59a59a'],
      light: '#e2fff4',
      emblem: ['#f9fffd', '#a9e2d4', '#3f8f84'],
      shade: '#07343a',
      title: ['#fff', '#cdf7ea', '#7cc9b6'],
      outline: '#031a1e',
    },
  ],
  // Each of the nine spots takes x, y and radius from random before the ridges are handed it, so
  // another number of spots also shifts the sequence that the ridges get.
  back: ({ sky, light }, random) => `
    ${specks(random, 130, { to: 330, size: [0.5, 2.2] })}
    <defs>${glow('halo', [light, 'transparent'])}${glow('moon', ['#fff', light])}</defs>
    <circle cx="${middle}" cy="205" r="260" fill="url(#halo)" opacity=".45"/>
    <circle cx="${middle}" cy="205" r="150" fill="url(#moon)"/>
    ${times(9, () => `<circle cx="${middle - 110 + random() * 220}" cy="${110 + random() * 190}" r="${5 + random() * 16}" fill="${sky[2]}" opacity=".16"/>`)}
    ${ridge(random, 400, 110, sky[2], 6)}
    ${ridge(random, 430, 90, sky[1], 8)}`,
  front: ({ sky }, random) => `${ridge(random, 505, 60, sky[0], 18)}`,
};

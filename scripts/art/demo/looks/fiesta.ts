/*
 * Builds a festival cover look: a sun wheel with coloured points behind, and strings of cut-paper
 * flags with confetti in front. Both layers take colours from one shared list. Back is fixed for a
 * given palette, while front spends its random draws on the confetti.
 */
import { board, glow, rays, times } from '../brush';
import type { Look } from './look';

const { width, height } = board;
const middle = width / 2;
/**
 * The wheel, flags and confetti all index this list with a literal 6, so its length and those
 * numbers must change together.
 */
const papers = ['#ff3d7f', '#ffb81c', '#1fb8a8', '#8a3ff0', '#ff6a2a', '#3aa0ff'];

export const fiesta: Look = {
  font: 'Rakkas',
  maxSize: 106,
  dusk: 0.5,
  company: ['maracas', 'rose'],
  palettes: [
    {
      sky: ['#e0185a', '#ff6a2a', '#ffc23a'],
      light: '#ffe23a',
      emblem: ['#ffffff', '#ffe9c0', '#ffb05a'],
      shade: '#7a0f4a',
      title: ['#ffffff', '#fff3a0'],
      outline: '#5c0a3c',
    },
    {
      sky: ['#0a8a8a', '#14c2a0', '#c9f25a'],
      light: '#f5ff7a',
      emblem: ['#fff0f5', '#ff5a9a', '#b00f5a'],
      shade: '#5a0c3a',
      title: ['#ffffff', '#fdffb0'],
      outline: '#054a50',
    },
    {
      sky: ['#5a1fb0', '#b02ac8', '#ff8a6a'],
      light: '#ffb0f0',
      emblem: ['#fffbd0', '#ffd21c', '#f0780a'],
      shade: '#4a1080',
      title: ['#ffffff', '#ffe0a0'],
      outline: '#300a6a',
    },
  ],
  // The 24 points are one triangle turned in steps of 15 degrees, and 24 is a multiple of six, so
  // the colours continue evenly where the circle closes. Each base lies 156 from the centre,
  // tucked under the disc of radius 162 painted next, and each tip reaches 194. The discs of 154
  // and 140 leave a light ring 14 wide.
  back: ({ light, outline }) => `
    ${rays(middle, 212, 22, light, 0.45)}
    <defs>${glow('sol', ['#fff', light, 'transparent'])}</defs>
    ${times(24, (i) => `<path fill="${papers[i % 6]}" stroke="${outline}" stroke-width="3" transform="rotate(${i * 15} ${middle} 212)" d="M${middle - 20} 56l20-38 20 38z"/>`)}
    <circle cx="${middle}" cy="212" r="162" fill="${outline}" opacity=".9"/><circle cx="${middle}" cy="212" r="154" fill="${light}"/><circle cx="${middle}" cy="212" r="140" fill="${outline}"/>
    <circle cx="${middle}" cy="212" r="150" fill="url(#sol)" opacity=".5"/>`,
  // The upper row has seven flags, and the sine lowers the middle one by 6 to follow the sagging
  // string. The second row keeps just its first and last flag, which leaves the centre clear. Its
  // colours are offset by two: flag 6 takes (6 + 2) % 6 = 2, the third colour.
  front: ({ outline }, random) => `
    ${[14, 66].map((y, row) => `<path stroke="#fff" stroke-width="2.5" fill="none" d="M-10 ${y - 12}q250 34 500 0"/>${times(7, (i) => (row && i > 0 && i < 6 ? '' : `<g transform="translate(${i * 70 - 4} ${y - 6 + 6 * Math.sin((i / 6) * Math.PI)})"><path fill="${papers[(i + row * 2) % 6]}" d="M0 0h62v44l-8 8-8-8-7 8-8-8-8 8-8-8-7 8-8-8z"/><g fill="${outline}" opacity=".55"><circle cx="31" cy="18" r="7"/><path d="M10 10l6 6-6 6-6-6zM52 10l6 6-6 6-6-6zM31 30l5 5-5 5-5-5z"/></g></g>`))}`).join('')}
    ${times(44, () => `<rect x="${random() * width}" y="${90 + random() * 460}" width="12" height="6" rx="2" fill="${papers[Math.floor(random() * 6)]}" transform="rotate(${random() * 180} ${random() * width} ${random() * height})"/>`)}`,
};

/*
 * Builds a wintry cover look: specks and a blurred aurora at the top, a cold glow, two ridges, a
 * translucent sheet and leaning ice shards, with larger specks in front. The specks, ridges and
 * shards share one random function, so an extra draw early on changes the shapes that come after
 * it. Gradients and the blur are defined first and used by id.
 */
import { board, glow, gradient, ridge, specks, times } from '../brush';
import type { Look } from './look';

const { width, height } = board;
const middle = width / 2;

export const frost: Look = {
  font: 'Cinzel',
  weight: 900,
  maxSize: 80,
  isUpperCase: true,
  dusk: 0.7,
  company: ['snowflake-2', 'crystal-growth'],
  palettes: [
    {
      sky: ['#04122e', '#1c5fa8', '#c9f1ff'],
      light: '#7dffd0',
      emblem: ['#ffffff', '#a9e4ff', '#3a86c8'],
      shade: '#0f3c72',
      title: ['#ffffff', '#d3f3ff', '#6fc0ee'],
      outline: '#06234a',
    },
    {
      sky: ['#140a35', '#5b46b8', '#f0d9ff'],
      light: '#ff9af0',
      emblem: ['#ffffff', '#dcc9ff', '#7d62d6'],
      shade: '#2d1c72',
      title: ['#ffffff', '#ece0ff', '#aa92f2'],
      outline: '#1a0d48',
    },
    {
      sky: ['#03211f', '#12807c', '#d7fff0'],
      light: '#c8ff6a',
      emblem: ['#fffdf0', '#ffd98a', '#c9812a'],
      shade: '#0c4a4a',
      title: ['#ffffff', '#d8fff2', '#7fd8c2'],
      outline: '#032e2e',
    },
  ],
  // Three aurora bands step down the sky while their opacity falls from 0.75 to 0.45. Shards 0 to
  // 5 start at the left edge and lean right; 6 to 11 mirror them. They shrink towards the middle:
  // shard 2 has x 36 and is 110 to 150 tall, while shard 5 is 20 to 60. The height must stay
  // positive, because the path writes its own minus sign before it. It is drawn once per shard
  // since both faces need the same tip, and the second face shares the first one's right edge.
  back: ({ sky, light }, random) => `
    ${specks(random, 60, { to: 260, size: [0.6, 2] })}
    <defs>${gradient('aurora', ['transparent', light, 'transparent'])}${glow('cold', ['#fff', 'transparent'])}<filter id="soft"><feGaussianBlur stdDeviation="9"/></filter></defs>
    <g fill="url(#aurora)" filter="url(#soft)">
      ${times(3, (i) => `<path opacity="${0.75 - i * 0.15}" d="M-20 ${60 + i * 46}C110 ${-30 + i * 60} 190 ${170 + i * 30} 300 ${60 + i * 30}S430 ${20 + i * 50} 510 ${100 + i * 24}V${250 + i * 30}C400 ${170 + i * 30} 330 ${280 + i * 10} 200 ${210 + i * 20}S60 ${260 + i * 10}-20 ${230 + i * 30}z"/>`)}
    </g>
    <circle cx="${middle}" cy="212" r="215" fill="url(#cold)" opacity=".6"/>
    ${ridge(random, 400, 130, sky[1], 6)}${ridge(random, 412, 90, '#eafaff', 9)}
    <path fill="${sky[1]}" opacity=".55" d="M0 404h${width}v${height}H0z"/>
    ${times(12, (i) => {
      const x = i < 6 ? i * 24 - 12 : width + 12 - (i - 6) * 24;
      const tall = 210 - Math.abs(i < 6 ? i : i - 6) * 30 - random() * 40;
      const lean = i < 6 ? 26 : -26;
      return `<path fill="#fff" fill-opacity=".55" d="M${x - 22} 470l${22 + lean}-${tall} ${22 - lean / 2} ${tall}z"/><path fill="${sky[1]}" fill-opacity=".5" d="M${x + lean} ${470 - tall}l${22 - lean / 2} ${tall}h-26z"/>`;
    })}`,
  front: (_, random) => specks(random, 70, { size: [1, 5] }),
};

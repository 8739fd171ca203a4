/*
 * Builds a comic-book cover look: halftone dots, three stacked jagged bursts and speed lines
 * behind, and a double frame in front. The bursts come from one helper that takes a random jitter
 * per spike, so the three shapes differ from each other. Back paints from the largest burst to the
 * smallest, since a later shape covers an earlier one.
 */
import { board, times } from '../brush';
import type { Look } from './look';

const { width, height } = board;
const middle = width / 2;

/**
 * Walks round the centre with two points per spike: even ones are jittered tips, odd ones fixed
 * notches. With radius 252, depth 66 and 15 spikes, points lie 12 degrees apart, notches sit at
 * 186 and tips between about 227 and 282. Depth must stay above a tenth of the radius, or the
 * shortest tips would fall inside the notches. The factor 0.92 flattens the burst vertically.
 */
const burst = (radius: number, depth: number, spikes: number, random: () => number) =>
  `M${Array.from({ length: spikes * 2 }, (_, i) => {
    const angle = (i * Math.PI) / spikes;
    const reach = i % 2 ? radius - depth : radius * (0.9 + random() * 0.22);
    return `${(middle + reach * Math.cos(angle)).toFixed(1)} ${(208 + reach * 0.92 * Math.sin(angle)).toFixed(1)}`;
  }).join('L')}Z`;

export const comic: Look = {
  font: 'Lilita One',
  maxSize: 104,
  isUpperCase: true,
  tilt: -5,
  dusk: 0,
  palettes: [
    {
      sky: ['#1c8cff', '#1c6af0', '#1238b0'],
      light: '#ffe11c',
      emblem: ['#ff8a7a', '#f0203c', '#b00a30'],
      shade: '#ffffff',
      title: ['#fffbe0', '#ffe11c'],
      outline: '#0c0c1c',
    },
    {
      sky: ['#ff4a6a', '#f0203c', '#a80a3a'],
      light: '#ffffff',
      emblem: ['#ffe95a', '#ffb81c', '#f07a0a'],
      shade: '#fffbe0',
      title: ['#ffffff', '#b8f0ff'],
      outline: '#160814',
    },
    {
      sky: ['#ffd21c', '#ffa51c', '#f0620a'],
      light: '#ffffff',
      emblem: ['#8affd8', '#14b8a0', '#0a6a74'],
      shade: '#ffffff',
      title: ['#ffffff', '#fff0a0'],
      outline: '#1c0c10',
    },
    {
      sky: ['#a05aff', '#7a2af0', '#42109a'],
      light: '#7affc0',
      emblem: ['#ffb8e8', '#ff3dae', '#a80f74'],
      shade: '#fff0fa',
      title: ['#ffffff', '#c0ffe0'],
      outline: '#120a24',
    },
  ],
  // Dot radius grows with distance from row 9, where it is 0; row 0 gets 10.35 and row 19 gets
  // 11.5. Odd rows shift by 14, half the spacing. Of the ten speed lines, the first five run right
  // from x 14 and the rest run left from the opposite edge, 30 to 74 long.
  back: ({ light, outline }, random) => `
    <g fill="#fff" opacity=".34">${times(20, (row) => times(18, (i) => `<circle cx="${i * 28 + (row % 2) * 14}" cy="${row * 28}" r="${Math.abs(row - 9) * 1.15}"/>`))}</g>
    <path fill="${outline}" d="${burst(262, 64, 15, random)}" transform="translate(6 9)"/>
    <path fill="${light}" stroke="${outline}" stroke-width="9" stroke-linejoin="round" d="${burst(252, 66, 15, random)}"/>
    <path fill="#fff" opacity=".9" d="${burst(178, 44, 15, random)}"/>
    <g stroke="${outline}" stroke-width="5" stroke-linecap="round">${times(10, (i) => `<path d="M${i < 5 ? 14 : width - 14} ${380 - (i % 5) * 16}h${(i < 5 ? 1 : -1) * (30 + random() * 44)}"/>`)}</g>`,
  // A stroke is centred on its path, so the white one covers the outer 10 units and the dark one
  // covers 8.5 to 13.5. The overlap leaves no gap between them.
  front: ({ outline }) =>
    `<rect x="5" y="5" width="${width - 10}" height="${height - 10}" fill="none" stroke="#fff" stroke-width="10"/><rect x="11" y="11" width="${width - 22}" height="${height - 22}" fill="none" stroke="${outline}" stroke-width="5"/>`,
};

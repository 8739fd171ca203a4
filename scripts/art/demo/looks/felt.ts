/*
 * Builds a card-table cover look: a staggered pattern of suits under a lamp, curved table lines,
 * two stacks of chips and a wooden rail. A helper draws each stack from a position, a count and a
 * colour. Random is called four times here, count before colour and left stack before right, so a
 * change in that order gives other stacks for the same sequence.
 */
import { board, emblem, glow, gradient, times } from '../brush';
import type { Look } from './look';

const { width, height } = board;
const middle = width / 2;

/**
 * Stacks chips upwards from y, 13 units apiece. They must be emitted bottom first, because each
 * chip has to paint over the top of the one below. The body is 12 deep, just under the step. With
 * y 336 and 7 chips, the top one lies at 258. The 13 and 20 dash pattern makes the white marks on
 * the rim.
 */
const chips = (x: number, y: number, count: number, color: string) =>
  times(
    count,
    (i) => `
    <g transform="translate(${x} ${y - i * 13})">
      <path fill="${color}" stroke="#000" stroke-opacity=".35" d="M-44 0v12a44 17 0 0 0 88 0V0z"/><path stroke="#fff" stroke-width="11" stroke-dasharray="13 20" fill="none" d="M-44 6a44 17 0 0 0 88 0"/>
      <ellipse rx="44" ry="17" fill="${color}" stroke="#fff" stroke-opacity=".5"/><ellipse rx="29" ry="11" fill="none" stroke="#fff" stroke-opacity=".85" stroke-width="2.5"/>
    </g>`,
  );

export const felt: Look = {
  font: 'Cinzel Decorative',
  weight: 900,
  maxSize: 70,
  dusk: 0.6,
  palettes: [
    {
      sky: ['#1f9a62', '#0c5c3c', '#04281c'],
      light: '#d8ffd0',
      emblem: ['#fffbea', '#f0d28a', '#b07a2a'],
      shade: '#0a3a26',
      title: ['#fffbe8', '#f5d894', '#c08a36'],
      outline: '#03201a',
    },
    {
      sky: ['#b82a3c', '#6a1020', '#28040a'],
      light: '#ffe0c0',
      emblem: ['#ffffff', '#ffe2c9', '#d8946a'],
      shade: '#4a0a16',
      title: ['#fff8ee', '#ffd0a8', '#d8844a'],
      outline: '#260408',
    },
    {
      sky: ['#2a62b8', '#123470', '#050f2a'],
      light: '#d0e8ff',
      emblem: ['#ffffff', '#d8e4ff', '#8aa2d8'],
      shade: '#0c2252',
      title: ['#ffffff', '#d8e8ff', '#94b4f0'],
      outline: '#040c24',
    },
    {
      sky: ['#3a3a44', '#1c1c24', '#08080c'],
      light: '#ffe6b0',
      emblem: ['#fff6d8', '#e8bc5a', '#9a6a1c'],
      shade: '#2a1c0a',
      title: ['#fffaea', '#f0cc7a', '#b8862c'],
      outline: '#0a0806',
    },
  ],
  // The 30 suits fill six rows of five, with odd rows shifted by 48, half a column. Adding the row
  // number moves the suit order on by two per row: item 7 is in row 1, column 2, at x 288 and y
  // 132, and is (7 + 1) % 4 = 0, spades. Stacks hold 3 to 7 chips. The string casts rely on random
  // staying below 1, as 1 would index past the four colours. The rail is 26 high at the sides but
  // 15 in the middle.
  back: ({ sky, light }, random) => `
    <defs>${glow('lamp', [light, 'transparent'])}${gradient('rail', ['#c9803a', '#5a2c10'])}</defs>
    <g fill="${sky[2]}" opacity=".35">${times(30, (i) => emblem(['spades', 'hearts', 'clubs', 'diamonds'][(i + Math.floor(i / 5)) % 4] as string, { x: 48 + (i % 5) * 96 + (Math.floor(i / 5) % 2) * 48, y: 40 + Math.floor(i / 5) * 92, size: 46 }))}</g>
    <circle cx="${middle}" cy="190" r="270" fill="url(#lamp)" opacity=".7"/>
    <g fill="none" stroke="#fff" stroke-opacity=".5" stroke-width="3"><path d="M-20 330Q${middle} 440 ${width + 20} 330M-20 346Q${middle} 456 ${width + 20} 346"/></g>
    ${chips(70, 336, 3 + Math.floor(random() * 5), ['#c81f3a', '#1c62c8', '#e0a01c', '#6a2ab0'][Math.floor(random() * 4)] as string)}
    ${chips(410, 336, 3 + Math.floor(random() * 5), ['#14805a', '#1c1c28', '#d8621c', '#1c8cc8'][Math.floor(random() * 4)] as string)}
    <path fill="url(#rail)" d="M0 ${height - 26}Q${middle} ${height - 4} ${width} ${height - 26}V${height}H0z"/>`,
};

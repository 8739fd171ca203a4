/*
 * Defines a look of gears, metal plates and rivets, as data plus two functions that return SVG
 * layers. It names no companion icons and no stage of its own, so a cover in this look shows one
 * upright emblem inside the round plate. The background also defines the `plate` gradient that the
 * front layer uses, so both must be in the same page.
 */
import { board, emblem, glow, gradient, specks, times } from '../brush';
import type { Look } from './look';

const { width, height } = board;
const middle = width / 2;

export const brass: Look = {
  font: 'Rye',
  maxSize: 74,
  room: 396,
  dusk: 0.7,
  palettes: [
    {
      sky: ['#3a2414', '#8a5428', '#1c0f08'],
      light: '#ffd89a',
      emblem: ['#d8fff2', '#5ac2a8', '#1c6a5c'],
      shade: '#0c3a34',
      title: ['#fff6de', '#f5c77a', '#b8762a'],
      outline: '#1c0e06',
    },
    {
      sky: ['#14282e', '#3a6a74', '#081418'],
      light: '#c9f5ff',
      emblem: ['#fff1d0', '#e8a552', '#94501c'],
      shade: '#3c1e0c',
      title: ['#f4fdff', '#a8dce6', '#4a98a8'],
      outline: '#06161a',
    },
    {
      sky: ['#2c1220', '#7a3450', '#14060e'],
      light: '#ffd0b0',
      emblem: ['#fff8d8', '#f0cf6a', '#a87a1c'],
      shade: '#4a2c0c',
      title: ['#fff2ea', '#ffbf9a', '#d8704a'],
      outline: '#1c0812',
    },
  ],
  // The x and y lists hold one entry for each of the seven gears, so a larger count needs more
  // positions. Each gear draws its size, 130 to 200, and then its turn. The circles are centred at
  // y 208, like the lone emblem, and the twelve rivets at radius 163 lie midway between the ring's
  // edges at 150 and 176.
  back: ({ sky, light }, random) => `
    <defs>${gradient('plate', ['#fff1bd', '#c98f3a', '#6a3c10', '#e0b060'])}${glow('lamp', ['#fff', light, 'transparent'])}${glow('dial', ['#fffbea', '#e8d2a0', '#a87a3a'])}</defs>
    ${times(7, (i) => emblem(i % 2 ? 'cog' : 'big-gear', { x: [30, 440, 90, 400, 10, 470, 240][i] as number, y: [70, 60, 330, 350, 210, 220, 20][i] as number, size: 130 + random() * 70, turn: random() * 60 }, `fill="${i % 3 ? sky[1] : 'url(#plate)'}" stroke="${sky[2]}" stroke-width="9" paint-order="stroke"`))}
    <circle cx="${middle}" cy="208" r="230" fill="url(#lamp)" opacity=".4"/>
    <circle cx="${middle}" cy="208" r="176" fill="url(#plate)" stroke="${sky[2]}" stroke-width="6"/>
    <circle cx="${middle}" cy="208" r="150" fill="${sky[2]}"/><circle cx="${middle}" cy="208" r="144" fill="${sky[1]}"/><circle cx="${middle}" cy="208" r="144" fill="url(#lamp)" opacity=".55"/>
    ${times(12, (i) => `<circle cx="${middle + 163 * Math.cos((i * Math.PI) / 6)}" cy="${208 + 163 * Math.sin((i * Math.PI) / 6)}" r="7" fill="#fff1bd" stroke="#6a3c10" stroke-width="2.5"/>`)}
    <path fill="${sky[2]}" opacity=".8" d="M0 400h${width}v${height}H0z"/>`,
  // Frames the left, right and bottom sides but not the top. The 14 rivets on each side run from y
  // 22 to 542, so the last still fits the height of 560.
  front: ({ light }, random) => `
    <path fill="none" stroke="url(#plate)" stroke-width="13" d="M7 0v${height}M${width - 7} 0v${height}M0 ${height - 7}h${width}"/>
    ${[7, width - 7].map((x) => times(14, (i) => `<circle cx="${x}" cy="${22 + i * 40}" r="4" fill="#fff1bd" stroke="#4c2a0a" stroke-width="1.5"/>`)).join('')}
    ${specks(random, 26, { from: 180, size: [1, 3.4], fill: light })}`,
};

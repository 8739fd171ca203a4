/*
 * Builds a cathedral cover look: a rose window of coloured panes between dark pillars with
 * candles, and bats, mist and specks in front. Back first covers the board in a dark colour, then
 * computes the panes ring by ring, and lays the frame, moonlight and pillars over them. Pane
 * colours and opacities are random, so the window differs between sequences while its geometry
 * stays the same.
 */
import { board, emblem, glow, specks, times } from '../brush';
import type { Look } from './look';

const { width, height } = board;
const middle = width / 2;

export const gothic: Look = {
  font: 'Pirata One',
  maxSize: 108,
  dusk: 0.95,
  palettes: [
    {
      sky: ['#12060f', '#3b0a1e', '#0c0408'],
      light: '#ff4a3a',
      emblem: ['#fff1e0', '#e0b6a0', '#8a4a44'],
      shade: '#3a0d16',
      title: ['#fff4e2', '#ff9a7a', '#d0271c'],
      outline: '#16040a',
    },
    {
      sky: ['#0a0818', '#2a1a5a', '#05040c'],
      light: '#9a7bff',
      emblem: ['#f5ffe0', '#b8e07a', '#4c8a2c'],
      shade: '#16320f',
      title: ['#fbf5ff', '#cfb2ff', '#8a54f0'],
      outline: '#0a0418',
    },
    {
      sky: ['#06120f', '#0f4038', '#030a08'],
      light: '#5affc0',
      emblem: ['#fff6d0', '#f0b64a', '#9a520f'],
      shade: '#40200a',
      title: ['#f6fff5', '#a5f0c0', '#2fb07a'],
      outline: '#020e0a',
    },
  ],
  back: ({ sky, light }, random) => {
    const glass = ['#c2263a', '#2c55c9', '#e0a02a', '#22895a', '#7a2fb0', '#d86a1c'];
    // Outlines one pane of a ring: out along angle a, round the outer arc, in along angle b and
    // back round the inner arc, which therefore needs the opposite sweep flag. With 16 panes each
    // spans 22.5 degrees. Both arcs are flagged as the short way round, which holds for more than
    // two panes per ring. Each pane draws a colour, then an opacity from 0.55 to 1.
    const petal = (i: number, count: number, from: number, to: number) => {
      const at = (angle: number, radius: number) =>
        `${(middle + radius * Math.cos(angle)).toFixed(1)} ${(208 + radius * Math.sin(angle)).toFixed(1)}`;
      const a = (i * 2 * Math.PI) / count;
      const b = ((i + 1) * 2 * Math.PI) / count;
      return `<path fill="${glass[Math.floor(random() * 6)]}" opacity="${0.55 + random() * 0.45}" d="M${at(a, from)}L${at(a, to)}A${to} ${to} 0 0 1 ${at(b, to)}L${at(b, from)}A${from} ${from} 0 0 0 ${at(a, from)}Z"/>`;
    };
    // Neighbouring rings share the radii 150 and 84, so they meet without a gap; change both uses
    // together. The frame, 16 wide at radius 214, covers 206 to 222 and hides the outer rim at
    // 212. Candles stand at 17, the middle of each 34-wide pillar, at y 356, 394 and 432, with
    // their halo 14 higher and painted first.
    return `
    <defs>${glow('moonlight', ['#fff', light, 'transparent'])}</defs>
    <path fill="${sky[2]}" d="M0 0h${width}v${height}H0z"/>
    <g stroke="#0a0508" stroke-width="7">
      ${times(16, (i) => petal(i, 16, 150, 212))}${times(12, (i) => petal(i, 12, 84, 150))}${times(8, (i) => petal(i, 8, 1, 84))}
    </g>
    <circle cx="${middle}" cy="208" r="214" fill="none" stroke="#2a2028" stroke-width="16"/><circle cx="${middle}" cy="208" r="222" fill="none" stroke="${light}" stroke-opacity=".35" stroke-width="2"/>
    <circle cx="${middle}" cy="208" r="190" fill="url(#moonlight)" opacity=".5"/>
    <path fill="${sky[2]}" opacity=".92" d="M0 0h34v${height}H0zM${width - 34} 0h34v${height}h-34z"/>
    ${[17, width - 17].map((x) => times(3, (i) => `<circle cx="${x}" cy="${342 + i * 38 - 14}" r="26" fill="url(#moonlight)" opacity=".45"/>${emblem('candle-flame', { x, y: 356 + i * 38, size: 48 }, 'fill="#ffe2a0"')}`)).join('')}`;
  },
  // Each bat takes four draws: x, y, size and a tilt within 20 degrees either way. The mist
  // ellipses are 180 wide but 96 apart, so they overlap, and the blur melts them into one band.
  front: ({ light }, random) => `
    ${times(5, () => emblem('evil-bat', { x: 40 + random() * 400, y: 36 + random() * 90, size: 30 + random() * 26, turn: random() * 40 - 20 }, 'fill="#0a0508" opacity=".85"'))}
    <defs><filter id="mist"><feGaussianBlur stdDeviation="16"/></filter></defs>
    <g filter="url(#mist)" fill="${light}" opacity=".28">${times(6, (i) => `<ellipse cx="${i * 96}" cy="${368 + random() * 30}" rx="90" ry="18"/>`)}</g>
    ${specks(random, 24, { from: 200, size: [1, 3], fill: light })}`,
};

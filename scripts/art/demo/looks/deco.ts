/*
 * Builds an art deco cover look: a fan of rays and a beaded medallion above a dark floor, framed
 * by stepped corner brackets. All of it is computed from the palette and the board size without
 * random, so a palette gives the same markup each time. The medallion's gradient is defined under
 * an id that the large circle then refers to.
 */
import { board, glow, times } from '../brush';
import type { Look } from './look';

const { width, height } = board;
const middle = board.width / 2;
/**
 * Top edge of the floor and of the first gold line. It lies above the fan's origin at y 430, so
 * the floor, painted later, covers the point where the rays meet.
 */
const horizon = 372;

export const deco: Look = {
  font: 'Limelight',
  maxSize: 84,
  palettes: [
    {
      sky: ['#0d1512', '#12362c', '#081310'],
      light: '#e9c46a',
      emblem: ['#fff2c4', '#e2b04a', '#9c6a1c'],
      shade: '#3b2a0d',
      title: ['#fff6d8', '#f0c765', '#b47d24'],
      outline: '#1a1206',
    },
    {
      sky: ['#16080c', '#551425', '#150609'],
      light: '#f0c987',
      emblem: ['#fff0d0', '#eab676', '#a05c2c'],
      shade: '#431520',
      title: ['#fff4de', '#f2c88c', '#b06c34'],
      outline: '#1c070c',
    },
    {
      sky: ['#070b18', '#16284f', '#050812'],
      light: '#d9c38a',
      emblem: ['#fffbe8', '#d8bf80', '#8c7135'],
      shade: '#14203d',
      title: ['#fffbe8', '#e4cd90', '#9c8040'],
      outline: '#060a16',
    },
  ],
  // The 31 rays stand 6 degrees apart from right to left, with even ones thicker and stronger. The
  // sine is subtracted because y grows downwards: ray 15 points straight up, from y 430 to -270.
  // The 48 beads sit 7.5 degrees apart on radius 152, midway between the rings at 158 and 146. The
  // floor is a full height tall and so runs past the bottom edge.
  back: ({ light, sky }) => `
    <g fill="none" stroke="${light}">
      ${times(31, (i) => `<path opacity="${i % 2 ? 0.28 : 0.7}" stroke-width="${i % 2 ? 1 : 2}" d="M${middle} 430L${middle + 700 * Math.cos((Math.PI * i) / 30)} ${430 - 700 * Math.sin((Math.PI * i) / 30)}"/>`)}
    </g>
    <defs>${glow('medal', [sky[1], sky[0]])}</defs>
    <circle cx="${middle}" cy="218" r="158" fill="url(#medal)" stroke="${light}" stroke-width="5"/>
    <circle cx="${middle}" cy="218" r="146" fill="none" stroke="${light}" stroke-width="1.5"/>
    ${times(48, (i) => `<circle cx="${middle + 152 * Math.cos((i * Math.PI) / 24)}" cy="${218 + 152 * Math.sin((i * Math.PI) / 24)}" r="1.6" fill="${sky[0]}"/>`)}
    <path fill="${sky[0]}" opacity=".9" d="M0 ${horizon}h${width}v${height}H0z"/>
    <path fill="${light}" d="M0 ${horizon}h${width}v3H0zm0 8h${width}v1.2H0z"/>`,
  // Each bracket starts at its own corner, measured from width and height, so the insets of 14 and
  // 24 hold on all four sides if the board changes size.
  front: ({ light }) => `
    <g fill="none" stroke="${light}">
      <path stroke-width="3" d="M14 60V14h46M${width - 60} 14h46v46M14 ${height - 60}v46h46M${width - 60} ${height - 14}h46v-46"/>
      <path stroke-width="1.5" d="M24 78V34h10V24h44M${width - 78} 24h44v10h10v44M24 ${height - 78}v44h10v10h44M${width - 78} ${height - 24}h44v-10h10v-44"/>
    </g>`,
};

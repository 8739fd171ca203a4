/*
 * Composes a scene in space as SVG text: blurred gas clouds, specks, a glowing core with rings, a
 * planet's rim at the bottom and a small moon. back draws all of that, and front scatters a few
 * larger specks over what comes between. Clouds, planet and moon take their tone from the emblem's
 * second colour, which ties the background to the icon.
 */
import { board, glow, gradient, specks, times } from '../brush';
import type { Look } from './look';

const { width, height } = board;
const middle = width / 2;

export const space: Look = {
  font: 'Lilita One',
  maxSize: 90,
  isUpperCase: true,
  dusk: 0.5,
  company: ['asteroid', 'falling-star'],
  palettes: [
    {
      sky: ['#05041a', '#241064', '#0a0630'],
      light: '#ff5ac8',
      emblem: ['#ffffff', '#9ae8ff', '#3a5fe0'],
      shade: '#161a5c',
      title: ['#7ad4ff', '#ffffff', '#3a46c8', '#c9d8ff'],
      outline: '#0a0838',
    },
    {
      sky: ['#03101a', '#0a4560', '#04182c'],
      light: '#3affc8',
      emblem: ['#fffbd0', '#ffc23a', '#e0561c'],
      shade: '#5a1c0a',
      title: ['#ffd25a', '#fffbe0', '#c85a1c', '#ffd9a0'],
      outline: '#04202c',
    },
    {
      sky: ['#160418', '#5a0f4a', '#1c0620'],
      light: '#ffa23a',
      emblem: ['#efffd0', '#9af04a', '#1f8a4a'],
      shade: '#0c3a24',
      title: ['#ff9ae0', '#ffffff', '#a02a8c', '#ffd0f2'],
      outline: '#24062c',
    },
    {
      sky: ['#06070f', '#1c2848', '#0a0d1c'],
      light: '#6aa0ff',
      emblem: ['#fff0f0', '#ff7a6a', '#b01c3a'],
      shade: '#4a0c20',
      title: ['#b0c4ff', '#ffffff', '#4a5a90', '#e0e8ff'],
      outline: '#080c20',
    },
  ],
  // light has to be unpacked before emblem, because it is the default for tone when an emblem has
  // a single colour. The planet's centre lies 190 below the board and its radius is 370, so a cap
  // of 180 shows, lit from its top edge. The rings grow from 190 to 258 while they get thinner and
  // fainter, and their stroke fades out at both ends. The moon's first draw picks a side, x 62 or
  // 418, which keeps it away from the middle.
  back: ({ sky, light, emblem: [, tone = light] }, random) => `
    <defs><filter id="gas"><feGaussianBlur stdDeviation="34"/></filter>${glow('planet', [tone, sky[1], sky[0]], 'cx=".5" cy="0" r="1"')}${glow('core', ['#fff', light, 'transparent'])}${gradient('ring', ['transparent', '#fff', 'transparent'], 'x1="0" y1="0" x2="1" y2="0"')}</defs>
    <g filter="url(#gas)">
      ${times(7, (i) => `<ellipse cx="${random() * width}" cy="${40 + random() * 340}" rx="${70 + random() * 110}" ry="${30 + random() * 60}" fill="${i % 2 ? light : tone}" opacity="${0.3 + random() * 0.35}" transform="rotate(${-30 + random() * 20} ${middle} 200)"/>`)}
    </g>
    ${specks(random, 160, { size: [0.5, 2.4] })}
    <circle cx="${middle}" cy="208" r="200" fill="url(#core)" opacity=".5"/>
    <g fill="none" stroke="url(#ring)" transform="rotate(-18 ${middle} 208)">
      ${times(3, (i) => `<ellipse cx="${middle}" cy="208" rx="${190 + i * 34}" ry="${52 + i * 13}" stroke-width="${4 - i}" opacity="${0.85 - i * 0.2}"/>`)}
    </g>
    <circle cx="${middle + (random() * 200 - 100)}" cy="${height + 190}" r="370" fill="url(#planet)" stroke="${tone}" stroke-opacity=".8" stroke-width="4"/>
    <circle cx="${random() > 0.5 ? 62 : 418}" cy="${70 + random() * 40}" r="${18 + random() * 14}" fill="${tone}" opacity=".85"/>`,
  front: ({ light }, random) => specks(random, 16, { to: 340, size: [2, 5], fill: light }),
};

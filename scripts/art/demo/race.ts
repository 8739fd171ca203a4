/*
 * Returns a page with one SVG of a neon road running towards a sunset, with coins and a spaceship
 * on it. The markup has no script: the bars and coins all wait at the horizon, and their data
 * attributes hold what is needed to move each one. The fixed seed drives the stars and the coins'
 * speeds.
 */
import { seededRandom } from '../../../demo-server/seededRandom';
import { emblem, glow, gradient, times } from './brush';

/** Video of a slide: a spaceship above a neon road at sunset. */
export const raceBoard = { width: 688, height: 224 };

const { width, height } = raceBoard;
const middle = width / 2;
/**
 * The sun spans y 16 to 160, and the ground painted from here covers its lower part. The sun's
 * last stripe ends at 98 + 4.7 = 102.7, just above this line.
 */
const horizon = 104;

export function racePage() {
  // Each of the 90 stars takes four draws, so the coins' speeds start at draw 361. Another number
  // of stars would change every speed.
  const random = seededRandom('race');
  // The road's dark surface and its glowing edges use the same corners, 12 from the middle at the
  // horizon and 190 at the bottom, so they must change together. The bars get the phases 0, 0.125
  // up to 0.875. Coins and ship sit in nested groups: the parent or child without a placement of
  // its own can be given a transform while the other keeps the position. The ship is squashed to
  // 0.6, which puts it at y 62 + 172 * 0.6 = 165.2.
  return `<!doctype html><style>*{margin:0}svg{display:block}</style>
<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">
  <defs>${gradient('sky', ['#12062e', '#4a1280', '#ff4fa0'])}${gradient('sun', ['#fff3a0', '#ffb03a', '#ff3d7f'])}${gradient('ground', ['#3b0f6e', '#0a0420'])}${glow('halo', ['#ffd23f', 'transparent'])}${gradient('body', ['#fffbe0', '#ffcf3a', '#e0601c'])}
    <filter id="glow" x="-30%" y="-30%" width="160%" height="160%"><feGaussianBlur stdDeviation="6" result="blur"/><feMerge><feMergeNode in="blur"/><feMergeNode in="SourceGraphic"/></feMerge></filter></defs>
  <path fill="url(#sky)" d="M0 0h${width}v${horizon}H0z"/>
  ${times(90, () => `<circle cx="${random() * width}" cy="${random() * 70}" r="${0.5 + random()}" fill="#fff" opacity="${random()}"/>`)}
  <circle cx="${middle}" cy="88" r="150" fill="url(#halo)" opacity=".5"/><circle cx="${middle}" cy="88" r="72" fill="url(#sun)"/>
  <clipPath id="disc"><circle cx="${middle}" cy="88" r="73"/></clipPath>
  <g clip-path="url(#disc)">${times(5, (i) => `<path fill="#b8348c" d="M0 ${62 + i * 9}h${width}v${1.5 + i * 0.8}H0z"/>`)}</g>
  <path fill="#2a0a52" d="M0 ${horizon}V70l40-18 36 22 50-34 44 40 40-16 60 40zM${width} ${horizon}V64l-46-14-40 26-44-32-50 36-36-14-50 38z"/>
  <path fill="url(#ground)" d="M0 ${horizon}h${width}v${height}H0z"/>
  <g stroke="#ff5fd0" stroke-width="1.6" opacity=".8">${times(27, (i) => `<path d="M${middle + (i - 13) * 14} ${horizon}L${middle + (i - 13) * 96} ${height}"/>`)}</g>
  <g stroke="#ff9df5" stroke-width="1.800">${times(8, (i) => `<path data-road="${i / 8}" d="M0 ${horizon}h${width}"/>`)}</g>
  <path fill="#0a0420" d="M${middle - 12} ${horizon}h24L${middle + 190} ${height}h-380z" opacity=".85"/>
  <path fill="none" stroke="#5af0ff" stroke-width="3" filter="url(#glow)" d="M${middle - 12} ${horizon}L${middle - 190} ${height}M${middle + 12} ${horizon}L${middle + 190} ${height}"/>
  ${times(14, (i) => `<g transform="translate(${middle + (i % 2 ? 1 : -1) * 34} ${horizon})"><g data-speed="${random()}" data-side="${i % 2 ? 1 : -1}" data-laps="${1 + (i % 3)}">${emblem('two-coins', { x: 0, y: 0, size: 30 }, 'fill="#ffcf3a" stroke="#7a3a08" stroke-width="1.500" paint-order="stroke"')}</g></g>`)}
  <g id="ship"><g transform="translate(0 62) scale(1 .6)">${emblem('spaceship', { x: middle, y: 172, size: 158 }, 'fill="url(#body)" stroke="#2a0a52" stroke-width="7" paint-order="stroke" filter="url(#glow)"')}</g></g>
</svg>`;
}

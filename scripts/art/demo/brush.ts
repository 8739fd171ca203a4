/*
 * Returns pieces of SVG markup as strings, for a page template to join into one drawing.
 * Coordinates are in board units, with y growing downwards. Random shapes draw their numbers from
 * the generator the caller passes in, so the order of calls affects the picture.
 */
import gameIcons from '@iconify-json/game-icons/icons.json';
import type { Random } from '../../../demo-server/seededRandom';

/** Size of a game's cover. The app may crop its edges slightly. */
export const board = { width: 480, height: 560 };

export const times = (count: number, draw: (index: number) => string) =>
  Array.from({ length: count }, (_, index) => draw(index)).join('');

const icons = gameIcons.icons as Record<string, { body: string } | undefined>;

/** An icon of the icon set, centred at a point. */
export function emblem(
  name: string,
  { x, y, size, turn = 0 }: { x: number; y: number; size: number; turn?: number },
  attributes = '',
) {
  const body = icons[name]?.body;
  if (!body) throw new Error(`Unknown emblem: ${name}`);
  // Transforms apply from right to left: the centre of the 512-unit icon moves to the origin, then
  // it is scaled, turned and placed. A size of 256 gives a scale of 0.5.
  const place = `translate(${x} ${y}) rotate(${turn}) scale(${size / 512}) translate(-256 -256)`;
  // A fill on the icon's own paths would win over the group's, so it is removed to let
  // `attributes` colour them.
  return `<g ${attributes}><g transform="${place}">${body.replaceAll('fill="currentColor"', '')}</g></g>`;
}

export const gradient = (id: string, colors: readonly string[], direction = 'x1="0" y1="0" x2="0" y2="1"') =>
  `<linearGradient id="${id}" ${direction}>${stops(colors)}</linearGradient>`;

export const glow = (id: string, colors: readonly string[], place = 'cx=".5" cy=".5" r=".5"') =>
  `<radialGradient id="${id}" ${place}>${stops(colors)}</radialGradient>`;

/**
 * Spreads the colours evenly: three give offsets 0, 0.5 and 1. Pass at least two, as a single one
 * would divide zero by zero.
 */
const stops = (colors: readonly string[]) =>
  colors.map((color, index) => `<stop offset="${index / (colors.length - 1)}" stop-color="${color}"/>`).join('');

/** Rays from a point to the edges. */
export function rays(x: number, y: number, count: number, fill: string, opacity: number) {
  // Each ray fills half a step and leaves the other half empty. The 900-unit radius exceeds the
  // cover's diagonal of about 738.
  const step = (2 * Math.PI) / count;
  const at = (angle: number) => `${x + 900 * Math.cos(angle)} ${y + 900 * Math.sin(angle)}`;
  return times(
    count,
    (index) =>
      `<path fill="${fill}" opacity="${opacity}" d="M${x} ${y}L${at(index * step)}L${at((index + 0.5) * step)}Z"/>`,
  );
}

/** Small dots, spread randomly over a part of the cover. */
export function specks(
  random: Random,
  count: number,
  {
    from = 0,
    to = board.height,
    size = [1, 3],
    fill = '#fff',
  }: { from?: number; to?: number; size?: [number, number]; fill?: string },
) {
  return times(count, () => {
    const x = (random() * board.width).toFixed(1);
    const y = (from + random() * (to - from)).toFixed(1);
    // Squaring favours small dots: with sizes 1 to 3, a draw of 0.5 gives a radius of 1.5.
    const r = (size[0] + random() ** 2 * (size[1] - size[0])).toFixed(1);
    return `<circle cx="${x}" cy="${y}" r="${r}" fill="${fill}" opacity="${(0.25 + random() * 0.75).toFixed(2)}"/>`;
  });
}

/** A silhouette of hills or waves, from edge to edge and down to the bottom. */
export function ridge(random: Random, height: number, relief: number, fill: string, peaks = 6, isSharp = true) {
  const step = board.width / peaks;
  // Odd points are peaks, 55 to 100% of the relief above `height`; even ones are dips at 11 to
  // 20%. The extra point reaches the right edge.
  const points = Array.from(
    { length: peaks + 1 },
    (_, index) => [index * step, height - (index % 2 ? 1 : 0.2) * relief * (0.55 + random() * 0.45)] as const,
  );
  const line = isSharp
    ? points.map(([x, y]) => `L${x} ${y}`).join('')
    : points.map(([x, y], index) => (index ? `S${x - step / 2} ${y} ${x} ${y}` : `L${x} ${y}`)).join('');
  return `<path fill="${fill}" d="M0 ${board.height}${line}L${board.width} ${board.height}Z"/>`;
}

/*
 * Draws a line picture of a satellite with planets, a rocket and stars, in a single colour of the
 * theme. The path data is put together once, when the module loads, and the component only strokes
 * it, without a fill.
 */
import { Path, Svg } from '@/ui/svg';
import { useColorTheme } from '@/ui/theme';

/**
 * The pieces can be joined without a separator because each begins with an absolute `M`. Circles
 * consist of two half arcs: `M157 188m-4 0a4 4 0 1 0 8 0a4 4 0 1 0-8 0` starts at x = 153, goes
 * round to 161 and back.
 */
const SATELLITE = [
  // Body
  'M137 74h40a6 6 0 0 1 6 6v56a6 6 0 0 1-6 6h-40a6 6 0 0 1-6-6V80a6 6 0 0 1 6-6Z',
  'M131 92h52M131 124h52M149 108h16',
  // Solar panels
  'M131 108h-14M183 108h14',
  'M59 86h58v44H59zM78.3 86v44M97.6 86v44M59 108h58',
  'M197 86h58v44h-58zM216.3 86v44M235.6 86v44M197 108h58',
  // Dish and receiver
  'M157 142v9M129 151h56a28 22 0 0 1-56 0ZM157 173v11',
  'M157 188m-4 0a4 4 0 1 0 8 0a4 4 0 1 0-8 0',
  // Antenna
  'M157 74V58M157 54m-4 0a4 4 0 1 0 8 0a4 4 0 1 0-8 0',
  'M143 60a14 14 0 0 1 0-14M171 60a14 14 0 0 0 0-14M135 65a24 24 0 0 1 0-24M179 65a24 24 0 0 0 0-24',
].join('');

const PLANETS = [
  // Planet with a ring
  'M49 34m-17 0a17 17 0 1 0 34 0a17 17 0 1 0-34 0',
  'M33 40c-9 6-14 11-12 14c3 4 18-1 34-11s26-21 23-25c-2-3-8-2-17 2',
  // Planet with craters
  'M268 182m-24 0a24 24 0 1 0 48 0a24 24 0 1 0-48 0',
  'M259 173m-5 0a5 5 0 1 0 10 0a5 5 0 1 0-10 0M277 186m-7 0a7 7 0 1 0 14 0a7 7 0 1 0-14 0M262 194h2',
  // Moon
  'M222 24m-8 0a8 8 0 1 0 16 0a8 8 0 1 0-16 0',
].join('');

const ROCKET = [
  'M66 158c10 5 15 15 13 28l-20 12l-20-12c-2-13 3-23 13-28c4-2 10-2 14 0Z',
  'M59 172m-6 0a6 6 0 1 0 12 0a6 6 0 1 0-12 0',
  'M39 180l-11 12l2 12l13-8M79 180l11 12l-2 12l-13-8M52 202l7 14l7-14',
].join('');

/**
 * Each pair is the centre of a star. [112, 22] becomes `M112 22m-6 0h12M112 22m0-6v12`, a cross
 * from 106 to 118 across and from 16 to 28 down.
 */
const STARS = [
  [112, 22],
  [282, 58],
  [22, 92],
  [122, 190],
  [212, 176],
  [286, 118],
]
  .map(([x, y]) => `M${x} ${y}m-6 0h12M${x} ${y}m0-6v12`)
  .join('');

export function SatelliteDrawing() {
  const stroke = useColorTheme('brand-color-3-500');
  return (
    <Svg
      width={309}
      height={220}
      viewBox="0 0 309 220"
      fill="none"
      stroke={stroke}
      strokeWidth={2.5}
      strokeLinecap="round"
      strokeLinejoin="round"
      aria-hidden
    >
      <Path d={SATELLITE} />
      <Path d={PLANETS} />
      <Path d={ROCKET} />
      <Path d={STARS} />
    </Svg>
  );
}

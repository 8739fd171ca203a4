/*
 * Draws two single-colour pictures from SVG path strings that are put together once, when the
 * module loads. The helpers at the top return closed subpaths, which the scenes join into one long
 * path. `Drawing` fills that path by the even-odd rule, so a shape inside another one cuts a hole,
 * and a third one inside the hole is filled again. Shapes that overlap by accident would therefore
 * erase each other.
 */
import { Path, Svg } from '@/ui/svg';
import { useColorTheme } from '@/ui/theme';

/**
 * Two half circles, because an arc that ends where it starts draws nothing. A pair with radii 56
 * and 53 leaves a ring 3 units wide.
 */
const drawCircle = (x: number, y: number, r: number) =>
  `M${x - r} ${y}a${r} ${r} 0 1 0 ${2 * r} 0a${r} ${r} 0 1 0 ${-2 * r} 0Z`;
/**
 * The control point of each side lies one unit from the centre, which bends the sides inwards and
 * leaves four thin points.
 */
const drawSparkle = (x: number, y: number, r: number) =>
  `M${x} ${y - r}q1 ${r - 1} ${r} ${r}q${1 - r} 1 ${-r} ${r}q-1 ${1 - r} ${-r} ${-r}q${r - 1} -1 ${r} ${-r}Z`;
/**
 * `y` is the flat base. The second subpath starts 3 units above it and cuts out the inside, so
 * only an outline remains.
 */
const drawCloud = (x: number, y: number) =>
  `M${x} ${y}a9 9 0 0 1 4-17a15 15 0 0 1 28-3a11 11 0 0 1 14 20ZM${x + 1} ${y - 3}h44a8 8 0 0 0-12-14a12 12 0 0 0-23 2a6 6 0 0 0-9 12Z`;
/**
 * `y` is the top edge of a bar 3 units high. Its round ends reach 1.5 units beyond `x` and `x +
 * width`.
 */
const drawLine = (x: number, y: number, width: number) =>
  `M${x} ${y}h${width}a1.5 1.5 0 0 1 0 3h${-width}a1.5 1.5 0 0 1 0-3Z`;

/** A sad gaming chip that spreads its arms. */
const CHIP = [
  drawCircle(155, 76, 56),
  drawCircle(155, 76, 53),
  // The notches of its rim.
  ...Array.from({ length: 8 }, (_, notch) => {
    const pointAt = (turn: number, r: number) => {
      // `turn` counts in eighths of the circle: for notch 0, 0.3 and 0.7 give 13.5 and 31.5
      // degrees.
      const angle = ((notch + turn) * Math.PI) / 4;
      return `${(155 + r * Math.cos(angle)).toFixed(1)} ${(76 + r * Math.sin(angle)).toFixed(1)}`;
    };
    // The notch lies between the radii 53 and 43, in the empty band of the rim, so it comes out
    // filled.
    return `M${pointAt(0.3, 53)}L${pointAt(0.3, 43)}L${pointAt(0.7, 43)}L${pointAt(0.7, 53)}Z`;
  }),
  drawCircle(155, 76, 42),
  drawCircle(155, 76, 40),
  drawCircle(141, 68, 4),
  drawCircle(169, 68, 4),
  // Brows, mouth, a tear.
  'M132 59l12-5l1 3l-12 5ZM178 59l-12-5l-1 3l12 5Z',
  'M138 97a18 15 0 0 1 34 0l-3 1a15 12 0 0 0-28 0Z',
  'M177 75q6 9 0 12q-6-3 0-12Z',
  // Arms with open hands, and feet.
  'M101 84q-18 2-28-12l3-2q9 12 25 11ZM75 73l-9-2l1-3l6 1l-3-7l3-1l3 7l3-6l3 1l-4 9Z',
  'M209 84q18 2 28-12l-3-2q-9 12-25 11ZM235 73l9-2l-1-3l-6 1l3-7l-3-1l-3 7l-3-6l-3 1l4 9Z',
  'M139 130h3v18h-12v-3h9ZM171 130h-3v18h12v-3h-9Z',
].join('');

const SAD_SCENE = [
  CHIP,
  drawCloud(12, 62),
  drawCloud(252, 44),
  drawSparkle(78, 24, 8),
  drawSparkle(236, 104, 7),
  drawSparkle(40, 104, 6),
  drawSparkle(282, 84, 5),
  drawLine(84, 150, 142),
  drawLine(58, 150, 14),
  drawLine(238, 150, 22),
  drawLine(112, 159, 60),
  drawLine(184, 159, 12),
].join('');

/** A box with its lid, a ribbon down the middle and a bow on top. */
function drawParcel(x: number, bottom: number, width: number, height: number) {
  const middle = x + width / 2;
  const top = bottom - height;
  // Each side panel ends 5 units from the middle. With `x` 66 and `width` 58, the panels span 66
  // to 90 and 100 to 124, and the ribbon 92 to 98. The inner cutouts need a `width` above 22 and a
  // `height` above 20.
  const half = width / 2 - 5;
  return [
    `M${x} ${top + 14}h${half}v${height - 14}h${-half}ZM${x + 3} ${top + 17}v${height - 20}h${half - 6}v${20 - height}Z`,
    `M${middle + 5} ${top + 14}h${half}v${height - 14}h${-half}ZM${middle + 8} ${top + 17}v${height - 20}h${half - 6}v${20 - height}Z`,
    `M${middle - 3} ${top + 14}h6v${height - 14}h-6Z`,
    `M${x - 4} ${top}h${width + 8}v12h${-width - 8}ZM${x - 1} ${top + 3}v6h${width + 2}v-6Z`,
    `M${middle} ${top - 1}q-24 0-20-13q8-9 20 9q12-18 20-9q4 13-20 13ZM${middle - 3} ${top - 4}q-9-13-13-9q-2 7 13 9ZM${middle + 3} ${top - 4}q9-13 13-9q2 7-13 9Z`,
  ].join('');
}

/**
 * The lids stick out 4 units on both sides, so neighbouring parcels need more than 8 units between
 * them.
 */
const GIFTS_SCENE = [
  drawParcel(66, 128, 58, 50),
  drawParcel(134, 128, 54, 68),
  drawParcel(198, 128, 50, 42),
  drawParcel(22, 128, 32, 26),
  drawCloud(10, 62),
  drawCloud(252, 40),
  drawSparkle(132, 22, 7),
  drawSparkle(222, 52, 8),
  drawSparkle(276, 92, 6),
  drawLine(14, 130, 258),
  drawLine(280, 130, 14),
].join('');

interface DrawingProps {
  width: number;
  height: number;
  path: string;
}

function Drawing({ width, height, path }: DrawingProps) {
  const fill = useColorTheme('brand-color-3-500');
  return (
    <Svg width={width} height={height} viewBox={`0 0 ${width} ${height}`} aria-hidden>
      <Path d={path} fill={fill} fillRule="evenodd" />
    </Svg>
  );
}

export const NotAllowedGiftsImage = () => <Drawing width={310} height={165} path={SAD_SCENE} />;
export const NoGiftsImage = () => <Drawing width={309} height={142} path={GIFTS_SCENE} />;

import { Circle, Path, Rect, Svg } from '@/ui/svg';

const RED = '#FF513A';
const VIOLET = '#8054DF';
const YELLOW = '#FFD23A';
const GREY = '#C8C9C9';

/** Creates the SVG path of a hexagon around a centre. */
const createHexagonPath = (x: number, y: number, radius: number) => {
  const half = radius / 2;
  const height = radius * 0.87;
  return `M${x - radius} ${y}l${half}-${height}h${radius}l${half} ${height}l-${half} ${height}h-${radius}z`;
};

interface Drawing {
  width: number;
  height: number;
  hexagons: string[];
  plates: { x: number; y: number; width: number; height: number; fill: string }[];
  /** Small crosses and strokes. */
  strokes: string;
  rings: [x: number, y: number][];
}

const threeOffers: Drawing = {
  width: 145,
  height: 128,
  hexagons: [createHexagonPath(90, 20, 22), createHexagonPath(20, 104, 22)],
  plates: [
    { x: 74, y: 44, width: 71, height: 41, fill: YELLOW },
    { x: 20, y: 4, width: 71, height: 41, fill: RED },
    { x: 10, y: 58, width: 71, height: 41, fill: VIOLET },
  ],
  strokes: 'M104 14h8m-4-4v8M122 100h8m-4-4v8M4 34h8m-4-4v8M100 112l10-8M128 28l8-6M26 112l10-8',
  rings: [
    [134, 12],
    [88, 106],
    [8, 112],
  ],
};

const twoOffers: Drawing = {
  width: 145,
  height: 124,
  hexagons: [createHexagonPath(104, 24, 24), createHexagonPath(50, 98, 24)],
  plates: [
    { x: 12, y: 3, width: 96, height: 55, fill: RED },
    { x: 48, y: 48, width: 96, height: 55, fill: VIOLET },
  ],
  strokes: 'M118 18h8m-4-4v8M14 80h8m-4-4v8M112 44l10-8M24 108l10-8M132 52l8-6',
  rings: [
    [134, 30],
    [8, 100],
  ],
};

/** Backgrounds for the names of the welcome offers: three if `isTriple`, otherwise two. */
export function RegistrationBannerIcon({ isTriple }: { isTriple: boolean }) {
  const { width, height, hexagons, plates, strokes, rings } = isTriple ? threeOffers : twoOffers;
  return (
    <Svg width={width} height={height} viewBox={`0 0 ${width} ${height}`} fill="none">
      {hexagons.map((path) => (
        <Path key={path} d={path} fill={GREY} />
      ))}
      {plates.map((plate) => (
        <Rect key={plate.fill} rx={4} {...plate} />
      ))}
      <Path d={strokes} stroke="#FFFFFF" strokeWidth={2} strokeLinecap="round" opacity={0.3} />
      {rings.map(([x, y]) => (
        <Circle key={`${x} ${y}`} cx={x} cy={y} r={3} stroke="#FFFFFF" strokeWidth={2} opacity={0.3} />
      ))}
    </Svg>
  );
}

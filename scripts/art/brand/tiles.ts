/*
 * Draws four tiles as SVG text, from small functions that each return the markup of one object at
 * a given place. The objects take their gradients and shadow by id from one shared block of
 * definitions, which is put in front of every drawing at the end. SVG has no depth, so whatever
 * comes later in a string covers what came before. Only the football needs real geometry: it is
 * computed in three dimensions and then flattened.
 */
import { icons } from '@iconify-json/ph';

/** Pictures of the landing page's tiles, 203 x 176. The left side is free for the title. */

type Point = [number, number, number];

const linear = (id: string, colors: string[], to = 'x2="0" y2="1"') =>
  `<linearGradient id="${id}" x1="0" y1="0" ${to}>${stops(colors)}</linearGradient>`;
const radial = (id: string, colors: string[]) =>
  `<radialGradient id="${id}" cx=".36" cy=".3" r=".8">${stops(colors)}</radialGradient>`;
/**
 * Spreads the colours evenly: four of them stand at 0, 1/3, 2/3 and 1. At least two are needed, as
 * a single one would divide zero by zero.
 */
const stops = (colors: string[]) =>
  colors.map((color, index) => `<stop offset="${index / (colors.length - 1)}" stop-color="${color}"/>`).join('');

/**
 * The ids are what the drawings name in url(#...), so renaming one here leaves its shapes without
 * their fill or shadow.
 */
const definitions = `<defs>
  ${radial('ball', ['#FFFFFF', '#F1E9E2', '#B9A99B', '#6F6259'])}
  ${radial('gloss', ['#FFFFFF00', '#00000022', '#000000A0'])}
  ${linear('gold', ['#FFE9A8', '#F0B51C', '#A9700D'])}
  ${linear('goldSide', ['#A9700D', '#F7CD47', '#A9700D'], 'x2="1" y2="0"')}
  ${linear('ember', ['#F2A06B', '#D86927', '#8E3F14'])}
  ${linear('emberDark', ['#B65D28', '#6B2E10'])}
  ${linear('card', ['#FFFFFF', '#E9DED4'])}
  ${linear('reel', ['#8F8175', '#FFFFFF', '#FFFFFF', '#8F8175'])}
  ${linear('leaf', ['#5FB37C', '#298049', '#154A28'])}
  ${linear('sky', ['#9CCBF2', '#549FDD', '#2B618F'])}
  ${linear('night', ['#4A403A', '#1F1B18'])}
  <filter id="shade" x="-30%" y="-30%" width="160%" height="160%">
    <feDropShadow dx="0" dy="5" stdDeviation="5" flood-opacity=".45"/>
  </filter>
</defs>`;

/**
 * Centres an icon, drawn on a grid of 256, on the given point: size 26 at (110, 30) starts at (97,
 * 17). Setting `color` as well colours shapes that are filled with currentColor.
 */
const icon = (name: string, x: number, y: number, size: number, fill: string) =>
  `<g transform="translate(${x - size / 2} ${y - size / 2}) scale(${size / 256})" fill="${fill}" color="${fill}">${icons.icons[name]?.body}</g>`;

/** A football. Its seams are the edges of a truncated icosahedron. */
function football(x: number, y: number, radius: number) {
  const golden = (1 + Math.sqrt(5)) / 2;
  const unit = ([a, b, c]: Point): Point => {
    const length = Math.hypot(a, b, c);
    return [a / length, b / length, c / length];
  };
  // Turns the ball by 0.5 radians about the vertical axis, then by 0.35 about the horizontal one.
  // Afterwards the third coordinate is the depth, positive towards the viewer.
  const turn = ([a, b, c]: Point): Point => {
    const [s, t] = [0.5, 0.35];
    const [d, e] = [a * Math.cos(s) - c * Math.sin(s), a * Math.sin(s) + c * Math.cos(s)];
    return [d, b * Math.cos(t) - e * Math.sin(t), b * Math.sin(t) + e * Math.cos(t)];
  };
  // The twelve corners of an icosahedron, on a sphere of radius 1. Each becomes the centre of a
  // dark patch.
  const corners = [-1, 1]
    .flatMap((s) =>
      [-golden, golden].flatMap((g): Point[] => [
        [0, s, g],
        [s, g, 0],
        [g, 0, s],
      ]),
    )
    .map((corner) => turn(unit(corner)));

  // Goes part of the way in a straight line and then back out to the sphere, so that seams bulge
  // with the ball.
  const mix = (from: Point, to: Point, share: number) =>
    unit(from.map((value, axis) => value + ((to[axis] ?? 0) - value) * share) as Point);
  const line = (from: Point, to: Point) => Array.from({ length: 9 }, (_, step) => mix(from, to, step / 8));
  // Points on the back are moved to the edge.
  const place = ([a, b, c]: Point) => {
    // For a point at the back with a = 0.3 and b = 0.4, the distance from the centre is 0.5, so it
    // is doubled to (0.6, 0.8), which lies on the outline.
    const out = c < 0 ? 1 / Math.hypot(a, b) : 1;
    return `${(x + a * out * radius).toFixed(1)} ${(y + b * out * radius).toFixed(1)}`;
  };
  const path = (points: Point[]) => `M${points.map(place).join('L')}`;

  let seams = '';
  let patches = '';
  for (const corner of corners) {
    // Finds the five corners joined to this one by an edge. On this sphere edges are about 1.05
    // long and the next distance is about 1.70, so 1.1 separates them; the corner itself is at 0.
    const near = corners.filter((other) => {
      const distance = Math.hypot(...corner.map((value, axis) => value - (other[axis] ?? 0)));
      return distance > 0 && distance < 1.1;
    });
    // Cutting every edge at its thirds leaves the middle third as the seam between two light
    // patches. It starts and ends exactly at the tips of the dark ones.
    for (const other of near) {
      const seam = line(mix(corner, other, 1 / 3), mix(corner, other, 2 / 3));
      // One point in front is enough, so seams that cross the outline aren't dropped.
      if (seam.some(([, , depth]) => depth > 0)) seams += path(seam);
    }
    // A patch reaches about 20 degrees from its centre, and the sine of that is about 0.34. With a
    // centre deeper than -0.35, no part of it is in front.
    if (corner[2] < -0.35) continue;
    const [first, ...others] = near;
    if (!first) continue;
    // Puts the five neighbours in order around the corner by stepping to the nearest one left. In
    // their unsorted order the patch's outline would cross itself.
    const ring = [first];
    while (others.length) {
      const last = ring.at(-1) as Point;
      others.sort(
        (a, b) =>
          Math.hypot(...a.map((v, i) => v - (last[i] ?? 0))) - Math.hypot(...b.map((v, i) => v - (last[i] ?? 0))),
      );
      ring.push(others.shift() as Point);
    }
    // Joins the cut points of successive neighbours; the remainder leads from the last back to the
    // first.
    const edge = ring.flatMap((other, index) =>
      line(mix(corner, other, 1 / 3), mix(corner, ring[(index + 1) % ring.length] as Point, 1 / 3)),
    );
    patches += `${path(edge)}Z`;
  }
  // The gloss comes last, so that it darkens seams and patches towards the rim as well.
  return `<g filter="url(#shade)"><circle cx="${x}" cy="${y}" r="${radius}" fill="url(#ball)"/></g>
    <path d="${seams}" fill="none" stroke="#5E5750" stroke-width="1.4"/>
    <path d="${patches}" fill="#2F2B2A" stroke="#2F2B2A" stroke-linejoin="round"/>
    <circle cx="${x}" cy="${y}" r="${radius}" fill="url(#gloss)"/>`;
}

/**
 * The origin is near the middle of the card's lower edge, so cards with angles of -20, 0 and 20
 * fan out as if held in a hand.
 */
function card(x: number, y: number, angle: number, rank: string, suit: string, color: string) {
  return `<g transform="translate(${x} ${y}) rotate(${angle})" filter="url(#shade)">
    <rect x="-33" y="-92" width="66" height="94" rx="7" fill="url(#card)"/>
    <text x="-26" y="-71" font-family="Georgia, Liberation Serif" font-weight="700" font-size="19" fill="${color}">${rank}</text>
    ${icon(suit, -19, -60, 14, color)}${icon(suit, 4, -38, 46, color)}
  </g>`;
}

/**
 * `face` is the id of a gradient, but `side` is a colour. The side is 8 high, so a second chip
 * drawn 9 higher looks stacked on the first.
 */
function chip(x: number, y: number, size: number, face: string, side: string) {
  // The tag is left open: the callers add fill and stroke and close it.
  const ring = (radius: number) => `<ellipse cx="${x}" cy="${y}" rx="${radius}" ry="${radius * 0.42}"`;
  return `<g filter="url(#shade)">
    <path d="M${x - size} ${y}v8a${size} ${size * 0.42} 0 0 0 ${2 * size} 0v-8Z" fill="${side}"/>
    <path d="M${x - size} ${y + 4}a${size} ${size * 0.42} 0 0 0 ${2 * size} 0" fill="none" stroke="#FFF6EE" stroke-width="8" stroke-dasharray="${size * 0.24} ${size * 0.42}"/>
  </g>
  ${ring(size)} fill="url(#${face})"/>
  ${ring(size * 0.85)} fill="none" stroke="#FFF6EE" stroke-width="${size * 0.2}" stroke-dasharray="${size * 0.3} ${size * 0.4}"/>
  ${ring(size * 0.62)} fill="url(#${face})" stroke="#FFF6EE" stroke-width="1.2"/>`;
}

/**
 * The darker circle, shifted right and down, shows as the coin's thickness.
 */
const coin = (x: number, y: number, size: number) => `<g filter="url(#shade)">
  <circle cx="${x + 1.5}" cy="${y + 2.5}" r="${size}" fill="#8A5A0A"/><circle cx="${x}" cy="${y}" r="${size}" fill="url(#gold)"/>
  <circle cx="${x}" cy="${y}" r="${size * 0.76}" fill="none" stroke="#A9700D" stroke-width="1.3"/></g>
  ${icon('star-fill', x, y, size * 1.05, '#A9700D')}`;

const reel = (x: number, symbol: string) =>
  `<rect x="${x}" y="56" width="35" height="62" rx="4" fill="url(#reel)"/>${symbol}`;
const seven = (x: number) => `<text x="${x + 17}" y="102" text-anchor="middle" font-family="Georgia, Liberation Serif"
  font-weight="700" font-style="italic" font-size="44" fill="#CA483F" stroke="#7A1F18" stroke-width=".8">7</text>`;

/**
 * The keys become the tiles' names, and the theme's index loads pictures with these same names.
 */
const drawings = {
  'supermain-card-sport': `${football(124, 92, 62)}${coin(56, 140, 15)}`,

  'supermain-card-live-dealers': `${card(100, 152, -20, 'K', 'heart-fill', '#CA483F')}
    ${card(116, 148, 0, 'A', 'spade-fill', '#1F1B18')}${card(132, 152, 20, 'Q', 'club-fill', '#1F1B18')}
    ${chip(92, 150, 27, 'ember', '#8E3F14')}${chip(150, 152, 24, 'leaf', '#154A28')}${chip(150, 143, 24, 'sky', '#2B618F')}`,

  'supermain-card-casino': `<g filter="url(#shade)">
      <path d="M186 60v44a9 9 0 0 1-9 9h-9" fill="none" stroke="url(#goldSide)" stroke-width="7"/>
      <circle cx="186" cy="52" r="11" fill="url(#ember)"/>
      <path d="M48 50A62 40 0 0 1 172 50V146a12 12 0 0 1-12 12H60a12 12 0 0 1-12-12Z" fill="url(#ember)"/>
    </g>
    <path d="M48 124H172V146a12 12 0 0 1-12 12H60a12 12 0 0 1-12-12Z" fill="url(#emberDark)"/>
    <rect x="48" y="48" width="124" height="78" rx="9" fill="url(#gold)"/><rect x="53" y="53" width="114" height="68" rx="6" fill="url(#night)"/>
    ${reel(55, seven(55))}${reel(92.5, seven(92.5))}${reel(130, seven(130))}
    ${icon('star-fill', 110, 30, 26, '#F7CD47')}
    <rect x="82" y="136" width="56" height="11" rx="5.5" fill="url(#gold)"/>`,

  'supermain-card-bonuses': `<g filter="url(#shade)">
      <path d="M62 86H166V150a8 8 0 0 1-8 8H70a8 8 0 0 1-8-8Z" fill="url(#leaf)"/>
      <path d="M62 86H166V98H62Z" fill="#00000040"/>
    </g>
    <rect x="102" y="86" width="24" height="72" fill="url(#gold)"/>
    <g filter="url(#shade)"><rect x="54" y="62" width="120" height="28" rx="6" fill="url(#leaf)"/></g>
    <rect x="102" y="62" width="24" height="28" fill="url(#gold)"/>
    <g fill="url(#gold)" stroke="#A9700D" stroke-width="1" filter="url(#shade)">
      <path d="M114 62C96 62 68 56 70 38C72 22 96 26 114 62Z"/><path d="M114 62C132 62 160 56 158 38C156 22 132 26 114 62Z"/>
      <rect x="104" y="50" width="20" height="16" rx="6"/>
    </g>
    ${coin(52, 144, 16)}${coin(176, 138, 19)}${coin(158, 152, 14)}`,
};

export const tiles = Object.entries(drawings).map(([name, drawing]) => ({ name, drawing: definitions + drawing }));

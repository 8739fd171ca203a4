/** The brand's emblem and name as SVG, static and animated. All pictures of the theme are made from them. */

export const page = '#2F2B2A';

const gradient = (id: string, [x1, y1, x2, y2]: number[], colors: string[]) =>
  `<linearGradient id="${id}" x1="${x1}" y1="${y1}" x2="${x2}" y2="${y2}">${colors
    .map((color, index) => `<stop offset="${index / (colors.length - 1)}" stop-color="${color}"/>`)
    .join('')}</linearGradient>`;

export const definitions = `<defs>
  ${gradient('ember', [0, 0, 1, 1], ['#F2A06B', '#D86927', '#A04C1C'])}
  <clipPath id="lines"><path d="M-99 -6H999V66H-99Z"/></clipPath>
  ${gradient('sand', [1, 0, 0, 1], ['#F7E3D2', '#DFC7B4', '#A98B74'])}
</defs>`;

/** The emblem's three triangles from left to right, on a grid of 100. */
export const parts = [
  { path: 'M2 12H28L50 50V88Z', rich: 'url(#ember)', flat: '#D86927' },
  { path: 'M34 12H50V40Z', rich: '#76B2E4', flat: '#76B2E4' },
  { path: 'M50 12H66L50 40Z', rich: '#4F8D61', flat: '#4F8D61' },
  { path: 'M98 12H72L50 50V88Z', rich: 'url(#sand)', flat: '#DFC7B4' },
];

export const emblem = parts.map(({ path, rich }) => `<path d="${path}" fill="${rich}"/>`).join('');
export const flatEmblem = parts.map(({ path, flat }) => `<path d="${path}" fill="${flat}"/>`).join('');

/**
 * The letters after the emblem, which stands for the first letter of "VELMORA". They are strokes 12 wide, from 0 to 60
 * in height; a clip path cuts off what exceeds that.
 */
const letters = [
  { path: 'M38 0H0V60H38M0 30H34', width: 38 },
  { path: 'M0 -9V60H36', width: 36 },
  { path: 'M0 69V-9M58 69V-9M-1.2 -10L29 36L59.2 -10', width: 58 },
  { path: 'M30 0A30 30 0 1 0 30 60A30 30 0 1 0 30 0Z', width: 60 },
  { path: 'M0 69V0H24A17 17 0 0 1 24 34H0M21 34L46 70', width: 42 },
  { path: 'M-3 72L29 -2L61 72M12 44H46', width: 60 },
];

const gap = 21;
const nameWidth = letters.reduce((width, letter) => width + letter.width + gap, 0);

/** The name without its first letter. `look` returns attributes for each letter. */
function name(look: (index: number) => string = () => '') {
  let x = gap;
  const drawn = letters
    .map(({ path, width }, index) => {
      const letter = `<g transform="translate(${x} 0)"><path d="${path}" ${look(index)}/></g>`;
      x += width + gap;
      return letter;
    })
    .join('');
  return `<g fill="none" stroke="#F3E6DA" stroke-width="12" clip-path="url(#lines)">${drawn}</g>`;
}

/** The complete logo, 462 x 113. */
export function logo(mark = emblem, look?: (index: number) => string) {
  return `<g transform="scale(1.12)">${mark}</g>
    <g transform="translate(106 20.1) scale(${350 / nameWidth})">${name(look)}</g>`;
}

import { type HtmlElement, isEmpty } from './readHtml';
import { readDeclarations } from './readStyle';

const toLetters = (place: number): string =>
  place > 0 ? toLetters(Math.floor((place - 1) / 26)) + String.fromCharCode(97 + ((place - 1) % 26)) : '';

const numerals = Object.entries({
  m: 1000,
  cm: 900,
  d: 500,
  cd: 400,
  c: 100,
  xc: 90,
  l: 50,
  xl: 40,
  x: 10,
  ix: 9,
  v: 5,
  iv: 4,
  i: 1,
});

/** Returns an empty string for numbers that Roman numerals can't express. */
function toRoman(place: number): string {
  if (place > 3999) return '';
  const [numeral, value] = numerals.find(([, value]) => value <= place) ?? [];
  return numeral && value ? numeral + toRoman(place - value) : '';
}

/** Number formats of ordered lists, by `type` attribute or `list-style-type`. */
const formats: Record<string, (place: number) => string> = {
  a: toLetters,
  'lower-alpha': toLetters,
  'lower-latin': toLetters,
  i: toRoman,
  'lower-roman': toRoman,
  A: (place) => toLetters(place).toUpperCase(),
  'upper-alpha': (place) => toLetters(place).toUpperCase(),
  'upper-latin': (place) => toLetters(place).toUpperCase(),
  I: (place) => toRoman(place).toUpperCase(),
  'upper-roman': (place) => toRoman(place).toUpperCase(),
};

/** Returns the marker of each list item ("•", "1.", "a."), by the item's id. */
export function markersOf({ tag, attributes, children }: HtmlElement) {
  const declarations = readDeclarations(attributes);
  const kind = declarations.get('list-style-type') ?? declarations.get('list-style') ?? attributes.type ?? '';
  const start = Number(attributes.start || 1);
  const first = Number.isSafeInteger(start) ? start : 1;
  const format = (place: number) => `${formats[kind]?.(place) || place}.`;

  const items = children.filter((child) => 'tag' in child && child.tag === 'li' && !isEmpty(child));
  return new Map(items.map(({ id }, index) => [id, kind === 'none' ? '' : tag === 'ul' ? '•' : format(first + index)]));
}

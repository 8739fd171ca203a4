import { type HtmlElement, isEmpty } from './readHtml';
import { readDeclarations } from './readStyle';

const ALPHABET = 'abcdefghijklmnopqrstuvwxyz';

/** Converts 1 to "a", 26 to "z", 27 to "aa". */
function toLetters(place: number): string {
  if (place <= 0) return '';
  const index = place - 1;
  return toLetters(Math.floor(index / ALPHABET.length)) + ALPHABET[index % ALPHABET.length];
}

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
export function getMarkers({ tag, attributes, children }: HtmlElement) {
  const declarations = readDeclarations(attributes);
  const kind = declarations.get('list-style-type') ?? declarations.get('list-style') ?? attributes.type ?? '';
  const start = Number(attributes.start || 1);
  const firstPlace = Number.isSafeInteger(start) ? start : 1;

  const getMarker = (place: number) => {
    if (kind === 'none') return '';
    if (tag === 'ul') return '•';
    return `${formats[kind]?.(place) || place}.`;
  };
  const shownItems = children.filter((child) => 'tag' in child && child.tag === 'li' && !isEmpty(child));
  return new Map(shownItems.map(({ id }, index) => [id, getMarker(firstPlace + index)]));
}

import { type HtmlElement, isEmpty } from './readHtml';
import { readDeclarations } from './readStyle';

const letters = (place: number): string =>
  place > 0 ? letters(Math.floor((place - 1) / 26)) + String.fromCharCode(97 + ((place - 1) % 26)) : '';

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

/** Empty beyond what the numerals are made for. */
function roman(place: number): string {
  if (place > 3999) return '';
  const [numeral, value] = numerals.find(([, value]) => value <= place) ?? [];
  return numeral && value ? numeral + roman(place - value) : '';
}

/** Legal texts refer to their clauses by these. */
const counts: Record<string, (place: number) => string> = {
  a: letters,
  'lower-alpha': letters,
  'lower-latin': letters,
  i: roman,
  'lower-roman': roman,
  A: (place) => letters(place).toUpperCase(),
  'upper-alpha': (place) => letters(place).toUpperCase(),
  'upper-latin': (place) => letters(place).toUpperCase(),
  I: (place) => roman(place).toUpperCase(),
  'upper-roman': (place) => roman(place).toUpperCase(),
};

/** What stands before each item of a list, by the item's id. */
export function markersOf({ tag, attributes, children }: HtmlElement) {
  const declarations = readDeclarations(attributes);
  const kind = declarations.get('list-style-type') ?? declarations.get('list-style') ?? attributes.type ?? '';
  const start = Number(attributes.start || 1);
  const first = Number.isSafeInteger(start) ? start : 1;
  const count = (place: number) => `${counts[kind]?.(place) || place}.`;

  const items = children.filter((child) => 'tag' in child && child.tag === 'li' && !isEmpty(child));
  return new Map(items.map(({ id }, index) => [id, kind === 'none' ? '' : tag === 'ul' ? '•' : count(first + index)]));
}

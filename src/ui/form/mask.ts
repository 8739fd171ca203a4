import { toLatinDigits } from '@/core/language/toLatinDigits';

/** A template such as "99/aa" ("9" is a digit, "a" a letter), or a fixed character or pattern for each position. */
export type Mask = (string | RegExp)[] | string;

const placeholders: Record<string, RegExp> = { 9: /\d/, a: /[A-Za-z]/ };

export const CPF_MASK = '999.999.999-99';

export function applyMask(mask: Mask | undefined, text: string) {
  if (!mask) return text;
  const positions =
    typeof mask === 'string' ? [...mask].map((character) => placeholders[character] ?? character) : mask;
  const patterns = positions.filter((position) => typeof position !== 'string');
  const remaining = [...toLatinDigits(text)].filter((character) => patterns.some((pattern) => pattern.test(character)));
  let masked = '';
  /** Fixed characters that wait for the next typed one. */
  let fixed = '';
  for (const position of positions) {
    if (typeof position === 'string') {
      fixed += position;
      continue;
    }
    const character = remaining.shift();
    if (!character) break;
    // After a deletion in the middle, the rest may no longer fit the mask. It then stays unformatted.
    if (!position.test(character)) return [masked, character, ...remaining].join('').slice(0, positions.length);
    masked += fixed + character;
    fixed = '';
  }
  return masked;
}

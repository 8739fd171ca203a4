/**
 * One entry for each place, a fixed character or a pattern for one typed character; or a template, in which "9" is a
 * digit, "a" a letter and everything else fixed.
 */
export type Mask = (string | RegExp)[] | string;

const placeholders: Record<string, RegExp> = { 9: /\d/, a: /[A-Za-z]/ };

export const CPF_MASK = '999.999.999-99';

/** Brings a typed text into the mask's form. A fixed character appears with the first one typed after it. */
export function applyMask(mask: Mask | undefined, text: string) {
  if (!mask) return text;
  const places = typeof mask === 'string' ? [...mask].map((place) => placeholders[place] ?? place) : mask;
  const typed = [...text];
  let masked = '';
  let fixed = '';
  for (const place of places) {
    if (typeof place === 'string') {
      fixed += place;
      if (typed[0] === place) typed.shift();
      continue;
    }
    while (typed[0] && !place.test(typed[0])) typed.shift();
    const character = typed.shift();
    if (!character) break;
    masked += fixed + character;
    fixed = '';
  }
  return masked;
}

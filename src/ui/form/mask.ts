/**
 * An array of fixed characters and patterns, one for each position. Or a template in which "9" stands for a digit and "a"
 * for a letter.
 */
export type Mask = (string | RegExp)[] | string;

const placeholders: Record<string, RegExp> = { 9: /\d/, a: /[A-Za-z]/ };

export const CPF_MASK = '999.999.999-99';

/** Applies a mask to a text. Fixed characters are added together with the next typed one. */
export function applyMask(mask: Mask | undefined, text: string) {
  if (!mask) return text;
  const positions =
    typeof mask === 'string' ? [...mask].map((character) => placeholders[character] ?? character) : mask;
  const typed = [...text];
  let masked = '';
  let fixed = '';
  for (const position of positions) {
    if (typeof position === 'string') {
      fixed += position;
      if (typed[0] === position) typed.shift();
      continue;
    }
    while (typed[0] && !position.test(typed[0])) typed.shift();
    const character = typed.shift();
    if (!character) break;
    masked += fixed + character;
    fixed = '';
  }
  return masked;
}

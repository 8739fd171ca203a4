/**
 * The format of a field's text. Either a template such as "99/aa", in which "9" stands for a digit and "a" for a letter, or
 * an array with a fixed character or a pattern for each position.
 */
export type Mask = (string | RegExp)[] | string;

const placeholders: Record<string, RegExp> = { 9: /\d/, a: /[A-Za-z]/ };

export const CPF_MASK = '999.999.999-99';

/** Applies a mask to a text. Fixed characters are added only when a typed character follows them. */
export function applyMask(mask: Mask | undefined, text: string) {
  if (!mask) return text;
  const positions =
    typeof mask === 'string' ? [...mask].map((character) => placeholders[character] ?? character) : mask;
  const remaining = [...text];
  let masked = '';
  /** Fixed characters that wait for the next typed one. */
  let fixed = '';
  for (const position of positions) {
    if (typeof position === 'string') {
      fixed += position;
      if (remaining[0] === position) remaining.shift();
      continue;
    }
    // Skips characters that don't match the pattern.
    while (remaining[0] && !position.test(remaining[0])) remaining.shift();
    const character = remaining.shift();
    if (!character) break;
    masked += fixed + character;
    fixed = '';
  }
  return masked;
}

import { toLatinDigits } from '@/core/language/toLatinDigits';

/** Removes spaces and surplus digits from a typed code. Authenticator apps show codes in groups, such as "499 514". */
export const parseOneTimeCode = (text: string, length: number) =>
  toLatinDigits(text).replace(/\s/g, '').slice(0, length);

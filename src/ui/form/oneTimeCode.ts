import { toLatinDigits } from '@/core/locale/toLatinDigits';

/** A typed code as the server takes it: authenticators show theirs in two groups, such as "499 514". */
export const oneTimeCode = (text: string, length: number) => toLatinDigits(text).replace(/\s/g, '').slice(0, length);

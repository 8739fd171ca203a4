/** Lower case without accents, for searches: many players don't type accents on a phone. */
export const simplify = (text: string) => text.normalize('NFD').replace(/\p{M}/gu, '').toLowerCase();

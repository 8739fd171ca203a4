/*
 * Makes up random results for live tables. `generators` holds one function per kind of table that
 * shows results, and both exports read it: `hasResults` tells whether a kind has an entry, and
 * `nextRound` runs it. Adding a generator is therefore enough to give another kind results.
 */
import type { TableKind } from './tables';

/**
 * The red pockets of a roulette wheel. The other numbers from 1 to 36 are black, and 0 is green.
 */
export const redNumbers = [1, 3, 5, 7, 9, 12, 14, 16, 18, 19, 21, 23, 25, 27, 30, 32, 34, 36];
const colors = { red: '#b3261e', black: '#1b1b1b', green: '#1f7a4d', blue: '#1f4e8c', gold: '#b07a12' };

/**
 * Picks with equal chance for each position, so repeating a value in the list raises its odds. The
 * list must not be empty: the cast would hide the undefined that results.
 */
const oneOf = <T>(list: readonly T[]) => list[Math.floor(Math.random() * list.length)] as T;

/** A result as shown on a table's card. */
export interface Result {
  value: string;
  color: string;
}

/** Generates a result, for the kinds of tables that show results. */
const generators: Partial<Record<TableKind, () => Result>> = {
  roulette: () => {
    // 0 to 36, a wheel with a single zero.
    const value = Math.floor(Math.random() * 37);
    // Zero is tested first, because it isn't in `redNumbers` and would otherwise come out black.
    return {
      value: String(value),
      color: value === 0 ? colors.green : redNumbers.includes(value) ? colors.red : colors.black,
    };
  },
  // P and B are listed twice and T once, which gives chances of 2 in 5, 2 in 5 and 1 in 5.
  baccarat: () =>
    oneOf([
      { value: 'P', color: colors.blue },
      { value: 'B', color: colors.red },
      { value: 'P', color: colors.blue },
      { value: 'B', color: colors.red },
      { value: 'T', color: colors.green },
    ]),
  tvshows: () => {
    // 1 and 2 appear twice among the eight entries, so each comes up in 2 of 8 rounds on average,
    // and each other value in 1 of 8.
    const value = oneOf(['1', '1', '2', '2', '5', '10', '20', '★']);
    return { value, color: value === '★' ? colors.gold : colors.blue };
  },
};

export const hasResults = (kind: TableKind) => kind in generators;

/**
 * Wraps the generated result in an array, as one round is a list of results. For a kind without a
 * generator, the fallback `[]` is flattened away and the round is an empty list instead of one
 * holding undefined.
 */
export const nextRound = (kind: TableKind): Result[] => [generators[kind]?.() ?? []].flat();

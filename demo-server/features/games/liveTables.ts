/*
 * Simulates the live tables of the demo. `openTables` builds a fresh state for each entry of
 * `tables`, with starting values derived from the entry's index and random results from
 * `nextRound`. `playRound` then changes such a state in place, so whoever holds the object sees
 * the new numbers without fetching it again. Which optional parts a table has is settled when it
 * opens: later rounds update results and free seats only where they already exist.
 */
import { hasResults, nextRound, type Result } from './results';
import { type Table, tables } from './tables';

/** The current state of a table. */
export interface LiveTable {
  table: Table;
  categories: string[];
  /** Last results, the newest first. Empty for kinds of tables that don't show results. */
  results: Result[][];
  players: number;
  /**
   * Only set for blackjack tables. 0 means that the table is full, while undefined means that
   * seats aren't counted.
   */
  freeSeats?: number;
  isOnline: boolean;
}

const resultCount = 10;
const seats = 7;

export const openTables = () =>
  tables.map((table, index): LiveTable => {
    const { kind } = table;
    // The index spreads the values without randomness: index 5 gets 12 + (185 % 160) = 37 players
    // and, at a blackjack table, 5 % 7 = 5 free seats. Players start between 12 and 171.
    return {
      table,
      categories: index % 3 === 0 ? [kind, 'top'] : [kind],
      results: hasResults(kind) ? Array.from({ length: resultCount }, () => nextRound(kind)) : [],
      players: 12 + ((index * 37) % 160),
      freeSeats: kind === 'blackjack' ? index % seats : undefined,
      isOnline: true,
    };
  });

export function playRound(live: LiveTable) {
  if (!live.isOnline) return;
  // A whole number from -4 to 4. It moves the players and the free seats alike.
  const drift = Math.round(Math.random() * 8 - 4);
  live.players = Math.max(3, live.players + drift);
  // An empty list marks a table without results and must stay empty. Otherwise the new result goes
  // first and the oldest of the ten drops out, so the length stays at `resultCount`.
  if (live.results.length > 0) live.results = [nextRound(live.table.kind), ...live.results.slice(0, resultCount - 1)];
  // Compares with undefined because 0 is a valid count. `Math.sign` limits the change to one seat
  // a round: a drift of -3 turns 4 free seats into 3, and 0 stays 0.
  if (live.freeSeats !== undefined) live.freeSeats = Math.min(seats, Math.max(0, live.freeSeats + Math.sign(drift)));
}

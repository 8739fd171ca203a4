type Records<Game> = Record<string, Game>;

/** The map with the games merged into it. It takes plain records: a reducer's draft of each would cost far more. */
export function mergeGames<Game extends { gid: string }>(records: Records<Game>, games: Game[]) {
  const merged = { ...records };
  for (const game of games) {
    // Without an id it can't be found again.
    if (game.gid) mergeGame(merged, game);
  }
  return merged;
}

/** The newer record's fields win, what it lacks stays, and what it repeats keeps its identity: no card draws anew. */
export function mergeGame<Game extends { gid: string }>(records: Records<Game>, game: Game) {
  const stored = records[game.gid];
  // A record that has lost keys takes three times the memory of its copy.
  records[game.gid] = stored ? mergeFields(stored, game) : { ...game };
}

export function mergeFields<Game extends object>(stored: Game, newer: object): Game {
  const changes = Object.entries(newer).filter(([key, value]) => !isSame(stored[key as keyof Game], value));
  return changes.length > 0 ? { ...stored, ...Object.fromEntries(changes) } : stored;
}

/** New ids are added at the end, known ones keep their places. */
export function mergeIds(ids: string[] = [], games: { gid: string }[] = []) {
  return [...new Set([...ids, ...getGamesGids(games)])];
}

export const getGamesGids = (games: { gid: string }[]) => games.map(({ gid }) => gid);

/** Of plain data. */
function isSame(a: unknown, b: unknown): boolean {
  if (a === b) return true;
  if (!a || !b || typeof a !== 'object' || typeof b !== 'object') return false;
  const keys = Object.keys(a);
  return (
    keys.length === Object.keys(b).length &&
    keys.every((key) => isSame((a as Record<string, unknown>)[key], (b as Record<string, unknown>)[key]))
  );
}

type Records<Game> = Record<string, Game>;

/** Pass plain records, since Immer drafts are much slower. */
export function mergeGames<Game extends { gid: string }>(records: Records<Game>, games: Game[]) {
  const merged = { ...records };
  for (const game of games) {
    if (game.gid) mergeGame(merged, game);
  }
  return merged;
}

/** Unchanged fields keep their identity, so that cards don't rerender. */
export function mergeGame<Game extends { gid: string }>(records: Records<Game>, game: Game) {
  const stored = records[game.gid];
  // The parsers delete undefined keys. Objects with deleted keys take three times the memory, so they are copied.
  records[game.gid] = stored ? mergeFields(stored, game) : { ...game };
}

export function mergeFields<Game extends object>(stored: Game, newer: object): Game {
  const changes = Object.entries(newer).filter(([key, value]) => !isSame(stored[key as keyof Game], value));
  return changes.length > 0 ? { ...stored, ...Object.fromEntries(changes) } : stored;
}

export function mergeIds(ids: string[] = [], games: { gid: string }[] = []) {
  return [...new Set([...ids, ...getGamesGids(games)])];
}

export const getGamesGids = (games: { gid: string }[]) => games.map(({ gid }) => gid);

/** Deep comparison of JSON values. */
function isSame(a: unknown, b: unknown): boolean {
  if (a === b) return true;
  if (!a || !b || typeof a !== 'object' || typeof b !== 'object') return false;
  const keys = Object.keys(a);
  return (
    keys.length === Object.keys(b).length &&
    keys.every((key) => isSame((a as Record<string, unknown>)[key], (b as Record<string, unknown>)[key]))
  );
}

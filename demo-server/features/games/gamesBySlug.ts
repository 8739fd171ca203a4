import type { Call, Data } from '../../feature';
import type { Catalogue } from './catalogue';
import { openTables } from './liveTables';
import { gameRecord, tableRecord } from './records';

/** Returns a function that creates the records of games and live tables from their slugs. */
export function gamesBySlug(catalogue: Catalogue) {
  const tables = openTables();
  return ({ t }: Call, slugs: string[]): Data[] =>
    slugs.flatMap((slug) => {
      const game = catalogue.find(slug);
      if (game) return gameRecord(game, t);
      const table = tables.find((one) => one.table.slug === slug);
      return table ? tableRecord(table, t) : [];
    });
}

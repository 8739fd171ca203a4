/*
 * Parses a hand-written text list, one live table per row, into `Table` objects when the module
 * loads. The rows are the single source: each one is cut at the pipes, its cells are trimmed and
 * matched to fields by position, and the slug is derived from the name. The result is a plain
 * array that other features search by slug, so a new table needs just a new row with its cells in
 * the same order.
 */
import { slugOf } from './catalogue';
import type { Provider } from './providers';

/**
 * The second column of the list must use exactly these words. The parser casts the cell without
 * checking it, so a misspelt kind would pass both the compiler and the parser.
 */
export type TableKind = 'roulette' | 'blackjack' | 'baccarat' | 'tvshows' | 'other';

export interface Table {
  /**
   * Made from the name, so renaming a table changes its slug too. Two names that give the same
   * slug would hide the later table from a lookup that takes the first match.
   */
  slug: string;
  name: string;
  kind: TableKind;
  provider: Provider;
  dealer: string;
  /** The language that the dealer speaks, a slug of `languages`. */
  language: string;
  /** Minimum and maximum bet in euros. */
  limits: [number, number];
  /** Colour of the table. */
  felt: string;
}

/** Columns: name, kind, provider, dealer, language, limits, colour. */
const list = `
  Grand Salon Roulette   | roulette  | grandsalon | Amélie    | en    | 1-5000    | #0d5c3f
  Riviera Roulette       | roulette  | eg         | Luca      | en    | 0.5-2500  | #7a1d2c
  Berliner Roulette      | roulette  | eg         | Greta     | de    | 0.5-2000  | #17446e
  Ruleta Alhambra        | roulette  | eg         | Inés      | es    | 0.2-1500  | #7a3b12
  Roleta Copacabana      | roulette  | marina     | Thiago    | pt-br | 0.2-1500  | #0c6b6b
  Lightspeed Roulette    | roulette  | marina     | Noor      | en    | 0.1-1000  | #3b1d78
  Night Owl Roulette     | roulette  | grandsalon | Viktor    | en    | 1-10000   | #14213d
  Golden Orb Roulette    | roulette  | eg         | Priya     | en    | 0.2-5000  | #5c4210
  Hafen Roulette         | roulette  | marina     | Lukas     | de    | 0.5-2500  | #0f4c5c
  Blackjack Belvedere    | blackjack | grandsalon | Sofia     | en    | 5-2000    | #0d5c3f
  Blackjack Noir         | blackjack | grandsalon | Marcus    | en    | 50-10000  | #1b1b22
  Blackjack Kurfürst     | blackjack | grandsalon | Jonas     | de    | 10-2500   | #17446e
  Blackjack Sevilla      | blackjack | marina     | Carmen    | es    | 5-1500    | #7a1d2c
  Infinite Twenty-One    | blackjack | eg         | Chloe     | en    | 1-1000    | #3b1d78
  Salon Privé Blackjack  | blackjack | grandsalon | Henrik    | en    | 100-25000 | #4a3410
  Blackjack Orchid       | blackjack | eg         | Mai       | en    | 5-3000    | #7b2a6c
  Blackjack Lisboa       | blackjack | marina     | Beatriz   | pt-br | 5-1500    | #0c6b4f
  Speed Blackjack Nine   | blackjack | eg         | Omar      | en    | 10-2500   | #8c3a12
  Blackjack Aurora       | blackjack | grandsalon | Freya     | en    | 25-5000   | #1c5a6a
  Baccarat Jade Room     | baccarat  | grandsalon | Mei       | en    | 1-5000    | #0c6b4f
  Baccarat Sakura        | baccarat  | grandsalon | Haruka    | ja    | 5-10000   | #8a2c52
  Speed Baccarat         | baccarat  | eg         | Daniel    | en    | 1-2500    | #7a1d2c
  Baccarat Squeeze       | baccarat  | eg         | Wei       | en    | 10-20000  | #4a3410
  Baccarat Kyoto         | baccarat  | marina     | Kenji     | ja    | 5-5000    | #2c3a7a
  No Commission Baccarat | baccarat  | eg         | Ana       | en    | 1-5000    | #5c1d4a
  Baccarat Lotus         | baccarat  | marina     | Suda      | en    | 1-3000    | #0f5c5c
  Treasure Wheel Live    | tvshows   | marina     | Oscar     | en    | 0.1-500   | #b4471a
  Carnival of Coins      | tvshows   | marina     | Bianca    | en    | 0.1-1000  | #7b2a8c
  Expedition Bonus Hunt  | tvshows   | marina     | Felix     | en    | 0.2-500   | #1c6a4b
  Cosmic Wheel Live      | tvshows   | eg         | Zara      | en    | 0.1-1000  | #2a2a8c
  Glücksrad Gala         | tvshows   | marina     | Hannah    | de    | 0.1-500   | #a8283c
  Candy Street Live      | tvshows   | eg         | Ruby      | en    | 0.1-1000  | #c2347a
  Rueda del Tesoro       | tvshows   | marina     | Mateo     | es    | 0.1-500   | #b86a10
  Buccaneer Bingo Live   | tvshows   | marina     | Jack      | en    | 0.2-200   | #125a7a
  Harbour Hold'em        | other     | marina     | Astrid    | en    | 1-500     | #17446e
  Three Card Marina      | other     | marina     | Elias     | en    | 1-1000    | #0c6b6b
  Dragon and Tiger Live  | other     | eg         | Linh      | en    | 1-5000    | #8c1c1c
  Sic Bo Pavilion        | other     | grandsalon | Ren       | ja    | 0.5-1000  | #5c2a7a
  Andar Bahar Palace     | other     | eg         | Anjali    | en    | 1-2500    | #9a4a10
  Craps Quarter          | other     | eg         | Leon      | en    | 0.5-1000  | #1c5a3a
  Matchday Dice Live     | other     | eg         | Callum    | en    | 1-2500    | #1f6a2c
  Fan Tan Lanterns       | other     | marina     | Xin       | en    | 0.5-1000  | #7a1c2c`;

/**
 * The outer trim drops the line break after the opening backtick. Without it, the first row would
 * be empty and become a table without a name.
 */
export const tables: Table[] = list
  .trim()
  .split('\n')
  .map((line) => {
    // Cells are read by position, so the order here must match the column order of the list.
    // Trimming each cell removes the padding and the indentation of the row. The defaults stand in
    // for cells that a short row lacks.
    const [name = '', kind, provider, dealer = '', language = '', limits = '', felt = ''] = line
      .split('|')
      .map((cell) => cell.trim());
    // "0.5-2500" becomes 0.5 and 2500. An empty cell gives 0 for both: `Number('')` is 0, and the
    // missing second part takes its default. The dash is the separator, so a limit can't be
    // negative.
    const [min = 0, max = 0] = limits.split('-').map(Number);
    return {
      slug: slugOf(name),
      name,
      kind: kind as TableKind,
      provider: provider as Provider,
      dealer,
      language,
      limits: [min, max],
      felt,
    };
  });

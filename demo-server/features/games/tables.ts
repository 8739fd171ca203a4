import { slugOf } from './catalogue';

export type TableKind = 'roulette' | 'blackjack' | 'baccarat' | 'tvshows' | 'other';

export interface Table {
  slug: string;
  name: string;
  kind: TableKind;
  dealer: string;
  /** The language that the dealer speaks, a slug of `languages`. */
  language: string;
  /** The least and the highest bet in euros. */
  limits: [number, number];
  /** The colour of the cloth. */
  felt: string;
}

/** Name, kind, dealer, language, limits, cloth. */
const list = `
  Grand Salon Roulette   | roulette  | Amélie     | en    | 1-5000    | #0d5c3f
  Riviera Roulette       | roulette  | Luca       | en    | 0.5-2500  | #7a1d2c
  Berliner Roulette      | roulette  | Greta      | de    | 0.5-2000  | #17446e
  Ruleta Alhambra        | roulette  | Inés       | es    | 0.2-1500  | #7a3b12
  Roleta Copacabana      | roulette  | Thiago     | pt-br | 0.2-1500  | #0c6b6b
  Lightspeed Roulette    | roulette  | Noor       | en    | 0.1-1000  | #3b1d78
  Night Owl Roulette     | roulette  | Viktor     | en    | 1-10000   | #14213d
  Blackjack Belvedere    | blackjack | Sofia      | en    | 5-2000    | #0d5c3f
  Blackjack Noir         | blackjack | Marcus     | en    | 50-10000  | #1b1b22
  Blackjack Kurfürst     | blackjack | Jonas      | de    | 10-2500   | #17446e
  Blackjack Sevilla      | blackjack | Carmen     | es    | 5-1500    | #7a1d2c
  Infinite Twenty-One    | blackjack | Chloe      | en    | 1-1000    | #3b1d78
  Salon Privé Blackjack  | blackjack | Henrik     | en    | 100-25000 | #4a3410
  Baccarat Jade Room     | baccarat  | Mei        | en    | 1-5000    | #0c6b4f
  Baccarat Sakura        | baccarat  | Haruka     | ja    | 5-10000   | #8a2c52
  Speed Baccarat         | baccarat  | Daniel     | en    | 1-2500    | #7a1d2c
  Baccarat Squeeze       | baccarat  | Wei        | en    | 10-20000  | #4a3410
  Treasure Wheel Live    | tvshows   | Oscar      | en    | 0.1-500   | #b4471a
  Carnival of Coins      | tvshows   | Bianca     | en    | 0.1-1000  | #7b2a8c
  Expedition Bonus Hunt  | tvshows   | Felix      | en    | 0.2-500   | #1c6a4b
  Harbour Hold'em        | other     | Astrid     | en    | 1-500     | #17446e
  Three Card Marina      | other     | Elias      | en    | 1-1000    | #0c6b6b
  Dragon and Tiger Live  | other     | Linh       | en    | 1-5000    | #8c1c1c
  Sic Bo Pavilion        | other     | Ren        | ja    | 0.5-1000  | #5c2a7a`;

export const tables: Table[] = list
  .trim()
  .split('\n')
  .map((line) => {
    const [name = '', kind, dealer = '', language = '', limits = '', felt = ''] = line
      .split('|')
      .map((cell) => cell.trim());
    const [min = 0, max = 0] = limits.split('-').map(Number);
    return { slug: slugOf(name), name, kind: kind as TableKind, dealer, language, limits: [min, max], felt };
  });

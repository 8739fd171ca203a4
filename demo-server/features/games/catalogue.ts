import type { CoverStyle } from '../../art/styles';
import { type Provider, providers } from './providers';

export interface Game {
  slug: string;
  name: string;
  /** A drawing of the icon set game-icons. */
  emblem: string;
  style: CoverStyle;
  provider: Provider;
  /** Slugs of the categories that list it, besides "all". */
  categories: string[];
}

/**
 * The games by the style of their cover. To add one, write a line: name, emblem, provider, categories. Then
 * `npx tsx demo-server/art/draw.ts` draws its cover.
 */
const shelves: Record<CoverStyle, string> = {
  neon: `
    Neon Ronin          | samurai-helmet      | kitsune     | slots top bonus-buy
    Midnight Circuit    | race-car            | quartzlight | slots new
    Synthwave Sevens    | palm-tree           | quartzlight | slots top
    Laser Lynx          | lynx-head           | kitsune     | slots megaways
    Arcade Aces         | retro-controller    | copperfox   | slots hold-and-win
    Skyline Rush        | rocket              | quartzlight | crash top new
    Plinko Pulse        | ball-pyramid        | quartzlight | plinko top
    Chrome Cobra        | rattlesnake         | emberline   | slots bonus-buy`,
  deco: `
    The Gilded Hour     | pocket-watch        | aurelia     | slots top jackpots
    Madame Fortuna      | crystal-ball        | aurelia     | slots new
    Velvet Saxophone    | saxophone           | copperfox   | slots
    Diamond Boulevard   | cut-diamond         | aurelia     | slots jackpots top
    Champagne Express   | champagne-cork      | copperfox   | slots hold-and-win
    Royale Roulette     | cartwheel           | aurelia     | roulette top
    Blackjack Parlour   | ace                 | aurelia     | blackjack top
    Baccarat Riviera    | queen-crown         | aurelia     | baccarat`,
  night: `
    Moonlit Pack        | wolf-howl           | moonhare    | slots top megaways
    Owl of the North    | owl                 | moonhare    | slots new
    The Ninth Wizard    | warlock-hood        | moonhare    | slots bonus-buy
    Starfall Stag       | deer-head           | moonhare    | slots hold-and-win top
    Raven Court         | raven               | moonhare    | slots jackpots
    Lanterns Adrift     | lantern-flame       | kitsune     | slots
    Castle Vesper       | elven-castle        | moonhare    | slots megaways`,
  fruit: `
    Cherry Parade       | cherry              | sugarmill   | slots top jackpots
    Juicy Royals        | pineapple           | sugarmill   | slots
    Melon Mambo         | watermelon          | sugarmill   | slots new hold-and-win
    Tangerine Tango     | tangerine           | copperfox   | slots
    Berry Big Top       | strawberry          | sugarmill   | slots megaways
    Lemon Lightning     | cut-lemon           | copperfox   | slots bonus-buy
    Vineyard Royale     | grapes              | copperfox   | slots`,
  gold: `
    Tomb of Amentet     | anubis              | emberline   | slots top bonus-buy
    Scarab Ascending    | gold-scarab         | emberline   | slots hold-and-win top
    Eye of the Dunes    | eye-of-horus        | emberline   | slots new
    Cleopatra's Cipher  | cleopatra           | aurelia     | slots jackpots
    Temple of the Sun   | mayan-pyramid       | emberline   | slots megaways
    Minotaur's Bargain  | minotaur            | emberline   | slots
    Laurels of Olympia  | laurel-crown        | aurelia     | slots new top`,
  candy: `
    Bonbon Bay           | wrapped-sweet       | sugarmill   | slots top
    Lollipop Lagoon     | spiral-lollipop     | sugarmill   | slots bonus-buy
    Cupcake Cascade     | cupcake             | sugarmill   | slots megaways new
    Gingerbread Heist   | gingerbread-man     | sugarmill   | slots hold-and-win
    Donut Derby         | donut               | sugarmill   | slots
    Sundae Spins        | ice-cream-cone      | sugarmill   | slots jackpots`,
  ocean: `
    Kraken's Ransom     | giant-squid         | oldharbour  | slots top bonus-buy
    Pearl Diver Deluxe  | diving-helmet       | oldharbour  | slots hold-and-win
    Captain Marlowe     | pirate-captain      | oldharbour  | slots top
    Tide of Tridents    | triton-head         | oldharbour  | slots megaways
    Big Reef Fishing    | angler-fish         | oldharbour  | slots new
    Siren's Shallows    | mermaid             | oldharbour  | slots jackpots`,
  ember: `
    Dragon's Tithe      | dragon-head         | emberline   | slots top jackpots
    Inferno Foundry     | anvil-impact        | emberline   | slots hold-and-win
    Phoenix Draw        | fire-tail           | emberline   | slots new bonus-buy
    Bull of Vulcan      | bull                | emberline   | slots megaways
    Hellfire Jukebox    | guitar              | copperfox   | slots
    Aviatrix Ace        | biplane             | copperfox   | crash top`,
  jade: `
    Fortune Koi         | double-fish         | kitsune     | slots top hold-and-win
    Jade Empress        | lotus-flower        | kitsune     | slots jackpots
    Panda's Lucky Tea   | panda               | kitsune     | slots
    Twin Dragon Gate    | double-dragon       | kitsune     | slots megaways top
    Red Lantern Riches  | asian-lantern       | kitsune     | slots new
    Tiger and Crane     | tiger-head          | kitsune     | slots bonus-buy`,
  saloon: `
    Dusty Gulch Duel    | revolver            | copperfox   | slots top bonus-buy
    Sheriff Calloway    | justice-star        | copperfox   | slots
    Nugget Creek        | mine-wagon          | copperfox   | slots hold-and-win new
    Iron Horse Heist    | steam-locomotive    | copperfox   | slots megaways
    Wanted: Coyote Jack | wolf-head           | copperfox   | slots jackpots
    Bison Thunder       | bison               | copperfox   | slots top`,
};

const sorted: Game[][] = Object.entries(shelves).map(([style, shelf]) =>
  shelf
    .trim()
    .split('\n')
    .map((line) => {
      const [name = '', emblem = '', provider = '', categories = ''] = line.split('|').map((cell) => cell.trim());
      if (!providers.some(({ code }) => code === provider)) throw new Error(`No such provider: ${line}`);
      return {
        slug: slugOf(name),
        name,
        emblem,
        style: style as CoverStyle,
        provider: provider as Provider,
        categories: categories.split(' '),
      };
    }),
);

/** One of each style in turn, so that no two covers side by side look alike. */
export const catalogue: Game[] = Array.from({ length: Math.max(...sorted.map((shelf) => shelf.length)) }).flatMap(
  (_, place) => sorted.flatMap((shelf) => shelf[place] ?? []),
);

export function slugOf(name: string) {
  return name
    .normalize('NFD')
    .replace(/\p{M}|'/gu, '')
    .toLowerCase()
    .replace(/[^a-z0-9]+/g, '-');
}

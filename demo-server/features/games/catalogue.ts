import { seededRandom } from '../../seededRandom';
import { type Provider, providers } from './providers';
import { type CoverStyle, shelves } from './shelves';

export interface Game {
  slug: string;
  name: string;
  /** Name of its cover image, `art/pictures/<cover>.webp`. */
  cover: string;
  /** An icon of the set `game-icons`. */
  emblem: string;
  style: CoverStyle;
  /** Index among the covers of its style. */
  variant: number;
  provider: Provider;
  /** Slugs of the categories that list it, besides "all". */
  categories: string[];
  /** From 1 (small, frequent wins) to 5 (large, rare wins). */
  volatility: number;
  /** Minimum bet in hundredths of a euro. */
  minBet: number;
}

const gamesByStyle: Game[][] = Object.entries(shelves).map(([style, shelf]) =>
  shelf
    .trim()
    .split('\n')
    .map((line, variant) => {
      const [name = '', emblem = '', provider = '', categories = ''] = line.split('|').map((cell) => cell.trim());
      if (!providers.some(({ code }) => code === provider)) throw new Error(`No such provider: ${line}`);
      const slug = slugOf(name);
      return {
        slug,
        name,
        cover: slug,
        emblem,
        style: style as CoverStyle,
        variant,
        provider: provider as Provider,
        categories: categories.split(' '),
        ...randomBetSettings(slug),
      };
    }),
);

/** Alternates between the styles, so that adjacent covers look different. */
export const catalogue: Game[] = Array.from({ length: Math.max(...gamesByStyle.map((shelf) => shelf.length)) }).flatMap(
  (_, place) => gamesByStyle.flatMap((shelf) => shelf[place] ?? []),
);

const largeSize = 5_000;
const editions =
  'Deluxe|Gold|II|Xtreme|Reloaded|Diamond Edition|Wild Nights|Jackpot Royale|Fever|Rush|III|Supreme|Legacy|Bonus Club|Forever'.split(
    '|',
  );

/** The site's games. With `isLarge`, copies with other names extend them to the size of a large casino. */
export class Catalogue {
  isLarge = false;
  private largeCatalogue?: Game[];

  get games() {
    if (!this.isLarge) return catalogue;
    this.largeCatalogue ??= [
      ...catalogue,
      ...editions.flatMap((edition) => catalogue.map((game) => createEdition(game, edition))),
    ].slice(0, largeSize);
    return this.largeCatalogue;
  }

  find(slug: string | undefined) {
    return this.games.find((game) => game.slug === slug);
  }
}

function createEdition(game: Game, edition: string): Game {
  const name = `${game.name} ${edition}`;
  const categories = game.categories.filter((category) => category !== 'new');
  return { ...game, slug: slugOf(name), name, categories, ...randomBetSettings(name) };
}

function randomBetSettings(word: string) {
  const random = seededRandom(word);
  return {
    volatility: 1 + Math.floor(random() * 5),
    minBet: [10, 10, 20, 20, 25, 50, 100, 200][Math.floor(random() * 8)] ?? 10,
  };
}

export function slugOf(name: string) {
  return name
    .normalize('NFD')
    .replace(/\p{M}|'/gu, '')
    .toLowerCase()
    .replace(/[^a-z0-9]+/g, '-')
    .replace(/^-|-$/g, '');
}

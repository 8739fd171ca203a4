import type { Call, Data } from '../../feature';
import type { casinoCategories } from './categories';
import type { Choice, Filters } from './filters';

/** Number of games in a lobby row. */
const rowLength = 16;

export interface Section<Item> {
  name: 'casino' | 'livedealers';
  categories: typeof casinoCategories;
  filters: Filters<Item>;
  itemsOf(call: Call, category: string): Item[];
  /** Texts that the search matches, the name first. */
  searchTexts(item: Item): string[];
  record(item: Item, call: Call): Data;
}

/** Creates the responses of a section: the casino's games or the live tables. */
export function createSection<Item>({ name, categories, filters, itemsOf, searchTexts, record }: Section<Item>) {
  const recordsOf = (items: Item[], call: Call) => items.map((item) => record(item, call));

  return {
    /** The lobby's rows. Each starts at another game, so that they don't all begin alike. */
    rows: (call: Call): Data =>
      Object.fromEntries(
        categories(call).map(({ slug }, row) => {
          const items = itemsOf(call, slug);
          const shown = slug === 'last-played' ? items : rotate(items, row * 3);
          return [slug, recordsOf(shown.slice(0, rowLength), call)];
        }),
      ),

    page(call: Call) {
      const { category = ['all'], offset = 0, limit = 60 } = call.body;
      const lists: [string, Item[]][] = category.map((slug: string) => [slug, itemsOf(call, slug)]);
      return {
        count: { [name]: Object.fromEntries(lists.map(([slug, items]) => [slug, items.length])) },
        [name]: Object.fromEntries(
          lists.map(([slug, items]) => [slug, recordsOf(items.slice(offset, offset + limit), call)]),
        ),
      };
    },

    menu(call: Call) {
      const { category = 'all', filters: choice = {}, game_currency } = call.body;
      return { [name]: filters.menu(itemsOf(call, category), choice, game_currency) };
    },

    search(call: Call) {
      const { value = '', category, filters: choice = {}, offset = 0, limit = 60, game_currency } = call.body;
      const items = itemsOf(call, category ?? 'all');
      const matches = findMatches(filters.apply(items, choice as Choice, game_currency), searchTexts, value);
      return {
        count: matches.length,
        games: recordsOf(matches.slice(offset, offset + limit), call),
        filters: category && filters.menu(items, choice, game_currency),
      };
    },
  };
}

/** Moves the first `by` items to the end. */
export const rotate = <Item>(items: Item[], by: number) => {
  const start = by % (items.length || 1);
  return [...items.slice(start), ...items.slice(0, start)];
};

/** Sorts matches: names that start with the text, then names with a word that does, then all others. */
function findMatches<Item>(items: Item[], searchTexts: (item: Item) => string[], value: string) {
  const text = normalize(value.trim());
  if (!text) return items;
  const ranks: Item[][] = [[], [], []];
  for (const item of items) {
    const [name = '', ...others] = searchTexts(item).map(normalize);
    if (name.startsWith(text)) ranks[0]?.push(item);
    else if (name.includes(` ${text}`)) ranks[1]?.push(item);
    else if ([name, ...others].some((word) => word.includes(text))) ranks[2]?.push(item);
  }
  return ranks.flat();
}

/** Removes accents, apostrophes and case, so that "dia" finds "Día", and "dragons" finds "Dragon's". */
const normalize = (text: string) =>
  text
    .normalize('NFD')
    .replace(/\p{M}|['’]/gu, '')
    .toLowerCase();

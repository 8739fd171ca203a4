/*
 * Defines the filters of the casino and the live lobby, applies a visitor's choice to a list of
 * items, and builds the menu that offers the choices. Each group knows its possible values and how
 * to test an item against the chosen ones; small factories create the recurring kinds. `Filters`
 * combines the groups of one section without knowing what they mean. It holds no choice itself:
 * items, choice and currency come in with each call.
 */
import type { Data } from '../../feature';
import { languages } from '../../languages';
import { shared } from '../../translations/shared';
import { baseCurrency, inCurrency } from '../site/currencies';
import { catalogue, type Game } from './catalogue';
import { filtersTexts } from './filtersTexts';
import type { LiveTable } from './liveTables';
import { type Provider, providers } from './providers';
import type { CoverStyle } from './shelves';
import { tables } from './tables';

/** The chosen values of each group, by the group's slug. */
export type Choice = Record<string, string[]>;

interface Group<Item> {
  /**
   * Also the key under which the chosen values arrive in a `Choice`.
   */
  slug: string;
  /** "array" is a list of checkboxes, "volatility" a scale, "minmax" a range of amounts, "boolean" a switch. */
  filter_type: 'array' | 'volatility' | 'minmax' | 'boolean';
  /** English title and explanation. */
  name: string;
  description: string;
  /**
   * Ids may be numbers here, but chosen values are strings, so comparisons go through `String`.
   */
  values(currency: string): { id: number | string; label?: unknown; icon?: string }[];
  /** Whether an item matches the selected values. */
  accepts(item: Item, chosen: string[], currency: string): boolean;
}

/**
 * Texts for filters win over shared ones with the same key. A text found in neither has only its
 * English entry.
 */
const inAllLanguages = (text: string) => ({ en: text, ...(filtersTexts[text] ?? shared[text]) });
const all = { id: 0, label: 'All' };

/** A list of checkboxes. Values without an `id` are numbered from 1. */
const checkboxes = <Item, Value extends string>(
  values: readonly { value: Value; label: string; icon?: string; id?: string }[],
  valueIn: (item: Item) => Value | undefined,
): Pick<Group<Item>, 'filter_type' | 'values' | 'accepts'> => {
  // Ids without a name of their own follow the position, so reordering a list changes what an
  // already chosen number means. Among the themes, "Asia" comes third and gets id 3.
  const numbered = values.map((one, index) => ({ ...one, id: one.id ?? index + 1 }));
  return {
    filter_type: 'array',
    values: () => [all, ...numbered.map(({ id, label, icon }) => ({ id, label, icon }))],
    accepts: (item, chosen) => chosen.includes(String(numbered.find(({ value }) => value === valueIn(item))?.id)),
  };
};

/** Checkboxes for the providers of these games. The footer links to their ids: names with hyphens instead of spaces. */
const providerOptions = (items: { provider: Provider }[]) =>
  providers
    .filter(({ code }) => code !== 'spt' && items.some(({ provider }) => provider === code))
    .map(({ code, name }) => ({
      value: code as Provider,
      id: name.replaceAll(' ', '-'),
      label: name,
      icon: `provider-${code}.svg`,
    }));

const themes: Record<string, CoverStyle[]> = {
  'Ancient worlds': ['gold'],
  Adventure: ['jungle', 'brass', 'saloon'],
  Asia: ['jade'],
  'Classic fruits': ['fruit', 'reels'],
  Countryside: ['meadow'],
  'Fire and ice': ['ember', 'frost'],
  Luxury: ['deco', 'felt'],
  'Magic and mystery': ['night', 'gothic'],
  Party: ['fiesta', 'theatre', 'comic'],
  'Sea and pirates': ['ocean'],
  'Space and neon': ['space', 'neon'],
  Sweets: ['candy'],
};
/**
 * Turns the table around for lookups by style: "jungle" and "brass" both lead to "Adventure". A
 * style listed under two themes would keep only the later one.
 */
const themeOf = Object.fromEntries(
  Object.entries(themes).flatMap(([world, styles]) => styles.map((style) => [style, world])),
) as Record<CoverStyle, string>;

/**
 * The position plus 1 is the volatility of a game, so the five levels must stay in ascending
 * order.
 */
const levels = ['Very low', 'Low', 'Medium', 'High', 'Very high'];

/** A range of minimum bets, in hundredths of a euro. */
const minBetGroup = <Item>(from: number, to: number, betOf: (item: Item) => number): Group<Item> => ({
  slug: 'minimal_bet',
  filter_type: 'minmax',
  name: 'Minimal bet',
  description: 'The smallest bet that the game takes.',
  // The two ids are the ends of the range, already converted to the visitor's currency, and come
  // back as the chosen values.
  values: (currency) => [{ id: inCurrency(from, currency) }, { id: inCurrency(to, currency) }],
  accepts(item, chosen, currency) {
    // Smallest and largest are taken from the chosen values, so their order doesn't matter, and a
    // single value matches only exactly that bet. Both ends are included.
    const bounds = chosen.map(Number);
    // The bet is converted by the same function as the ends of the range, so that a bet equal to
    // an end still matches it after conversion.
    const bet = inCurrency(betOf(item), currency);
    return bet >= Math.min(...bounds) && bet <= Math.max(...bounds);
  },
});

const flag = <Item>(slug: string, name: string, has: (item: Item) => boolean): Group<Item> => ({
  slug,
  filter_type: 'boolean',
  name,
  description: '',
  values: () => [],
  // A switch only narrows the list when it is on. Any value other than "true" lets all items
  // through.
  accepts: (item, [chosen]) => chosen !== 'true' || has(item),
});

const casinoGroups: Group<Game>[] = [
  {
    slug: 'providers',
    name: 'Providers',
    description: 'The studios that made the games.',
    ...checkboxes(providerOptions(catalogue), (game) => game.provider),
  },
  {
    slug: 'theme',
    name: 'Themes',
    description: 'The worlds in which the games are set.',
    ...checkboxes(
      Object.keys(themes).map((world) => ({ value: world, label: world })),
      (game) => themeOf[game.style],
    ),
  },
  {
    slug: 'volatility',
    filter_type: 'volatility',
    name: 'Volatility',
    description: 'Low: small wins, often. High: large wins, seldom.',
    values: () => levels.map((level, index) => ({ id: index + 1, label: inAllLanguages(level) })),
    accepts: (game, chosen) => chosen.includes(String(game.volatility)),
  },
  minBetGroup(10, 200, (game) => game.minBet),
  flag('jackpot', 'With a jackpot', (game) => game.categories.includes('jackpots')),
  flag('bonus_buy', 'With a bonus to buy', (game) => game.categories.includes('bonus-buy')),
];

/**
 * Table limits are multiplied by 100 to fit the hundredths that `minBetGroup` expects: a lower
 * limit of 5 becomes 500. For free seats, only a count of exactly 0 excludes a table.
 */
const liveGroups: Group<LiveTable>[] = [
  {
    slug: 'providers',
    name: 'Providers',
    description: 'The studios that run the tables.',
    ...checkboxes(providerOptions(tables), ({ table }) => table.provider),
  },
  {
    slug: 'table_language',
    name: 'Language',
    description: 'What the dealer speaks.',
    ...checkboxes(
      languages.map(({ slug, label }) => ({ value: slug, label, icon: `language-${slug}.svg` })),
      ({ table }) => table.language,
    ),
  },
  minBetGroup(10, 10_000, ({ table }) => table.limits[0] * 100),
  flag('free_seats', 'With free seats', ({ freeSeats }) => freeSeats !== 0),
];

/** The filters of a section. */
export class Filters<Item> {
  constructor(private groups: Group<Item>[]) {}

  /** Returns the items that match all groups, except for the group `except`. */
  apply(items: Item[], choice: Choice, currency = baseCurrency, except?: Group<Item>) {
    // A group with an empty list counts as not chosen, so clearing a filter has the same effect as
    // leaving it out.
    const chosen = this.groups.filter((group) => group !== except && choice[group.slug]?.length);
    // Groups are combined with "and", the values within a checkbox group with "or": two providers
    // and one theme give the games of either provider in that theme.
    return items.filter((item) => chosen.every((group) => group.accepts(item, choice[group.slug] ?? [], currency)));
  }

  /** Returns the filter menu. Checkboxes without any matching item are disabled, unless they are chosen. */
  menu(items: Item[], choice: Choice, currency = baseCurrency): Data[] {
    return this.groups.map((group) => {
      const { slug, filter_type, name, description } = group;
      // The group's own choice is left out here. Otherwise choosing one provider would disable all
      // the others, and a second one could never be added.
      const available = filter_type === 'array' ? this.apply(items, choice, currency, group) : [];
      // "All" stays enabled, and so does a chosen value without matches, so that it can be
      // unticked again.
      const isEmpty = (id: number | string) =>
        id !== 0 &&
        !choice[slug]?.includes(String(id)) &&
        !available.some((item) => group.accepts(item, [String(id)], currency));
      return {
        slug,
        filter_type,
        name: inAllLanguages(name),
        description: inAllLanguages(description),
        values: group
          .values(currency)
          .map((value) => (filter_type === 'array' ? { ...value, disabled: isEmpty(value.id) } : value)),
      };
    });
  }
}

export const casinoFilters = new Filters(casinoGroups);
export const liveFilters = new Filters(liveGroups);

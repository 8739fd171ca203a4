import { byKey, flag, list, number, oneOrByKey, optional, type Read, record, text } from '@/core/http/readers';
import { serverGame } from '../records';

const filterValue = record({
  /** "array" groups: "0" means "all". "minmax" groups: a bound in hundredths. "volatility" groups: the level. */
  id: text<string>('0'),
  /** "array" groups: a translation key. "volatility" groups: a text by language. */
  label: optional(oneOrByKey(text())),
  icon: optional(text()),
  disabled: flag(false),
});
export type FilterValue = Read<typeof filterValue>;

const filterGroup = record({
  slug: text(''),
  filter_type: text<'array' | 'volatility' | 'boolean' | 'minmax'>(''),
  name: byKey(text()),
  description: byKey(text()),
  values: list(filterValue),
});
export type FilterMenuItem = Read<typeof filterGroup>;

export const filterMenus = record({ casino: list(filterGroup), livedealers: list(filterGroup) });

export const gamesSearch = record({
  games: list(serverGame),
  count: number(0),
  /** Filter groups for the results. */
  filters: optional(list(filterGroup)),
});
export type ServerGamesSearch = Read<typeof gamesSearch>;

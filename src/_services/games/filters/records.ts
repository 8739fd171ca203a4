import { asSent, byKey, flag, list, number, optional, type Read, record, text } from '@/core/http/readers';
import type { ByLang } from '@/core/media/types';
import { serverGame } from '../records';

const filterValue = record({
  /** In a list, 0 stands for "all"; bounds are amounts in hundredths. */
  id: text<string>('0'),
  /** In a list one text, which the app translates; on a scale a text by language. */
  label: asSent<string | ByLang<string> | undefined>(),
  icon: optional(text()),
  disabled: flag(),
});
export type FilterValue = Read<typeof filterValue>;

const filterGroup = record({
  slug: text(),
  filter_type: text<'array' | 'volatility' | 'boolean' | 'minmax'>(),
  name: byKey(text()),
  description: byKey(text()),
  values: list(filterValue),
});
export type FilterMenuItem = Read<typeof filterGroup>;

export const filterMenus = record({ casino: list(filterGroup), livedealers: list(filterGroup) });

export const gamesSearch = record({
  games: list(serverGame),
  count: number(),
  /** The filter menu that suits what was found. */
  filters: optional(list(filterGroup)),
});
export type ServerGamesSearch = Read<typeof gamesSearch>;

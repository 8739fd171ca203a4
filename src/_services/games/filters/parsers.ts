/*
 * Copies each filter group, converting its name and description with `parseTextByLang` and keeping
 * the other fields.
 */
import { parseTextByLang } from '@/core/media/mediaParseHelpers';
import type { FilterMenuItem } from './records';

export const parseFilters = (groups: FilterMenuItem[]): FilterMenuItem[] =>
  groups.map((group) => ({
    ...group,
    name: parseTextByLang(group.name),
    description: parseTextByLang(group.description),
  }));

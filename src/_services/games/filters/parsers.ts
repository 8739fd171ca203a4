import { parseEach } from '@/core/http/parseEach';
import { parseTextByLang } from '@/core/media/mediaParseHelpers';
import type { FilterMenuItem } from './types';

export const parseFilters = (groups: FilterMenuItem[]): FilterMenuItem[] =>
  parseEach(groups, (group) => ({
    ...group,
    values: group.values ?? [],
    name: parseTextByLang(group.name),
    description: parseTextByLang(group.description),
  }));

import { ServerApi } from '@/core/http/ServerApi';
import type { GamesSearchRequest } from '../types';
import { parseFilters } from './parsers';
import type { FilterMenuItem } from './types';

interface MenuRequest extends Pick<GamesSearchRequest, 'section' | 'category' | 'filters'> {
  gameCurrency?: string;
}

export class FiltersAPI extends ServerApi {
  /** The filter groups of a category; which values are disabled depends on the filters chosen so far. */
  async getFilters({ section, category, filters, gameCurrency }: MenuRequest) {
    const menu = await this.oldPost<Record<string, FilterMenuItem[]>>('/jsapi/games/filters', {
      category,
      filters,
      game_currency: gameCurrency,
      section,
    });
    const groups = menu[section];
    if (!Array.isArray(groups)) throw new Error('The answer holds no filters');
    return parseFilters(groups);
  }
}

declare module '@/core/http/ServerApi' {
  interface Api {
    Filters: FiltersAPI;
  }
}

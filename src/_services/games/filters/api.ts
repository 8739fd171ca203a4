import { ServerApi } from '@/core/http/ServerApi';
import type { GamesSearchRequest } from '../types';
import { parseFilters } from './parsers';
import { filterMenus, gamesSearch } from './records';

interface MenuRequest extends Pick<GamesSearchRequest, 'section' | 'category' | 'filters'> {
  gameCurrency?: string;
}

export class FiltersAPI extends ServerApi {
  /** The filter groups of a category; which values are disabled depends on the filters chosen so far. */
  async getFilters({ section, category, filters, gameCurrency }: MenuRequest) {
    const request = { category, filters, game_currency: gameCurrency, section };
    return parseFilters((await this.post('/jsapi/games/filters', request, filterMenus))[section]);
  }
}

export class GamesSearchAPI extends ServerApi {
  getGamesBySearch(params: GamesSearchRequest & { game_currency?: string; searchGroupName?: string }) {
    return this.post('/jsapi/games/search', params, gamesSearch);
  }
}

declare module '@/core/http/ServerApi' {
  interface Api {
    Filters: FiltersAPI;
    GamesSearch: GamesSearchAPI;
  }
}

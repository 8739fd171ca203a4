import { ServerApi } from '@/core/http/ServerApi';
import type { GamesSearchRequest } from '../types';
import { parseFilters } from './parsers';
import { filterMenus, gamesSearch } from './records';

interface MenuRequest extends Pick<GamesSearchRequest, 'section' | 'category' | 'filters'> {
  gameCurrency?: string;
}

export class FiltersAPI extends ServerApi {
  /** Loads the filter groups of a category. The selected filters determine which values are disabled. */
  async getFilters({ section, category, filters, gameCurrency }: MenuRequest) {
    const request = { category, filters, game_currency: gameCurrency, section };
    return parseFilters((await this.post('/jsapi/games/filters', request, filterMenus))[section]);
  }
}

export class GamesSearchAPI extends ServerApi {
  /** `searchGroupName` is only sent when the filters menu counts games. */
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

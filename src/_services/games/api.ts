import { describeFields, normalize } from '@/core/http/normalize';
import { ServerApi } from '@/core/http/ServerApi';
import type { FilterMenuItem } from './filters/types';
import {
  EGameSections,
  type GamesBySectionRequest,
  type GamesSearchRequest,
  type ServerGame,
  type ServerGamesBySection,
  type ServerGamesForMain,
} from './types';

describeFields({
  flags: ['online'],
  speaking: [
    // A live table has lost them.
    'dealer',
    'results',
  ],
  byNumber: ['wager_list'],
});

interface WithCurrency {
  game_currency?: string;
}

const TOP_LIMIT = 20;

export class GamesAPI extends ServerApi {
  getGamesForMainSliders(section: EGameSections) {
    return this.oldPost<ServerGamesForMain>('/jsapi/games/main/', { section });
  }

  /** The same rows from an address that init data names, such as "/cache/[section].json". */
  async getGamesForMainSlidersRaw(path: string, section: EGameSections) {
    return (
      normalize(await this.service.getData<ServerGamesForMain | undefined>(path.replace('[section]', section))) ?? {}
    );
  }

  getCasinoGamesBySections(params: GamesBySectionRequest & WithCurrency) {
    return this.getBySection(params);
  }

  getLivedealerGamesBySections(params: GamesBySectionRequest & WithCurrency) {
    return this.getBySection(params);
  }

  async getCasinoBySections(params: GamesBySectionRequest & WithCurrency) {
    const { count, casino } = await this.getBySection(params);
    return { count: count.casino, games: casino };
  }

  async getLiveDealersBySections(params: GamesBySectionRequest & WithCurrency) {
    const { count, livedealers } = await this.getBySection(params);
    return { count: count.livedealers, games: livedealers };
  }

  async getLiveDealers() {
    return (await this.oldGet<{ games: ServerGame[] }>('/jsapi/games/get_live_dealers')).games;
  }

  /** What changes at the live tables: rounds, players, seats. */
  async updateLiveDealers() {
    return (await this.oldGet<{ games: ServerGame[] }>('/jsapi/games/get_live_dealers_games_extended_data')).games;
  }

  async getLiveDealersPromo(params: { limit: number }) {
    const { games, promo } = await this.oldPost<{ games: ServerGame[]; promo: ServerGame[] }>(
      '/jsapi/games/get_live_dealers_promo',
      params,
    );
    return { games, promo };
  }

  getCasinoTopGames({ gameCurrency }: { gameCurrency?: string }) {
    return this.getTopGames(EGameSections.CASINO, gameCurrency);
  }

  getLiveDealersTopGames({ gameCurrency }: { gameCurrency?: string }) {
    return this.getTopGames(EGameSections.LIVEDEALERS, gameCurrency);
  }

  private async getTopGames(section: EGameSections, gameCurrency?: string) {
    const request = { category: ['top'], game_currency: gameCurrency, limit: TOP_LIMIT, section };
    return (await this.getBySection(request))[section]?.top?.slice(0, TOP_LIMIT);
  }

  private getBySection(params: GamesBySectionRequest & WithCurrency) {
    return this.oldPost<ServerGamesBySection>('/jsapi/games/get_by_section', params);
  }
}

export interface ServerGamesSearch {
  games: ServerGame[];
  count: number;
  /** The filter menu that suits what was found. */
  filters?: FilterMenuItem[];
}

export class GamesSearchAPI extends ServerApi {
  getGamesBySearch(params: GamesSearchRequest & WithCurrency & { searchGroupName?: string }) {
    return this.oldPost<ServerGamesSearch>('/jsapi/games/search', params);
  }
}

declare module '@/core/http/ServerApi' {
  interface Api {
    Games: GamesAPI;
    GamesSearch: GamesSearchAPI;
  }
}

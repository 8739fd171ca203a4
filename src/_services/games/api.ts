import { ServerApi } from '@/core/http/ServerApi';
import {
  EGameSections,
  type GamesBySectionRequest,
  type GamesSearchRequest,
  type ServerGame,
  type ServerGamesBySection,
  type ServerGamesForMain,
  type ServerGamesSearch,
} from './types';

interface WithCurrency {
  game_currency?: string;
}

const TOP_LIMIT = 20;

export class GamesAPI extends ServerApi {
  async getGamesForMainSliders(section: EGameSections) {
    const answer = await this.service.postData<{ data: ServerGamesForMain }>('/jsapi/games/main/', { section });
    return answer.data;
  }

  /** The same rows from an address that init data names, such as "/cache/[section].json". */
  getGamesForMainSlidersRaw(path: string, section: EGameSections) {
    return this.service.getData<ServerGamesForMain>(path.replace('[section]', section));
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
    const answer = await this.service.getData<{ data: { games: ServerGame[] } }>('/jsapi/games/get_live_dealers');
    return answer.data.games;
  }

  /** What changes at the live tables: rounds, players, seats. */
  async updateLiveDealers() {
    const answer = await this.service.getData<{ data: { games: ServerGame[] } }>(
      '/jsapi/games/get_live_dealers_games_extended_data',
    );
    return answer.data.games;
  }

  async getLiveDealersPromo(params: { limit: number }) {
    const answer = await this.service.postData<{ data: { games: ServerGame[]; promo: ServerGame[] } }>(
      '/jsapi/games/get_live_dealers_promo',
      params,
    );
    const { games, promo } = answer.data;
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
    const answer: ServerGamesBySection | undefined = await this.getBySection(request);
    return answer?.[section]?.top?.slice(0, TOP_LIMIT);
  }

  private async getBySection(params: GamesBySectionRequest & WithCurrency) {
    const answer = await this.service.postData<{ data: ServerGamesBySection }>('/jsapi/games/get_by_section', params);
    return answer.data;
  }
}

export class GamesSearchAPI extends ServerApi {
  async getGamesBySearch(params: GamesSearchRequest & WithCurrency & { searchGroupName?: string }) {
    const answer = await this.service.postData<{ data: ServerGamesSearch }>('/jsapi/games/search', params);
    return answer.data;
  }
}

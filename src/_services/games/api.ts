/*
 * Loads lists of games from the server and checks each response with a reader from the records.
 * The category lists and the top games all go through one request, and the methods differ in which
 * part of its response they hand out. Live tables have two requests, one for the whole tables and
 * one for the fields that change.
 */
import { ServerApi } from '@/core/http/ServerApi';
import { gamesBySection, gamesForMain, liveDealers, liveDealersPromo, tableChanges } from './records';
import { EGameSections, type GamesBySectionRequest } from './types';

interface WithCurrency {
  game_currency?: string;
}

const TOP_LIMIT = 20;

export class GamesAPI extends ServerApi {
  getGamesForMainSliders(section: EGameSections) {
    return this.post('/jsapi/games/main/', { section }, gamesForMain);
  }

  /** Like `getGamesForMainSliders`, but from a path that the init data contains, such as "/cache/[section].json". */
  async getGamesForMainSlidersRaw(path: string, section: EGameSections) {
    // The response doesn't pass through `post` here, so the reader is applied by hand and the
    // result has the same form as in `getGamesForMainSliders`. `replace` with a string changes
    // just the first "[section]" in the path.
    return gamesForMain(await this.service.getData(path.replace('[section]', section)));
  }

  // These four methods send the same request and return different parts of the response.

  getCasinoGamesBySections(params: GamesBySectionRequest & WithCurrency) {
    return this.getBySection(params);
  }

  getLivedealerGamesBySections(params: GamesBySectionRequest & WithCurrency) {
    return this.getBySection(params);
  }

  /**
   * Narrows the response to the casino part, and `count` becomes the single number for it.
   */
  async getCasinoBySections(params: GamesBySectionRequest & WithCurrency) {
    const { count, casino } = await this.getBySection(params);
    return { count: count.casino, games: casino };
  }

  async getLiveDealersBySections(params: GamesBySectionRequest & WithCurrency) {
    const { count, livedealers } = await this.getBySection(params);
    return { count: count.livedealers, games: livedealers };
  }

  async getLiveDealers() {
    return (await this.get('/jsapi/games/get_live_dealers', liveDealers)).games;
  }

  /** Loads the changing fields of the live tables, such as results, players and seats. */
  async updateLiveDealers() {
    return (await this.get('/jsapi/games/get_live_dealers_games_extended_data', tableChanges)).games;
  }

  getLiveDealersPromo(params: { limit: number }) {
    return this.post('/jsapi/games/get_live_dealers_promo', params, liveDealersPromo);
  }

  getCasinoTopGames({ gameCurrency }: { gameCurrency?: string }) {
    return this.getTopGames(EGameSections.CASINO, gameCurrency);
  }

  getLiveDealersTopGames({ gameCurrency }: { gameCurrency?: string }) {
    return this.getTopGames(EGameSections.LIVEDEALERS, gameCurrency);
  }

  /**
   * Asks for the category "top" of one section and unpacks it. If the response lacks the section
   * or the category, the result is an empty list and not undefined. Of 25 games, the first 20 are
   * kept.
   */
  private async getTopGames(section: EGameSections, gameCurrency?: string) {
    const request = { category: ['top'], game_currency: gameCurrency, limit: TOP_LIMIT, section };
    // The server may send more games than requested.
    return (await this.getBySection(request))[section]?.top?.slice(0, TOP_LIMIT) ?? [];
  }

  private getBySection(params: GamesBySectionRequest & WithCurrency) {
    return this.post('/jsapi/games/get_by_section', params, gamesBySection);
  }
}

/**
 * Adds `Games` to the shared `Api` interface by declaration merging, so that code using the API
 * sees its type. This creates no instance.
 */
declare module '@/core/http/ServerApi' {
  interface Api {
    Games: GamesAPI;
  }
}

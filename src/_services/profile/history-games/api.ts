/*
 * Fetches one page of game rounds and returns it with the game names already filled in.
 */
import { ServerApi } from '@/core/http/ServerApi';
import { parseProfileHistoryGames } from './parsers';
import { gameRoundsPage } from './records';
import type { HistoryGamesParams } from './types';

export class ProfileHistoryGamesAPI extends ServerApi {
  async getGames(params: HistoryGamesParams) {
    const page = await this.post('/jsapi/user/profile/rounds_history', params, gameRoundsPage);
    return { games: parseProfileHistoryGames(page), pageCount: page.page_count };
  }
}

/**
 * Adds the class to the `Api` type, which makes the name known to TypeScript.
 */
declare module '@/core/http/ServerApi' {
  interface Api {
    ProfileHistoryGames: ProfileHistoryGamesAPI;
  }
}

import { describeFields } from '@/core/http/normalize';
import { ServerApi } from '@/core/http/ServerApi';
import { parseProfileHistoryGames } from './parsers';
import type { HistoryGamesParams, ServerHistoryGames } from './types';

describeFields({
  byNumber: ['game_names'],
});

export class ProfileHistoryGamesAPI extends ServerApi {
  async getGames(params: HistoryGamesParams) {
    const data = await this.oldPost<ServerHistoryGames>('/jsapi/user/profile/rounds_history', params);
    return { games: parseProfileHistoryGames(data), pageCount: data.page_count };
  }
}

declare module '@/core/http/ServerApi' {
  interface Api {
    ProfileHistoryGames: ProfileHistoryGamesAPI;
  }
}

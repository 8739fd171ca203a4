import { ServerApi } from '@/core/http/ServerApi';
import type { EGameSections, ServerGamesForMain } from './types';

export class GamesAPI extends ServerApi {
  async getGamesForMainSliders(section: EGameSections) {
    const answer = await this.service.postData<{ data: ServerGamesForMain }>('/jsapi/games/main/', { section });
    return answer.data;
  }

  /** The same rows from an address that init data names, such as "/cache/[section].json". */
  getGamesForMainSlidersRaw(path: string, section: EGameSections) {
    return this.service.getData<ServerGamesForMain>(path.replace('[section]', section));
  }
}

export class GamesSearchAPI extends ServerApi {}

/*
 * Requests contests and leaderboards, and passes each response through a reader that describes its
 * shape. Contests are returned as server records, which the sagas parse with the media settings.
 * Leaderboard rows need no such settings, so they are parsed here.
 */
import { unlessEmpty } from '@/_services/promotions/records';
import { address } from '@/core/http/address';
import { list, record } from '@/core/http/readers';
import { ServerApi } from '@/core/http/ServerApi';
import { parseContestLeaderboard } from './parsers';
import { contestBoard, serverContest } from './records';

export class Contests extends ServerApi {
  async getContest(slug: string) {
    const path = address`/jsapi/contest-details/${slug}`;
    // `loadContest` takes a falsy result as a contest that can't be found.
    return (await this.get(path, record({ contest_details: unlessEmpty(serverContest) }))).contest_details;
  }

  async getContestsList() {
    return (await this.get('/jsapi/contests', record({ contests: list(serverContest) }))).contests;
  }

  async getLeadBoardByContestSlug(slug: string, page: number) {
    const path = '/jsapi/contest-leaderboards/';
    const { leaderboard, pagination } = await this.post(path, { slug, page }, contestBoard);
    return { leaderboard: parseContestLeaderboard(leaderboard), pagination };
  }
}

declare module '@/core/http/ServerApi' {
  interface Api {
    Contests: Contests;
  }
}

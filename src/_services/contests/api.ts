import { address } from '@/core/http/address';
import { ServerApi } from '@/core/http/ServerApi';
import { parseContestLeaderboard, type ServerContest } from './parsers';
import type { ContestLeaderboardPage } from './types';

export class Contests extends ServerApi {
  async getContest(slug: string) {
    const { contest_details } = await this.oldGet<{ contest_details?: ServerContest }>(
      address`/jsapi/contest-details/${slug}`,
    );
    return contest_details;
  }

  async getContestsList() {
    const { contests } = await this.oldGet<{ contests: ServerContest[] }>('/jsapi/contests');
    return contests;
  }

  async getLeadBoardByContestSlug(slug: string, page: number): Promise<ContestLeaderboardPage> {
    const body = { slug, page };
    const { leaderboard, pagination } = await this.oldPost<ContestLeaderboardPage>(
      '/jsapi/contest-leaderboards/',
      body,
    );
    return { leaderboard: parseContestLeaderboard(leaderboard), pagination };
  }
}

declare module '@/core/http/ServerApi' {
  interface Api {
    Contests: Contests;
  }
}

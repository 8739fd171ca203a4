import { address } from '@/core/http/address';
import { ServerApi } from '@/core/http/ServerApi';
import { parseLeadBoardByTournamentSlug } from './parsers';
import type {
  LeaderboardPagination,
  ServerTournament,
  TournamentLeaderboard,
  TournamentLeaderboardEntry,
} from './types';

export class Tournaments extends ServerApi {
  /** Asked for the round "undefined", the server chooses one. */
  async getTournament(slug: string, date = 'undefined') {
    const path = address`/jsapi/tournament-details/${slug}/${date}`;
    const { tournament_details } = await this.oldGet<{ tournament_details?: ServerTournament }>(path);
    return tournament_details;
  }

  async getLeadBoardByTournamentSlug(
    slug: string,
    page: number | undefined,
    leaderboard_type: string,
  ): Promise<TournamentLeaderboard> {
    const { leaderboard, pagination } = await this.oldPost<{
      leaderboard: TournamentLeaderboardEntry[];
      pagination: LeaderboardPagination;
    }>('/jsapi/tournament-leaderboards/', { slug, page, leaderboard_type });
    return { leaderboard: parseLeadBoardByTournamentSlug(leaderboard), pagination };
  }

  async getTournamentsIds() {
    const { tournaments } = await this.oldGet<{ tournaments?: ServerTournament[] }>('/jsapi/tournaments');
    return tournaments ?? [];
  }
}

declare module '@/core/http/ServerApi' {
  interface Api {
    Tournaments: Tournaments;
  }
}

import { unlessEmpty } from '@/_services/promotions/records';
import { address } from '@/core/http/address';
import { list, record } from '@/core/http/readers';
import { ServerApi } from '@/core/http/ServerApi';
import { parseLeadBoardByTournamentSlug } from './parsers';
import { serverTournament, tournamentBoard } from './records';

export class Tournaments extends ServerApi {
  /** Loads one round of a tournament. Without a `date`, the server expects "undefined" and chooses the round. */
  async getTournament(slug: string, date = 'undefined') {
    const path = address`/jsapi/tournament-details/${slug}/${date}`;
    return (await this.get(path, record({ tournament_details: unlessEmpty(serverTournament) }))).tournament_details;
  }

  async getLeadBoardByTournamentSlug(slug: string, page: number | undefined, leaderboard_type: string) {
    const body = { slug, page, leaderboard_type };
    const { leaderboard, pagination } = await this.post('/jsapi/tournament-leaderboards/', body, tournamentBoard);
    return { leaderboard: parseLeadBoardByTournamentSlug(leaderboard), pagination };
  }

  /** Returns tournament rounds, not ids. */
  async getTournamentsIds() {
    return (await this.get('/jsapi/tournaments', record({ tournaments: list(serverTournament) }))).tournaments;
  }
}

declare module '@/core/http/ServerApi' {
  interface Api {
    Tournaments: Tournaments;
  }
}

import { address, encodePath } from '@/core/http/address';
import { ServerApi } from '@/core/http/ServerApi';
import { parseLotteryLeaderboard, parseLotteryTickets, type ServerLottery, type ServerLotteryTickets } from './parsers';
import type { LotteryLeaderboardPage } from './types';

export class LotteriesApi extends ServerApi {
  /** Asked for the round "undefined", the server chooses one. */
  async getLottery(slug: string, date = 'undefined') {
    const path = address`/jsapi/lotteries-details/${slug}/${date}`;
    const { lottery_round_details } = await this.oldGet<{ lottery_round_details?: ServerLottery }>(path);
    return lottery_round_details;
  }

  async getLotteriesList() {
    const { lottery_rounds } = await this.oldGet<{ lottery_rounds: ServerLottery[] }>('/jsapi/lotteries');
    return lottery_rounds;
  }

  async getLotteryTicketsList(round: string) {
    return parseLotteryTickets(
      await this.oldGet<ServerLotteryTickets>(`/jsapi/lotteries-tickets/${encodePath(round)}`),
    );
  }

  async getLeadBoardByLotterySlug(slug: string, page: number): Promise<LotteryLeaderboardPage> {
    const body = { slug, page };
    const { leaderboard, pagination } = await this.oldPost<LotteryLeaderboardPage>(
      '/jsapi/lotteries-leaderboards/',
      body,
    );
    return { leaderboard: parseLotteryLeaderboard(leaderboard), pagination };
  }
}

declare module '@/core/http/ServerApi' {
  interface Api {
    Lotteries: LotteriesApi;
  }
}

import { unlessEmpty } from '@/_services/promotions/records';
import { address, encodePath } from '@/core/http/address';
import { list, record } from '@/core/http/readers';
import { ServerApi } from '@/core/http/ServerApi';
import { parseLotteryLeaderboard, parseLotteryTickets } from './parsers';
import { lotteryBoard, lotteryTickets, serverLottery } from './records';

export class LotteriesApi extends ServerApi {
  /** Without a date the server expects the text "undefined", and chooses the round. */
  async getLottery(slug: string, date = 'undefined') {
    const path = address`/jsapi/lotteries-details/${slug}/${date}`;
    const response = record({ lottery_round_details: unlessEmpty(serverLottery) });
    return (await this.get(path, response)).lottery_round_details;
  }

  async getLotteriesList() {
    return (await this.get('/jsapi/lotteries', record({ lottery_rounds: list(serverLottery) }))).lottery_rounds;
  }

  /** `roundSlug` includes the date of the round, after a "/". */
  async getLotteryTicketsList(roundSlug: string) {
    return parseLotteryTickets(await this.get(`/jsapi/lotteries-tickets/${encodePath(roundSlug)}`, lotteryTickets));
  }

  async getLeadBoardByLotterySlug(slug: string, page: number) {
    const path = '/jsapi/lotteries-leaderboards/';
    const { leaderboard, pagination } = await this.post(path, { slug, page }, lotteryBoard);
    return { leaderboard: parseLotteryLeaderboard(leaderboard), pagination };
  }
}

declare module '@/core/http/ServerApi' {
  interface Api {
    Lotteries: LotteriesApi;
  }
}

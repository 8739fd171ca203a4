import { defineAction } from '@/core/redux/defineAction';
import type { LotteryLeaderboardPage, LotteryTicketsEvent } from './records';
import type { Lottery, LotteryTickets } from './types';

export enum ELotteryDetailsActionTypes {
  SET_LOTTERIES = '@lottery_details/SET_LOTTERIES',
  GET_LOTTERY = '@lottery_details/GET_LOTTERY',
  SET_LOTTERY = '@lottery_details/SET_LOTTERY',
  GET_TICKETS_BY_LOTTERY_SLUG = '@lottery_details/GET_TICKETS_BY_LOTTERY_SLUG',
  SET_TICKETS_BY_LOTTERY_SLUG = '@lottery_details/SET_TICKETS_BY_LOTTERY_SLUG',
  GET_LOTTERIES_LIST = '@lottery_details/GET_LOTTERIES_LIST',
  SET_LOTTERIES_LIST = '@lottery_details/SET_LOTTERIES_LIST',
  UPDATE_LOTTERY_TICKETS = '@lottery_details/UPDATE_LOTTERY_TICKETS',
  WS_LOTTERY_TICKETS_UPDATED = '@ws_lottery_details/WS_LOTTERY_TICKETS_UPDATED',
  GET_LEADBOARD_BY_LOTTERY_SLUG = '@lottery_details/GET_LEADBOARD_BY_LOTTERY_SLUG',
  SET_LEADBOARD_BY_LOTTERY_SLUG = '@lottery_details/SET_LEADBOARD_BY_LOTTERY_SLUG',
}

export const getLotteriesList = defineAction(ELotteryDetailsActionTypes.GET_LOTTERIES_LIST);

export const setLotteriesList = defineAction(ELotteryDetailsActionTypes.SET_LOTTERIES_LIST, (lotteries: Lottery[]) => ({
  lotteries,
}));

/** Without `date` the server chooses the round. */
export const getLotteryDetails = defineAction(
  ELotteryDetailsActionTypes.GET_LOTTERY,
  (slug: string, date?: string) => ({ slug, date }),
);

export const setLottery = defineAction(
  ELotteryDetailsActionTypes.SET_LOTTERY,
  (lottery: Lottery) => ({ lottery }),
  // A list of lotteries that was requested earlier may arrive later.
  { reapplyAfterOlderResponses: true },
);

export const getLotteryTicketsList = defineAction(
  ELotteryDetailsActionTypes.GET_TICKETS_BY_LOTTERY_SLUG,
  (slug: string) => ({ slug }),
);

export const setLotteryTicketsList = defineAction(
  ELotteryDetailsActionTypes.SET_TICKETS_BY_LOTTERY_SLUG,
  (slug: string, tickets: LotteryTickets) => ({ slug, tickets }),
);

export const updateLotteryTickets = defineAction(
  ELotteryDetailsActionTypes.UPDATE_LOTTERY_TICKETS,
  (_id: string, slug: string, user_tickets: number, user_tickets_today: number, tickets: string[]) => ({
    _id,
    slug,
    user_tickets,
    user_tickets_today,
    tickets,
  }),
  { reapplyAfterOlderResponses: true },
);

export const getLeadBoardByLotterySlug = defineAction(
  ELotteryDetailsActionTypes.GET_LEADBOARD_BY_LOTTERY_SLUG,
  (slug: string, page?: number) => ({ slug, page: page ?? 0 }),
);

export const setLeadBoardByLotterySlug = defineAction(
  ELotteryDetailsActionTypes.SET_LEADBOARD_BY_LOTTERY_SLUG,
  (slug: string, leaderboard: LotteryLeaderboardPage) => ({ slug, leaderboard }),
);

/** Stores lotteries without adding them to the list of `setLotteriesList`. */
export const setLotteries = defineAction(ELotteryDetailsActionTypes.SET_LOTTERIES, (lotteries: Lottery[]) => ({
  lotteries,
}));

export const updateWSLotteryTickets = defineAction(
  ELotteryDetailsActionTypes.WS_LOTTERY_TICKETS_UPDATED,
  (data: LotteryTicketsEvent) => ({ data }),
);

import { createReducer } from '@reduxjs/toolkit';
import { ERequestStatus } from '@/core/redux/requestStatus';
import {
  getLotteriesList,
  setLeadBoardByLotterySlug,
  setLotteries,
  setLotteriesList,
  setLottery,
  setLotteryTicketsList,
  updateLotteryTickets,
} from './actions';
import type { LotteriesState, Lottery } from './types';

const initialState: LotteriesState = {
  lotteries: {},
  lotteriesOrderedSlugs: { items: [], requestStatus: ERequestStatus.INIT },
  lotteryTickets: {},
  leaderboard: {},
};

export const lotteries = createReducer(initialState, (builder) =>
  builder
    .addCase(getLotteriesList, (state) => {
      state.lotteriesOrderedSlugs.requestStatus = ERequestStatus.PENDING;
    })
    .addCase(setLotteriesList, (state, { lotteries }) => {
      state.lotteriesOrderedSlugs = {
        items: lotteries.map(({ slug }) => slug),
        requestStatus: ERequestStatus.FULFILLED,
      };
      storeLotteries(state, lotteries);
    })
    .addCase(setLotteries, (state, { lotteries }) => storeLotteries(state, lotteries))
    .addCase(setLottery, (state, { lottery }) => storeLotteries(state, [lottery]))
    .addCase(setLotteryTicketsList, (state, { slug, tickets }) => {
      state.lotteryTickets[slug] = tickets;
    })
    .addCase(updateLotteryTickets, (state, { slug, user_tickets, user_tickets_today, tickets }) => {
      const lottery = state.lotteries[slug];
      if (lottery) Object.assign(lottery, { userTickets: user_tickets, userTicketsToday: user_tickets_today });
      // A list that isn't loaded needs no update: the lottery's page loads it.
      const loaded = state.lotteryTickets[slug];
      if (loaded) loaded.tickets = [...new Set([...loaded.tickets, ...tickets])];
    })
    .addCase(setLeadBoardByLotterySlug, (state, { slug, leaderboard }) => {
      state.leaderboard[slug] = leaderboard;
    }),
);

function storeLotteries(state: LotteriesState, lotteries: Lottery[]) {
  for (const lottery of lotteries) state.lotteries[lottery.slug] = lottery;
}

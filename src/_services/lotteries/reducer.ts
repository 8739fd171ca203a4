import { createReducer } from '@reduxjs/toolkit';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { setLotteries } from './actions';
import type { LotteriesState } from './types';

const initialState: LotteriesState = {
  lotteries: {},
  lotteriesOrderedSlugs: { items: [], requestStatus: ERequestStatus.INIT },
  lotteryTickets: {},
  leaderboard: {},
};

export const lotteries = createReducer(initialState, (builder) =>
  builder.addCase(setLotteries, (state, { lotteries }) => {
    for (const lottery of lotteries) state.lotteries[lottery.slug] = lottery;
  }),
);

import { createReducer } from '@reduxjs/toolkit';
import { authLoginSuccessAction } from '@/_services/auth/authentication/actions';
import { setUserLogout } from '@/_services/user/actions';
import { ERequestStatus } from '@/core/redux/requestStatus';
import type { LotteriesState } from './types';

const initialState: LotteriesState = {
  lotteries: {},
  lotteriesOrderedSlugs: { items: [], requestStatus: ERequestStatus.INIT },
  lotteryTickets: {},
  leaderboard: {},
};

export const lotteries = createReducer(initialState, (builder) =>
  builder.addCase(authLoginSuccessAction, () => initialState).addCase(setUserLogout, () => initialState),
);

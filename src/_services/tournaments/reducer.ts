import { createReducer } from '@reduxjs/toolkit';
import { userLoginSuccess } from '@/_services/auth/authentication/actions';
import { setUserLogout } from '@/_services/user/actions';
import { ERequestStatus } from '@/core/redux/requestStatus';
import type { TournamentsState } from './types';

const initialState: TournamentsState = {
  tournamentsIds: { requestStatus: ERequestStatus.INIT, items: [] },
  tournaments: {},
  leaderboard: {},
  booster: {},
};

export const tournamentsReducer = createReducer(initialState, (builder) =>
  builder.addCase(userLoginSuccess, () => initialState).addCase(setUserLogout, () => initialState),
);

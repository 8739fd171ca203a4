import { createReducer } from '@reduxjs/toolkit';
import { userLoginSuccess } from '@/_services/auth/authentication/actions';
import { setUserLogout } from '@/_services/user/actions';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { setTournaments } from './actions';
import type { TournamentsState } from './types';

const initialState: TournamentsState = {
  tournamentsIds: { requestStatus: ERequestStatus.INIT, items: [] },
  tournaments: {},
  leaderboard: {},
  booster: {},
};

export const tournamentsReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(setTournaments, (state, { tournaments }) => {
      for (const tournament of tournaments) state.tournaments[tournament.slug] = tournament;
    })
    .addCase(userLoginSuccess, () => initialState)
    .addCase(setUserLogout, () => initialState),
);

import { createReducer } from '@reduxjs/toolkit';
import { userLoginSuccess } from '@/_services/auth/authentication/actions';
import { setUserLogout } from '@/_services/user/actions';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { setContests } from './actions';
import type { ContestsState } from './types';

const initialState: ContestsState = {
  contests: {},
  contestsOrderedSlugs: { items: [], requestStatus: ERequestStatus.INIT },
  leaderboard: {},
};

export const contestsReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(setContests, (state, { contests }) => {
      for (const contest of contests) state.contests[contest.slug] = contest;
    })
    .addCase(userLoginSuccess, () => initialState)
    .addCase(setUserLogout, () => initialState),
);

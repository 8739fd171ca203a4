import { createReducer } from '@reduxjs/toolkit';
import { userLoginSuccess } from '@/_services/auth/authentication/actions';
import { setUserLogout } from '@/_services/user/actions';
import { ERequestStatus } from '@/core/redux/requestStatus';
import type { ContestsState } from './types';

const initialState: ContestsState = {
  contests: {},
  contestsOrderedSlugs: { items: [], requestStatus: ERequestStatus.INIT },
  leaderboard: {},
};

export const contestsReducer = createReducer(initialState, (builder) =>
  builder.addCase(userLoginSuccess, () => initialState).addCase(setUserLogout, () => initialState),
);

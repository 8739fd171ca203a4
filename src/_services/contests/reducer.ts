import { createReducer } from '@reduxjs/toolkit';
import { authLoginSuccessAction } from '@/_services/auth/authentication/actions';
import { setUserLogout } from '@/_services/user/actions';
import { ERequestStatus } from '@/core/redux/requestStatus';
import type { ContestsState } from './types';

const initialState: ContestsState = {
  contests: {},
  contestsOrderedSlugs: { items: [], requestStatus: ERequestStatus.INIT },
  leaderboard: {},
};

export const contestsReducer = createReducer(initialState, (builder) =>
  builder.addCase(authLoginSuccessAction, () => initialState).addCase(setUserLogout, () => initialState),
);

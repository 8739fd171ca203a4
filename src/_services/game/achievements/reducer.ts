import { createReducer } from '@reduxjs/toolkit';
import { authLoginSuccessAction } from '@/_services/auth/authentication/actions';
import { setUserLogout } from '@/_services/user/actions';
import { ERequestStatus } from '@/core/redux/requestStatus';
import type { AchievementsState } from './types';

const initialState: AchievementsState = {
  status: ERequestStatus.INIT,
  achievements: {},
  general: [],
  description: undefined,
  gameAchievements: {},
  gameNames: [],
};

export const achievementsReducers = createReducer(initialState, (builder) =>
  builder.addCase(authLoginSuccessAction, () => initialState).addCase(setUserLogout, () => initialState),
);

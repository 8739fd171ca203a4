import { createReducer } from '@reduxjs/toolkit';
import { userLoginSuccess } from '@/_services/auth/authentication/actions';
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
  builder.addCase(userLoginSuccess, () => initialState).addCase(setUserLogout, () => initialState),
);

import { createReducer } from '@reduxjs/toolkit';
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

export const achievementsReducers = createReducer(initialState, () => {});

import { createReducer } from '@reduxjs/toolkit';
import { ERequestStatus } from '@/core/redux/requestStatus';
import type { ProfileHistoryGamesState } from './types';

const initialState: ProfileHistoryGamesState = {
  pagesCount: 0,
  games: [],
  status: ERequestStatus.INIT,
};

export const profileHistoryGames = createReducer(initialState, () => {});

import { createReducer } from '@reduxjs/toolkit';
import { keep } from '@/core/redux/lasting';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { setHistoryGames, setHistoryGamesStatus } from './actions';
import { profileHistoryGamesState } from './types';

keep('profileHistoryGames', { atOtherCurrency: true });

export const profileHistoryGames = createReducer(profileHistoryGamesState, (builder) =>
  builder
    .addCase(setHistoryGamesStatus, (state, { status }) => {
      state.status = status;
    })
    .addCase(setHistoryGames, (_, { games, pagesCount }) => ({ games, pagesCount, status: ERequestStatus.FULFILLED })),
);

import { createReducer } from '@reduxjs/toolkit';
import { preserve } from '@/core/redux/preserve';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { setHistoryGames, setHistoryGamesStatus } from './actions';
import { profileHistoryGamesState } from './types';

preserve('profileHistoryGames', { onCurrencyChange: true });

export const profileHistoryGames = createReducer(profileHistoryGamesState, (builder) =>
  builder
    .addCase(setHistoryGamesStatus, (state, { status }) => {
      state.status = status;
    })
    .addCase(setHistoryGames, (_, { games, pagesCount }) => ({ games, pagesCount, status: ERequestStatus.FULFILLED })),
);

/*
 * Stores the latest page of game rounds together with the request status.
 */
import { createReducer } from '@reduxjs/toolkit';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { keepState } from '@/core/redux/reset';
import { setHistoryGames, setHistoryGamesStatus } from './actions';
import { profileHistoryGamesState } from './types';

keepState('profileHistoryGames', { onCurrencyOrLanguageChange: true });

export const profileHistoryGames = createReducer(profileHistoryGamesState, (builder) =>
  builder
    .addCase(setHistoryGamesStatus, (state, { status }) => {
      // Leaves the games in place, so the previous page stays in the state while another loads.
      state.status = status;
    })
    .addCase(setHistoryGames, (_, { games, pagesCount }) => ({ games, pagesCount, status: ERequestStatus.FULFILLED })),
);

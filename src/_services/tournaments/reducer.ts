import { createReducer } from '@reduxjs/toolkit';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { setTournaments, updateTournamentPrize } from './actions';
import type { TournamentsState } from './types';

const initialState: TournamentsState = {
  tournamentsIds: { requestStatus: ERequestStatus.INIT, items: [] },
  tournaments: {},
  leaderboard: {},
  booster: {},
};

export const tournamentsReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(setTournaments, (state, { tournaments }) => {
      for (const tournament of tournaments) state.tournaments[tournament.slug] = tournament;
    })
    .addCase(
      updateTournamentPrize,
      (state, { tournamentId, tournamentData: { prizeFundAmount, prizeFundSince, ...bank } }) => {
        const tournament = Object.values(state.tournaments).find(({ _id }) => _id === tournamentId);
        if (!tournament) return;
        Object.assign(tournament, { prizeFundAmount, prizeFundSince });
        // A part of the growth says nothing.
        if (bank.bankPeriod && bank.bankAnimation && bank.bankDelta) Object.assign(tournament, bank);
      },
    ),
);

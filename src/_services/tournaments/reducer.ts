/*
 * Keeps the loaded rounds in one map by slug, which the list, the details page and the games all
 * fill. The list itself holds only slugs, so a round that is updated from one source is up to date
 * wherever it is read. Leaderboards are stored by slug and type, boosters by game and slug.
 * Realtime events carry an id instead of a slug, so their cases search the map and do nothing if
 * the round isn't loaded.
 */
import { createReducer } from '@reduxjs/toolkit';
import { type Id, isSameId } from '@/core/http/readers';
import { ERequestStatus } from '@/core/redux/requestStatus';
import {
  getTournamentsList,
  removeTournamentBooster,
  setLeadBoardByTournamentSlug,
  setTournaments,
  setTournamentsByGamesSlugs,
  setTournamentsList,
  updateTournamentPrize,
  updateWSTournamentTrigger,
} from './actions';
import type { TournamentLeaderboard } from './records';
import type { Tournament, TournamentsState } from './types';

const initialState: TournamentsState = {
  tournamentsIds: { requestStatus: ERequestStatus.INIT, items: [] },
  tournaments: {},
  leaderboard: {},
  booster: {},
};

export const tournamentDetails = createReducer(initialState, (builder) =>
  builder
    .addCase(getTournamentsList, (state) => {
      // Changes only the status, so the previous items remain available during a reload.
      state.tournamentsIds.requestStatus = ERequestStatus.PENDING;
    })
    .addCase(setTournamentsList, (state, { tournaments }) => {
      state.tournamentsIds = { requestStatus: ERequestStatus.FULFILLED, items: tournaments.map(({ slug }) => slug) };
      storeTournaments(state, tournaments);
    })
    .addCase(setTournaments, (state, { tournaments }) => storeTournaments(state, tournaments))
    .addCase(setLeadBoardByTournamentSlug, (state, { slug, leaderboard, leaderboardType }) =>
      storeLeaderboard(state, slug, leaderboardType, leaderboard),
    )
    .addCase(setTournamentsByGamesSlugs, (state, { slugs, tournamentsData }) => {
      for (const game of slugs) {
        // A game without an entry in the response is skipped and keeps the boosters it had.
        for (const { tournament, leaderboard, booster } of tournamentsData[game] ?? []) {
          storeTournaments(state, [tournament]);
          // Of a tournament's leaderboards, this response contains only the one by score.
          storeLeaderboard(state, tournament.slug, 'score', { leaderboard });
          state.booster[game] = { ...state.booster[game], [tournament.slug]: booster ?? null };
        }
      }
    })
    .addCase(
      updateTournamentPrize,
      (state, { tournamentId, tournamentData: { prizeFundAmount, prizeFundReceivedAt, ...growth } }) => {
        const tournament = findById(state, tournamentId);
        if (!tournament) return;
        Object.assign(tournament, { prizeFundAmount, prizeFundReceivedAt });
        // Keeps the fund's previous growth if the event lacks a part of the new one.
        if (growth.bankPeriod && growth.bankAnimation && growth.bankDelta) Object.assign(tournament, growth);
      },
    )
    .addCase(updateWSTournamentTrigger, (state, { tournamentId, trigger }) => {
      // A round without a `userStatus` stays as it is. The saga for the same action sees the gap
      // and loads the status.
      const status = findById(state, tournamentId)?.userStatus;
      if (status) status.trigger = trigger;
    })
    .addCase(removeTournamentBooster, (state) => {
      state.booster = {};
    }),
);

/**
 * Replaces the whole round without merging, so a field that the new object lacks is gone
 * afterwards. If a slug occurs twice, the last one wins.
 */
function storeTournaments(state: TournamentsState, tournaments: Tournament[]) {
  for (const tournament of tournaments) state.tournaments[tournament.slug] = tournament;
}

/**
 * Replaces the board of one type and keeps the slug's other types. Spreading undefined is fine for
 * the first board.
 */
function storeLeaderboard(state: TournamentsState, slug: string, type: string, board: TournamentLeaderboard) {
  state.leaderboard[slug] = { ...state.leaderboard[slug], [type]: board };
}

const findById = (state: TournamentsState, id: Id) =>
  Object.values(state.tournaments).find(({ _id }) => isSameId(_id, id));

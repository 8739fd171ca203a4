import { createSelector } from '@reduxjs/toolkit';
import type { RootState } from '@/app/state';

/** Tournament rounds by slug, which includes the date. */
export const getTournaments = (state: RootState) => state.tournaments.tournaments;
export const getTournamentBySlugSelector = (slug: string) => (state: RootState) => getTournaments(state)[slug];

export const getLeadBoard = (state: RootState) => state.tournaments.leaderboard;
export const getLeadBoardByTournamentSlug =
  (slug: string, type = 'score') =>
  (state: RootState) =>
    getLeadBoard(state)[slug]?.[type]?.leaderboard;
export const getPaginationByTournamentSlug =
  (slug: string, type = 'score') =>
  (state: RootState) =>
    getLeadBoard(state)[slug]?.[type]?.pagination;
export const getYouInLeadBoardByTournamentSlug = (slug: string) => (state: RootState) =>
  getLeadBoardByTournamentSlug(slug)(state)?.find(({ is_you }) => is_you);

export const getBoosters = (state: RootState) => state.tournaments.booster;
export const getBoosterByGameAndTournament = (games: string[], round: string) => (state: RootState) =>
  games.map((slug) => getBoosters(state)[slug]?.[round]).findLast((booster) => booster?.multiplier);

export const getTournamentsSlugListRequestStatusSelector = (state: RootState) =>
  state.tournaments.tournamentsIds.requestStatus;

export const getTournamentsOrderedListSelector = createSelector(
  [(state: RootState) => state.tournaments.tournamentsIds.items, getTournaments],
  (slugs, tournaments) => slugs.flatMap((slug) => tournaments[slug] ?? []),
);

/** @public Not used yet. */
export const getUserStatusBySlugSelector = (slug: string) => (state: RootState) =>
  getTournamentBySlugSelector(slug)(state)?.userStatus;

/** @public Not used yet. */
export const getBoosterByGames = (games: string[]) => (state: RootState) =>
  games.map((slug) => getBoosters(state)[slug]).findLast(Boolean);

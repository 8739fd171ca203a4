import { createSelector } from 'reselect';
import type { RootState } from '@/app/state';

/** All stored tournament rounds by slug, including those that aren't in the list of tournaments. */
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
/** Returns the booster for a tournament round. If several games have a booster, the last game counts. */
export const getBoosterByGameAndTournament = (games: string[], round: string) => (state: RootState) => {
  const game = games.findLast((slug) => getBoosters(state)[slug]?.[round]?.multiplier);
  return game === undefined ? undefined : getBoosters(state)[game]?.[round];
};

export const getTournamentsSlugListRequestStatusSelector = (state: RootState) =>
  state.tournaments.tournamentsIds.requestStatus;

export const getTournamentsOrderedListSelector = createSelector(
  [(state: RootState) => state.tournaments.tournamentsIds.items, getTournaments],
  (slugs, tournaments) => slugs.flatMap((slug) => tournaments[slug] ?? []),
);

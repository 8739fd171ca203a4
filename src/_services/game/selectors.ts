import { createSelector } from '@reduxjs/toolkit';
import { getContests } from '@/_services/contests/selectors';
import { getNextRoundChange } from '@/_services/promotions/useRefetchOnRoundChange';
import { getTournaments } from '@/_services/tournaments/selectors';
import type { RootState } from '@/app/state';
import type { Id } from '@/core/http/readers';
import { ERequestStatus } from '@/core/redux/requestStatus';

export const getGameData = (state: RootState) => state.game.gameData;
export const getGameDataByGameSlugSelector = (slug: string) => (state: RootState) => getGameData(state)[slug];
export const getGameDataStatusSelector = (slug: string) => (state: RootState) =>
  state.game.gameDataStatus[slug] ?? ERequestStatus.INIT;
/** @public Not used yet. */
export const getGameMode = (state: RootState) => state.game.multiGamesMode;
export const getGameAllowedCurrenciesSelector = (state: RootState) => state.game.allowedCurrencies;

export const getGameBalanceBySession = (state: RootState) => state.game.balanceBySession;
/** @public The player's winnings minus losses in a game session. */
export const getGameNetPositionBySessionSelect = (session: Id) => (state: RootState) =>
  getGameBalanceBySession(state)[session]?.netPosition;

// `getTournamentIdsByGameSlug` and `getContestIdsByGameSlug` return slugs, not ids.
export const getGameTournaments = (state: RootState) => state.game.gameTournaments;
export const getTournamentIdsByGameSlug = (slug: string) => (state: RootState) => getGameTournaments(state)[slug];
export const getGameContests = (state: RootState) => state.game.gameContests;
export const getContestIdsByGameSlug = (slug: string) => (state: RootState) => getGameContests(state)[slug];

// Factories of memoized selectors. Call them once per component:
// `useSelector(useMemo(() => getTournamentByGameSlug(slug), [slug]))`

export const getTournamentByGameSlug = (slug: string) =>
  createSelector([getTournamentIdsByGameSlug(slug), getTournaments], (slugs, tournaments) =>
    slugs?.flatMap((tournament) => tournaments[tournament] ?? []),
  );
/** The game's first tournament. */
export const getUserTournamentByGameSlug = (slug: string) =>
  createSelector([getTournamentByGameSlug(slug)], (tournaments) => tournaments?.[0]);

export const getUserLeaderBoardByTournamentSlug = (slug: string) => (state: RootState) =>
  state.tournaments.leaderboard[slug]?.score?.leaderboard.find(({ is_you }) => is_you);

const findByGames = <Item>(games: string[], slugsByGame: Record<string, string[]>, items: Record<string, Item>) =>
  games.flatMap((game) => slugsByGame[game] ?? []).flatMap((slug) => items[slug] ?? []);

export const getTournamentsIdsByGameSlugs = (games: string[]) =>
  createSelector([getGameTournaments, getTournaments], (slugsByGame, tournaments) => {
    const ids = findByGames(games, slugsByGame, tournaments).map(({ _id }) => _id);
    return ids.length ? ids : undefined;
  });

export const getTournamentsByGameSlugs = (games: string[]) =>
  createSelector([getGameTournaments, getTournaments], (...stored) => new Set(findByGames(games, ...stored)));

export const getContestsByGameSlugSelect = (slug: string) =>
  createSelector([getContestIdsByGameSlug(slug), getContests], (slugs, contests) => {
    const found = slugs?.flatMap((contest) => contests[contest] ?? []);
    return found?.length ? found : undefined;
  });

export const getContestsByGameSlugsSelect = (games: string[]) =>
  createSelector([getGameContests, getContests], (slugsByGame, contests) =>
    games.some((game) => slugsByGame[game]) ? new Set(findByGames(games, slugsByGame, contests)) : undefined,
  );

// Time (in ms) of the next start or end of a round in the games' tournaments or contests.
export const getNextTournamentChange = (games: string[]) =>
  createSelector([getTournamentsByGameSlugs(games)], getNextRoundChange);
export const getNextContestChange = (games: string[]) =>
  createSelector([getContestsByGameSlugsSelect(games)], getNextRoundChange);

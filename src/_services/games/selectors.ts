import { createSelector } from 'reselect';
import type { RootState } from '@/app/reducers';
import { EGameSections } from './types';

export const getCasinoGamesSelector = (state: RootState) => state.games.casino;

export const getCasinoGamesIdsForMain = (state: RootState) => state.games.gamesForMain.casino;

export const getGamesForMainStatus = (section: EGameSections) => (state: RootState) =>
  state.games.gamesForMain[`${section}Status`];

export const getCasinoGamesForMainStatusSelector = getGamesForMainStatus(EGameSections.CASINO);

/** The casino lobby's rows by category. */
export const getCasinoGamesForMainBySelector = () =>
  createSelector([getCasinoGamesIdsForMain, getCasinoGamesSelector], (rows, games) =>
    Object.fromEntries(Object.entries(rows).map(([category, ids]) => [category, joinGames(ids, games)])),
  );

/** An id without a record is skipped. */
function joinGames<Game>(ids: string[], games: Record<string, Game>) {
  return ids.flatMap((id) => games[id] ?? []);
}

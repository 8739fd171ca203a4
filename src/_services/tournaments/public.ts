import type { RootState } from '@/app/state';
import { getBoosters, getTournamentBySlugSelector } from './selectors';

// Selectors that the platform specifies and no screen uses yet. The separate file keeps them out of the first bundle.

export const getUserStatusBySlugSelector = (slug: string) => (state: RootState) =>
  getTournamentBySlugSelector(slug)(state)?.userStatus;

/** Boosters by round. If several games have boosters, the last game's are returned. */
export const getBoosterByGames = (games: string[]) => (state: RootState) =>
  games.map((slug) => getBoosters(state)[slug]).findLast(Boolean);

import type { RootState } from '@/app/state';
import { getBoosters, getTournamentBySlugSelector } from './selectors';

// Selectors of the public API that no screen uses yet. They are separate to keep them out of the initial bundle.

export const getUserStatusBySlugSelector = (slug: string) => (state: RootState) =>
  getTournamentBySlugSelector(slug)(state)?.userStatus;

/** Boosters by round. If several games have boosters, the last game's are returned. */
export const getBoosterByGames = (games: string[]) => (state: RootState) =>
  games.map((slug) => getBoosters(state)[slug]).findLast(Boolean);

import type { RootState } from '@/app/state';
import { getBoosters, getTournamentBySlugSelector } from './selectors';

// What the platform names and no screen uses yet. The first page loads the other selectors, so these stand apart.

export const getUserStatusBySlugSelector = (slug: string) => (state: RootState) =>
  getTournamentBySlugSelector(slug)(state)?.userStatus;

/** The boosters by round; of several games with some, the last one counts. */
export const getBoosterByGames = (games: string[]) => (state: RootState) =>
  games.map((slug) => getBoosters(state)[slug]).findLast(Boolean);

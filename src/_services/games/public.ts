import type { RootState } from '@/app/state';
import { getLiveDealersGamesSelector, joinList } from './selectors';

// What the platform names and no screen uses yet. The first page loads the other selectors, so these stand apart.

export const getGames = (state: RootState) => state.games;
export const getLiveDealersSelector = getLiveDealersGamesSelector;

/** The live tables' ids by category. */
export const getLiveDealersByCategoryFactory = (state: RootState) => state.games.liveDealersBySections;
/** Makes the selector of one category's tables. */
export const getLiveDealersByCategory = (category: string) =>
  joinList((state) => getLiveDealersByCategoryFactory(state)[category], getLiveDealersGamesSelector);

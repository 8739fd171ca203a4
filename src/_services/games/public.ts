import type { RootState } from '@/app/state';
import { createGamesSelector, getLiveDealersGamesSelector } from './selectors';

// Selectors that no screen uses yet. Kept out of selectors.ts, since that is part of the initial bundle.

export const getGames = (state: RootState) => state.games;
export const getLiveDealersSelector = getLiveDealersGamesSelector;

/** Ids of the live tables by category. */
export const getLiveDealersByCategoryFactory = (state: RootState) => state.games.liveDealersBySections;
/** Creates a memoized selector of a category's live tables. */
export const getLiveDealersByCategory = (category: string) =>
  createGamesSelector((state) => getLiveDealersByCategoryFactory(state)[category], getLiveDealersGamesSelector);

import type { RootState } from '@/app/state';
import { getGamesForMain, updateLiveDealers } from './actions';
import { EGameSections, type LiveDealersGame } from './types';

/** Test data: loads that need certain arguments (`app/patches.test.ts`). */
export const loadActions = [getGamesForMain(EGameSections.LIVEDEALERS)];

/** Test data: an example of each action that is applied again after a late response (`app/patches.test.ts`). */
export const patches = ({ games }: RootState) => {
  const [table] = Object.values(games.livedealers) as [LiveDealersGame];
  return [updateLiveDealers([{ gid: table.gid, name: 'Newest' } as never])];
};

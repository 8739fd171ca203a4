import type { RootState } from '@/app/state';
import { getGamesForMain, updateLiveDealers } from './actions';
import { EGameSections, type LiveDealersGame } from './types';

/** Loads that need certain arguments, for `app/patches.test.ts`. */
export const loadActions = [getGamesForMain(EGameSections.LIVEDEALERS)];

/** One example of each patch (action with `reapplyAfterOlderResponses`), for `app/patches.test.ts`. */
export const patches = ({ games }: RootState) => {
  const [table] = Object.values(games.livedealers) as [LiveDealersGame];
  return [updateLiveDealers([{ gid: table.gid, name: 'Newest' } as never])];
};

import type { RootState } from '@/app/state';
import { getGamesForMain, updateLiveDealers } from './actions';
import { EGameSections, type LiveDealersGame } from './types';

export const loads = [getGamesForMain(EGameSections.LIVEDEALERS)];

export const changes = ({ games }: RootState) => {
  const [table] = Object.values(games.livedealers) as [LiveDealersGame];
  return [updateLiveDealers([{ gid: table.gid, name: 'Newest' } as never])];
};

import { useMemo } from 'react';
import { useSelector } from 'react-redux';
import { useSilentFetch } from '@/core/queries/useFetch';
import { useQuery } from '@/core/routing/hooks';
import { getAchievementsByGameSlugs } from './actions';
import { getAchievementsCountByGamesSlugsSelector } from './selectors';

/** Loads the achievements of the games and returns how many the player has and how many are left. */
export function useAchievementsCountByGames(slugs: string[]) {
  const isDemo = Boolean(useQuery().get('demo'));
  useSilentFetch(slugs.length && !isDemo ? getAchievementsByGameSlugs(slugs) : undefined);
  return useSelector(useMemo(() => getAchievementsCountByGamesSlugsSelector(slugs), [slugs]));
}

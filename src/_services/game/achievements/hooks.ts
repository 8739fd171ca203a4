import { useEffect, useEffectEvent, useMemo } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { useQuery } from '@/core/routing/hooks';
import { getAchievementsByGameSlugs } from './actions';
import { getAchievementsCountByGamesSlugsSelector, getAchievementsStatusSelector } from './selectors';

/** How many achievements of these games the player has, and how many are left. */
export function useAchievementsCountByGames(slugs: string[]) {
  const dispatch = useDispatch();
  const status = useSelector(getAchievementsStatusSelector);
  const demo = useQuery().get('demo');

  const ask = useEffectEvent(() => {
    if (slugs.length && status === ERequestStatus.INIT && !demo) dispatch(getAchievementsByGameSlugs(slugs));
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: asked once for each list, when it is played for real
  useEffect(ask, [slugs, demo]);

  return useSelector(useMemo(() => getAchievementsCountByGamesSlugsSelector(slugs), [slugs]));
}

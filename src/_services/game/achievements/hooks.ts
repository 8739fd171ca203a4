import { useMemo } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { useQuery } from '@/core/routing/hooks';
import { useOnChange } from '@/core/useOnChange';
import { getAchievementsByGameSlugs } from './actions';
import { getAchievementsCountByGamesSlugsSelector, getAchievementsStatusSelector } from './selectors';

/** How many achievements of these games the player has, and how many are left. */
export function useAchievementsCountByGames(slugs: string[]) {
  const dispatch = useDispatch();
  const status = useSelector(getAchievementsStatusSelector);
  const demo = useQuery().get('demo');

  const ask = () => {
    if (slugs.length && status === ERequestStatus.INIT && !demo) dispatch(getAchievementsByGameSlugs(slugs));
  };
  useOnChange(ask, slugs, demo);

  return useSelector(useMemo(() => getAchievementsCountByGamesSlugsSelector(slugs), [slugs]));
}

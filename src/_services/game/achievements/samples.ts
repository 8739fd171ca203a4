import type { RootState } from '@/app/state';
import { getAchievementsByGameSlugs, updateAchievementsValue, updateWSAchievementsUnlocked } from './actions';
import type { AchievementItem } from './types';

/** Loads that need certain arguments, for `app/patches.test.ts`. */
export const loadActions = [getAchievementsByGameSlugs(['neon-ronin'])];

/** One example of each patch (action with `reapplyAfterOlderResponses`), for `app/patches.test.ts`. */
export const patches = ({ achievements }: RootState) => {
  const [achievement, other] = Object.values(achievements.achievements) as [AchievementItem, AchievementItem];
  return [
    updateAchievementsValue([{ id: achievement.id, currentValue: 7 }]),
    updateWSAchievementsUnlocked({ _id: other.id, icon: 'newest' }),
  ];
};

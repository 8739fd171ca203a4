import type { RootState } from '@/app/state';
import { getAchievementsByGameSlugs, updateAchievementsValue, updateWSAchievementsUnlocked } from './actions';
import type { AchievementItem } from './types';

/** Test data: loads that need certain arguments (`app/patches.test.ts`). */
export const loadActions = [getAchievementsByGameSlugs(['neon-ronin'])];

/** Test data: an example of each action that is applied again after a late response (`app/patches.test.ts`). */
export const patches = ({ achievements }: RootState) => {
  const [achievement, other] = Object.values(achievements.achievements) as [AchievementItem, AchievementItem];
  return [
    updateAchievementsValue([{ id: achievement.id, currentValue: 7 }]),
    updateWSAchievementsUnlocked({ _id: other.id, icon: 'newest' }),
  ];
};

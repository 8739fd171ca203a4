import type { RootState } from '@/app/state';
import { getAchievementsByGameSlugs, updateAchievementsValue, updateWSAchievementsUnlocked } from './actions';
import type { AchievementItem } from './types';

export const loads = [getAchievementsByGameSlugs(['neon-ronin'])];

export const changes = ({ achievements }: RootState) => {
  const [achievement, other] = Object.values(achievements.achievements) as [AchievementItem, AchievementItem];
  return [
    updateAchievementsValue([{ id: achievement.id, currentValue: 7 }]),
    updateWSAchievementsUnlocked({ _id: other.id, icon: 'newest' }),
  ];
};

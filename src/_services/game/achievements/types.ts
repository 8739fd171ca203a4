import { ERequestStatus } from '@/core/redux/requestStatus';
import type { parseAchievement } from './parsers';
import type { ServerPageDescription } from './records';

export type AchievementItem = ReturnType<typeof parseAchievement>;

export interface AchievementsState {
  status: ERequestStatus;
  /** Achievements by id. */
  achievements: Record<string, AchievementItem>;
  /** Ids of the achievements that don't belong to a game. */
  general: string[];
  description?: ServerPageDescription;
  /** Ids of achievements by game slug. */
  gameAchievements: Record<string, string[]>;
  gameNames: { slug: string; name: string; operator: string }[];
}

export const achievementsState: AchievementsState = {
  status: ERequestStatus.INIT,
  achievements: {},
  general: [],
  description: undefined,
  gameAchievements: {},
  gameNames: [],
};

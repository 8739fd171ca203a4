import type { ByLang, ThumbImage } from '@/core/media/types';
import { ERequestStatus } from '@/core/redux/requestStatus';
import type { ServerPageDescription } from './records';

export interface AchievementItem {
  id: string;
  /** Kind of action that counts. Progress events contain the same value. */
  type: string;
  value: number;
  currentValue: number;
  isCombo: boolean;
  comboCount?: number;
  minBet?: number;
  operator?: string;
  description: ByLang<string>;
  /** Collected in any month. */
  isAchieved: boolean;
  /** Collected in the current month. */
  isLastAchieved: boolean;
  isProgress: boolean;
  image: ThumbImage;
}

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

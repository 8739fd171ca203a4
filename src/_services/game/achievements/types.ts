import type { ByLang, ThumbImage } from '@/core/media/types';
import { ERequestStatus } from '@/core/redux/requestStatus';
import type { ServerPageDescription } from './records';

export interface AchievementItem {
  id: string;
  /** The counted action, as progress events name it. */
  type: string;
  value: number;
  currentValue: number;
  isCombo: boolean;
  comboCount?: number;
  minBet?: number;
  operator?: string;
  description: ByLang<string>;
  /** Collected at some time. */
  isAchieved: boolean;
  /** Collected in the current month. */
  isLastAchieved: boolean;
  isProgress: boolean;
  image: ThumbImage;
}

export interface AchievementsState {
  status: ERequestStatus;
  achievements: Record<string, AchievementItem>;
  general: string[];
  description?: ServerPageDescription;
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

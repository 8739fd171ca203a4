import type { ByLang, ThumbImage } from '@/core/media/types';
import { ERequestStatus } from '@/core/redux/requestStatus';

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
  /** HTML by language for each part of the page. */
  description?: Record<'why_to_collect' | 'monthly' | 'general', ByLang<string>>;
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

export interface AchievementProgressEvent {
  game_seo_slug: string;
  type: string;
  value: number;
}

export interface AchievementUnlockedEvent {
  _id: string;
  icon: string;
}

export interface ServerAchievement {
  _id: string;
  type: string;
  value: number;
  current_value: number;
  has_progress?: boolean;
  is_combo?: boolean;
  combo_count?: number;
  min_bet?: number;
  operator?: string;
  description?: ByLang<string>;
  is_achieved?: boolean;
  is_last_achieved?: boolean;
  active_image_ids?: ByLang<string>;
}

export interface ServerAchievements {
  /** Of the account. */
  GENERAL_T: ServerAchievement[];
  GAME_T: { game_seo_slug: string; game_name: string; operator: string; achievements: ServerAchievement[] }[];
}

export type ServerPageDescription = NonNullable<AchievementsState['description']>;

import type { EventActionMap } from '@/core/realtime/types';
import { updateWSAchievementsProgress, updateWSAchievementsUnlocked } from './actions';

export enum EAchievementsWebsocketEvent {
  USER_ACHIEVEMENT_PROGRESS = 'user_achievement_progress',
  USER_ACHIEVEMENT_UNLOCKED = 'user_achievement_unlocked',
}

export const achievementsEventActionMap: EventActionMap = {
  [EAchievementsWebsocketEvent.USER_ACHIEVEMENT_PROGRESS]: updateWSAchievementsProgress,
  [EAchievementsWebsocketEvent.USER_ACHIEVEMENT_UNLOCKED]: updateWSAchievementsUnlocked,
};

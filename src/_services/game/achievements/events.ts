import { type EventActionMap, event } from '@/core/realtime/types';
import { updateWSAchievementsProgress, updateWSAchievementsUnlocked } from './actions';
import { achievementProgress, achievementUnlocked } from './records';

export enum EAchievementsWebsocketEvent {
  USER_ACHIEVEMENT_PROGRESS = 'user_achievement_progress',
  USER_ACHIEVEMENT_UNLOCKED = 'user_achievement_unlocked',
}

export const achievementsEventActionMap: EventActionMap = {
  [EAchievementsWebsocketEvent.USER_ACHIEVEMENT_PROGRESS]: event(achievementProgress, updateWSAchievementsProgress),
  [EAchievementsWebsocketEvent.USER_ACHIEVEMENT_UNLOCKED]: event(achievementUnlocked, updateWSAchievementsUnlocked),
};

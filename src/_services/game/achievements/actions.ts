import { defineAction } from '@/core/redux/defineAction';
import type { ERequestStatus } from '@/core/redux/requestStatus';
import type { AllAchievements } from './parsers';
import type { AchievementProgressEvent, AchievementUnlockedEvent } from './records';
import type { AchievementItem } from './types';

export enum EAchievementsActionTypes {
  GET_ALL_ACHIEVEMENTS = '@achievements/GET_ALL_ACHIEVEMENTS',
  SET_ALL_ACHIEVEMENTS = '@achievements/SET_ALL_ACHIEVEMENTS',
  SET_ACHIEVEMENTS_STATUS = '@achievements/SET_ACHIEVEMENTS_STATUS',
  UPDATE_ACHIEVEMENTS_VALUE = '@achievements/UPDATE_ACHIEVEMENTS_VALUE',
  GET_ACHIEVEMENTS_BY_GAME_SLUGS = '@achievements/GET_ACHIEVEMENTS_BY_GAME_SLUGS',
  SET_ACHIEVEMENTS_BY_GAME_SLUGS = '@achievements/SET_ACHIEVEMENTS_BY_GAME_SLUGS',
}

export enum EAchievementsWebsocketActionType {
  WS_ACHIEVEMENTS_PROGRESS = '@achievements/UPDATE_WS_ACHIEVEMENTS_PROGRESS',
  WS_ACHIEVEMENTS_UNLOCKED = '@achievements/UPDATE_WS_ACHIEVEMENTS_UNLOCKED',
}

export const updateWSAchievementsProgress = defineAction(
  EAchievementsWebsocketActionType.WS_ACHIEVEMENTS_PROGRESS,
  (data: AchievementProgressEvent) => ({ data }),
);

export const updateWSAchievementsUnlocked = defineAction(
  EAchievementsWebsocketActionType.WS_ACHIEVEMENTS_UNLOCKED,
  (data: AchievementUnlockedEvent) => ({ data }),
  { reapplyAfterOlderResponses: true },
);

export const getAllAchievements = defineAction(EAchievementsActionTypes.GET_ALL_ACHIEVEMENTS);

export const setAllAchievements = defineAction(
  EAchievementsActionTypes.SET_ALL_ACHIEVEMENTS,
  (achievements: AllAchievements) => ({ achievements }),
);

export const setAchievementsStatusAction = defineAction(
  EAchievementsActionTypes.SET_ACHIEVEMENTS_STATUS,
  (status: ERequestStatus) => ({ status }),
);

export const updateAchievementsValue = defineAction(
  EAchievementsActionTypes.UPDATE_ACHIEVEMENTS_VALUE,
  (achievements: Pick<AchievementItem, 'id' | 'currentValue'>[]) => ({ achievements }),
  { reapplyAfterOlderResponses: true },
);

export const getAchievementsByGameSlugs = defineAction(
  EAchievementsActionTypes.GET_ACHIEVEMENTS_BY_GAME_SLUGS,
  (slugs: string[]) => ({ slugs }),
);

export const setAchievementsByGameSlugs = defineAction(
  EAchievementsActionTypes.SET_ACHIEVEMENTS_BY_GAME_SLUGS,
  (slugs: string[], achievements: Record<string, AchievementItem[]>) => ({ slugs, achievements }),
);

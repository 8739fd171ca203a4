import { createSelector } from '@reduxjs/toolkit';
import type { RootState } from '@/app/state';
import type { AchievementItem } from './types';

export const getAchievements = (state: RootState) => state.achievements.achievements;
export const getAchievementsStatusSelector = (state: RootState) => state.achievements.status;
export const getAchievementDescription = (state: RootState) => state.achievements.description;
export const getGeneralAchievementsIds = (state: RootState) => state.achievements.general;
export const getGameNames = (state: RootState) => state.achievements.gameNames;
const getIdsByGameSlug = (state: RootState) => state.achievements.gameAchievements;

// Factories of memoized selectors. Call them once per component, with `useMemo`.

export const getGeneralAchievements = () =>
  createSelector([getGeneralAchievementsIds, getAchievements], (ids, achievements) =>
    ids.flatMap((id) => achievements[id] ?? []),
  );

export const getGamesAchievements = () =>
  createSelector([getGeneralAchievementsIds, getAchievements], (ids, achievements) => {
    const general = new Set(ids);
    return Object.values(achievements).filter(({ id }) => !general.has(id));
  });

export const getMonthLifetimeCount = () =>
  createSelector([getGamesAchievements()], (achievements) => ({
    lifetime: achievements.filter(({ isAchieved }) => isAchieved).length,
    month: achievements.filter(({ isLastAchieved }) => isLastAchieved).length,
  }));

export const getAllAchievementsByGameSlugSelect = (slug: string) =>
  createSelector([(state: RootState) => getIdsByGameSlug(state)[slug], getAchievements], (ids, achievements) =>
    ids?.flatMap((id) => achievements[id] ?? []),
  );

/** Achievements by game slug: `combo` contains the game's last combo, `current` all achievements that aren't combos. */
export const getAchievementsByGamesSlugSelect = (slugs: string[]) =>
  createSelector([getIdsByGameSlug, getAchievements], (ids, achievements) => {
    const games: Record<string, { current: AchievementItem[]; combo: AchievementItem[] }> = {};
    for (const slug of slugs) {
      const records = (ids[slug] ?? []).flatMap((id) => achievements[id] ?? []);
      if (!records.length) continue;
      games[slug] = {
        current: records.filter(({ isCombo }) => !isCombo),
        combo: records.filter(({ isCombo }) => isCombo).slice(-1),
      };
    }
    return games;
  });

export const getAchievementsCountByGamesSlugsSelector = (slugs: string[]) =>
  createSelector([getIdsByGameSlug, getAchievements], (ids, achievements) => {
    const records = slugs.flatMap((slug) => ids[slug] ?? []).flatMap((id) => achievements[id] ?? []);
    const achieved = records.filter(({ isLastAchieved }) => isLastAchieved).length;
    return { achieved, notAchieved: records.length - achieved };
  });

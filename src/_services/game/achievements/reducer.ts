import { createReducer, original } from '@reduxjs/toolkit';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { keepState } from '@/core/redux/reset';
import {
  setAchievementsByGameSlugs,
  setAchievementsStatusAction,
  setAllAchievements,
  updateAchievementsValue,
  updateWSAchievementsUnlocked,
} from './actions';
import { type AchievementItem, type AchievementsState, achievementsState } from './types';

keepState('achievements', { onCurrencyOrLanguageChange: true });

export const achievementsReducers = createReducer(achievementsState, (builder) =>
  builder
    .addCase(setAllAchievements, (state, { achievements: all }) => {
      // Copies, because drafts are slow for thousands of records.
      const achievements = { ...original(state.achievements) };
      const gameAchievements = { ...original(state.gameAchievements) };
      storeById(achievements, all.achievements);
      for (const { id: slug, achievements: ids } of all.game) gameAchievements[slug] = ids;
      state.achievements = achievements;
      state.gameAchievements = gameAchievements;
      state.gameNames = all.names;
      state.general = all.general;
      state.description = all.description;
      state.status = ERequestStatus.FULFILLED;
    })
    .addCase(setAchievementsByGameSlugs, (state, { slugs, achievements }) => {
      for (const slug of slugs) {
        const list = achievements[slug];
        if (list) {
          storeById(state.achievements, list);
          state.gameAchievements[slug] = list.map(({ id }) => id);
        } else {
          delete state.gameAchievements[slug];
        }
      }
    })
    .addCase(setAchievementsStatusAction, (state, { status }) => {
      state.status = status;
    })
    .addCase(updateAchievementsValue, (state, { achievements }) => {
      for (const { id, currentValue } of achievements) {
        const achievement = state.achievements[id];
        // 0 stands for a value that is missing in the event.
        if (achievement && currentValue) achievement.currentValue = currentValue;
      }
    })
    .addCase(updateWSAchievementsUnlocked, (state, { data }) => {
      const achievement = state.achievements[data._id];
      // `isLastAchieved` stands for this month. `isAchieved` stands for any month, and only changes with the next load.
      if (achievement)
        Object.assign(achievement, { image: { original: data.icon }, isLastAchieved: true, isProgress: false });
    }),
);

function storeById(records: AchievementsState['achievements'], achievements: AchievementItem[]) {
  for (const achievement of achievements) records[achievement.id] = achievement;
}

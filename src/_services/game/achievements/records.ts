import { byKey, flag, list, number, optional, type Read, record, required, text } from '@/core/http/readers';

const achievement = record({
  _id: required(text()),
  /** Kind of action that counts. Matches `type` in progress events. */
  type: text(''),
  /** Target for `current_value`. */
  value: number(0),
  current_value: number(0),
  has_progress: flag(false),
  is_combo: flag(false),
  /** How often a combo was collected. */
  combo_count: optional(number()),
  min_bet: optional(number()),
  operator: optional(text()),
  description: byKey(text()),
  /** Collected in any month. */
  is_achieved: flag(false),
  /** Collected in the current month. */
  is_last_achieved: flag(false),
  /** Picture ids by language. */
  active_image_ids: byKey(text()),
});
export type ServerAchievement = Read<typeof achievement>;

const serverAchievements = record({
  /** Achievements that don't belong to a game. */
  GENERAL_T: list(achievement),
  GAME_T: list(
    record({
      game_seo_slug: required(text()),
      game_name: text(''),
      operator: text(''),
      achievements: list(achievement),
    }),
  ),
});
export type ServerAchievements = Read<typeof serverAchievements>;

/** HTML texts of the achievements page, by language. */
const pageDescription = record({ why_to_collect: byKey(text()), monthly: byKey(text()), general: byKey(text()) });
export type ServerPageDescription = Read<typeof pageDescription>;

export const allAchievements = record({ achievements: serverAchievements, page_description: pageDescription });
/** Achievements by game slug. */
export const achievementsOfGames = record({ result: byKey(list(achievement)) });

/** `value` is the new `current_value` of the game's achievements of this type. */
export const achievementProgress = record({ game_seo_slug: text(''), type: text(''), value: number(0) });
export type AchievementProgressEvent = Read<typeof achievementProgress>;

export const achievementUnlocked = record({ _id: text(''), icon: text('') });
export type AchievementUnlockedEvent = Read<typeof achievementUnlocked>;

import { parseImage, parseTextByLang } from '@/core/media/mediaParseHelpers';
import type { ServerAchievement, ServerAchievements, ServerPageDescription } from './records';

interface ParseOptions {
  lang?: string;
  defaultLang?: string;
  mediaUrl?: string;
}

export const parseAchievements = (list: ServerAchievement[], options: ParseOptions) =>
  list.map((achievement) => parseAchievement(achievement, options));

export const parseAchievementsByGame = (lists: Record<string, ServerAchievement[]>, options: ParseOptions) =>
  Object.fromEntries(Object.entries(lists).map(([slug, list]) => [slug, parseAchievements(list, options)]));

export function parseAllAchievements(
  { GENERAL_T, GAME_T }: ServerAchievements,
  { why_to_collect, monthly, general }: ServerPageDescription,
  options: ParseOptions,
) {
  const getIds = (list: ServerAchievement[]) => list.map(({ _id }) => _id);
  return {
    achievements: parseAchievements([...GENERAL_T, ...GAME_T.flatMap(({ achievements }) => achievements)], options),
    game: GAME_T.map(({ game_seo_slug, achievements }) => ({
      id: game_seo_slug,
      achievements: getIds(achievements),
    })),
    names: GAME_T.map(({ game_seo_slug, game_name, operator }) => ({ slug: game_seo_slug, name: game_name, operator })),
    general: getIds(GENERAL_T),
    description: { why_to_collect, monthly, general },
  };
}

export type AllAchievements = ReturnType<typeof parseAllAchievements>;

export function parseAchievement(
  achievement: ServerAchievement,
  { lang = '', defaultLang = '', mediaUrl = '' }: ParseOptions,
) {
  const { is_last_achieved, has_progress, value, active_image_ids: images } = achievement;
  return {
    id: achievement._id,
    type: achievement.type,
    /** Target for `currentValue`. */
    value,
    currentValue: achievement.current_value,
    isCombo: achievement.is_combo,
    comboCount: achievement.combo_count,
    minBet: achievement.min_bet,
    operator: achievement.operator,
    description: parseTextByLang(achievement.description),
    /** Collected in any month. */
    isAchieved: achievement.is_achieved,
    /** Collected in the current month. */
    isLastAchieved: is_last_achieved,
    /** Whether the achievement can have a progress bar. */
    isProgress: !is_last_achieved && has_progress && value !== 0,
    image: parseImage(images[lang] || images[defaultLang], '200x200', mediaUrl),
  };
}

import { flag, number, optional, type Read, record, required, text, unchecked } from '@/core/http/readers';
import type { EAllPromoType } from './enums';
import { byLang } from './records';

// Schemas that the lobby doesn't need. They are separate from `records.ts` to keep them out of the initial bundle.

/** One row of a leaderboard. */
export const boardRowFields = {
  rank: number(0),
  nick: text(''),
  /** A number, or a text such as "12.5x". Absent if the player has none, which isn't the same as 0. */
  score: unchecked<string | number | undefined>(),
  /** Shown as it is: the server has already formatted amounts, with a currency sign. */
  prize: unchecked<string | number | undefined>(),
  is_you: flag(false),
};

/** Pagination of a leaderboard. `user_page` is the page that lists the player. */
export const boardPage = optional(record({ page: number(0), total_pages: number(0), user_page: optional(number()) }));
export type LeaderboardPagination = NonNullable<Read<typeof boardPage>>;

export const serverQuest = record({
  id: required(text()),
  promo_type: text<EAllPromoType.SPORT_QUEST>(''),
  description: byLang,
  title: byLang,
  image_id: byLang,
  background: text(''),
  reward: byLang,
  /** In hundredths. */
  min_bet: number(0),
  min_coefficient: unchecked<string | number>(),
  /** End of the quest, in ms since the epoch. */
  counter: number(0),
  /** Numbers of bets: placed by the player, and required by the quest. */
  progress: record({ current: number(0), total: number(0) }),
});
export type ServerSportQuest = Read<typeof serverQuest>;

// Realtime events

export const questProgressEvent = record({ id: text(''), progress: record({ current: number(0) }) });
export type SportQuestProgressEvent = Read<typeof questProgressEvent>;

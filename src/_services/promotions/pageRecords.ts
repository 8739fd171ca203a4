import { asSent, flag, number, optional, type Read, type Reader, record, required, text } from '@/core/http/readers';
import type { EAllPromoType } from './enums';
import { byLang } from './records';

// Descriptions that the lobby doesn't need. It loads `records` with the first page, so these are separate.

/** One row of a leaderboard. */
export const boardRowFields = {
  rank: number(),
  nick: text(),
  score: ((value) => value ?? 0) as Reader<string | number>,
  /** An amount comes with its sign. */
  prize: asSent<string | number | undefined>(),
  is_you: flag(),
};

/** Which page of a leaderboard this is, and which one the player is on. */
export const boardPage = optional(record({ page: number(), total_pages: number(), user_page: optional(number()) }));
export type LeaderboardPagination = NonNullable<Read<typeof boardPage>>;

export const serverQuest = record({
  id: required(text()),
  promo_type: text<EAllPromoType.SPORT_QUEST>(),
  description: byLang,
  title: byLang,
  image_id: byLang,
  background: text(),
  reward: byLang,
  /** In hundredths. */
  min_bet: number(),
  min_coefficient: asSent<string | number>(),
  /** When the quest ends, in milliseconds since the epoch. */
  counter: number(),
  /** In bets. */
  progress: record({ current: number(), total: number() }),
});
export type ServerSportQuest = Read<typeof serverQuest>;

// Events

export const questProgress = record({ id: text(), progress: record({ current: number() }) });
export type SportQuestProgressEvent = Read<typeof questProgress>;

import { serverGame } from '@/_services/games/records';
import { boardPage, boardRowFields, byLang, competitionFields, unlessEmpty } from '@/_services/promotions/records';
import {
  byKey,
  flag,
  list,
  number,
  optional,
  type Read,
  type Reader,
  record,
  required,
  text,
  textOrNumber,
} from '@/core/http/readers';
import type { ByLang } from '@/core/media/types';

/** The player's progress in the current round. */
const userStatus = record({
  /** In hundredths of `currency`. */
  current_bets_sum: number(0),
  /** Bets that the current round requires, in hundredths of `currency`. */
  target_bets_sum: number(0),
  /**
   * Currency of both sums. `parseContestUserStatus` converts them to the currency of the player's games, and removes
   * this field.
   */
  currency: optional(text()),
  qualified: flag(false),
  is_winner: flag(false),
});
export type ContestUserStatus = Read<typeof userStatus>;

export const serverContest = record({
  ...competitionFields,
  rules: byLang,
  /** Keyed by language: a text, or an amount in hundredths. */
  prize: byKey(textOrNumber()),
  current_round: number(0),
  completion: record({ type: text<'rounds' | 'finalists'>('rounds'), current_value: number(0), max_value: number(0) }),
  late_qualification: flag(false),
  qualified_players: number(0),
  /** In days. */
  start_round_duration: number(0),
  /** In days. */
  round_duration: number(0),
  total_finalists: number(0),
  games: list(serverGame),
  user_status: unlessEmpty(userStatus),
});
export type ServerContest = Read<typeof serverContest>;

const { rank, nick, is_you } = boardRowFields;
export const contestBoard = record({ leaderboard: list(record({ rank, nick, is_you })), pagination: boardPage });
export type ContestLeaderboardPage = Read<typeof contestBoard>;
export type ContestLeaderboardEntry = ContestLeaderboardPage['leaderboard'][number];

// Realtime events

const textOrByLang: Reader<string | ByLang<string> | undefined> = (value, name) =>
  typeof value === 'object' ? unlessEmpty(byLang)(value, name) : text()(value, name);

export const contestEvent = record({
  slug: required(text()),
  user_status: unlessEmpty(userStatus),
  /** Name of the contest. Only sent when the player has just qualified. */
  name: optional(textOrByLang),
});
export type ContestEvent = Read<typeof contestEvent>;

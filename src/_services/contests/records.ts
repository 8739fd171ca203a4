import { serverGame } from '@/_services/games/records';
import { competitionFields, unlessEmpty } from '@/_services/promotions/records';
import { byKey, flag, list, number, optional, type Read, record, text, unchecked } from '@/core/http/readers';

/** The player's progress in the current round. */
export const userStatus = record({
  /** Both sums in hundredths of `currency`. */
  current_bets_sum: number(),
  target_bets_sum: number(),
  /** Removed once the sums are converted to the player's currency. */
  currency: optional(text()),
  qualified: flag(),
  is_winner: flag(),
});
export type ContestUserStatus = Read<typeof userStatus>;

export const serverContest = record({
  ...competitionFields,
  rules: byKey(text()),
  /** Keyed by language: a text, or an amount in hundredths. */
  prize: byKey(unchecked<string | number>()),
  current_round: number(),
  completion: record({ type: text<'rounds' | 'finalists'>('rounds'), current_value: number(), max_value: number() }),
  late_qualification: flag(),
  qualified_players: number(),
  /** Both durations in days. */
  start_round_duration: number(),
  round_duration: number(),
  total_finalists: number(),
  games: list(serverGame),
  user_status: unlessEmpty(userStatus),
});
export type ServerContest = Read<typeof serverContest>;

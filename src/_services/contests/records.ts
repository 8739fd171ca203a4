import { serverGame } from '@/_services/games/records';
import { competitionFields, unlessEmpty } from '@/_services/promotions/records';
import { byKey, flag, list, number, optional, type Read, record, text, unchecked } from '@/core/http/readers';

/** The player's progress in the current round. */
export const userStatus = record({
  /** In hundredths of `currency`. */
  current_bets_sum: number(),
  /** Bets that the current round requires, in hundredths of `currency`. */
  target_bets_sum: number(),
  /** Absent after the sums have been converted to the currency of the player's games. */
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
  /** In days. */
  start_round_duration: number(),
  /** In days. */
  round_duration: number(),
  total_finalists: number(),
  games: list(serverGame),
  user_status: unlessEmpty(userStatus),
});
export type ServerContest = Read<typeof serverContest>;

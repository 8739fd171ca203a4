import { serverGame } from '@/_services/games/records';
import { competitionFields, previousRounds, unlessEmpty } from '@/_services/promotions/records';
import { byKey, flag, list, number, optional, type Read, record, text } from '@/core/http/readers';

// Amounts are in hundredths of the currency's unit.

/** The player's live progress. The first entry holds it by formula. */
export const trigger = list(byKey(number()));

const userStatus = record({ trigger, score: number(), rank: optional(number()), prize: number() });
export type TournamentUserStatus = Read<typeof userStatus>;

/** One round of a tournament. */
export const serverTournament = record({
  ...competitionFields,
  _id: text(),
  description: byKey(text()),
  games: list(serverGame),
  min_bet: number(),
  prize_fund_amount: number(),
  /** "fixed", or else progressive. */
  prize_fund_type: text(),
  /** Time in which the fund grows by `bank_delta`, in seconds. */
  bank_period: number(),
  bank_animation: flag(),
  bank_delta: number(),
  /** "enabled" if boosters count. */
  boosters: optional(text()),
  formula: optional(text()),
  formulas: optional(list(text())),
  /** Points for each step, by formula. */
  score_map: byKey(byKey(number())),
  top_prizes: list(number()),
  total_winners: number(),
  previous_rounds: previousRounds,
  user_status: unlessEmpty(userStatus),
  leaderboard_types: list(text()),
});
export type ServerTournament = Read<typeof serverTournament>;

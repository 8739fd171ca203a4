import { serverGame } from '@/_services/games/records';
import {
  boardPage,
  boardRowFields,
  competitionFields,
  previousRounds,
  unlessEmpty,
} from '@/_services/promotions/records';
import { asSent, byKey, flag, list, number, optional, type Read, record, text } from '@/core/http/readers';

// Amounts are in hundredths of the currency's unit.

/** The player's live progress by formula name, in its first entry. */
const trigger = list(byKey(number()));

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
  /** "fixed", or it grows. */
  prize_fund_type: text(),
  /** Seconds after which the fund shown has grown by `bank_delta`. */
  bank_period: number(),
  bank_animation: flag(),
  bank_delta: number(),
  /** "enabled", or there are none. */
  boosters: optional(text()),
  formula: optional(text()),
  formulas: optional(list(text())),
  /** What each step is worth, by formula. */
  score_map: byKey(byKey(number())),
  top_prizes: list(number()),
  total_winners: number(),
  previous_rounds: previousRounds,
  user_status: unlessEmpty(userStatus),
  leaderboard_types: list(text()),
});
export type ServerTournament = Read<typeof serverTournament>;

export const tournamentBoardRow = record({ ...boardRowFields, id: text(), booster: asSent() });
export type TournamentLeaderboardEntry = Read<typeof tournamentBoardRow>;

export const tournamentBoard = record({ leaderboard: list(tournamentBoardRow), pagination: boardPage });
/** A board that didn't come page by page has no pagination. */
export type TournamentLeaderboard = Read<typeof tournamentBoard>;

export const tournamentBooster = record({
  multiplier: number(),
  /** When the booster ends, in milliseconds since the epoch. */
  counter: number(),
});
export type TournamentBooster = Read<typeof tournamentBooster>;

// Events

export const boardChange = record({ tournament_round_id: text(), leaderboard: list(tournamentBoardRow) });
export type TournamentLeaderboardEvent = Read<typeof boardChange>;

export const triggerChange = record({ tournament_id: text(), trigger });
export type TournamentTriggerEvent = Read<typeof triggerChange>;

export const fundChange = record({
  tournament_id: text(),
  prize_fund_by_currency: byKey(number()),
  bank_period: number(),
  bank_animation: flag(),
  bank_delta_by_currency: byKey(number()),
});
export type TournamentPrizeFundEvent = Read<typeof fundChange>;

import { serverGame } from '@/_services/games/records';
import {
  boardPage,
  boardRowFields,
  competitionFields,
  previousRounds,
  unlessEmpty,
} from '@/_services/promotions/records';
import {
  byKey,
  id,
  list,
  number,
  optional,
  type Read,
  type Reader,
  record,
  text,
  textOrNumber,
  unchecked,
} from '@/core/http/readers';

// Amounts are in hundredths. Only `bank_delta` is in displayed units, such as mBTC.

/** The player's progress. The first entry contains the level reached in each score formula. */
const trigger = list(byKey(number()));

/** A number, or a text such as "12.5x". */
const score: Reader<string | number> = (value, name) => optional(textOrNumber())(value, name) ?? 0;

const userStatus = record({ trigger, score, rank: optional(number()), prize: number(0) });
export type TournamentUserStatus = Read<typeof userStatus>;

/** One round of a tournament. */
export const serverTournament = record({
  ...competitionFields,
  _id: id(),
  description: byKey(text()),
  games: list(serverGame),
  min_bet: number(0),
  prize_fund_amount: number(0),
  /** "fixed". Any other value means progressive. */
  prize_fund_type: text(''),
  /** Time in which a progressive fund grows by `bank_delta`, in seconds. */
  bank_period: number(0),
  /** Time in which the digits roll to a new amount, in seconds. */
  bank_animation: number(0),
  bank_delta: number(0),
  /** "enabled" if the tournament allows boosters. */
  boosters: optional(text()),
  formula: optional(text()),
  formulas: optional(list(text())),
  /** Score of each level, by score formula. */
  score_map: byKey(byKey(number())),
  top_prizes: list(number()),
  total_winners: number(0),
  previous_rounds: previousRounds,
  user_status: unlessEmpty(userStatus),
  leaderboard_types: list(text()),
});
export type ServerTournament = Read<typeof serverTournament>;

export const tournamentBoardRow = record({ ...boardRowFields, id: text(''), booster: unchecked() });
export type TournamentLeaderboardEntry = Read<typeof tournamentBoardRow>;

export const tournamentBoard = record({ leaderboard: list(tournamentBoardRow), pagination: boardPage });
export type TournamentLeaderboard = Read<typeof tournamentBoard>;

export const tournamentBooster = record({
  multiplier: number(0),
  /** End of the booster, in ms since the epoch. */
  counter: number(0),
});
export type TournamentBooster = Read<typeof tournamentBooster>;

// Realtime events

export const leaderboardEvent = record({ tournament_round_id: id(), leaderboard: list(tournamentBoardRow) });
export type TournamentLeaderboardEvent = Read<typeof leaderboardEvent>;

export const triggerEvent = record({ tournament_id: id(), trigger });
export type TournamentTriggerEvent = Read<typeof triggerEvent>;

export const prizeFundEvent = record({
  tournament_id: id(),
  prize_fund_by_currency: byKey(number()),
  bank_period: number(0),
  bank_animation: number(0),
  bank_delta_by_currency: byKey(number()),
});
export type TournamentPrizeFundEvent = Read<typeof prizeFundEvent>;
